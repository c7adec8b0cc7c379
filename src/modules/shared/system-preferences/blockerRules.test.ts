/*
 * Pins down how versions are compared part by part, and that a time without a zone is read four
 * hours ahead of UTC: 10:03 becomes 06:03 UTC, while 10:03Z stays as it is.
 */
import { expect, it } from 'vitest';
import { getTimestamp, isVersionValid } from './blockerRules';

it.each([
  ['10.2', '10.2.0', true],
  ['10.10.0', '10.9.9', true],
  ['10.2.1', '10.3', false],
  ['9.9.9', '10', false],
  ['10.x.1', '10.4.1', true],
])('version %s against the minimum %s', (current, minimum, isValid) => {
  expect(isVersionValid(current, minimum)).toBe(isValid);
});

it('reads a time without a zone as the server means it, and any other as it says', () => {
  expect(getTimestamp('2025-03-07T10:03:00')).toBe(1741327380000);
  expect(getTimestamp('2025-03-07T10:03:00Z')).toBe(1741341780000);
  expect(getTimestamp('soon')).toBeNaN();
});
