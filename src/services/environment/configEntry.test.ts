/*
 * Checks which level of a layered entry wins for a market, locale and environment, and that null
 * and absent values fall through.
 */
import { expect, it } from 'vitest';
import { type ConfigEntry, resolveConfigEntry } from './configEntry';
import type { Envs, Locale, Market } from './environment';

/**
 * The texts name their own level, so a failing row shows which one won.
 */
const layered: ConfigEntry = {
  value: 'default',
  env: { uat: 'env' },
  markets: {
    cn: {
      value: 'market',
      env: { uat: 'market+env' },
      languages: { 'zh-CN': { value: 'language', env: { uat: 'language+env' } }, en: {} },
    },
    in: { env: { sit: 'market+env' } },
    ae: { value: '' },
  },
};

/**
 * For in/en/uat the market has a text for sit alone and no value, so the entry's own uat text
 * wins; for ae the empty text is not null and ends the search.
 */
const cases: [Market, Locale, Envs, string][] = [
  ['cn', 'zh-CN', 'uat', 'language+env'],
  ['cn', 'zh-CN', 'prod', 'language'],
  ['cn', 'en', 'uat', 'market+env'],
  ['cn', 'vi', 'prod', 'market'],
  ['in', 'en', 'uat', 'env'],
  ['in', 'en', 'prod', 'default'],
  ['ae', 'en', 'uat', ''],
  ['sg', 'en', 'uat', 'env'],
  ['sg', 'en', 'prod', 'default'],
];

it.each(cases)('market %s, locale %s, environment %s: "%s"', (market, locale, env, expected) => {
  expect(resolveConfigEntry(layered, { market, locale, env })).toBe(expected);
});

it('passes over null and is undefined when nothing is present', () => {
  const place = { market: 'cn', locale: 'en', env: 'uat' } as const;
  expect(resolveConfigEntry({ value: 'x', env: { uat: null } }, place)).toBe('x');
  expect(resolveConfigEntry({ markets: { cn: {} } }, place)).toBeUndefined();
});
