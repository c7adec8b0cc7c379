/*
 * Renders a native radio input with a drawn indicator, alone or as part of a group. In a group,
 * the checked state, the name and the place in the Tab order come from the context, and a choice
 * goes back through `onValueChange`. Alone, the input follows `checked`, `defaultChecked` and
 * `onChange`, and the browser clears others of the same name. `isChecked` picks the indicator, its
 * colour and the frame's class, so the drawing follows the input in both cases.
 */
import {
  type ComponentProps,
  cloneElement,
  isValidElement,
  type ReactElement,
  type ReactNode,
  useId,
  useImperativeHandle,
  useRef,
} from 'react';
import type { IconProps } from '@/icons/IconProps';
import { Velmark } from '@/icons/Velmark';
import { joinClasses } from '../styles/joinClasses';
import type { FieldErrorProps } from '../text-input/fieldErrors';
import type { EntryVariant } from './choiceProps';
import { createTestId } from './createTestId';
import styles from './Radio.module.css';
import { useRadioGroup } from './RadioGroupContext';
import { CircularRadio, RadioCircularChecked, VelmarkOutlined } from './radioIcons';
import { useGroupMembership } from './useGroupMembers';
import { useIsChecked } from './useIsChecked';

export interface RadioProps extends Omit<ComponentProps<'input'>, 'value'>, FieldErrorProps {
  /** Identity inside a group. */
  value?: string;
  /** "circular" draws a ring, any other value the app's mark. */
  variant?: string;
  icon?: ReactNode;
  /**
   * Shown in place of `icon` while the button is checked; each falls back to the variant's drawing
   * on its own.
   */
  iconChecked?: ReactNode;
  entryVariant?: EntryVariant;
  'data-testid'?: string;
}

export function Radio({
  value,
  checked,
  defaultChecked,
  onChange,
  variant = 'circular',
  icon,
  iconChecked,
  disabled = false,
  required = false,
  name,
  id,
  className,
  entryVariant = 'normal',
  status: _status,
  errMessage: _errMessage,
  ref,
  children,
  ...others
}: RadioProps) {
  const ownId = useId();
  const inputRef = useRef<HTMLInputElement>(null);
  // Gives callers the input element while the component keeps a ref of its own for the hooks
  // below.
  useImperativeHandle(ref, () => inputRef.current as HTMLInputElement, []);

  const group = useRadioGroup();
  // Inside a group this is true or false, never undefined, so the input is always controlled
  // there. Without the check for undefined, a button that lacks a `value` would count as chosen
  // whenever the group has no choice.
  const givenChecked = group ? value !== undefined && group.value === value : checked;
  const isChecked = useIsChecked(inputRef, givenChecked, defaultChecked);
  const isDisabled = disabled || (group?.disabled ?? false);
  const isBox = (group?.entryVariant ?? entryVariant) === 'boxField';
  // Runs without a group as well, because hooks must be called in the same order on every render.
  useGroupMembership(
    group && { register: group.registerRadio, unregister: group.unregisterRadio },
    value,
    inputRef,
    isDisabled,
  );

  const checkedColor = isBox ? 'var(--nalvo-form-zv-blue)' : 'var(--nalvo-form-zv-green)';
  // Alone, each enabled button can be reached with Tab. In a group just the one matching `tabStop`
  // can: with "b" there, "b" gets 0 and "c" gets -1.
  const isTabStop = !isDisabled && (!group || group.tabStop === value);

  return (
    <label
      className={joinClasses(
        styles.radio,
        isBox && styles.boxField,
        isBox && isChecked && styles.boxFieldChecked,
        className,
      )}
      data-disabled={isDisabled}
      aria-disabled={isDisabled}
    >
      <input
        data-testid={createTestId(
          'radio',
          variant !== 'default' && `variant-${variant}`,
          isChecked && 'checked',
          isDisabled && 'disabled',
        )}
        {...others}
        ref={inputRef}
        type="radio"
        id={id ?? `radio-${ownId}`}
        className={styles.radioInput}
        name={group?.name ?? name}
        value={value}
        checked={givenChecked}
        defaultChecked={givenChecked === undefined ? defaultChecked : undefined}
        disabled={isDisabled}
        required={required || group?.required}
        tabIndex={isTabStop ? 0 : -1}
        onChange={(event) => {
          if (isDisabled) return;
          // A button without a `value` has nothing to tell the group, so its change goes to its
          // own `onChange`.
          if (group && value !== undefined) group.onValueChange(value);
          else onChange?.(event);
        }}
      />
      <span
        className={styles.radioIndicator}
        style={{ color: isChecked ? checkedColor : 'var(--nalvo-form-grey-40)' }}
        aria-hidden="false"
      >
        {drawIndicator(isChecked ? iconChecked : icon, variant, isChecked)}
      </span>
      {children && <span className={styles.radioLabel}>{children}</span>}
    </label>
  );
}

function drawIndicator(custom: ReactNode, variant: string, isChecked: boolean): ReactNode {
  // Elements alone count as custom icons; a string, a number or nothing leads to the built-in
  // drawing.
  if (isValidElement(custom)) {
    const icon = custom as ReactElement<IconProps>;
    // Joins the classes because `cloneElement` replaces props of the same name, and the icon's own
    // class would be lost.
    return cloneElement(icon, { className: joinClasses(styles.radioIcon, icon.props.className) });
  }
  // Capitalised names, because JSX would read lower-case ones as HTML tags. Each pair holds the
  // checked drawing first.
  const [On, Off] =
    variant === 'circular' ? [RadioCircularChecked, CircularRadio] : [Velmark, VelmarkOutlined];
  const Icon = isChecked ? On : Off;
  return <Icon className={styles.radioIcon} aria-hidden />;
}
