import type { i18n } from 'i18next';
import { use } from 'react';
import type { Market } from '@/services/environment/environment';
import { useEnvContext } from '@/services/environment/useEnvContext';
import { createI18n, type ModuleTexts, type ModuleTranslations } from './createI18n';

/** Kept outside React, which forgets what a component made before it waited. */
const built = new WeakMap<ModuleTexts, Map<Market, ModuleTranslations>>();

/**
 * The translations of a module in the current market and locale, for the translation provider of its root. Hand it a
 * constant record. The root waits, like for its code, until the texts of the language are there.
 */
export function useInitI18n(texts: ModuleTexts): i18n {
  const market = useEnvContext().getMarket();
  const byMarket = built.get(texts) ?? new Map<Market, ModuleTranslations>();
  const translations = byMarket.get(market) ?? createI18n(texts, market);
  built.set(texts, byMarket.set(market, translations));

  if (translations.loading) use(translations.loading);
  return translations.i18n;
}
