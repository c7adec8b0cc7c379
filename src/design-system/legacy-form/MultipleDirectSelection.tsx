import {
  type ComponentProps,
  type KeyboardEventHandler,
  type ReactNode,
  useId,
  useRef,
  useState,
} from 'react';
import { joinClasses } from '../styles/joinClasses';
import type { FieldErrorProps } from '../text-input/fieldErrors';
import styles from './MultipleDirectSelection.module.css';
import { Option, type OptionValue } from './Option';
import { useFolding } from './useFolding';
import { useWidth } from './useWidth';

export interface MultipleDirectSelectionProps
  extends Omit<ComponentProps<'div'>, 'onChange' | 'onKeyDown' | 'defaultValue' | 'ref'>,
    FieldErrorProps {
  options: readonly { label: ReactNode; value: OptionValue }[];
  /** With it the caller keeps the selection. */
  value?: readonly OptionValue[];
  /** Called with the list after one value was added or removed. */
  onChange?: (event: { target: { value: OptionValue[] } }) => void;
  /** Shows only the first `maxRows` rows. */
  fold?: boolean;
  maxRows?: number;
  enableKeyboardNavigation?: boolean;
  /** Handed to each chip. */
  onKeyDown?: KeyboardEventHandler<HTMLElement>;
  disabled?: boolean;
}

const NONE: readonly OptionValue[] = [];

/** A wrapping row of chips, of which any number can be selected. */
export function MultipleDirectSelection({
  options,
  value,
  onChange,
  fold = false,
  maxRows = 3,
  id,
  'aria-label': ariaLabel = 'Multiple selection options',
  enableKeyboardNavigation = false,
  onKeyDown,
  disabled = false,
  status: _status,
  errMessage: _errMessage,
  className,
  ...others
}: MultipleDirectSelectionProps) {
  const ownId = useId();
  const listId = id ?? ownId;
  const listRef = useRef<HTMLDivElement>(null);
  const width = useWidth(listRef);
  useFolding(listRef, fold ? maxRows : undefined);

  const isControlled = value !== undefined;
  const [ownSelection, setOwnSelection] = useState(NONE);
  if (isControlled && ownSelection !== NONE) setOwnSelection(NONE);
  const givenSelection = Array.isArray(value) ? value : NONE;
  const selection = isControlled ? givenSelection : ownSelection;

  const toggle = (toggled: OptionValue) => {
    const next = selection.includes(toggled)
      ? selection.filter((other) => other !== toggled)
      : [...selection, toggled];
    if (isControlled) onChange?.({ target: { value: next } });
    else setOwnSelection(next);
  };

  return (
    <div
      {...others}
      ref={listRef}
      id={listId}
      role="listbox"
      aria-label={ariaLabel}
      aria-multiselectable
      aria-disabled={disabled}
      // The Tab key stops at the chips; a stop at the list itself would do nothing.
      tabIndex={-1}
      className={joinClasses(styles.multipleDirectSelection, className)}
    >
      {options.map((option) => (
        <Option
          key={option.value}
          {...option}
          isSelected={selection.includes(option.value)}
          onClick={toggle}
          containerWidth={width}
          listboxId={listId}
          disabled={disabled}
          enableKeyboardNavigation={enableKeyboardNavigation}
          onKeyDown={onKeyDown}
        />
      ))}
    </div>
  );
}
