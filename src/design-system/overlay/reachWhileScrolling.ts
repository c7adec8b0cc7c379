/** Given to an element as its `ref`: the Tab key stops at it while it scrolls, so that the arrow keys can move it. */
export function reachWhileScrolling(element: HTMLElement | null): (() => void) | undefined {
  if (!element) return undefined;
  const observer = new ResizeObserver(() => {
    if (element.scrollHeight > element.clientHeight) element.tabIndex = 0;
    else element.removeAttribute('tabindex');
  });
  for (const observed of [element, ...element.children]) observer.observe(observed);
  return () => observer.disconnect();
}
