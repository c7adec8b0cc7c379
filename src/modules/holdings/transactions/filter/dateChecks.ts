import type { TFunction } from 'i18next';
import {
  areDatePartsComplete,
  type DateParts,
  getTodayStart,
  parseDateParts,
} from '@/modules/shared/filters/filterDates';

const FIRST_YEAR = 2000;

export function isFromDateDisabled(day: Date, today: Date): boolean {
  return day.getFullYear() < FIRST_YEAR || day > today;
}

export function isToDateDisabled(day: Date, today: Date, from: Date | undefined): boolean {
  return (from !== undefined && day < from) || isFromDateDisabled(day, today);
}

/** What holds for both ends. Incomplete texts are not judged. */
function validateDateParts(parts: DateParts, futureMessage: 'fromDate' | 'toDate', t: TFunction): string {
  if (!areDatePartsComplete(parts)) return '';
  if (Number(parts.year) < FIRST_YEAR) return t('pages.filter.yearFrom2000');
  const date = parseDateParts(parts);
  if (!date) return t('pages.filter.dateFormat');
  return date > getTodayStart() ? t(`pages.filter.${futureMessage}`) : '';
}

export function validateFromDateSegments(parts: DateParts, t: TFunction): string {
  return validateDateParts(parts, 'fromDate', t);
}

export function validateToDateSegments(parts: DateParts, t: TFunction, from: Date | undefined): string {
  const to = parseDateParts(parts);
  const isReversed = from && to && to < from;
  return validateDateParts(parts, 'toDate', t) || (isReversed ? t('pages.filter.toDateBetweenFromDate') : '');
}
