import type { ReactNode } from 'react';
import { CaretDown } from '@/icons/CaretDown';
import { CaretLeft } from '@/icons/CaretLeft';
import { CaretRight } from '@/icons/CaretRight';
import { joinClasses } from '../styles/joinClasses';
import { type CalendarLocaleKey, formatMonth, getCalendarTexts } from './calendarLocale';
import styles from './DialogHeader.module.css';

/** What a date dialog shows: the grid of days, or the wheels of months and years. */
export const ViewMode = { CALENDAR: 'CALENDAR', PICKER: 'PICKER' } as const;
export type ViewMode = (typeof ViewMode)[keyof typeof ViewMode];

export interface DialogHeaderProps {
  mode: ViewMode;
  title?: ReactNode;
  selectedDate?: Date;
  /** The month that the client looks at, where it is another one. */
  tempDate?: Date;
  locale?: CalendarLocaleKey;
  /** Called to change between days and months; without it the month is plain text. */
  onDateTextClick?: () => void;
  onControlClick?: (direction: 'prev' | 'next') => void;
}

const ICON = { width: 16, height: 16, color: 'var(--zv-blue-main)', 'aria-hidden': true } as const;

/** The title of a date dialog and the month that it shows. */
export function DialogHeader({
  mode,
  title,
  selectedDate,
  tempDate,
  locale = 'en',
  onDateTextClick,
  onControlClick,
}: DialogHeaderProps) {
  const texts = getCalendarTexts(locale);
  const shownDate = tempDate ?? selectedDate;
  const isPicker = mode === ViewMode.PICKER;

  return (
    <div className={styles.headerWrapper}>
      {title && <h3 className={styles.titleHeader}>{title}</h3>}
      <div className={styles.calendarHeader}>
        <button
          type="button"
          className={joinClasses(styles.dateText, isPicker && styles.upward)}
          aria-expanded={isPicker}
          aria-disabled={!onDateTextClick || undefined}
          onClick={onDateTextClick}
        >
          {shownDate && formatMonth(shownDate, locale)}
          <CaretDown {...ICON} className={styles.downIcon} />
        </button>
        {!isPicker && (
          <div className={styles.control}>
            <button type="button" aria-label={texts.prev} onClick={() => onControlClick?.('prev')}>
              <CaretLeft {...ICON} />
            </button>
            <button type="button" aria-label={texts.next} onClick={() => onControlClick?.('next')}>
              <CaretRight {...ICON} />
            </button>
          </div>
        )}
      </div>
    </div>
  );
}
