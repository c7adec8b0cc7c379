import { type RefObject, useEffect, useEffectEvent } from 'react';

/**
 * Hands an element the turns of the mouse wheel over it, in pixels, and keeps finger and wheel from scrolling anything
 * else. An open overlay takes both over on the document, so the element has to come first.
 */
export function useOwnScrolling(
  ref: RefObject<HTMLElement | null>,
  onScroll: (distance: number) => void,
): void {
  const isOver = (event: Event) => event.target instanceof Node && ref.current?.contains(event.target);

  const takeTouch = useEffectEvent((event: TouchEvent) => {
    if (isOver(event)) event.stopPropagation();
  });
  const takeWheel = useEffectEvent((event: WheelEvent) => {
    if (!isOver(event)) return;
    event.preventDefault();
    event.stopPropagation();
    onScroll(event.deltaY);
  });

  useEffect(() => {
    const listeners = new AbortController();
    const { signal } = listeners;
    window.addEventListener('touchmove', (event) => takeTouch(event), {
      capture: true,
      passive: true,
      signal,
    });
    window.addEventListener('wheel', (event) => takeWheel(event), { capture: true, passive: false, signal });
    return () => listeners.abort();
  }, []);
}
