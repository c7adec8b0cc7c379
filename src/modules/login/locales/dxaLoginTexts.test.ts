import { expect, it } from 'vitest';
import type { TextTable } from '@/modules/shared/locales/TextTable';
import { en } from './en';
import { zhCN } from './zh-CN';
import { zhHK } from './zh-HK';

/** Each text's placeholders, however often it names them, by its full key. */
function listPlaceholders(table: TextTable, prefix = ''): Record<string, string> {
  return Object.entries(table).reduce<Record<string, string>>((found, [key, value]) => {
    if (typeof value !== 'string') return { ...found, ...listPlaceholders(value, `${prefix}${key}.`) };
    const names = new Set(value.match(/\{\{.*?\}\}/g));
    return { ...found, [prefix + key]: [...names].sort().join() };
  }, {});
}

it.each([
  ['simplified', zhCN],
  ['traditional', zhHK],
])('%s Chinese fills the same placeholders as English', (_, chinese) => {
  expect(listPlaceholders(chinese)).toEqual(listPlaceholders(en));
});
