import dayjs from 'dayjs';
import type { TFunction } from 'i18next';
import { type DateValue, readDay, readInstant } from './readDay';

/** The templates of dates, each worded by the language's texts. */
export type DateTemplate =
  'DDMMYYYYhhmmA' | 'DDMMYYYY' | 'MMMMDDYYYY' | 'MMMDDYYYY' | 'MMMYYYY' | 'chartMonthYear';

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
