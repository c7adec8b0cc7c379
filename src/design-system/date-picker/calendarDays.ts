import dayjs from 'dayjs';

/** The days that can't be chosen: a rule, or all days before and after these two. */
export type DisabledDate = ((day: Date) => boolean) | { before?: Date; after?: Date };

/** The first and the last month that can be shown; a date stands for its month. */
export interface MonthBounds {
  startDate: Date;
  endDate: Date;
}

/** A rule is asked with the day's local midnight. */
export function isDayDisabled(date: Date, disabledDate: DisabledDate | undefined): boolean {
  const day = dayjs(date).startOf('day');
  if (typeof disabledDate === 'function') return disabledDate(day.toDate());
  const { before, after } = disabledDate ?? {};
  return (
    (before !== undefined && day.isBefore(before, 'day')) ||
    (after !== undefined && day.isAfter(after, 'day'))
  );
}

/** The date itself, or the bound that its month lies beyond. */
export function keepWithinMonths(date: Date, { startDate, endDate }: MonthBounds): Date {
  if (dayjs(date).isBefore(startDate, 'month')) return startDate;
  return dayjs(date).isAfter(endDate, 'month') ? endDate : date;
}

export function stepMonth(date: Date, step: 1 | -1, bounds: MonthBounds): Date {
  return keepWithinMonths(dayjs(date).add(step, 'month').toDate(), bounds);
}
