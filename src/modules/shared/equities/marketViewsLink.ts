import { Locale } from '@/services/environment/environment';
import { deploymentSettings } from '@/services/settings';

const createMarketViewsLink = (path: string, lang: string) =>
  `${deploymentSettings.origins.publicWeb}${path}?intcid=post-dxo&lang=${lang}&ctry=HK&seg=DXA&channel=DXO`;

const ENGLISH_MARKET_VIEWS = createMarketViewsLink('/hk/market-outlook/', 'en');
const MARKET_VIEWS_LINKS: Partial<Record<Locale, string>> = {
  [Locale.ZH_CN]: createMarketViewsLink('/hk/zh-cn/market-outlook/', 'zh_CN'),
  [Locale.ZH_HK]: createMarketViewsLink('/hk/zh/market-outlook/', 'zh_HK'),
};

/** The bank's market outlook on its web site, in the client's language. */
export function getMarketViewsLink(locale: Locale): string {
  return MARKET_VIEWS_LINKS[locale] ?? ENGLISH_MARKET_VIEWS;
}
