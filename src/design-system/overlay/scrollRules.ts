/** Rules of scrolling by hand. A delta is positive when the content moves towards its end. */

export function findScrollerInside(overlay: Element, start: Element): Element | undefined {
  for (let element: Element | null = start; element && element !== overlay; element = element.parentElement) {
    if (isScrollable(element)) return element;
  }
  return isScrollable(overlay) ? overlay : undefined;
}

/** What scrolls behind the overlay: the nearest scrollable element around it, else the page. */
export function findScrollerBehind(overlay: Element): Element {
  for (let element = overlay.parentElement; element; element = element.parentElement) {
    if (isScrollable(element)) return element;
  }
  return document.scrollingElement ?? document.documentElement ?? document.body;
}

/** Whether the scroller has nowhere left to go in the delta's direction. */
export function isBlocked(scroller: Element, delta: number): boolean {
  const { scrollTop, clientHeight, scrollHeight } = scroller;
  if (scrollHeight <= clientHeight) return true;
  return delta > 0 ? scrollTop + clientHeight >= scrollHeight : delta < 0 && scrollTop <= 0;
}

/** Scrolls by the delta, as far as the content goes; true when it moved. */
export function applyDelta(scroller: Element, delta: number): boolean {
  const end = scroller.scrollHeight - scroller.clientHeight;
  const scrollTop = Math.max(0, Math.min(end, scroller.scrollTop + delta));
  if (delta === 0 || scrollTop === scroller.scrollTop) return false;
  scroller.scrollTop = scrollTop;
  return true;
}

function isScrollable(element: Element): boolean {
  return (
    /^(?:auto|scroll|overlay)$/.test(getComputedStyle(element).overflowY) &&
    element.scrollHeight > element.clientHeight
  );
}
