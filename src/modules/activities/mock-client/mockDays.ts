import dayjs, { type Dayjs } from 'dayjs';
import utc from 'dayjs/plugin/utc';
import type { Period } from '../api';

dayjs.extend(utc);

/** The mock back end keeps its calendar in UTC. */
export const getToday = () => dayjs.utc().startOf('day');

/** Both end days belong to a period, whatever their time. */
export function isWithin(day: Dayjs, { fromDate, toDate }: Period): boolean {
  const text = day.format('YYYY-MM-DD');
  return text >= fromDate.slice(0, 10) && text <= toDate.slice(0, 10);
}

export const countTo = (length: number) => Array.from({ length }, (_, index) => index);
