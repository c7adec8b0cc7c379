/*
 * Checks dates, amounts and phone number patterns through tables of input and expected text. The
 * date cases share the one DateUtils instance of the page, so its locale and zone carry over from
 * case to case unless they are put back.
 */
import { afterEach, expect, it } from 'vitest';
import { DatePattern, DateUtils } from './DateUtils';
import { NumberUtils } from './NumberUtils';
import { VariantUtils } from './VariantUtils';

const dates = DateUtils.getInstance();
/**
 * Built from local parts (month 2 is March), because formatDate writes in the device's zone; the
 * expected 14:30 then holds on a machine in any zone.
 */
const AFTERNOON = new Date(2024, 2, 5, 14, 30, 7, 45);

afterEach(() => {
  dates.setLocale('en');
  dates.setTimezone('Asia/Dubai');
});

it.each([
  ['en', undefined, '05 Mar 2024'],
  ['en', DatePattern.DDMMMYYYYhmma, '05 Mar 2024 2:30 pm'],
  ['en', DatePattern.dddDMMMYYYYhmma, 'Tue, 5 Mar 2024, 2:30 pm'],
  ['en', DatePattern.MMYY, '03 / 24'],
  ['en', 'D.M.YY', '5.3.24'],
  ['zh-CN', DatePattern.DDMMMYYYY, '2024年3月5日'],
  ['zh-CN', DatePattern.dddDMMMYYYYhmma, '2024年3月5日 星期二 14:30'],
  ['zh-TW', DatePattern.DDMMMYYYYhmma, '2024年3月5日 下午 02:30'],
  ['zh-TW', DatePattern.TRANSACTION_DETAIL, '2024/03/05 14:30'],
  ['vi', 'MMMM', 'tháng 3'],
])('formats a date in %s with %s as %s', (locale, pattern, text) => {
  dates.setLocale(locale);
  expect(dates.formatDate(AFTERNOON, pattern)).toBe(text);
});

// Dubai is four hours ahead of UTC, so 10:00 there is 06:00Z, and 10:30Z is written as 14:30 with
// +0400. Taipei, at eight hours, turns the same instant into 18:30.
it('reads and writes the times of the server in its zone', () => {
  expect(dates.parseDateAsTimezoneDate('2024-03-05T10:00:00').toISOString()).toBe('2024-03-05T06:00:00.000Z');
  const instant = Date.UTC(2024, 2, 5, 10, 30);
  expect(dates.formatTimestampToUTCWithTimezone(instant)).toBe('2024-03-05T14:30:00.000+0400');
  dates.setTimezone('Asia/Taipei');
  expect(dates.formatTimestampToUTCWithTimezone(instant)).toBe('2024-03-05T18:30:00.000+0800');
  expect([dates.formatDate(''), dates.formatTimestampToUTCWithTimezone(null)]).toEqual(['', '']);
});

it.each([
  [{ amount: 1234567.891 }, '1,234,567.89'],
  [{ amount: '-1234.5' }, '-1,234.50'],
  [{ amount: -1234.5, isAbs: true }, '1,234.50'],
  [{ amount: 1234.5, includeDecimal: false }, '1,234'],
  [{ amount: 1234.996, includeDecimal: false }, '1,235'],
  [{ amount: -0.001 }, '-0.00'],
  [{ amount: 0 }, '0.00'],
  [{ amount: '' }, ''],
  [{ amount: undefined }, ''],
  [{ amount: 'n/a' }, ''],
  [{ amount: 1500, currencyCode: 'TWD' }, '1,500'],
  [{ amount: 1500, currencyCode: 'USD' }, '1,500.00'],
])('writes the amount %o as "%s"', (options, text) => {
  expect(NumberUtils.formatAmountWithCurrency(options)).toBe(text);
});

// The Taiwanese pattern takes the area code with or without brackets; the full stop after the
// second number stays outside the match.
it.each([
  ['tw', 'Call 02-2345-6789 or (02)2345-6789.', ['02-2345-6789', '(02)2345-6789']],
  ['sg', 'Call +65 6123 4567.', ['+65 6123 4567']],
])('finds the phone numbers of the market %s', (market, text, numbers) => {
  expect(text.match(VariantUtils.getPhoneNumberRegex(market))).toEqual(numbers);
});
