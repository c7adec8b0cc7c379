/*
 * Pins the tail made from visible text: accents folded, other scripts as code points, "untitled"
 * when nothing is left.
 */
import { expect, it } from 'vitest';
import { generateAnalyticsDataId } from './analyticsDataId';

it.each([
  ['  Pay now ', 'pay-now'],
  ['Đổi tiền / 50%', 'doi-tien-50'],
  ['ATM 提款', 'atm-u63d0u6b3e'],
  ['***', 'untitled'],
  ['', 'untitled'],
  [undefined, 'untitled'],
])('turns %j into %s', (text, id) => {
  expect(generateAnalyticsDataId(text)).toBe(id);
});
