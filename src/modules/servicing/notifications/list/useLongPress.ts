import { type TouchEvent, useEffect, useRef } from 'react';

/** So far a resting finger may tremble, in px. */
const TOLERANCE = 10;

/** Calls back when a finger has rested on an element. Spread the result on that element. */
export function useLongPress(callback: () => void, delay = 1000) {
  const press = useRef<{ timer: number; x: number; y: number }>(undefined);
  const end = () => window.clearTimeout(press.current?.timer);
  useEffect(() => () => window.clearTimeout(press.current?.timer), []);

  return {
    onTouchStart: ({ touches, target }: TouchEvent) => {
      end();
      const { clientX: x = 0, clientY: y = 0 } = touches[0] ?? {};
      const complete = () => {
        // The lifted finger must not click what the callback draws under it. Its events go to `target`, even once that
        // has left the page, where React hears none.
        target.addEventListener('touchend', (event) => event.preventDefault(), { once: true });
        callback();
      };
      press.current = { timer: window.setTimeout(complete, delay), x, y };
    },
    onTouchMove: ({ touches }: TouchEvent) => {
      const [touch, start] = [touches[0], press.current];
      if (touch && start && Math.hypot(touch.clientX - start.x, touch.clientY - start.y) > TOLERANCE) end();
    },
    onTouchEnd: end,
    onTouchCancel: end,
    onContextMenu: (event: { preventDefault: () => void }) => event.preventDefault(),
  };
}
