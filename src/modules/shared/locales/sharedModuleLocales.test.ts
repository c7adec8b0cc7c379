/*
 * Checks the cn, tw and vn translations against the English of the same market. For each pair, the
 * shared table and the market's own are flattened into one map from full key to placeholders, and
 * every translated entry left after filtering is looked up in the English map. A translated key
 * that English lacks fails the test, while a key that only English has does not.
 */
import { expect, it } from 'vitest';
import { Locale, type Market } from '@/services/environment/environment';
import { sharedModuleLocales } from './sharedModuleLocales';
import type { TextSource, TextTable } from './TextTable';

const { everyMarket, ...markets } = sharedModuleLocales;
const ONLY_IN_CHINESE = 'shared-modules.useful-link-drawer.about-drawer.financial-knowledge';

const fetchTable = async (source: TextSource = {}) => (typeof source === 'function' ? source() : source);

/** Each text's placeholders by its full key. */
function listPlaceholders(table: TextTable | readonly string[], prefix = ''): [string, string][] {
  // Sorting lets a translation reorder its placeholders, but their number and inner spaces still
  // count: '{{b}} {{a}}' gives '{{a}},{{b}}', and a text with none gives ''.
  return Object.entries(table).flatMap(([key, value]) =>
    typeof value === 'string'
      ? [[prefix + key, (value.match(/\{\{.*?\}\}/g) ?? []).sort().join()] as [string, string]]
      : listPlaceholders(value, `${prefix}${key}.`),
  );
}

const translations = [
  ['cn', Locale.ZH_CN],
  ['tw', Locale.ZH_TW],
  ['vn', Locale.VI],
] satisfies [Market, Locale][];

it.each(translations)(
  '%s words the same entries in %s as in English, with the same placeholders',
  async (market, locale) => {
    // The market's entries come last, so they replace shared ones with the same key. A language
    // without a table, as zh-TW under everyMarket, adds nothing.
    const read = async (language: Locale) =>
      new Map([
        ...listPlaceholders(await fetchTable(everyMarket[language])),
        ...listPlaceholders(await fetchTable(markets[market]?.[language])),
      ]);
    const english = await read(Locale.EN);
    const translated = [...(await read(locale))].filter(([key]) => !key.startsWith(ONLY_IN_CHINESE));

    expect(translated.length).toBeGreaterThan(50);
    // A key missing in English yields undefined, which differs even from the '' of a text without
    // placeholders.
    expect(translated.filter(([key, placeholders]) => english.get(key) !== placeholders)).toEqual([]);
  },
);
