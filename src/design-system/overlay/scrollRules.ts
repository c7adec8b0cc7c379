/** Rules of scrolling by hand. A delta is positive when the content moves towards its end. */

const SCROLLS = /^(?:auto|scroll|overlay)$/;

export function findScrollerInside(overlay: Element, start: Element): Element | undefined {
  for (let element: Element | null = start; element && element !== overlay; element = element.parentElement) {
    if (isScrollable(element)) return element;
  }
  return isScrollable(overlay) ? overlay : undefined;
}

/** Whether a movement goes more sideways than up or down, over something in the overlay that scrolls so. */
export function movesSideways(overlay: Element, start: Element, deltaX: number, deltaY: number): boolean {
  if (Math.abs(deltaX) <= Math.abs(deltaY)) return false;
  for (let element: Element | null = start; element && element !== overlay; element = element.parentElement) {
    if (element.scrollWidth > element.clientWidth && SCROLLS.test(getComputedStyle(element).overflowX))
      return true;
  }
  return false;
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
  return SCROLLS.test(getComputedStyle(element).overflowY) && element.scrollHeight > element.clientHeight;
}
