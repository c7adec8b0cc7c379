/*
 * Gives components a function that reports a viewed popup by name, and does nothing without an
 * analytics call.
 */
import { Events } from '@/analytics/AnalyticsConstants';
import { useAnalytics } from '@/analytics/AnalyticsContext';

export function useAnalyticsEventHandler() {
  const { adobeAnalyticsCall } = useAnalytics();
  return {
    trackPopUpView: (popupName: string) =>
      adobeAnalyticsCall?.({ eventName: Events.POPUP_VIEWED, popupName }),
  };
}
