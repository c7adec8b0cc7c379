/*
 * Shows calendars, month pickers, date fields and date dialogs, some in Chinese and some with
 * limits. Section holds the dates of the two calendars, while each Field and Opener keeps its own,
 * so a choice in one sample leaves the state of the others alone. Many samples start from one
 * fixed day in March 2024; the Chinese calendar starts from the current day instead.
 */
import { type ReactNode, useState } from 'react';
import { Button } from '@/design-system/button/Button';
import { Calendar } from '@/design-system/date-picker/Calendar';
import { DatePicker, type DatePickerProps } from '@/design-system/date-picker/DatePicker';
import { DatePickerDialog, type DatePickerDialogProps } from '@/design-system/date-picker/DatePickerDialog';
import { MonthPicker } from '@/design-system/date-picker/MonthPicker';

export const title = 'Dates';

/**
 * min(100%, 340px) caps the column minimum at the width of the container: in an area 300px wide a
 * column is 300px and does not overflow.
 */
const sheet = {
  display: 'grid',
  gridTemplateColumns: 'repeat(auto-fit, minmax(min(100%, 340px), 1fr))',
  gap: '32px 40px',
} as const;

/**
 * Date counts months from 0, so 2 is March. Many samples share this one object, so it must not be
 * mutated.
 */
const march15 = new Date(2024, 2, 15);
const march5 = new Date(2024, 2, 5);

function Sample({ name, children }: { name: string; children: ReactNode }) {
  return (
    <div>
      <p style={{ marginBottom: 8, color: '#666', fontSize: 12 }}>{name}</p>
      {children}
    </div>
  );
}

/**
 * The value prop only seeds the state; a later change to it has no effect. Without it the field
 * starts with no date.
 */
function Field({ value, ...others }: DatePickerProps) {
  const [date, setDate] = useState(value);
  // onChange follows the spread, so one that a caller passes is replaced by setDate.
  return <DatePicker {...others} value={date} onChange={setDate} />;
}

function Opener({ name, ...others }: DatePickerDialogProps & { name: string }) {
  const [isOpen, setIsOpen] = useState(false);
  const [date, setDate] = useState(march15);
  // The place of the spread decides who wins: a caller may override appendToRoot and defaultDate
  // before it, but isOpen, onClose and onDone after it stay tied to this state.
  return (
    <>
      <Button variant="lightSecondary" onClick={() => setIsOpen(true)}>
        {name}
      </Button>
      <DatePickerDialog
        appendToRoot
        defaultDate={date}
        {...others}
        isOpen={isOpen}
        onClose={() => setIsOpen(false)}
        onDone={(chosen) => {
          // Only this path stores a date. onClose just hides the dialog, so an abandoned choice
          // does not become the next defaultDate.
          setDate(chosen);
          setIsOpen(false);
        }}
      />
    </>
  );
}

export function Section() {
  // Null means that no day is chosen; the calendar is then given undefined.
  const [date, setDate] = useState<Date | null>(march15);
  // The function form reads the clock on mount and not on each render. Despite its name, the state
  // follows the chosen day afterwards.
  const [today, setToday] = useState<Date | null>(() => new Date());
  // The month limits count from 0 as well: new Date(2020, 3, 1) is 1 April 2020, and new
  // Date(2100, 11, 31) is 31 December 2100.
  return (
    <div style={sheet}>
      <Sample name="Days, with forbidden ones">
        <Calendar
          aria-label="Days of March"
          viewMonth={march15}
          selectedDate={date ?? undefined}
          disabledDate={{ before: march5, after: new Date(2024, 2, 28) }}
          onChange={setDate}
        />
      </Sample>
      <Sample name="Today, in Chinese, with the days around the month">
        <Calendar
          aria-label="日历"
          locale="zh-cn"
          weekStartsOn={1}
          showOutsideDays
          selectedDate={today ?? undefined}
          onChange={setToday}
        />
      </Sample>
      <Sample name="Month">
        <MonthPicker defaultDate={march15} startDate={new Date(2020, 3, 1)} endDate={new Date(2030, 5, 1)} />
      </Sample>
      <Sample name="Month, in Chinese">
        <MonthPicker
          aria-label="月份选择"
          locale="zh-tw"
          defaultDate={march15}
          startDate={new Date(1900, 0, 1)}
          endDate={new Date(2100, 11, 31)}
        />
      </Sample>
      <Sample name="Fields">
        <div style={{ display: 'grid', gap: 24 }}>
          <Field datePickerDialogProps={{ appendToRoot: true, dialogTitle: 'Select Start Date' }} />
          <Field
            value={march15}
            dateInputProps={{ showClearIcon: true }}
            datePickerDialogProps={{ appendToRoot: true, dialogTitle: 'Select End Date' }}
          />
          <Field
            value={march15}
            dateInputProps={{ mode: 'PICKER' }}
            datePickerDialogProps={{ appendToRoot: true, dialogTitle: 'Statement month' }}
          />
          <Field value={march15} dateInputProps={{ status: 'error', errMessage: 'Choose a later date' }} />
          <Field value={march15} disabled />
        </div>
      </Sample>
      <Sample name="Dialogs">
        <Opener name="Choose a day" dialogTitle="Select Start Date" />
        <Opener
          name="选择日期"
          locale="zh-cn"
          dialogTitle="选择开始日期"
          confirmText="确定"
          selectMonthText="选择月份"
        />
        <Opener
          name="Forbidden day"
          dialogTitle="Select End Date"
          disabledDate={{ before: new Date(2024, 2, 20) }}
        />
        <Opener name="Choose a month" dialogTitle="Statement month" mode="PICKER" />
      </Sample>
    </div>
  );
}
