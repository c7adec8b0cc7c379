const SWIPE_FROM_PX = 20;

/** For an element's `ref`: a finger that has moved sideways on it swipes it, and neither scrolls nor turns the page. */
export function keepSidewaysMoves(element: HTMLElement | null) {
  if (!element) return undefined;
  let startX = 0;
  const onStart = ({ touches }: TouchEvent) => {
    startX = touches[0]?.pageX ?? 0;
  };
  const onMove = (event: TouchEvent) => {
    if (Math.abs((event.touches[0]?.pageX ?? startX) - startX) < SWIPE_FROM_PX) return;
    event.stopPropagation();
    if (event.cancelable) event.preventDefault();
  };
  element.addEventListener('touchstart', onStart, { passive: true });
  element.addEventListener('touchmove', onMove, { passive: false });
  return () => {
    element.removeEventListener('touchstart', onStart);
    element.removeEventListener('touchmove', onMove);
  };
}
