import dayjs from 'dayjs';
import type { TFunction } from 'i18next';

/** The templates of dates, each worded by the language's texts. */
export type DateTemplate =
  'DDMMYYYYhhmmA' | 'DDMMYYYY' | 'MMMMDDYYYY' | 'MMMDDYYYY' | 'MMMYYYY' | 'chartMonthYear';

/** A date as the back end writes it, or one of the device's calendar. */
export type DateValue = string | Date | null | undefined;

/**
 * The calendar day that the back end wrote, as midnight on the device: "2019-02-01T00:00:00.000+0800" is the first of
 * February wherever the client is. Nothing for what is no day.
 */
export function readDay(value: DateValue): Date | undefined {
  const [, year, month, day] =
    /^(\d{4})-(\d\d)-(\d\d)(?!\d)/.exec(typeof value === 'string' ? value : '') ?? [];
  if (!year) return readInstant(value);
  const date = new Date(Number(year), Number(month) - 1, Number(day));
  return date.getDate() === Number(day) && date.getMonth() === Number(month) - 1 ? date : undefined;
}

/** A date in the wording of the language. Only the template with a time shows the moment in the device's time zone. */
export function formatDateByPattern(
  value: DateValue,
  t: TFunction,
  template: DateTemplate,
): string | undefined {
  const date = template === 'DDMMYYYYhhmmA' ? readInstant(value) : readDay(value);
  if (!date) return undefined;
  const [YYYY, M, MM, MMM, MMMM, DD, hh, mm, A] = dayjs(date)
    .locale('en')
    .format('YYYY|M|MM|MMM|MMMM|DD|hh|mm|A')
    .split('|');
  const zhA = t(A === 'AM' ? 'pages.common.am' : 'pages.common.pm');
  return t(`pages.common.${template}`, { YYYY, M, MM, MMM, MMMM, DD, hh, mm, A, zhA });
}

function readInstant(value: DateValue): Date | undefined {
  const date = value ? dayjs(value) : undefined;
  return date?.isValid() ? date.toDate() : undefined;
}
