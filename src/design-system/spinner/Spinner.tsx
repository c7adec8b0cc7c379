import { type Ref, useId } from 'react';
import styles from './Spinner.module.css';

type SpinnerVariant = 'lightPrimary' | 'lightSecondary' | 'lightScroll';

export interface SpinnerProps {
  /** The look of the button around it; any other draws no ring. */
  variant?: SpinnerVariant | (string & {});
  className?: string;
  ariaLabel?: string;
  ref?: Ref<HTMLDivElement>;
}

const ON_DARK = '#f5f9fe';
const ON_LIGHT = '#2772c7';
const RING_COLORS: Partial<Record<string, string>> = {
  lightPrimary: ON_DARK,
  lightSecondary: ON_LIGHT,
  lightScroll: ON_LIGHT,
};

/** A turning ring with a comet's tail. Drawn without the animation player, since first pages show it. */
export function Spinner({ variant = 'lightPrimary', className, ariaLabel = 'Loading', ref }: SpinnerProps) {
  const gradient = `spinner${useId().replace(/\W/g, '')}`;
  const color = RING_COLORS[variant];
  return (
    <div
      ref={ref}
      role="status"
      aria-label={ariaLabel}
      data-testid="spinner"
      className={[styles.spinnerWrapper, className].filter(Boolean).join(' ')}
    >
      {color && (
        <svg className={styles.ring} viewBox="0 0 40 40" fill="none" aria-hidden="true">
          <linearGradient id={gradient} x1="4" y1="20" x2="36" y2="20" gradientUnits="userSpaceOnUse">
            <stop stopColor={color} stopOpacity="0" />
            <stop offset="1" stopColor={color} />
          </linearGradient>
          <circle cx="20" cy="20" r="15.6" stroke={`url(#${gradient})`} strokeWidth="6" />
        </svg>
      )}
    </div>
  );
}
