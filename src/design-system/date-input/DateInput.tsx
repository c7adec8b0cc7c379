import dayjs from 'dayjs';
import { type ComponentProps, Fragment, type MouseEvent, useId } from 'react';
import { CalendarBlank } from '@/icons/CalendarBlank';
import { X } from '@/icons/X';
import { useKeyboardNavigation } from '../keyboard/useKeyboardNavigation';
import { joinClasses } from '../styles/joinClasses';
import { type FieldErrorProps, hasErrorMessages, INPUT_STATUS } from '../text-input/fieldErrors';
import { joinIds } from '../text-input/joinIds';
import { renderErrorMessages } from '../text-input/renderErrorMessages';
import styles from './DateInput.module.css';

export interface DateInputProps extends ComponentProps<'div'>, FieldErrorProps {
  /** "CALENDAR" shows day, month and year; "PICKER" month and year. */
  mode?: 'CALENDAR' | 'PICKER' | (string & {});
  /** Anything that dayjs reads; an empty or unreadable one counts as no date. */
  value?: dayjs.ConfigType;
  disabled?: boolean;
  /** Called to open the picker. */
  onInputClick?: () => void;
  /** Whether Backspace and Delete open the picker too, and arrows don't scroll. */
  enableKeyboardNavigation?: boolean;
  /** Shows a button that clears the date in place of the calendar. */
  showClearIcon?: boolean;
  onClear?: () => void;
  clearAriaLabel?: string;
}

const PRESS_KEYS = ['Enter', ' '];

/** The read-only field of the date pickers. */
export function DateInput({
  mode = 'CALENDAR',
  value,
  disabled = false,
  onInputClick,
  enableKeyboardNavigation = false,
  onKeyDown,
  status,
  errMessage,
  showClearIcon = false,
  onClear,
  clearAriaLabel = 'Clear date',
  id,
  className,
  ...others
}: DateInputProps) {
  const instanceId = useId();
  const errorId = `date-input-error-${instanceId}`;
  const fieldId = id ?? `date-input-${instanceId}`;
  const parts = readDateParts(value, mode);
  const isClearable = showClearIcon && parts !== undefined;
  const shownParts = (parts ?? (mode === 'CALENDAR' ? ['DD', 'MM', 'YYYY'] : ['MM', 'YYYY'])).map((text) => ({
    text,
    id: `${fieldId}-${text}`,
  }));

  const open = () => {
    if (!disabled) onInputClick?.();
  };
  const navigation = useKeyboardNavigation({
    items: [{ id: fieldId, disabled }],
    currentIndex: 0,
    direction: 'horizontal',
    enabledKeys: enableKeyboardNavigation ? undefined : PRESS_KEYS,
    enableKeyboardNavigation: true,
    originalOnKeyDown: onKeyDown,
    onActivate: open,
  });

  const clear = (event: MouseEvent) => {
    event.stopPropagation();
    if (!disabled) onClear?.();
  };

  return (
    <div className={styles.dateInputContainer}>
      <div className={styles.inputWrapper}>
        {/* biome-ignore lint/a11y/useSemanticElements: a button can't hold the paragraphs that screens restyle */}
        <div
          id={fieldId}
          className={joinClasses(
            styles.dateInput,
            className,
            status === INPUT_STATUS.ERROR && styles.error,
            parts ? styles.filled : styles.placeholder,
          )}
          data-disabled={disabled}
          aria-disabled={disabled}
          role="button"
          tabIndex={disabled ? -1 : 0}
          onClick={disabled ? undefined : open}
          onKeyDown={disabled ? undefined : navigation.handleKeyDown}
          aria-label="Open date picker"
          // The label alone would hide the date from screen readers.
          aria-labelledby={joinIds(fieldId, ...shownParts.map((part) => part.id))}
          aria-describedby={hasErrorMessages(status, errMessage) ? errorId : undefined}
          aria-haspopup="dialog"
          {...others}
        >
          {shownParts.map((part) => (
            // The blanks keep the parts apart where only the text is read.
            <Fragment key={part.id}>
              <p id={part.id}>{part.text}</p>{' '}
            </Fragment>
          ))}
          {!isClearable && <CalendarBlank width={24} height={24} className={styles.suffixIcon} aria-hidden />}
        </div>
        {isClearable && (
          <button
            type="button"
            className={styles.clearButton}
            aria-label={clearAriaLabel}
            data-testid="date-input-clear-button"
            disabled={disabled}
            onClick={clear}
          >
            <X width={24} height={24} aria-hidden />
          </button>
        )}
      </div>
      {renderErrorMessages({ status, errMessage, errorId })}
    </div>
  );
}

function readDateParts(value: dayjs.ConfigType, mode: string): string[] | undefined {
  // dayjs takes a missing value for the present day.
  const date = value === undefined ? undefined : dayjs(value);
  if (!date?.isValid()) return undefined;
  return date.format(mode === 'CALENDAR' ? 'DD/MMM/YYYY' : 'MMM/YYYY').split('/');
}
