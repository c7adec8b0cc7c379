import {
  areDatePartsComplete,
  type DateParts,
  getTodayStart,
  parseDateParts,
} from '@/modules/shared/filters/filterDates';

/** Gives the text of a key under "pages.landing.tab.filterDate". */
type Translate = (key: string) => string;

/** How far back the bank keeps documents. */
export const MONTHS_KEPT = 36;

/** A day that the month lacks rolls over: on 29 February it is 1 March. */
function getEarliestFromDate(): Date {
  const date = getTodayStart();
  date.setMonth(date.getMonth() - MONTHS_KEPT);
  return date;
}

/** What is still being typed gets no message, except a year that was cut to three digits. */
function validate(
  parts: DateParts,
  t: Translate,
  shortYearKey: string,
  judge: (date: Date) => string | undefined,
) {
  if (parts.day && parts.month && parts.year.length === 3) return t(shortYearKey);
  if (!areDatePartsComplete(parts)) return '';
  const date = parseDateParts(parts);
  const key = date ? judge(date) : 'dateFormat';
  return key ? t(key) : '';
}

export function validateFromDate(parts: DateParts, t: Translate): string {
  return validate(parts, t, '36Months', (date) => {
    if (date < getEarliestFromDate()) return '36Months';
    return date > getTodayStart() ? 'fromDate' : undefined;
  });
}

export function validateToDate(parts: DateParts, t: Translate, fromParts: DateParts): string {
  return validate(parts, t, 'toDate', (date) => {
    const [from, today] = [parseDateParts(fromParts), getTodayStart()];
    if (date > today) return 'toDate';
    return from && from <= today && date < from ? 'toDateBetweenFromDate' : undefined;
  });
}
