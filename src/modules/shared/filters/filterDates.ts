import dayjs from 'dayjs';
import type { MouseEvent } from 'react';

/** A date as it is typed: digits only. */
export interface DateParts {
  day: string;
  month: string;
  year: string;
}

/** At the end of a press on a part's box, which would put the caret down: a full box takes no digit without this. */
export function selectPressedPart(event: MouseEvent<HTMLInputElement>): void {
  event.preventDefault();
  event.currentTarget.select();
}

export function getTodayStart(): Date {
  return dayjs().startOf('day').toDate();
}

/** Whether the month, counted from 1, has such a day. */
function isValidCalendarDate(day: number, month: number, year: number): boolean {
  const date = new Date(year, month - 1, day);
  return date.getDate() === day && date.getMonth() === month - 1 && date.getFullYear() === year;
}

/** Without a date the three texts are empty. */
export function toDateParts(date: Date | undefined): DateParts {
  const [day = '', month = '', year = ''] = date ? dayjs(date).format('DD MM YYYY').split(' ') : [];
  return { day, month, year };
}

export function areDatePartsComplete({ day, month, year }: DateParts): boolean {
  return day.length === 2 && month.length === 2 && year.length === 4;
}

/** The day that complete texts name, at local midnight. */
export function parseDateParts(parts: DateParts): Date | undefined {
  const [day, month, year] = [Number(parts.day), Number(parts.month), Number(parts.year)];
  const isDay = areDatePartsComplete(parts) && isValidCalendarDate(day, month, year);
  return isDay ? new Date(year, month - 1, day) : undefined;
}

/** "05 Jan 2026", in every language. */
export function formatFilterDate(date: Date): string {
  return dayjs(date).locale('en').format('DD MMM YYYY');
}
