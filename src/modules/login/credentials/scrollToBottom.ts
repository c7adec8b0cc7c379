/** The nearest ancestor that scrolls and has more content than room. */
function findScrollableAncestor(element: Element): Element | undefined {
  for (let ancestor = element.parentElement; ancestor; ancestor = ancestor.parentElement) {
    const { overflowY } = getComputedStyle(ancestor);
    const scrolls = overflowY === 'auto' || overflowY === 'scroll';
    if (scrolls && ancestor.scrollHeight > ancestor.clientHeight) return ancestor;
  }
  return undefined;
}

/** Brings what stands at a page's end into view, above the keyboard on the screen. */
export function scrollToBottom(element: Element | null): void {
  if (!element) return;
  const scroller = findScrollableAncestor(element);
  if (scroller) scroller.scrollTop = scroller.scrollHeight;
  else element.scrollIntoView({ block: 'end' });
}
