/*
 * Renders a native checkbox with a drawn indicator, or as a framed field, and announces its
 * changes to screen readers. Inside a group, a box with a `value` reads its state from the group's
 * list and sends changes back there; any other box follows `checked`, `defaultChecked` and
 * `onChange`. `givenChecked` controls the input, while `isChecked` drives what is drawn around it.
 * A change runs from the input through `handleChange` to the announcer, then to the group or the
 * caller.
 */
import {
  type ChangeEvent,
  type ComponentProps,
  type CSSProperties,
  type ReactNode,
  useId,
  useImperativeHandle,
  useRef,
} from 'react';
import { ScreenReaderAnnouncer } from '../announcer/ScreenReaderAnnouncer';
import { joinClasses } from '../styles/joinClasses';
import { readText } from '../text/readText';
import type { FieldErrorProps } from '../text-input/fieldErrors';
import styles from './Checkbox.module.css';
import { useCheckboxGroup } from './CheckboxGroupContext';
import { CheckboxMark } from './CheckboxMark';
import type { EntryVariant } from './choiceProps';
import { createTestId } from './createTestId';
import { useBriefAnnouncement } from './useBriefAnnouncement';
import { useGroupMembership } from './useGroupMembers';
import { useIsChecked } from './useIsChecked';

export interface CheckboxProps extends Omit<ComponentProps<'input'>, 'value'>, FieldErrorProps {
  /** "classic" draws a disc, any other value the square with the brand's corner. */
  variant?: string;
  /** Identity inside a group. */
  value?: string;
  /** Drawn instead of the disc of the "classic" variant. */
  icon?: ReactNode;
  /**
   * Replaces `icon` while the box is checked; with just one of the two given, the other state
   * falls back to the built-in mark.
   */
  iconChecked?: ReactNode;
  containerStyle?: CSSProperties;
  entryVariant?: EntryVariant;
  enableAnnouncements?: boolean;
  announcementPriority?: 'polite' | 'assertive';
  /**
   * Stands for the whole message, not just for the name of the box in it.
   */
  checkedAnnouncementText?: string;
  uncheckedAnnouncementText?: string;
  checkboxFillColor?: string;
  'data-testid'?: string;
}

export function Checkbox({
  variant = 'checkmark',
  value,
  checked,
  defaultChecked,
  onChange,
  icon,
  iconChecked,
  disabled = false,
  required = false,
  name,
  id,
  title,
  className,
  containerStyle,
  entryVariant = 'normal',
  enableAnnouncements = true,
  announcementPriority = 'polite',
  checkedAnnouncementText,
  uncheckedAnnouncementText,
  checkboxFillColor,
  status: _status,
  errMessage: _errMessage,
  ref,
  children,
  'aria-label': ariaLabel = title,
  ...others
}: CheckboxProps) {
  const ownId = useId();
  const inputRef = useRef<HTMLInputElement>(null);
  // Gives callers the input element while the component keeps a ref of its own, which the state
  // and group hooks below need.
  useImperativeHandle(ref, () => inputRef.current as HTMLInputElement, []);

  const group = useCheckboxGroup();
  // A box in a group but without `value` is no member: it keeps its own state, yet still takes the
  // group's name, variant, disabled and required settings.
  const isMember = group !== undefined && value !== undefined;
  // Undefined here means uncontrolled. The input then gets `defaultChecked` instead, because React
  // warns when an input has both.
  const givenChecked = isMember ? group.value.includes(value) : checked;
  const isChecked = useIsChecked(inputRef, givenChecked, defaultChecked);
  const isDisabled = disabled || (group?.disabled ?? false);
  // The group's variant beats the box's own. A box field shows its state by the class on its
  // frame, so it gets no indicator below.
  const isBox = (group?.entryVariant ?? entryVariant) === 'boxField';
  // Called without a group too, with undefined in its place, because hooks must run in the same
  // order on every render.
  useGroupMembership(
    group && { register: group.registerCheckbox, unregister: group.unregisterCheckbox },
    value,
    inputRef,
    isDisabled,
  );

  const [announcement, announce] = useBriefAnnouncement();
  const text = readText(children);

  const handleChange = (event: ChangeEvent<HTMLInputElement>) => {
    if (isDisabled) return;
    const isNowChecked = event.target.checked;
    if (enableAnnouncements) {
      const subject = ariaLabel ?? (text || 'Checkbox');
      announce(
        isNowChecked
          ? (checkedAnnouncementText ?? `${subject} checked`)
          : (uncheckedAnnouncementText ?? `${subject} unchecked`),
      );
    }
    // A member reports to the group alone; its own `onChange` is not called.
    if (isMember) group.onValueChange(value, isNowChecked);
    else onChange?.(event);
  };

  // Undefined makes the markup below fall back to `CheckboxMark`, so variants other than "classic"
  // ignore both icons.
  const customIcon = variant === 'classic' ? (isChecked ? iconChecked : icon) : undefined;

  return (
    <>
      <label
        className={joinClasses(
          styles.checkboxContainer,
          isBox && styles.checkbox,
          isBox && styles.boxField,
          isBox && isChecked && styles.boxFieldChecked,
          className,
        )}
        style={containerStyle}
        data-disabled={isDisabled}
        aria-disabled={isDisabled}
      >
        <input
          data-testid={createTestId('checkbox', isChecked && 'checked', isDisabled && 'disabled')}
          {...others}
          ref={inputRef}
          type="checkbox"
          id={id ?? `checkbox-${ownId}`}
          className={styles.checkboxInput}
          name={group?.name ?? name}
          value={value}
          checked={givenChecked}
          defaultChecked={givenChecked === undefined ? defaultChecked : undefined}
          disabled={isDisabled}
          required={required || group?.required}
          tabIndex={isDisabled ? -1 : 0}
          aria-label={ariaLabel ?? (children ? undefined : 'Checkbox')}
          onChange={handleChange}
        />
        {!isBox && (
          <span className={styles.checkboxIndicator} aria-hidden="true">
            {customIcon ?? (
              <CheckboxMark
                isRound={variant === 'classic'}
                isChecked={isChecked}
                fillColor={checkboxFillColor}
              />
            )}
          </span>
        )}
        {children && (
          <span className={joinClasses(styles.checkboxLabel, isBox && styles.checkboxLabelBox)}>
            {children}
          </span>
        )}
      </label>
      <ScreenReaderAnnouncer message={announcement} priority={announcementPriority} />
    </>
  );
}
