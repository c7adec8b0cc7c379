/*
 * Reads configuration sections from a store and settles each entry to one value for the current
 * market, environment and locale. Both stores are read through getState at the time of the call,
 * so useConfig itself does not subscribe a component to changes. Raw reads and writes pass entries
 * through unsettled.
 */
import { type ConfigSection, FlagValue, resolveConfigEntry } from '@/services/environment/configEntry';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { useLocaleStore } from '@/services/environment/useLocaleStore';

export type ResolvedConfig = Readonly<Record<string, string | undefined>>;

function getConfig(section: string): ResolvedConfig {
  const { currentMarket: market, currentEnv: env, getConfig: getSection } = useConfigStore.getState();
  const place = { market, env, locale: useLocaleStore.getState().currentLocale };
  return Object.fromEntries(
    Object.entries(getSection(section)).map(([key, entry]) => [key, resolveConfigEntry(entry, place)]),
  );
}

function getConfigByKey(section: string, key: string): string | undefined {
  return getConfig(section)[key];
}

/**
 * Created once for the module, so useConfig gives the same object on every render.
 */
const operations = {
  getConfig,
  getConfigByKey,
  getRawConfig: (section: string): ConfigSection => useConfigStore.getState().getConfig(section),
  setConfig: (section: string, entries: ConfigSection): void =>
    useConfigStore.getState().setConfig(section, entries),
  isConfigEnabled: (section: string, key: string): boolean => getConfigByKey(section, key) === FlagValue.Y,
};

/** Configuration for the market, locale and environment that hold when an operation is called. */
export function useConfig() {
  return operations;
}
