/** Marks an element while it holds at least one scroll lock; no rule is attached to it. */
export const OVERLAY_SCROLL_LOCK_CLASS = 'zv-nalvo-scrolling-effect';

/** The backdrops of the open dialogs and drawers, the top one last. */
const overlayStack: Element[] = [];

const elementScrollLocks = new WeakMap<HTMLElement, { count: number; prevStyle: { overflow: string } }>();

/** Makes the element the top overlay. */
export function pushOverlay(element: Element): void {
  removeWhere((entry) => !entry.isConnected || entry === element);
  overlayStack.push(element);
}

export function popOverlay(element: Element): void {
  removeWhere((entry) => !entry.isConnected || entry === element);
}

export function getTopOverlay(): Element | undefined {
  removeWhere((entry) => !entry.isConnected);
  return overlayStack.at(-1);
}

/** Takes one lock on the element; each needs its own release. */
export function lockOverlayScroll(element: HTMLElement): void {
  const lock = elementScrollLocks.get(element);
  if (lock) {
    lock.count++;
    return;
  }
  elementScrollLocks.set(element, { count: 1, prevStyle: { overflow: element.style.overflow } });
  element.classList.add(OVERLAY_SCROLL_LOCK_CLASS);
}

export function unlockOverlayScroll(element: HTMLElement): void {
  const lock = elementScrollLocks.get(element);
  if (!lock) return;
  lock.count--;
  if (lock.count > 0) return;
  Object.assign(element.style, lock.prevStyle);
  elementScrollLocks.delete(element);
  element.classList.remove(OVERLAY_SCROLL_LOCK_CLASS);
}

function removeWhere(isStale: (entry: Element) => boolean): void {
  const kept = overlayStack.filter((entry) => !isStale(entry));
  overlayStack.splice(0, overlayStack.length, ...kept);
}
