/*
 * Fetches the market commentary once and shows the edition that suits the current language. Since
 * the answer holds the editions by language, a change of locale picks another one without a new
 * request.
 */
import { useTranslation } from 'react-i18next';
import { useBrowser } from '@/services/bridge/useBrowser';
import { useLocaleStore } from '@/services/environment/useLocaleStore';
import { DXA_API_PATHS } from '../api';
import { getMarketOutlookUrl, type MarketInsightsResponse, pickInsightsByLanguage } from './marketInsights';
import { useDxaAnswer } from './useDxaAnswer';
import { WealthInsightsCard } from './WealthInsightsCard';

/** The bank's latest word on the markets. */
export function WealthInsights({ isWebLayout = false }: { isWebLayout?: boolean }) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.pre-login' });
  const { open } = useBrowser();
  const locale = useLocaleStore((state) => state.currentLocale);
  const insights = useDxaAnswer<MarketInsightsResponse>(DXA_API_PATHS.MARKET_INSIGHTS, {});
  if (!insights) return null;

  // May be undefined when the answer holds no edition; the card is then drawn with its title and
  // button but without text.
  const commentary = pickInsightsByLanguage(insights, locale);
  return (
    <WealthInsightsCard
      isWebLayout={isWebLayout}
      title={t('wealth-insights.title')}
      heading={commentary?.publicationHeading}
      summary={commentary?.summaries?.[0]?.bullet}
      onReadMore={() => open(getMarketOutlookUrl(locale))}
    />
  );
}
