import dayjs, { type Dayjs } from 'dayjs';
import type { TFunction } from 'i18next';
import { type DateValue, readDay, readInstant } from './readDay';

/** The templates of dates, each worded by the language's texts. */
export type DateTemplate =
  | 'DATE_TIME_WITH_TIMEZONE'
  | 'DDMMYYYYhhmmA'
  | 'DDMMYYYY'
  | 'MMMMDDYYYY'
  | 'MMMDDYYYY'
  | 'MMMYYYY'
  | 'chartMonthYear';

/** A date in the wording of the language. Only the templates with a time show the moment in the device's time zone. */
export function formatDateByPattern(
  value: DateValue,
  t: TFunction,
  template: DateTemplate,
): string | undefined {
  const namesWeekday = template === 'DATE_TIME_WITH_TIMEZONE';
  const date = namesWeekday || template === 'DDMMYYYYhhmmA' ? readInstant(value) : readDay(value);
  if (!date) return undefined;
  const tokens = getDateTokens(dayjs(date));
  const zhA = t(tokens.A === 'AM' ? 'pages.common.am' : 'pages.common.pm');
  const dddLocal = namesWeekday ? t(`pages.common.weekdaysShort.${date.getDay()}`) : '';
  return t(`pages.common.${template}`, { ...tokens, dddLocal, zhA, TZ: '' });
}

/** What the templates are filled with, in English. */
export function getDateTokens(date: Dayjs) {
  const [YYYY, M, MM, MMM, MMMM, D, DD, ddd, HH, hh, mm, A] = date
    .locale('en')
    .format('YYYY|M|MM|MMM|MMMM|D|DD|ddd|HH|hh|mm|A')
    .split('|');
  return { YYYY, M, MM, MMM, MMMM, D, DD, ddd, HH, hh, mm, A };
}
