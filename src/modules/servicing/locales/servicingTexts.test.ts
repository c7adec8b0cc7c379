import { expect, it } from 'vitest';
import { createI18n } from '@/modules/shared/frame/createI18n';
import { Market } from '@/services/environment/environment';
import { formatDateByPattern } from '@/services/formatting/formatDateByPattern';
import { servicingEn } from './en';
import { servicingCnZh } from './zh-CN';
import { servicingHkZh } from './zh-HK';

/** Dates are the one thing that the languages fill differently. */
const listPlaceholders = ({ pages: { common: _dates, ...pages } }: typeof servicingEn) =>
  JSON.stringify(pages)
    .match(/\{\{\w+\}\}/g)
    ?.sort();

it.each([servicingCnZh, servicingHkZh])('fills the same placeholders in Chinese as in English', (chinese) => {
  expect(listPlaceholders(chinese)).toEqual(listPlaceholders(servicingEn));
});

it.each([
  [servicingEn, 'MMMMDDYYYY', 'March 05, 2025'],
  [servicingHkZh, 'MMMMDDYYYY', '2025年03月05日'],
  [servicingEn, 'DATE_TIME_WITH_TIMEZONE', 'Wed, 05 Mar 2025, 15:07 ()'],
  [servicingCnZh, 'DATE_TIME_WITH_TIMEZONE', '2025年3月5日（周三）15:07（）'],
] as const)('words a date', (en, pattern, text) => {
  const { t } = createI18n({ en }, Market.AE).i18n;
  expect(formatDateByPattern(new Date(2025, 2, 5, 15, 7), t, pattern)).toBe(text);
});
