import { type ChangeEvent, useId, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { DisabledDate } from '@/design-system/date-picker/calendarDays';
import { CALENDAR_LANGUAGES } from '@/design-system/date-picker/calendarLocale';
import { DatePickerDialog } from '@/design-system/date-picker/DatePickerDialog';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { WarningCircleSolid } from '@/icons/WarningCircleSolid';
import styles from './DateFieldRow.module.css';
import { FilterCalendarIcon } from './FilterCalendarIcon';
import { selectPressedPart } from './filterDates';
import type { DateField } from './useDateField';

export interface DateFieldTexts {
  label: string;
  /** The accessible names of the three boxes and of the button. */
  day: string;
  month: string;
  year: string;
  openCalendar: string;
  calendarTitle: string;
  selectMonth: string;
  confirm: string;
}

interface DateFieldRowProps {
  field: DateField;
  texts: DateFieldTexts;
  /** The days that the calendar doesn't offer. */
  disabledDate: DisabledDate;
  /** A box took the focus, or the calendar's button was pressed. */
  onEnter?: () => void;
}

const BOXES = [
  { part: 'day', placeholder: 'DD' },
  { part: 'month', placeholder: 'MM' },
  { part: 'year', placeholder: 'YYYY' },
] as const;

/** One end of a range, to type or to pick from a calendar. */
export function DateFieldRow({ field, texts, disabledDate, onEnter }: DateFieldRowProps) {
  const { i18n } = useTranslation();
  const [isCalendarOpen, setCalendarOpen] = useState(false);
  const errorId = useId();

  const drawBox = ({ part, placeholder }: (typeof BOXES)[number]) => {
    const handleChange = ({ target }: ChangeEvent<HTMLInputElement>) => {
      const text = target.value;
      if (/\D/.test(text) || text.length > placeholder.length) return;
      field.change(part, text);
      const next = target.nextElementSibling;
      if (text.length === placeholder.length && next instanceof HTMLInputElement) next.focus();
    };
    return (
      <input
        key={part}
        className={joinClasses(styles.dateSegment, part === 'year' && styles.dateSegmentYear)}
        inputMode="numeric"
        autoComplete="off"
        placeholder={placeholder}
        maxLength={placeholder.length}
        aria-label={texts[part]}
        aria-invalid={Boolean(field.error)}
        aria-describedby={field.error ? errorId : undefined}
        value={field.parts[part]}
        onFocus={({ target }) => {
          target.select();
          onEnter?.();
        }}
        onMouseUp={selectPressedPart}
        onChange={handleChange}
        onBlur={({ target }) => field.leave(part, target.value)}
      />
    );
  };

  return (
    <div className={styles.dateInputRow}>
      <span className={styles.dateLabel}>{texts.label}</span>
      <div className={joinClasses(styles.dateInputWithIcon, Boolean(field.error) && styles.hasError)}>
        {BOXES.map(drawBox)}
        <button
          type="button"
          className={styles.calendarIconButton}
          aria-label={texts.openCalendar}
          aria-haspopup="dialog"
          onClick={() => {
            onEnter?.();
            setCalendarOpen(true);
          }}
        >
          <FilterCalendarIcon />
        </button>
      </div>
      <div className={styles.errorFeedback}>
        {field.error && (
          <p id={errorId} role="alert" className={styles.errorText}>
            <WarningCircleSolid width={14} height={14} color="currentColor" aria-hidden />
            {field.error}
          </p>
        )}
      </div>
      <DatePickerDialog
        appendToRoot
        isOpen={isCalendarOpen}
        locale={CALENDAR_LANGUAGES[i18n.language]}
        dialogTitle={texts.calendarTitle}
        selectMonthText={texts.selectMonth}
        confirmText={texts.confirm}
        defaultDate={field.date}
        disabledDate={disabledDate}
        onClose={() => setCalendarOpen(false)}
        onDone={(date) => {
          field.setDate(date);
          setCalendarOpen(false);
        }}
      />
    </div>
  );
}
