import { type ChangeEvent, type KeyboardEvent, useId, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import fieldStyles from '@/design-system/date-input/DateInput.module.css';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { hasErrorMessages, INPUT_STATUS } from '@/design-system/text-input/fieldErrors';
import { renderErrorMessages } from '@/design-system/text-input/renderErrorMessages';
import { CalendarBlank } from '@/icons/CalendarBlank';
import { type DateParts, selectPressedPart, toDateParts } from '@/modules/shared/filters/filterDates';
import styles from './DxaDateInput.module.css';
import { isComplete, nameMonth, readDateTexts } from './dateOfBirth';

interface DxaDateInputProps {
  value?: Date;
  /** Called after every edit with the day that the boxes name, if they name one. */
  onChange?: (date: Date | undefined) => void;
  onCalendarClick?: () => void;
  disabled?: boolean;
  /** "error" marks the field and shows the message. */
  status?: string;
  errMessage?: string;
  className?: string;
  'aria-labelledby'?: string;
}

/** In the order in which they stand. */
const BOXES = [
  { name: 'day', placeholder: 'DD', length: 2 },
  { name: 'month', placeholder: 'MM', length: 2 },
  { name: 'year', placeholder: 'YYYY', length: 4 },
] as const;
type Box = (typeof BOXES)[number];

/** A date to type into three boxes, or to choose from the calendar that the caller opens. */
export function DxaDateInput({
  value,
  onChange,
  onCalendarClick,
  disabled = false,
  status,
  errMessage,
  className,
  'aria-labelledby': labelledBy,
}: DxaDateInputProps) {
  const { t } = useTranslation(undefined, { keyPrefix: 'components.date-input' });
  const [texts, edit] = useDateTexts(value, onChange);
  const [isMonthFocused, setMonthFocused] = useState(false);
  const boxes = useRef<Partial<Record<keyof DateParts, HTMLInputElement | null>>>({});
  const errorId = `date-error-${useId()}`;
  const isWrong = status === INPUT_STATUS.ERROR;

  /** Backspace leads out of an empty box. */
  const handleKeyDown = (event: KeyboardEvent, { name }: Box, previous: Box | undefined) => {
    if (event.key !== 'Backspace' || texts[name] !== '' || !previous) return;
    // Else the key would also delete in the box that it leads to.
    event.preventDefault();
    boxes.current[previous.name]?.focus();
  };

  /** A full box takes no digit unless its text is selected. */
  const enterBox = (input: HTMLInputElement, { name }: Box) => {
    setMonthFocused(name === 'month');
    // The month's digits appear first. Whoever types sooner must not lose his first one.
    requestAnimationFrame(() => input.value === texts[name] && input.select());
  };

  const drawBox = (box: Box, index: number) => {
    const { name, placeholder, length } = box;
    return (
      <input
        key={name}
        ref={(input) => {
          boxes.current[name] = input;
        }}
        id={name}
        className={styles.segment}
        inputMode="numeric"
        autoComplete={`bday-${name}`}
        aria-label={t(name)}
        aria-invalid={isWrong || undefined}
        aria-describedby={hasErrorMessages(status, errMessage) ? errorId : undefined}
        placeholder={placeholder}
        maxLength={length}
        disabled={disabled}
        value={name === 'month' && !isMonthFocused ? nameMonth(texts.month) : texts[name]}
        onChange={({ target }: ChangeEvent<HTMLInputElement>) =>
          edit({ ...texts, [name]: target.value.replace(/\D/g, '').slice(0, length) })
        }
        onKeyDown={(event) => handleKeyDown(event, box, BOXES[index - 1])}
        onFocus={(event) => enterBox(event.currentTarget, box)}
        onMouseUp={selectPressedPart}
        onBlur={() => setMonthFocused(false)}
      />
    );
  };

  return (
    <fieldset className={styles.field} aria-labelledby={labelledBy}>
      <div className={fieldStyles.inputWrapper}>
        <div
          className={joinClasses(
            fieldStyles.dateInput,
            className,
            isWrong && fieldStyles.error,
            !isComplete(texts) && fieldStyles.placeholder,
            isComplete(texts) && !isWrong && fieldStyles.filled,
          )}
          data-disabled={disabled}
        >
          {BOXES.map(drawBox)}
          <button
            type="button"
            className={styles.calendar}
            aria-label={t('open')}
            disabled={disabled}
            onClick={onCalendarClick}
          >
            <CalendarBlank width={24} height={24} aria-hidden />
          </button>
        </div>
      </div>
      {renderErrorMessages({ status, errMessage, errorId })}
    </fieldset>
  );
}

/** What stands in the boxes. A date from outside fills them; the one that they reported themselves doesn't. */
function useDateTexts(value: Date | undefined, onChange: DxaDateInputProps['onChange']) {
  const time = value?.getTime();
  const [{ texts, seen, reported }, setState] = useState({
    texts: toDateParts(value),
    seen: time,
    reported: time,
  });
  if (time !== seen) {
    const isNews = value && time !== reported;
    setState({ texts: isNews ? toDateParts(value) : texts, seen: time, reported: isNews ? time : reported });
  }

  const edit = (edited: DateParts) => {
    const date = readDateTexts(edited);
    setState((state) => ({ ...state, texts: edited, reported: date?.getTime() }));
    onChange?.(date);
  };
  return [texts, edit] as const;
}
