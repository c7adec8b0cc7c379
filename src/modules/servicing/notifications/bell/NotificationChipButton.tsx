/*
 * Draws a toggle button whose pressed and disabled states go out as aria attributes and classes;
 * the native disabled attribute is never set, so a click still reaches the caller's handler.
 */
import type { ComponentProps } from 'react';
import { joinClasses } from '@/design-system/styles/joinClasses';
import styles from './NotificationChipButton.module.css';

interface NotificationChipButtonProps extends ComponentProps<'button'> {
  active?: boolean;
  size?: 'medium' | 'small';
}

/** A disabled chip only looks and sounds so: it can be pressed, to hear why. */
export function NotificationChipButton({
  active = false,
  size,
  disabled = false,
  className,
  ...others
}: NotificationChipButtonProps) {
  // The spread comes last, so a caller's own type or aria attributes win over those given here.
  return (
    <button
      type="button"
      className={joinClasses(
        styles.chipButton,
        active && styles.active,
        size === 'small' && styles.small,
        disabled && styles.disabled,
        className,
      )}
      aria-pressed={active}
      aria-disabled={disabled}
      {...others}
    />
  );
}
