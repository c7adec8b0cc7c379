/*
 * Chooses the commentary for a locale and builds the address of the web page that goes with it.
 * The two choices are made separately, each with its own fallback to English.
 */
import { Locale } from '@/services/environment/environment';
import { toDxaLanguageCode } from '@/services/private-bank/languageCodes';
import { deploymentSettings } from '@/services/settings';

interface Commentary {
  publicationHeading?: string;
  summaries?: { bullet?: string }[];
}

/** The bank's latest market commentary. */
export interface MarketInsightsResponse {
  publicationDate?: string;
  publicationType?: string;
  type?: string;
  /** By the back end's language codes. */
  language?: Record<string, Commentary>;
}

export function pickInsightsByLanguage(
  { language = {} }: MarketInsightsResponse,
  locale: Locale,
): Commentary | undefined {
  // Tries the client's language, then English, then whatever comes first: an answer with "fr"
  // alone gives the French text to everybody. An empty record gives undefined.
  return language[toDxaLanguageCode(locale)] ?? language.en ?? Object.values(language)[0];
}

const ENGLISH = { path: '/hk/market-outlook/', lang: 'en' };
/**
 * Locales that aren't listed here get the English page.
 */
const OUTLOOK_PAGES: Partial<Record<Locale, typeof ENGLISH>> = {
  [Locale.ZH_CN]: { path: '/hk/zh-cn/market-outlook/', lang: 'zh_CN' },
  [Locale.ZH_HK]: { path: '/hk/zh/market-outlook/', lang: 'zh_HK' },
};

/** The page of the public web site behind the commentary. */
export function getMarketOutlookUrl(locale: Locale): string {
  const { path, lang } = OUTLOOK_PAGES[locale] ?? ENGLISH;
  // Only lang varies; for English the query starts with "intcid=post-dxo&lang=en".
  const query = new URLSearchParams({ intcid: 'post-dxo', lang, ctry: 'HK', seg: 'DXA', channel: 'DXO' });
  return `${deploymentSettings.origins.publicWeb}${path}?${query}`;
}
