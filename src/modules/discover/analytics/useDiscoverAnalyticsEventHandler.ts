import { useAnalytics } from '@/analytics/AnalyticsContext';
import { describeFailure } from '@/services/logging/describeFailure';
import { type DiscoverAnalyticsInput, describeForAnalytics } from './discoverEvents';

/** Reports a page view or a click. A failure never stops what the client asked for. */
export function useDiscoverAnalyticsEventHandler() {
  const { adobeAnalyticsCall, setNativeEntryPoint } = useAnalytics();
  return (input: DiscoverAnalyticsInput, fromApplyNow = false): void => {
    try {
      const { entryPoint, events } = describeForAnalytics(input, fromApplyNow);
      if (entryPoint) setNativeEntryPoint?.(entryPoint);
      for (const event of events) adobeAnalyticsCall?.(event);
    } catch (error) {
      console.error('Error tracking analytics event:', describeFailure(error));
    }
  };
}
