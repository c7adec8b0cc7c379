import { expect, it } from 'vitest';
import { toChatLocale } from './toChatLocale';

it.each([
  [undefined, 'en'],
  ['vi', 'en'],
  [' EN-gb', 'en'],
  ['zh-HK', 'zh-Hant'],
  ['zh_TW', 'zh-Hant'],
  ['zh-Hant-SG', 'zh-Hant'],
  ['zh-SG', 'zh-Hans'],
  ['zh', 'zh-Hans'],
])('speaks with %s as %s', (language, locale) => {
  expect(toChatLocale(language)).toBe(locale);
});
