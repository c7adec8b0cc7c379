/*
 * Checks formatLastLogin with times that name an offset, times that don't, and unusable ones.
 */
import dayjs from 'dayjs';
import { expect, it } from 'vitest';
import { formatLastLogin } from './formatLastLogin';

/**
 * Formats in the machine's own zone, so the expectations hold wherever the tests run.
 */
const onDevice = (instant: string) => dayjs(new Date(instant)).format('D MMM YYYY h:mm A');

// Without an offset the time is Hong Kong's, eight hours ahead of UTC: 10:00 is 02:00Z, and a bare
// date is 16:00Z of the day before.
it.each([
  ['2025-03-07T10:03:00.000+0000', onDevice('2025-03-07T10:03Z')],
  ['2025-03-07T10:03:00-05:00', onDevice('2025-03-07T15:03Z')],
  ['2025-03-07T10:03Z', onDevice('2025-03-07T10:03Z')],
  ['2025-03-05 10:00', onDevice('2025-03-05T02:00Z')],
  ['2025-03-05', onDevice('2025-03-04T16:00Z')],
  ['', undefined],
  ['yesterday', undefined],
])('shows the log-in time "%s" on the clock of the device', (time, shown) => {
  expect(formatLastLogin(time)).toBe(shown);
});
