/*
 * Guards the Chinese tables against lost, added or misspelt placeholders and keys.
 */
import { expect, it } from 'vitest';
import type { TextTable } from '@/modules/shared/locales/TextTable';
import { en } from './en';
import { zhCN } from './zh-CN';
import { zhHK } from './zh-HK';

/** Each text's full key with the placeholders that it names, however often. */
function listPlaceholders(table: TextTable | readonly string[], prefix = ''): string[] {
  // Sorted and without repeats, so word order is free: usernameLengthValidation ends in
  // "{{max}},{{min}}" though {{min}} comes first. A text without placeholders still lists its key.
  return Object.entries(table).flatMap(([key, value]) =>
    typeof value === 'string'
      ? [`${prefix}${key}: ${[...new Set(value.match(/\{\{.*?\}\}/g))].sort().join()}`]
      : listPlaceholders(value, `${prefix}${key}.`),
  );
}

it.each([
  ['simplified', zhCN],
  ['traditional', zhHK],
])('%s Chinese fills the same placeholders as English', (_, chinese) => {
  expect(listPlaceholders(chinese).sort()).toEqual(listPlaceholders(en).sort());
});
