import { type TouchEvent, type UIEvent, useRef } from 'react';

/** A panel that is scrolled less than this stands at its top. */
const NEAR_TOP = 20;

interface LiftOptions {
  /** While false, touches count for nothing. */
  isEnabled: boolean;
  onChange: (isLifted: boolean) => void;
}

/**
 * A swipe up lifts a tab container over what stands above it; a swipe down, with its panel at the top, lowers it again.
 * `swipeHandlers` go on the container, `onPanelScroll` on the panel that scrolls.
 */
export function useLiftBySwipe({ isEnabled, onChange }: LiftOptions) {
  const startY = useRef<number>(undefined);
  // The panel is kept, not its offset: one that has been replaced tells of no scroll, and reads 0.
  const panel = useRef<Element>(undefined);

  /** Touches on a dialog that the container has opened at the page's root bubble here too. */
  const readY = ({ changedTouches, currentTarget, target }: TouchEvent) =>
    isEnabled && target instanceof Node && currentTarget.contains(target)
      ? changedTouches[0]?.clientY
      : undefined;

  return {
    swipeHandlers: {
      onTouchStart(event: TouchEvent) {
        startY.current = readY(event);
      },
      onTouchEnd(event: TouchEvent) {
        const [start, end] = [startY.current, readY(event)];
        if (start === undefined || end === undefined) return;
        if (end < start) onChange(true);
        if (end > start && (panel.current?.scrollTop ?? 0) < NEAR_TOP) onChange(false);
      },
    },
    onPanelScroll({ currentTarget }: Pick<UIEvent, 'currentTarget'>) {
      panel.current = currentTarget;
    },
  };
}
