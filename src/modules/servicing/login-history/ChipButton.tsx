/*
 * Renders a chip-shaped button whose look follows its size and active state.
 */
import type { ComponentProps } from 'react';
import { joinClasses } from '@/design-system/styles/joinClasses';
import styles from './ChipButton.module.css';

interface ChipButtonProps extends ComponentProps<'button'> {
  active?: boolean;
  size?: 'small' | 'medium' | 'large';
}

/**
 * The caller's props come last and can override type; className is merged instead. active only
 * affects styling, so callers set aria-pressed themselves.
 */
export function ChipButton({ active = false, size = 'medium', className, ...others }: ChipButtonProps) {
  return (
    <button
      type="button"
      className={joinClasses(styles.chipButton, styles[size], active && styles.active, className)}
      {...others}
    />
  );
}
