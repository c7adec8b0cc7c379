import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { type DateParts, parseDateParts } from '@/modules/shared/filters/filterDates';

dayjs.extend(customParseFormat);

/** As in "05-Jan-1990", in every language: the back end reads it. */
const PATTERN = 'DD-MMM-YYYY';

export const EARLIEST_BIRTH_DATE = new Date(1900, 0, 1);

export function formatDateOfBirth(date: Date): string {
  return dayjs(date).format(PATTERN);
}

/** What is wrong with a date of birth, as the key of the text that says so. An unreadable one is not judged. */
export function findDateOfBirthFault(
  text: string,
): 'dateOfBirthFuture' | 'dateOfBirthOutOfRange' | undefined {
  const date = dayjs(text, PATTERN, true);
  if (!date.isValid()) return undefined;
  if (date.isAfter(dayjs(), 'day')) return 'dateOfBirthFuture';
  return date.isBefore(EARLIEST_BIRTH_DATE, 'day') ? 'dateOfBirthOutOfRange' : undefined;
}

export function isComplete({ day, month, year }: DateParts): boolean {
  return day !== '' && month !== '' && year.length === 4;
}

/** The day that the texts name, where there is one; day and month may have one digit. */
export function readDateTexts({ day, month, year }: DateParts): Date | undefined {
  return parseDateParts({ day: day.padStart(2, '0'), month: month.padStart(2, '0'), year });
}

/** "Jan" for "1"; what names no month stays. */
export function nameMonth(month: string): string {
  const number = Number(month);
  return number >= 1 && number <= 12 ? dayjs(new Date(2000, number - 1)).format('MMM') : month;
}
