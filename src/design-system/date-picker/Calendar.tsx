import type { ComponentProps } from 'react';
import { DayButton, type DayButtonProps, DayPicker, useDayPicker } from 'react-day-picker';
import styles from './Calendar.module.css';
import { type DisabledDate, isDayDisabled } from './calendarDays';
import {
  type CalendarLanguage,
  type CalendarLocaleKey,
  findCalendarLanguage,
  formatMonth,
  getCalendarTexts,
} from './calendarLocale';

export interface CalendarProps {
  locale?: CalendarLocaleKey;
  'aria-label'?: string;
  selectedDate?: Date;
  /** The first and the last month that can be shown. */
  startDate?: Date;
  endDate?: Date;
  viewMonth?: Date;
  /** Whether a new month fades in. */
  animation?: boolean;
  showOutsideDays?: boolean;
  /** 0 for Sunday. */
  weekStartsOn?: 0 | 1 | 2 | 3 | 4 | 5 | 6;
  disabledDate?: DisabledDate;
  /** Called with the pressed day, or with null when it was the selected one. */
  onChange?: (date: Date | null) => void;
  /** Called when the keyboard moves on to a day of another month. */
  onMonthChange?: (month: Date) => void;
}

/** A month as a grid of days, of which one can be selected. */
export function Calendar({
  locale = 'en',
  'aria-label': ariaLabel = 'Calendar',
  selectedDate,
  startDate,
  endDate,
  viewMonth,
  animation = true,
  showOutsideDays = false,
  weekStartsOn = 0,
  disabledDate,
  onChange,
  onMonthChange,
}: CalendarProps) {
  const language = findCalendarLanguage(locale);
  return (
    <section aria-label={ariaLabel}>
      <DayPicker
        mode="single"
        lang={language}
        className={styles.dayPicker}
        classNames={animation ? ANIMATED_CLASSES : CLASSES}
        components={COMPONENTS}
        {...TEXTS[language]}
        hideNavigation
        fixedWeeks
        showOutsideDays={showOutsideDays}
        weekStartsOn={weekStartsOn}
        startMonth={startDate}
        endMonth={endDate}
        defaultMonth={selectedDate}
        month={viewMonth}
        onMonthChange={onMonthChange}
        disabled={(day) => isDayDisabled(day, disabledDate)}
        selected={selectedDate}
        onSelect={(day) => onChange?.(day ?? null)}
      />
    </section>
  );
}

const CLASSES = {
  month_caption: styles.caption,
  month_grid: styles.grid,
  day: styles.day,
  day_button: styles.dayButton,
  today: styles.today,
  selected: styles.selected,
  disabled: styles.unavailable,
  outside: styles.outside,
};
const ANIMATED_CLASSES = { ...CLASSES, weeks: styles.fadingIn };

// The grid draws itself anew whenever one of these is another object.
const COMPONENTS = { Weekdays, Weekday, Weeks, DayButton: Day };
const TEXTS = { en: createTexts('en'), 'zh-cn': createTexts('zh-cn'), 'zh-tw': createTexts('zh-tw') };

function createTexts(language: CalendarLanguage) {
  return {
    formatters: {
      formatCaption: (month: Date) => formatMonth(month, language),
      formatWeekdayName: (day: Date) => getCalendarTexts(language).weekdaysShort[day.getDay()] ?? '',
    },
    labels: {
      labelGrid: (month: Date) => formatMonth(month, language),
      labelDayButton: (day: Date) => day.toLocaleDateString(language, { dateStyle: 'full' }),
    },
  };
}

function Weekdays({ children }: ComponentProps<'tr'>) {
  return (
    <tbody>
      <tr className={styles.customWeekdays}>{children}</tr>
    </tbody>
  );
}

function Weekday({ children }: ComponentProps<'th'>) {
  return <th scope="col">{children}</th>;
}

/** Each month gets rows of its own, so that they can fade in. */
function Weeks(props: ComponentProps<'tbody'>) {
  const { months } = useDayPicker();
  return <tbody key={months[0]?.date.getTime()} {...props} />;
}

function Day(props: DayButtonProps) {
  const { selected, today } = props.modifiers;
  return <DayButton aria-pressed={Boolean(selected)} aria-current={today ? 'date' : undefined} {...props} />;
}
