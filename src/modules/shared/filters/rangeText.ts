import dayjs from 'dayjs';
import { readDay } from '@/services/formatting/readDay';
import { formatFilterDate } from './filterDates';

const DATE_KEY_PATTERN = 'YYYY-MM-DD';

/** Days of the device's calendar, both included. */
export interface DayRange {
  from: Date;
  to: Date;
}

/** The value of a date filter: both days as midnight UTC, wherever the device is. */
export function toRangeText({ from, to }: DayRange): string {
  return [from, to].map((day) => `${dayjs(day).format(DATE_KEY_PATTERN)}T00:00:00.000Z`).join('_');
}

/** The days that are written in the text. Read as instants, they would be a day early behind UTC. */
export function readRangeText(text: string | undefined): Partial<DayRange> {
  const [from, to] = text?.split('_') ?? [];
  return { from: readDay(from), to: readDay(to) };
}

/** "05 Jan 2026 - 20 Mar 2026" */
export function toRangeLabel({ from, to }: DayRange): string {
  return `${formatFilterDate(from)} - ${formatFilterDate(to)}`;
}
