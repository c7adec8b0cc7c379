import type { ReactNode } from 'react';
import { AdobeAnalytics } from '@/analytics/AdobeAnalytics';
import { useAnalytics } from '@/analytics/AnalyticsContext';
import { AnalyticsServiceFactory, type PageConfigSource, type Translate } from './AnalyticsServiceFactory';
import { TrackingFlushProvider } from './useDebouncedTrackingFlush';

interface AnalyticsProviderProps {
  children: ReactNode;
  enable: boolean;
  launchScriptUrl: string;
  translations: Translate;
  /** What the market tracks, or what fetches it. The analytics engine is loaded after it. */
  pageConfigJSON?: PageConfigSource;
}

/** Functions of the application that a page configuration may call by name. */
const FUNCTION_PLACEHOLDERS = ['useTranslations'];

/** Mounts analytics once for the application: inside another provider it only draws its children. */
export function AnalyticsProvider({
  children,
  enable,
  launchScriptUrl,
  translations,
  pageConfigJSON,
}: AnalyticsProviderProps) {
  const isProvided = Object.keys(useAnalytics()).length > 0;
  const applicationConfigs = AnalyticsServiceFactory.getAnalyticsService(
    enable,
    launchScriptUrl,
    translations,
    pageConfigJSON,
  );
  if (!enable || isProvided) return children;
  return (
    <AdobeAnalytics
      ApplicationConfigsInstance={applicationConfigs}
      AppFunctionPlaceholders={FUNCTION_PLACEHOLDERS}
    >
      <TrackingFlushProvider>{children}</TrackingFlushProvider>
    </AdobeAnalytics>
  );
}
