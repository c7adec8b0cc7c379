/*
 * Holds the list of ticked values and shares it, with the group's settings, through context. A box
 * calls back with its value and new state; the group builds the next list, stores it unless the
 * caller controls `value`, and reports it. Boxes also register themselves as members, which gives
 * the optional arrow keys a list to move through. Those keys move the focus and leave the
 * selection alone.
 */
import { type ComponentProps, type KeyboardEvent, useId, useState } from 'react';
import { joinClasses } from '../styles/joinClasses';
import type { FieldErrorProps } from '../text-input/fieldErrors';
import styles from './CheckboxGroup.module.css';
import { CheckboxGroupContext } from './CheckboxGroupContext';
import type { EntryVariant, Orientation } from './choiceProps';
import { createTestId } from './createTestId';
import { moveInGroup } from './groupKeys';
import { useGroupMembers } from './useGroupMembers';

/**
 * The div's `onChange` and `defaultValue` are left out because the group's own versions carry
 * lists of values instead of DOM events and input text.
 */
export interface CheckboxGroupProps
  extends Omit<ComponentProps<'div'>, 'onChange' | 'defaultValue'>,
    FieldErrorProps {
  name?: string;
  value?: readonly string[];
  defaultValue?: readonly string[];
  onChange?: (values: string[]) => void;
  orientation?: Orientation;
  disabled?: boolean;
  required?: boolean;
  /** Whether the arrow keys go on at the other end. */
  loop?: boolean;
  entryVariant?: EntryVariant;
  /** Lets the arrow keys move the focus; the Tab key reaches every box in any case. */
  enableKeyboardNavigation?: boolean;
  'data-testid'?: string;
}

/** Owns the selection of the check boxes inside it. */
export function CheckboxGroup({
  name,
  value,
  defaultValue = [],
  onChange,
  orientation = 'vertical',
  disabled = false,
  required = false,
  loop = true,
  entryVariant = 'normal',
  enableKeyboardNavigation = false,
  onKeyDown,
  className,
  children,
  status: _status,
  errMessage: _errMessage,
  ...others
}: CheckboxGroupProps) {
  const ownName = useId();
  // Read on the first render only; a later change of `defaultValue` has no effect.
  const [ownValue, setOwnValue] = useState(defaultValue);
  const members = useGroupMembers();
  // A given `value` wins over the own state, even when it is an empty list; undefined makes the
  // group uncontrolled.
  const current = value ?? ownValue;

  const changeValue = (changed: string, checked: boolean) => {
    // Keeps the order of ticking, not that of the page, and drops every copy on unticking:
    // ['post', 'mail', 'post'] without "post" becomes ['mail'], and ticking it again gives
    // ['mail', 'post'].
    const next = checked ? [...current, changed] : current.filter((other) => other !== changed);
    // A controlled group waits for the caller to pass the new list; without that, the boxes stay
    // as they were.
    if (value === undefined) setOwnValue(next);
    onChange?.(next);
  };

  const handleKeyDown = (event: KeyboardEvent<HTMLDivElement>) => {
    // The caller's handler goes first, so that it can call `preventDefault` to keep the group from
    // acting on the key.
    onKeyDown?.(event);
    if (event.defaultPrevented || !enableKeyboardNavigation) return;
    const enabled = members.getEnabled();
    // The index is -1 when no enabled box has the focus, for instance when it lies on the group's
    // own div, which `tabIndex={-1}` makes focusable by script.
    moveInGroup(event, {
      members: enabled,
      currentIndex: enabled.findIndex(({ element }) => element === document.activeElement),
      orientation,
      loop,
      // Focus alone, since several boxes may be ticked and passing over one must not change it.
      onMove: ({ element }) => element.focus(),
    });
  };

  return (
    <CheckboxGroupContext
      value={{
        name: name ?? ownName,
        value: current,
        disabled,
        required,
        orientation,
        entryVariant,
        onValueChange: changeValue,
        registerCheckbox: members.register,
        unregisterCheckbox: members.unregister,
        getCheckboxValues: members.getValues,
        getCheckboxRef: members.getRef,
      }}
    >
      {/* biome-ignore lint/a11y/useSemanticElements: a fieldset draws itself otherwise */}
      <div
        role="group"
        tabIndex={-1}
        data-testid={createTestId(
          'checkbox-group',
          orientation !== 'vertical' && `orientation-${orientation}`,
          disabled && 'disabled',
        )}
        {...others}
        className={joinClasses(
          styles.checkboxGroup,
          orientation === 'horizontal' ? styles.checkboxGroupHorizontal : styles.checkboxGroupVertical,
          className,
        )}
        data-disabled={disabled}
        aria-disabled={disabled}
        onKeyDown={disabled ? undefined : handleKeyDown}
      >
        {children}
      </div>
    </CheckboxGroupContext>
  );
}
