/*
 * Joins the date field to its dialog and turns what happens in both into the events of a single
 * form control. A press on the field opens the dialog, which then ends in one of two ways:
 * `finish` reports a date and returns the focus, `leave` reports a blur. The chosen date is not
 * stored here; it shows once the caller passes it back as `value`.
 */
import {
  type ComponentProps,
  type FocusEvent,
  type KeyboardEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { DateInput, type DateInputProps } from '../date-input/DateInput';
import { DatePickerDialog, type DatePickerDialogProps } from './DatePickerDialog';
import { ViewMode } from './DialogHeader';

/** What forms read of a blur; the closing dialog reports one for the field. */
type BlurRecord = Pick<
  FocusEvent<HTMLDivElement>,
  'type' | 'target' | 'currentTarget' | 'bubbles' | 'cancelable' | 'relatedTarget'
>;

export interface DatePickerProps extends Omit<ComponentProps<'div'>, 'defaultValue' | 'onBlur' | 'onChange'> {
  /** Also decides, by `mode`, whether a day or a month is chosen. */
  dateInputProps?: DateInputProps;
  /** With `isOpen` the caller opens and closes the dialog. */
  datePickerDialogProps?: DatePickerDialogProps;
  /** Form items say an empty text for no date. */
  value?: Date | null | '';
  /**
   * When given, even as false, it wins over `dateInputProps.disabled`, which counts only when this
   * is left out.
   */
  disabled?: boolean;
  /** Called with the confirmed date, or with none when the field is cleared. */
  onChange?: (date?: Date) => void;
  onBlur?: (event: BlurRecord) => void;
}

/** A date field with its dialog. */
export function DatePicker({
  dateInputProps = {},
  datePickerDialogProps = {},
  value,
  disabled = dateInputProps.disabled ?? false,
  onChange,
  onFocus,
  onBlur,
  ref,
  ...others
}: DatePickerProps) {
  const inputRef = useRef<HTMLDivElement>(null);
  // The picker needs the element for itself, so it keeps its own ref and exposes the same element
  // through the caller's.
  useImperativeHandle(ref, () => inputRef.current as HTMLDivElement, []);

  const [isOpenItself, setIsOpenItself] = useState(false);
  // Stays true while the dialog is open, although the focus is then elsewhere.
  const [isFocused, setIsFocused] = useState(false);
  // The picker's own state keeps changing even when the caller's `isOpen` hides it.
  const isOpen = datePickerDialogProps.isOpen ?? isOpenItself;
  // A mode other than "PICKER" counts as the calendar.
  const mode = dateInputProps.mode === ViewMode.PICKER ? ViewMode.PICKER : ViewMode.CALENDAR;

  const open = () => {
    dateInputProps.onInputClick?.();
    setIsOpenItself(true);
  };
  const close = () => {
    datePickerDialogProps.onClose?.();
    setIsOpenItself(false);
  };

  // While closed, Enter and the space bar are kept from the caller's `onKeyDown`, since the field
  // opens with them. While open, keys other than Escape are passed on. Escape pressed on the field
  // closes without reporting a blur.
  const handleKeyDown = (event: KeyboardEvent<HTMLDivElement>) => {
    if (isOpen && event.key === 'Escape') {
      event.preventDefault();
      close();
    } else if (isOpen || (event.key !== 'Enter' && event.key !== ' ')) {
      dateInputProps.onKeyDown?.(event);
    }
  };

  // Does not call the dialog's `onClose`, so a caller who controls `isOpen` has to close it on
  // `onDone` or `onChange`.
  const finish = (date: Date) => {
    datePickerDialogProps.onDone?.(date);
    onChange?.(date);
    setIsOpenItself(false);
    // Waits for a later task, since focusing at once would come before React has rendered the
    // closed dialog.
    setTimeout(() => inputRef.current?.focus(), 0);
  };

  // Makes up for the blur that the field held back while the dialog was open, so that a form still
  // learns that the field was left.
  const leave = () => {
    close();
    setIsFocused(false);
    const input = inputRef.current;
    if (!input) return;
    onBlur?.({
      type: 'blur',
      target: input,
      currentTarget: input,
      bubbles: true,
      cancelable: true,
      relatedTarget: null,
    });
  };

  // Later props win, so the picker's handlers stand after the spread ones and call the caller's
  // themselves. `value || undefined` gives the dialog no default date for null or an empty text.
  return (
    <>
      <DateInput
        aria-label={mode === ViewMode.PICKER ? 'Select month' : 'Select date'}
        {...others}
        {...dateInputProps}
        ref={inputRef}
        value={value}
        disabled={disabled}
        aria-expanded={isOpen}
        data-focused={isFocused}
        onInputClick={open}
        onKeyDown={handleKeyDown}
        onClear={() => {
          dateInputProps.onClear?.();
          onChange?.();
        }}
        onFocus={(event) => {
          setIsFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          // The focus has moved into the dialog, which still counts as being in the field; `leave`
          // reports the blur if no date is confirmed.
          if (isOpen) return;
          setIsFocused(false);
          onBlur?.(event);
        }}
      />
      <DatePickerDialog
        {...datePickerDialogProps}
        isOpen={isOpen}
        mode={mode}
        defaultDate={value || undefined}
        onClose={leave}
        onDone={finish}
      />
    </>
  );
}
