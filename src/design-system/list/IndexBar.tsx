/*
 * Turns touches, mouse drags, clicks and keys on a column of letters into calls of one callback.
 * Pointer events are handled by the bar as a whole, which works out the letter from the height of
 * the pointer, while clicks and keys go by the button concerned. No last letter is remembered, so
 * a slow slide reports the same letter many times and the owner's callback has to bear repeats.
 */
import { type KeyboardEvent, type MouseEvent, useRef } from 'react';
import { createKeyboardNavigationHandler } from '../keyboard/createKeyboardNavigationHandler';
import { joinClasses } from '../styles/joinClasses';
import styles from './IndexBar.module.css';

export interface IndexBarProps {
  /**
   * Must be distinct, since each serves as a React key and as part of its button's id.
   */
  letters: readonly string[];
  activeLetter?: string;
  /** Called for each letter that the finger slides over, and for the one that is pressed. */
  onLetterSelect: (letter: string) => void;
  className?: string;
  enableKeyboardNavigation?: boolean;
  'aria-label'?: string;
}

const KEYS = ['ArrowUp', 'ArrowDown', 'Enter', ' ', 'Home', 'End'];
/**
 * The value of `buttons` while the primary button alone is down. The field is a sum of bits, so a
 * second button held along with it no longer matches.
 */
const PRIMARY_BUTTON = 1;

/** The letters beside a long list. The list's owner scrolls to the letter that is reported. */
export function IndexBar({
  letters,
  activeLetter,
  onLetterSelect,
  className,
  enableKeyboardNavigation = false,
  'aria-label': ariaLabel = 'Alphabet index navigation',
}: IndexBarProps) {
  const barRef = useRef<HTMLElement>(null);
  // Has to stay below the hook, which must run in every render, also in one without letters.
  if (letters.length === 0) return null;

  const selectAt = (clientY: number | undefined) => {
    const bar = barRef.current?.getBoundingClientRect();
    if (!bar || clientY === undefined) return;
    // With the top at 100, a height of 60 and three letters, 125 gives 25 / 60 * 3 = 1.25 and so
    // the letter at 1. The bottom edge, 160, gives 3, which has no letter.
    const letter = letters[Math.floor(((clientY - bar.top) / bar.height) * letters.length)];
    if (letter !== undefined) onLetterSelect(letter);
  };
  const slideWithMouse = (event: MouseEvent) => {
    if (event.buttons === PRIMARY_BUTTON) selectAt(event.clientY);
  };

  const handleKeyDown = (event: KeyboardEvent) => {
    if (!enableKeyboardNavigation) return;
    // The buttons are the bar's only children and stand in the order of the letters, so both lists
    // share their indexes.
    const elements = [...(barRef.current?.children ?? [])] as HTMLElement[];
    createKeyboardNavigationHandler(
      letters.map((letter, index) => ({ letter, element: elements[index] })),
      elements.indexOf(document.activeElement as HTMLElement),
      { direction: 'vertical', wrap: true, enabledKeys: KEYS },
      { onActivate: ({ letter }) => onLetterSelect(letter) },
    )(event);
  };

  return (
    <nav
      ref={barRef}
      className={joinClasses(styles.indexBar, className)}
      aria-label={ariaLabel}
      onTouchStart={(event) => selectAt(event.touches[0]?.clientY)}
      onTouchMove={(event) => selectAt(event.touches[0]?.clientY)}
      onMouseDown={slideWithMouse}
      onMouseMove={slideWithMouse}
      onKeyDown={handleKeyDown}
    >
      {letters.map((letter) => (
        <button
          key={letter}
          type="button"
          id={`index-${letter}`}
          className={joinClasses(styles.indexBarItem, letter === activeLetter && styles.active)}
          tabIndex={enableKeyboardNavigation ? 0 : -1}
          aria-label={letter}
          aria-current={letter === activeLetter ? true : undefined}
          onClick={() => onLetterSelect(letter)}
        >
          {letter}
        </button>
      ))}
    </nav>
  );
}
