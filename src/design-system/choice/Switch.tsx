/*
 * Draws a toggle button from the state it is given and keeps none of its own. Size and thumb
 * classes come from `_getClassesFromArgs`, colours and corner radius from custom properties named
 * by the props. A click reaches the caller's `onClick` through the remaining props, and the switch
 * moves once `isChecked` comes back changed.
 */
import type { ComponentProps } from 'react';
import { joinClasses } from '../styles/joinClasses';
import type { FieldErrorProps } from '../text-input/fieldErrors';
import { createTestId } from './createTestId';
import styles from './Switch.module.css';
import { _getClassesFromArgs } from './switchClasses';
import { Toggle } from './Toggle';

export interface SwitchProps extends ComponentProps<'button'>, FieldErrorProps {
  /**
   * Sets the background, the thumb's class and `aria-pressed` together.
   */
  isChecked?: boolean;
  isDisabled?: boolean;
  /** Medium unless "S" or "L". */
  iconSize?: 'S' | 'M' | 'L' | (string & {});
  /** The name of one more class of the style sheet. */
  variant?: string;
  /** The custom property that holds the corner radius. */
  borderRadius?: string;
  /** Names of colour tokens, without their dashes. */
  iconColor?: string;
  /**
   * Used while checked; otherwise the ground is `zv-grey-20`. The name "zv-green-main" becomes
   * `var(--zv-green-main)`.
   */
  checkedBgColor?: string;
  /**
   * Goes to the thumb, whereas `className` goes to the button.
   */
  iconClassNames?: string;
  'data-testid'?: string;
}

/** Shows a state. The caller turns it over in `onClick`. */
export function Switch({
  isChecked = false,
  isDisabled = false,
  disabled = false,
  iconSize,
  variant,
  borderRadius = '--font-size-xl',
  iconColor = 'zv-white-main',
  checkedBgColor = 'zv-green-main',
  iconClassNames,
  className,
  style,
  status: _status,
  errMessage: _errMessage,
  'aria-label': ariaLabel = 'Switch',
  'data-testid': testId = createTestId(
    'switch',
    variant && `variant-${variant}`,
    isChecked && 'checked',
    (isDisabled || disabled) && 'disabled',
    iconSize && `size-${iconSize}`,
    iconColor && `color-${iconColor}`,
  ),
  ...others
}: SwitchProps) {
  // Either flag is enough to disable the button; `disabled={false}` doesn't undo `isDisabled`.
  const isOff = isDisabled || disabled;
  const { switchSizeClass, thumbSizeClass, thumbCheckClass } = _getClassesFromArgs(iconSize, isChecked);
  // The order decides who wins. `aria-pressed` stands before the spread, so a caller may replace
  // it, while the type and the disabled state stand after it and hold. In the same way the
  // computed background and radius override those in `style`.
  return (
    <button
      aria-pressed={isChecked}
      {...others}
      type="button"
      className={joinClasses(styles.switch, switchSizeClass, variant && styles[variant], className)}
      style={{
        ...style,
        backgroundColor: `var(--${isChecked ? checkedBgColor : 'zv-grey-20'})`,
        borderRadius: `var(${borderRadius})`,
      }}
      disabled={isOff}
      aria-label={ariaLabel}
      data-testid={testId}
      data-disabled={isOff}
      aria-disabled={isOff}
    >
      <Toggle
        className={joinClasses(styles.switchThumb, thumbCheckClass, thumbSizeClass, iconClassNames)}
        color={`var(--${iconColor})`}
        enableVwConversion={false}
        data-testid={`${testId}__thumb`}
        aria-hidden
      />
    </button>
  );
}
