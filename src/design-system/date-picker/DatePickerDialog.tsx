/*
 * Lets the client confirm a day or a month in a modal dialog whose opening and closing belong to
 * the caller. One `Choice` holds the view, the selected day and the month looked at; the header,
 * the calendar and the wheels all report into it through `change`, and the footer's button hands
 * over the result. A choice is replaced during rendering when the dialog opens, or when its mode
 * or default day changes while it is open.
 */
import { type ReactNode, useState } from 'react';
import { Velmark } from '@/icons/Velmark';
import { CurvedButton } from '../button/CurvedButton';
import { Dialog, type DialogProps } from '../dialog/Dialog';
import { joinClasses } from '../styles/joinClasses';
import { readText } from '../text/readText';
import { Calendar, type CalendarProps } from './Calendar';
import { isDayDisabled, keepWithinMonths, stepMonth } from './calendarDays';
import styles from './DatePickerDialog.module.css';
import { DialogHeader, ViewMode } from './DialogHeader';
import { MonthPicker } from './MonthPicker';

/**
 * Of the dialog's props, `overlayClassName` is joined with a class of this component; the others
 * go on to `Dialog` as they are.
 */
export interface DatePickerDialogProps
  extends Pick<DialogProps, 'overlayClassName' | 'dialogClassName' | 'appendToRoot' | 'prefixClassName'>,
    Pick<CalendarProps, 'locale' | 'animation' | 'showOutsideDays' | 'weekStartsOn' | 'disabledDate'> {
  isOpen?: boolean;
  /** "CALENDAR" confirms a day, "PICKER" a month. */
  mode?: ViewMode;
  dialogTitle?: ReactNode;
  /** Selected at each opening; today unless given. Another day selects anew. */
  defaultDate?: Date;
  /** The first and the last month that can be shown. */
  startDate?: Date;
  endDate?: Date;
  calendarAriaLabel?: string;
  pickerAriaLabel?: string;
  /**
   * On the button while the days are shown; `selectMonthText` replaces it under the wheels.
   */
  confirmText?: string;
  selectMonthText?: string;
  /**
   * Called on Escape or a click on the backdrop; the dialog stays until the caller changes
   * `isOpen`.
   */
  onClose?: () => void;
  /** Called with the confirmed date; the caller closes the dialog. */
  onDone?: (date: Date) => void;
}

interface Choice {
  /** What the choice began with; something else begins a new one. */
  start: string;
  view: ViewMode;
  /**
   * Stays at the default in mode "PICKER", where the result comes from `tempDate`.
   */
  selectedDate: Date;
  /** The month that the client looks at or turned the wheels to. */
  tempDate?: Date;
}

/**
 * A missing default becomes the moment of this call, so a dialog that stays mounted past midnight
 * starts with the new day at its next opening.
 */
function startChoice(start: string, mode: ViewMode, defaultDate = new Date()): Choice {
  return {
    start,
    view: mode,
    selectedDate: defaultDate,
    tempDate: mode === ViewMode.PICKER ? defaultDate : undefined,
  };
}

/** Chooses a day, or a month, in a dialog. */
export function DatePickerDialog({
  isOpen = false,
  mode = ViewMode.CALENDAR,
  locale = 'en',
  dialogTitle,
  defaultDate,
  startDate = new Date(1900, 0, 1),
  endDate = new Date(2100, 11, 31),
  disabledDate,
  calendarAriaLabel,
  pickerAriaLabel,
  confirmText = 'OK',
  selectMonthText = 'Select Month',
  overlayClassName,
  onClose,
  onDone,
  animation,
  showOutsideDays,
  weekStartsOn,
  ...dialogProps
}: DatePickerDialogProps) {
  const [choice, setChoice] = useState(() => startChoice('', mode, defaultDate));
  const { view, selectedDate, tempDate } = choice;
  // Merges into the latest state, not the rendered one, so changes that arrive before the next
  // render don't undo each other.
  const change = (changes: Partial<Choice>) => setChoice((current) => ({ ...current, ...changes }));

  // A closing dialog keeps what it shows until it is out of sight.
  const start = isOpen ? `${mode} ${defaultDate?.toDateString()}` : '';
  // Setting state while rendering makes React start over before it draws the children, so the old
  // choice never flashes up. The key holds the day without its time: March 15 at 9 o'clock keeps
  // the choice, March 16 replaces it. Both branches store `start`, which ends the repetition.
  if (start !== choice.start)
    setChoice(isOpen ? startChoice(start, mode, defaultDate) : { ...choice, start });

  const isCalendar = view === ViewMode.CALENDAR;
  const bounds = { startDate, endDate };
  // After March 15 and a press on "Next Month", `tempDate` is April 15 and is shown, while
  // `selectedDate` remains March 15.
  const shownDate = tempDate ?? selectedDate;

  const confirm = () => {
    // The mode is asked first, because in mode "PICKER" the view is never the calendar and the
    // last branch would swallow the confirmation. That branch keeps `tempDate`, so the calendar
    // opens at the month turned to.
    if (mode === ViewMode.PICKER) onDone?.(shownDate);
    else if (isCalendar) onDone?.(selectedDate);
    else change({ view: ViewMode.CALENDAR });
  };

  // The wheels read their default only when mounted, so `key={start}` mounts them anew for a new
  // choice. A forbidden day disables the button only while the days are shown.
  return (
    <Dialog
      {...dialogProps}
      isOpen={isOpen}
      closeOnClickOverlay
      dialogAriaLabel={readText(dialogTitle) || undefined}
      overlayClassName={joinClasses(styles.datePickerOverlay, overlayClassName)}
      onClose={onClose}
      title={
        <DialogHeader
          mode={view}
          title={dialogTitle}
          selectedDate={selectedDate}
          tempDate={tempDate}
          locale={locale}
          onDateTextClick={
            mode === ViewMode.CALENDAR
              ? () => change({ view: isCalendar ? ViewMode.PICKER : ViewMode.CALENDAR })
              : undefined
          }
          onControlClick={(direction) =>
            change({ tempDate: stepMonth(shownDate, direction === 'next' ? 1 : -1, bounds) })
          }
        />
      }
      content={
        <section>
          {isCalendar ? (
            <Calendar
              aria-label={calendarAriaLabel}
              locale={locale}
              selectedDate={selectedDate}
              viewMonth={shownDate}
              disabledDate={disabledDate}
              animation={animation}
              showOutsideDays={showOutsideDays}
              weekStartsOn={weekStartsOn}
              {...bounds}
              onChange={(date) => date && change({ selectedDate: date })}
              onMonthChange={(month) => change({ tempDate: keepWithinMonths(month, bounds) })}
            />
          ) : (
            <MonthPicker
              key={start}
              aria-label={pickerAriaLabel}
              locale={locale}
              defaultDate={shownDate}
              {...bounds}
              onChange={(month) => change({ tempDate: month })}
            />
          )}
        </section>
      }
      customFooter={
        <CurvedButton
          type="button"
          variant="overlayPrimary"
          leftIcon={<Velmark aria-hidden />}
          iconColor="var(--nalvo-white)"
          isDisabled={isCalendar && isDayDisabled(selectedDate, disabledDate)}
          onClick={confirm}
        >
          {isCalendar ? confirmText : selectMonthText}
        </CurvedButton>
      }
    />
  );
}
