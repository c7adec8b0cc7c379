import type { TFunction } from 'i18next';
import { getMarketViewsLink } from '@/modules/shared/equities/marketViewsLink';
import type { Locale } from '@/services/environment/environment';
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
      link: icon === QuickActionKey.MarketViews ? getMarketViewsLink(locale) : link,
      color: QUICK_ACTION_COLOR,
    }),
  );
}
