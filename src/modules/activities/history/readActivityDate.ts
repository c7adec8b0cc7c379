import dayjs, { type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import utc from 'dayjs/plugin/utc';

dayjs.extend(customParseFormat);
dayjs.extend(utc);

const TIMESTAMP = /^\d{4}-\d\d-\d\dT/;

const FORMS = [
  'DD MMM YYYY',
  'D MMM YYYY',
  'YYYY-MM-DD',
  'MMM YYYY',
  'DDMMMYYYY',
  'DD MMM YYYY, hh:mm A',
  'DD MMM YYYY hh:mm A',
];

/**
 * A date of this module's answers: a timestamp as it reads in UTC, any other as it is written. The device's time zone
 * changes neither.
 */
export function readActivityDate(value: string): Dayjs | undefined {
  if (TIMESTAMP.test(value)) {
    const moment = dayjs.utc(value);
    return moment.isValid() ? moment : undefined;
  }
  for (const form of FORMS) {
    const date = dayjs.utc(value, form, true);
    if (date.isValid()) return date;
  }
  return undefined;
}
