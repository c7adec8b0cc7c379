import { type KeyboardEvent, type PointerEvent, useId, useMemo, useRef, useState } from 'react';
import { joinClasses } from '../styles/joinClasses';
import styles from './MonthPicker.module.css';
import { useOwnScrolling } from './useOwnScrolling';

interface WheelProps {
  'aria-label': string;
  options: readonly string[];
  /** The chosen option, which stands in the middle. */
  index: number;
  side: 'left' | 'right';
  onChange: (index: number) => void;
}

/** In pixels of the design. */
const OPTION_HEIGHT = 32;
/** Movements below it are taps. */
const DRAG_THRESHOLD = 4;
/** How long a released wheel would go on at its speed, in milliseconds. */
const GLIDE_TIME = 250;

const KEY_STEPS: Partial<Record<string, number>> = {
  ArrowUp: -1,
  ArrowDown: 1,
  PageUp: -10,
  PageDown: 10,
  Home: Number.NEGATIVE_INFINITY,
  End: Number.POSITIVE_INFINITY,
};

interface Drag {
  startIndex: number;
  startY: number;
  /** The last movement, for the speed. */
  y: number;
  time: number;
  speed: number;
  isMoving: boolean;
}

/** A drum of options that turns under the finger, the mouse wheel and the keys. */
export function Wheel({ 'aria-label': ariaLabel, options, index, side, onChange }: WheelProps) {
  const id = useId();
  const wheelRef = useRef<HTMLDivElement>(null);
  const listRef = useRef<HTMLDivElement>(null);
  const scrolled = useRef(0);
  const drag = useRef<Drag>(undefined);
  // Where the finger holds the drum; without it the drum turns to the chosen option.
  const [heldAt, setHeldAt] = useState<{ index: number; distance: number }>();

  const turnTo = (target: number) => {
    const next = Math.max(0, Math.min(options.length - 1, target));
    if (next !== index) onChange(next);
  };
  const measureOption = () => (listRef.current?.offsetHeight ?? 0) / options.length || OPTION_HEIGHT;

  useOwnScrolling(wheelRef, (distance) => {
    const total = scrolled.current + distance;
    const steps = Math.trunc(total / measureOption());
    scrolled.current = total - steps * measureOption();
    turnTo(index + steps);
  });

  const handleKeyDown = (event: KeyboardEvent) => {
    const step = KEY_STEPS[event.key];
    if (step === undefined) return;
    event.preventDefault();
    turnTo(index + step);
  };

  const handlePointerDown = ({ clientY, timeStamp, button }: PointerEvent) => {
    if (button !== 0) return;
    drag.current = {
      startIndex: index,
      startY: clientY,
      y: clientY,
      time: timeStamp,
      speed: 0,
      isMoving: false,
    };
  };

  const handlePointerMove = ({ clientY, timeStamp, pointerId, currentTarget }: PointerEvent) => {
    const current = drag.current;
    // Browsers report a last movement without any distance, which would stop the glide.
    if (!current || clientY === current.y) return;
    const distance = clientY - current.startY;
    if (!current.isMoving) {
      if (Math.abs(distance) < DRAG_THRESHOLD) return;
      current.isMoving = true;
      currentTarget.setPointerCapture(pointerId);
    }
    current.speed = (clientY - current.y) / Math.max(1, timeStamp - current.time);
    current.y = clientY;
    current.time = timeStamp;
    setHeldAt({ index: current.startIndex, distance });
    turnTo(current.startIndex - Math.round(distance / measureOption()));
  };

  const handlePointerEnd = ({ timeStamp }: PointerEvent) => {
    const current = drag.current;
    drag.current = undefined;
    if (!current?.isMoving) return;
    const hasRested = timeStamp - current.time > 50;
    const distance = current.y - current.startY + (hasRested ? 0 : current.speed * GLIDE_TIME);
    setHeldAt(undefined);
    turnTo(current.startIndex - Math.round(distance / measureOption()));
  };

  const { index: turned, distance } = heldAt ?? { index, distance: 0 };
  const items = useMemo(
    () =>
      options.map((option, position) => (
        // biome-ignore lint/a11y/useKeyWithClickEvents: the list answers the keys
        // biome-ignore lint/a11y/useFocusableInteractive: the list holds the focus
        <div
          key={option}
          id={`${id}-${position}`}
          role="option"
          aria-selected={position === index}
          className={joinClasses(styles.optionItem, side === 'left' ? styles.colLeft : styles.colRight)}
          onClick={() => onChange(position)}
        >
          {option}
        </div>
      )),
    [options, index, side, id, onChange],
  );

  return (
    <div
      ref={wheelRef}
      className={styles.wheel}
      onPointerDown={handlePointerDown}
      onPointerMove={handlePointerMove}
      onPointerUp={handlePointerEnd}
      onPointerCancel={handlePointerEnd}
    >
      <div
        className={joinClasses(styles.highlightWrapper, side === 'left' ? styles.colLeft : styles.colRight)}
      />
      <div
        ref={listRef}
        role="listbox"
        aria-label={ariaLabel}
        aria-activedescendant={`${id}-${index}`}
        tabIndex={0}
        className={joinClasses(styles.drum, heldAt && styles.held)}
        // In parts of the drum's own height, since single heights are rounded.
        style={{ transform: `translateY(calc(${(-100 * turned) / options.length}% + ${distance}px))` }}
        onKeyDown={handleKeyDown}
      >
        {items}
      </div>
    </div>
  );
}
