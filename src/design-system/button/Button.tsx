import type { ComponentProps } from 'react';
import { generateAnalyticsDataId } from '../analytics/analyticsDataId';
import { joinClasses } from '../styles/joinClasses';
import { readText } from '../text/readText';
import styles from './Button.module.css';

export type ButtonSize = 'compact' | 'small' | 'medium' | 'large';
type ButtonLayout = 'start' | 'center' | 'end' | 'spaceBetween';

export interface ButtonProps extends ComponentProps<'button'> {
  /** The palette: the name of a class of the style sheet. */
  variant?: string;
  size?: ButtonSize;
  layout?: ButtonLayout;
  /** The shape; any other name than the three keeps the base corners. */
  radius?: 'fullCorner' | 'oppositeCorner' | 'asymCorner' | (string & {});
  isDisabled?: boolean;
  /** Changes the look only: the button can still be pressed. */
  isLoading?: boolean;
  /** Belongs to callers that describe several buttons; never reaches the element. */
  buttonType?: unknown;
  'data-testid'?: string;
  'data-analytics-id'?: string;
}

const BUTTON_DEFAULTS = {
  variant: 'lightPrimary',
  size: 'medium',
  layout: 'center',
  radius: 'default',
} as const;

const SIZE_CLASSES: Record<ButtonSize, string | undefined> = {
  compact: styles.sizeCompact,
  small: styles.sizeSmall,
  medium: styles.sizeMedium,
  large: styles.sizeLarge,
};

const LAYOUT_CLASSES: Record<ButtonLayout, string | undefined> = {
  start: styles.layoutStart,
  center: styles.layoutCenter,
  end: styles.layoutEnd,
  spaceBetween: styles.layoutSpaceBetween,
};

/** The one button element that all others dress. */
export function Button({
  variant = BUTTON_DEFAULTS.variant,
  size = BUTTON_DEFAULTS.size,
  layout = BUTTON_DEFAULTS.layout,
  radius = BUTTON_DEFAULTS.radius,
  isDisabled = false,
  isLoading = false,
  buttonType: _buttonType,
  className,
  children,
  'aria-label': ariaLabel,
  'data-testid': testId = variant ? `button-variant-${variant}` : 'button-default',
  'data-analytics-id': analyticsId,
  ...others
}: ButtonProps) {
  const name = ariaLabel ?? (readText(children).trim() || 'button');
  return (
    <button
      className={joinClasses(
        styles.button,
        styles[variant],
        styles[radius],
        SIZE_CLASSES[size],
        LAYOUT_CLASSES[layout],
        isDisabled && styles.disabled,
        isLoading && styles.loading,
        className,
      )}
      disabled={isDisabled}
      data-testid={testId}
      aria-label={name}
      aria-busy={isLoading || undefined}
      {...others}
      data-analytics-id={analyticsId ?? `button_${generateAnalyticsDataId(name)}`}
      data-analytics-check="yes"
    >
      {children}
    </button>
  );
}
