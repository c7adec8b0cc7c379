import { type MouseEvent, type TouchEvent, useEffect, useEffectEvent, useRef, useState } from 'react';

interface DragHandlers {
  /** Gets the distance in px from where the drag began; downwards is positive. */
  onMove: (distance: number, isTouch: boolean) => void;
  onRelease: () => void;
}

/** A hand that clicks is never quite still. */
const CLICK_TOLERANCE = 5;

/** Follows a finger or the mouse from the element that gets `dragProps` to wherever it is released. */
export function useVerticalDrag({ onMove, onRelease }: DragHandlers) {
  const [startY, setStartY] = useState<number>();
  const wasDragged = useRef(false);

  const move = useEffectEvent((pointerY: number | undefined, isTouch: boolean) => {
    if (startY === undefined || pointerY === undefined) return;
    if (!isTouch && Math.abs(pointerY - startY) > CLICK_TOLERANCE) wasDragged.current = true;
    onMove(pointerY - startY, isTouch);
  });
  const release = useEffectEvent(() => {
    setStartY(undefined);
    onRelease();
    // The click that a release brings, if it brings one, comes before any timer.
    setTimeout(() => {
      wasDragged.current = false;
    });
  });

  const isDragging = startY !== undefined;
  useEffect(() => {
    if (!isDragging) return;
    const listening = new AbortController();
    const options = { signal: listening.signal, passive: true };
    window.addEventListener('mousemove', ({ clientY }) => move(clientY, false), options);
    window.addEventListener('touchmove', ({ touches }) => move(touches[0]?.clientY, true), options);
    for (const end of ['mouseup', 'touchend', 'touchcancel'])
      window.addEventListener(end, () => release(), options);
    return () => listening.abort();
  }, [isDragging]);

  const dragProps = {
    onMouseDown: ({ button, clientY }: MouseEvent) => {
      if (button === 0) setStartY(clientY);
    },
    onTouchStart: ({ touches }: TouchEvent) => setStartY((first) => first ?? touches[0]?.clientY),
    // The browser would carry a picture off, and tell of no release.
    onDragStart: (event: MouseEvent) => event.preventDefault(),
    onClickCapture: (event: MouseEvent) => {
      if (wasDragged.current) event.stopPropagation();
    },
  };
  return { isDragging, dragProps };
}
