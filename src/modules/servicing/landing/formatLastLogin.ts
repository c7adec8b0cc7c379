import dayjs from 'dayjs';
import timezone from 'dayjs/plugin/timezone';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);
dayjs.extend(timezone);

const NAMES_OFFSET = /:\d\d(\.\d+)?\s*(Z|[+-]\d\d:?\d\d)$/i;

/** The time of the last log-in on the device's clock. One that names no offset is the bank's, in Hong Kong. */
export function formatLastLogin(time: string): string | undefined {
  if (!dayjs(time).isValid()) return undefined;
  const instant = NAMES_OFFSET.test(time) ? dayjs(time) : dayjs.tz(time, 'Asia/Hong_Kong');
  return dayjs(instant.valueOf()).locale('en').format('D MMM YYYY h:mm A');
}
