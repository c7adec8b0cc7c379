/*
 * Checks both forms against the same seconds: fractions are cut off, not rounded, and an endless
 * length counts as zero.
 */
import { expect, it } from 'vitest';
import { formatDuration, formatMediaLength } from './formatDuration';

it.each([
  [0, '00:00', '00:00:00'],
  [95.9, '01:35', '00:01:35'],
  [3723, '1:02:03', '01:02:03'],
  [Number.POSITIVE_INFINITY, '00:00', '00:00:00'],
])('writes %d seconds as %s, for analytics as %s', (seconds, shown, tracked) => {
  expect([formatDuration(seconds), formatMediaLength(seconds)]).toEqual([shown, tracked]);
});
