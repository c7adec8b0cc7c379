import { useAnalytics } from '@/analytics/AnalyticsContext';
import { describeFailure } from '@/services/logging/describeFailure';

export const INVEST_ENTRY_POINT = { prefix: 'app_home_wealth_invest&secure_nav-link_' };
export const RISK_RATING_ENTRY_POINT = {
  viewYourProfile: 'app_home_wealth_invest&secure_cta-link_view-your-profile',
};

/** Tells the phone app by which way the client goes on. A failure does not hold him up. */
export function useEntryPoint(): (entryPoint: string) => void {
  const { setNativeEntryPoint } = useAnalytics();
  return (entryPoint) => {
    try {
      setNativeEntryPoint?.(entryPoint);
    } catch (error) {
      console.error('Error setting native entry point:', describeFailure(error));
    }
  };
}
