/*
 * Holds the one chosen value and shares it through context with the radio buttons inside. A click
 * or an arrow key ends in `changeValue`, which stores the choice unless the caller controls
 * `value`, then reports it. Registered, enabled members serve two ends: they are the steps for the
 * arrow keys, and they decide which single button Tab reaches. Both start from the same index, so
 * keyboard and Tab order agree on the current button.
 */
import { type ComponentProps, type KeyboardEvent, useId, useState } from 'react';
import { joinClasses } from '../styles/joinClasses';
import type { FieldErrorProps } from '../text-input/fieldErrors';
import type { EntryVariant, Orientation } from './choiceProps';
import { createTestId } from './createTestId';
import { moveInGroup } from './groupKeys';
import styles from './RadioGroup.module.css';
import { RadioGroupContext } from './RadioGroupContext';
import { useGroupMembers } from './useGroupMembers';

/**
 * The div's `onChange` and `defaultValue` give way to versions that carry the chosen value rather
 * than an event.
 */
export interface RadioGroupProps
  extends Omit<ComponentProps<'div'>, 'onChange' | 'defaultValue'>,
    FieldErrorProps {
  name?: string;
  value?: string;
  defaultValue?: string;
  onChange?: (value: string) => void;
  orientation?: Orientation;
  disabled?: boolean;
  required?: boolean;
  /** Whether the arrow keys go on at the other end. */
  loop?: boolean;
  entryVariant?: EntryVariant;
  /** Adds Home, End and `loop` to the arrow keys that the browser gives to radio buttons of one name. */
  enableKeyboardNavigation?: boolean;
  'data-testid'?: string;
}

/** Owns the choice among the radio buttons inside it. */
export function RadioGroup({
  name,
  value,
  defaultValue,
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
}: RadioGroupProps) {
  // A generated name still binds the buttons into one set for the browser and keeps them apart
  // from other groups on the page.
  const ownName = useId();
  // The default counts on the first render only; a later change of it is ignored.
  const [ownValue, setOwnValue] = useState(defaultValue);
  const members = useGroupMembers();
  const current = value ?? ownValue;
  // Taken during the render, not at the key press as in the check box group, because the tab stop
  // below depends on it too.
  const enabled = members.getEnabled();
  // Gives -1 without a choice, and also when the chosen value is disabled or belongs to no member.
  const currentIndex = enabled.findIndex((member) => member.value === current);

  const changeValue = (next: string) => {
    // In a controlled group the choice changes once the caller passes a new `value`.
    if (value === undefined) setOwnValue(next);
    onChange?.(next);
  };

  const handleKeyDown = (event: KeyboardEvent<HTMLDivElement>) => {
    onKeyDown?.(event);
    // A caller that has called `preventDefault` has dealt with the key, so the group leaves it
    // alone.
    if (event.defaultPrevented || !enableKeyboardNavigation) return;
    moveInGroup(event, {
      members: enabled,
      currentIndex,
      orientation,
      loop,
      onMove: (member) => {
        // Focusing an input by script does not check it, so the choice has to be made here as
        // well.
        changeValue(member.value);
        member.element.focus();
      },
    });
  };

  // For `tabStop`, an index of -1 is raised to 0: with "b" and "c" enabled and "a" chosen, Tab
  // reaches "b". A choice of "c" gives index 1 and "c" itself. With no enabled member the result
  // is undefined.
  return (
    <RadioGroupContext
      value={{
        name: name ?? ownName,
        value: current,
        disabled,
        required,
        orientation,
        entryVariant,
        tabStop: enabled[Math.max(currentIndex, 0)]?.value,
        onValueChange: changeValue,
        registerRadio: members.register,
        unregisterRadio: members.unregister,
        getRadioValues: members.getValues,
        getRadioRef: members.getRef,
      }}
    >
      <div
        role="radiogroup"
        tabIndex={-1}
        data-testid={createTestId(
          'radio-group',
          orientation !== 'vertical' && `orientation-${orientation}`,
          disabled && 'disabled',
        )}
        {...others}
        className={joinClasses(
          styles.radioGroup,
          orientation === 'horizontal' ? styles.radioGroupHorizontal : styles.radioGroupVertical,
          className,
        )}
        data-disabled={disabled}
        aria-disabled={disabled}
        onKeyDown={handleKeyDown}
      >
        {children}
      </div>
    </RadioGroupContext>
  );
}
