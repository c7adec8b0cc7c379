import dayjs from 'dayjs';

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

/** The moment that a value names; nothing for what is no date. */
export function readInstant(value: DateValue): Date | undefined {
  const date = value ? dayjs(value) : undefined;
  return date?.isValid() ? date.toDate() : undefined;
}
