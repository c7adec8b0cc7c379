/*
 * Draws one option of a list box as a focusable chip whose icon and aria-selected follow the
 * isSelected prop. Mouse clicks and key presses both end in the same callback with the chip's
 * value. The chip keeps no selection itself, so its owner has to pass the new state back in before
 * anything changes on screen.
 */
import type { KeyboardEvent, KeyboardEventHandler, ReactNode } from 'react';
import { Check } from '@/icons/Check';
import { Plus } from '@/icons/Plus';
import { joinClasses } from '../styles/joinClasses';
import styles from './Option.module.css';

export type OptionValue = string | number;

export interface OptionProps {
  value: OptionValue;
  label: ReactNode;
  isSelected?: boolean;
  onClick?: (value: OptionValue) => void;
  /** The list's width in pixels, which a long label may fill. */
  containerWidth: number;
  listboxId?: string;
  disabled?: boolean;
  /** Whether Backspace and Delete press the chip too. */
  enableKeyboardNavigation?: boolean;
  onKeyDown?: KeyboardEventHandler<HTMLElement>;
}

const PRESS_KEYS = ['Enter', ' '];
const ALL_PRESS_KEYS = [...PRESS_KEYS, 'Backspace', 'Delete'];

/** A chip that can be switched on and off. */
export function Option({
  value,
  label,
  isSelected = false,
  onClick,
  containerWidth,
  listboxId,
  disabled = false,
  enableKeyboardNavigation = false,
  onKeyDown,
}: OptionProps) {
  const handleKeyDown = (event: KeyboardEvent<HTMLElement>) => {
    // The caller's handler runs first and can veto the press: once it has called preventDefault,
    // the check below returns.
    onKeyDown?.(event);
    const keys = enableKeyboardNavigation ? ALL_PRESS_KEYS : PRESS_KEYS;
    if (event.defaultPrevented || !keys.includes(event.key)) return;
    // Without this, Space would scroll the page as well.
    event.preventDefault();
    // A key that is held down keeps sending events; reporting each would flip the chip back and
    // forth.
    if (!event.repeat) onClick?.(value);
  };

  const Icon = isSelected ? Check : Plus;
  return (
    <div
      role="option"
      aria-selected={isSelected}
      data-disabled={disabled}
      aria-disabled={disabled}
      aria-describedby={listboxId && `${listboxId}-label`}
      tabIndex={disabled ? -1 : 0}
      className={joinClasses(styles.optionContainer, isSelected && styles.optionContainerSelected)}
      onClick={disabled ? undefined : () => onClick?.(value)}
      onKeyDown={disabled ? undefined : handleKeyDown}
    >
      <span className={styles.label} style={{ maxWidth: `calc(${containerWidth}px - 54px)` }}>
        {label}
      </span>
      <Icon className={styles.icon} aria-hidden />
    </div>
  );
}
