import { type FocusEvent, memo, type ReactNode, useRef, useState } from 'react';
import { clampOffset, findNearerStop, isDraggable, type PanelStops } from './panelStops';
import styles from './ScrollWrap.module.css';
import { useVerticalDrag } from './useVerticalDrag';

interface ScrollWrapProps extends Partial<PanelStops> {
  children?: ReactNode;
  /** The offset until it is first moved. */
  initialY?: number;
  isTransparent?: boolean;
  /** It cannot be dragged. */
  disabled?: boolean;
}

/** The panel that is dragged up over the tiles, where its content scrolls, and down again. */
export const ScrollWrap = memo(function ScrollWrap({
  children,
  initialY = 0,
  topY = 0,
  bottomY = 0,
  isTransparent = false,
  disabled = false,
}: ScrollWrapProps) {
  const panel = useRef<HTMLDivElement>(null);
  const content = useRef<HTMLDivElement>(null);
  const [stop, setStop] = useState<keyof PanelStops>();
  const [draggedY, setDraggedY] = useState<number>();
  // A quick finger is gone before its last move is drawn.
  const releaseY = useRef<number>(undefined);
  const stops = { topY, bottomY };
  const restingY = stop ? stops[stop] : initialY;
  const offset = draggedY ?? restingY;

  const goTo = (next: keyof PanelStops) => {
    setStop(next);
    setDraggedY(undefined);
    releaseY.current = undefined;
    // Once lowered it could not be scrolled back.
    if (next === 'bottomY' && panel.current) panel.current.scrollTop = 0;
  };

  const { isDragging, dragProps } = useVerticalDrag({
    onMove: (distance, isTouch) => {
      if (!panel.current || !content.current || (isTouch && panel.current.scrollTop > 0)) return;
      if (stop !== 'topY' && !isDraggable(content.current.offsetHeight, panel.current.offsetHeight, stops))
        return;
      releaseY.current = clampOffset(restingY + distance, stops);
      setDraggedY(releaseY.current);
    },
    onRelease: () => goTo(findNearerStop(releaseY.current ?? restingY, stops)),
  });

  const riseForKeyboard = ({ target, currentTarget }: FocusEvent) => {
    // Events also come up from a drawer that the content opened elsewhere.
    if (!isDragging && currentTarget.contains(target) && target.matches(':focus-visible')) goTo('topY');
  };
  const uncoverTiles = ({ relatedTarget, currentTarget }: FocusEvent) => {
    const isBeside =
      currentTarget.parentElement?.contains(relatedTarget) && !currentTarget.contains(relatedTarget);
    if (isBeside) goTo('bottomY');
  };

  return (
    <div
      ref={panel}
      role="none"
      className={styles.tabContainer}
      style={{
        transform: `translateY(${offset}px)`,
        transition: isDragging ? 'none' : 'transform 0.2s',
        overflowY: offset === topY && topY !== 0 ? 'auto' : 'hidden',
        backgroundColor: isTransparent ? 'transparent' : undefined,
      }}
      onFocus={riseForKeyboard}
      onBlur={uncoverTiles}
      {...(!disabled && dragProps)}
    >
      <div className={styles.blank} />
      <div ref={content}>
        {children}
        <div className={styles.footer} />
      </div>
    </div>
  );
});
