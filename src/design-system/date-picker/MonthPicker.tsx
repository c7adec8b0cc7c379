import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { keepWithinMonths, type MonthBounds } from './calendarDays';
import { type CalendarLocaleKey, getCalendarTexts } from './calendarLocale';
import styles from './MonthPicker.module.css';
import { Wheel } from './Wheel';

export interface MonthPickerProps extends MonthBounds {
  /** The month shown first; the first possible one where its year is out of bounds. */
  defaultDate?: Date;
  locale?: CalendarLocaleKey;
  'aria-label'?: string;
  /** Called with the first day of the chosen month, or with the bound that the month lies beyond; also at the start. */
  onChange?: (date: Date) => void;
}

/** Two wheels that choose a month and a year. */
export function MonthPicker({
  defaultDate,
  locale = 'en',
  startDate,
  endDate,
  'aria-label': ariaLabel = 'Month Picker',
  onChange,
}: MonthPickerProps) {
  const texts = getCalendarTexts(locale);
  const firstYear = startDate.getFullYear();
  const lastYear = endDate.getFullYear();
  const years = useMemo(
    () => Array.from({ length: lastYear - firstYear + 1 }, (_, index) => String(firstYear + index)),
    [firstYear, lastYear],
  );

  // The month that the client turned to stays remembered while a bound hides it.
  const [turnedTo, setTurnedTo] = useState(() => {
    const first = defaultDate ?? new Date();
    const isPossible = first.getFullYear() >= firstYear && first.getFullYear() <= lastYear;
    return toYearAndMonth(isPossible ? first : startDate);
  });
  const chosen = keepWithinMonths(new Date(turnedTo.year, turnedTo.month), { startDate, endDate });

  const report = useEffectEvent((date: Date) => onChange?.(date));
  const chosenTime = chosen.getTime();
  useEffect(() => report(new Date(chosenTime)), [chosenTime]);

  return (
    // biome-ignore lint/a11y/useSemanticElements: a fieldset draws itself otherwise
    <div role="group" aria-label={ariaLabel}>
      <div className={styles.wheelPickerWrapper}>
        <Wheel
          aria-label={texts.month}
          side="left"
          options={texts.months}
          index={chosen.getMonth()}
          onChange={(month) => setTurnedTo({ year: chosen.getFullYear(), month })}
        />
        <Wheel
          aria-label={texts.year}
          side="right"
          options={years}
          index={chosen.getFullYear() - firstYear}
          onChange={(index) => setTurnedTo({ ...turnedTo, year: firstYear + index })}
        />
      </div>
    </div>
  );
}

const toYearAndMonth = (date: Date) => ({ year: date.getFullYear(), month: date.getMonth() });
