import { type TouchEvent, useEffect, useRef } from 'react';

/** So far a resting finger may tremble, in px. */
const TOLERANCE = 10;

/** Calls back when a finger has rested on an element. Spread the result on that element. */
export function useLongPress(callback: () => void, delay = 1000) {
  const press = useRef<{ timer: number; x: number; y: number }>(undefined);
  const end = () => window.clearTimeout(press.current?.timer);
  useEffect(() => () => window.clearTimeout(press.current?.timer), []);

  return {
    onTouchStart: ({ touches }: TouchEvent) => {
      end();
      const { clientX: x = 0, clientY: y = 0 } = touches[0] ?? {};
      press.current = { timer: window.setTimeout(callback, delay), x, y };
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
