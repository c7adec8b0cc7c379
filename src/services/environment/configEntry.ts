import type { Envs, Locale, Market } from './environment';

/** The two texts that a switch may have. */
export const FlagValue = { Y: 'Y', N: 'N' } as const;
export type FlagValue = (typeof FlagValue)[keyof typeof FlagValue];

/** Texts throughout: flags are "Y" or "N", lists are separated by commas, numbers are decimal texts. */
type ConfigValue = string | null | undefined;

interface ValueByEnv {
  value?: ConfigValue;
  env?: Partial<Record<Envs, ConfigValue>>;
}

interface MarketEntry extends ValueByEnv {
  languages?: Partial<Record<Locale, ValueByEnv>>;
}

/** One configuration key: its default and what replaces it by environment, market and language. */
export interface ConfigEntry extends ValueByEnv {
  markets?: Partial<Record<Market, MarketEntry>>;
}

export type ConfigSection = Readonly<Record<string, ConfigEntry>>;

export interface ConfigPlace {
  market: Market;
  locale: Locale;
  env: Envs;
}

/** The most particular value wins: language, then market, then the entry itself; in each, environment first. */
export function resolveConfigEntry(
  entry: ConfigEntry,
  { market, locale, env }: ConfigPlace,
): string | undefined {
  const forMarket = entry.markets?.[market];
  const levels = [forMarket?.languages?.[locale], forMarket, entry];
  for (const level of levels) {
    const value = level?.env?.[env] ?? level?.value;
    if (value != null) return value;
  }
  return undefined;
}

/** A value, and what stands in its place in some markets. */
export const byMarket = (value: string, others: Partial<Record<Market, string>>): ConfigEntry => ({
  value,
  markets: Object.fromEntries(Object.entries(others).map(([market, own]) => [market, { value: own }])),
});

/** A switch that is off except in the named markets. */
export const onlyIn = (...markets: Market[]): ConfigEntry =>
  byMarket(FlagValue.N, Object.fromEntries(markets.map((market) => [market, FlagValue.Y])));
