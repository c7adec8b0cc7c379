import { createInstance } from 'i18next';
import { afterEach, describe, expect, it, vi } from 'vitest';
import { type DateTemplate, formatDateByPattern } from '@/services/formatting/formatDateByPattern';
import { formatCifCode } from '@/services/private-bank/formatCifCode';
import { en } from '../locales/en';
import { zhCN } from '../locales/zh-CN';
import { formatAmount, formatNumberText, getAmountSizeClass, isRegularAmount } from './formatAmount';

const i18n = createInstance();
await i18n.init({
  lng: 'en',
  resources: { en: { translation: en }, 'zh-CN': { translation: zhCN } },
  interpolation: { escapeValue: false },
});

it.each([
  [1234567.891, {}, '1,234,567.89'],
  [-5, {}, '-5.00'],
  [-5, { hideSign: true }, '5.00'],
  [999.995, { withDecimals: false }, '1,000'],
  [0.125, {}, '0.13'],
  [2.675, {}, '2.67'],
  [-0.004, {}, '-0.00'],
  [0, {}, '0.00'],
  ['', {}, ''],
  [null, {}, ''],
])('writes the amount %s with %o as "%s"', (amount, options, text) => {
  expect(formatAmount(amount, options)).toBe(text);
});

it.each([
  [5, '5.00'],
  [1234.5, '1,234.50'],
  ['1234.5678', '1,234.5678'],
  ['5.', '5.00'],
  ['-1234.5', '-1,234.50'],
  ['abc', '-'],
  [null, '-'],
])('writes the quantity %s with its own decimals: "%s"', (value, text) => {
  expect(formatNumberText(value)).toBe(text);
});

it('cuts the decimals of a quantity without rounding', () => {
  expect(formatNumberText(1234.56, { integerOnly: true })).toBe('1,234');
});

it.each([
  [9_999_999.99, 'default', true],
  [10_000_000, 'default', false],
  [999_999_999.99, 'default', false],
  ['1000000000', 'reduced', false],
  [-1e12, 'small', false],
  ['', 'default', true],
])('draws %s in the size "%s"; regular: %s', (amount, size, isRegular) => {
  expect(getAmountSizeClass(amount)).toBe(size);
  expect(isRegularAmount(amount)).toBe(isRegular);
});

it.each([
  ['SN102319', '102319'],
  ['JE1011065971-2', '1011065971-2'],
  ['S1023', 'S1023'],
  [undefined, ''],
])('shows the CIF code %s as "%s"', (code, shown) => {
  expect(formatCifCode(code)).toBe(shown);
});

describe.each(['America/Los_Angeles', 'Europe/London', 'Asia/Dubai', 'Asia/Singapore', 'Pacific/Auckland'])(
  'in %s',
  (zone) => {
    afterEach(() => vi.unstubAllEnvs());

    it.each<[string, DateTemplate, string, string]>([
      ['2019-02-01T00:00:00.000+0800', 'DDMMYYYY', '01 Feb 2019', '2019年02月01日'],
      ['2021-03-05', 'MMMMDDYYYY', 'March 05, 2021', '2021年03月05日'],
      ['2026-02-09T00:00:00.000Z', 'MMMDDYYYY', 'Feb 09, 2026', '2026年02月09日'],
      ['2021-05-01', 'MMMYYYY', 'May 2021', '2021年05月'],
      ['2021-03-05', 'chartMonthYear', 'Mar 2021', '3月 2021'],
    ])('shows the day of %s as it was written', (date, template, english, chinese) => {
      vi.stubEnv('TZ', zone);
      expect(formatDateByPattern(date, i18n.getFixedT('en'), template)).toBe(english);
      expect(formatDateByPattern(date, i18n.getFixedT('zh-CN'), template)).toBe(chinese);
    });
  },
);

it('shows a moment in the time of the device', () => {
  vi.stubEnv('TZ', 'Asia/Dubai');
  const moment = '2021-03-05T13:05:00.000+0800';
  expect(formatDateByPattern(moment, i18n.getFixedT('en'), 'DDMMYYYYhhmmA')).toBe('05 Mar 2021, 09:05 AM');
  expect(formatDateByPattern(moment, i18n.getFixedT('zh-CN'), 'DDMMYYYYhhmmA')).toBe(
    '2021年03月05日, 09:05 上午',
  );
  vi.unstubAllEnvs();
});

it.each(['', undefined, 'soon', '2021-02-31'])('shows nothing for %s, which is no day', (date) => {
  expect(formatDateByPattern(date, i18n.t, 'DDMMYYYY')).toBeUndefined();
});
