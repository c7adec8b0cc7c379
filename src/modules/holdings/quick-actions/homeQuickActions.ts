import type { TFunction } from 'i18next';
import { Locale } from '@/services/environment/environment';
import { deploymentSettings } from '@/services/settings';
import type { QuickActionItem } from '../model/QuickActionItem';
import { QuickActionKey } from '../model/QuickActionKey';

const QUICK_ACTION_COLOR = '#044385';

/** The home's own actions. What the market views lead to depends on the language. */
const HOME_QUICK_ACTIONS = [
  { icon: QuickActionKey.MarketViews, title: 'marketViews', link: '' },
  {
    icon: QuickActionKey.Equities,
    title: 'equitiesTrading',
    link: 'duradaze://landing/invest/equities-trading',
  },
  { icon: QuickActionKey.EStatements, title: 'eStatements', link: 'duradaze://landing/payment' },
  { icon: QuickActionKey.EAdvice, title: 'eAdvices', link: 'duradaze://landing/payment?tab=eAdvices' },
  { icon: QuickActionKey.LanguageSettings, title: 'languageSettings', link: '' },
] as const;

const createMarketViewsLink = (path: string, lang: string) =>
  `${deploymentSettings.origins.publicWeb}${path}?intcid=post-dxo&lang=${lang}&ctry=HK&seg=DXA&channel=DXO`;

const ENGLISH_MARKET_VIEWS = createMarketViewsLink('/hk/market-outlook/', 'en');
const MARKET_VIEWS_LINKS: Partial<Record<Locale, string>> = {
  [Locale.ZH_CN]: createMarketViewsLink('/hk/zh-cn/market-outlook/', 'zh_CN'),
  [Locale.ZH_HK]: createMarketViewsLink('/hk/zh/market-outlook/', 'zh_HK'),
};

/** Relationship managers see the other actions too, but learn that those are for clients. */
export const isOpenToManagers = ({ icon }: QuickActionItem): boolean =>
  icon === QuickActionKey.MarketViews || icon === QuickActionKey.LanguageSettings;

/** Trading in equities is offered to clients who may trade, and shown to managers. */
export function buildHomeQuickActions(
  t: TFunction,
  locale: Locale,
  { showsEquities }: { showsEquities: boolean },
): QuickActionItem[] {
  return HOME_QUICK_ACTIONS.filter(({ icon }) => showsEquities || icon !== QuickActionKey.Equities).map(
    ({ icon, title, link }) => ({
      icon,
      title: t(`pages.product.quickActions.${title}`),
      link: icon === QuickActionKey.MarketViews ? (MARKET_VIEWS_LINKS[locale] ?? ENGLISH_MARKET_VIEWS) : link,
      color: QUICK_ACTION_COLOR,
    }),
  );
}
