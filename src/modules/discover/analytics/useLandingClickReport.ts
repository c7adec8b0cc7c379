import { useAnalytics } from '@/analytics/AnalyticsContext';
import { ScreenNames } from './discoverEvents';
import { useDiscoverAnalyticsEventHandler } from './useDiscoverAnalyticsEventHandler';

/** Reports a tap on a link of the visitors' landing. */
export function useLandingClickReport() {
  const { getCtaPosition } = useAnalytics();
  const report = useDiscoverAnalyticsEventHandler();
  return (ctaName: string, analyticsId: string) =>
    report({
      ctaName,
      ctaType: 'link',
      ctaPosition: getCtaPosition?.(analyticsId) ?? '',
      page: ScreenNames.DISCOVER_LANDING_SCREEN,
    });
}
