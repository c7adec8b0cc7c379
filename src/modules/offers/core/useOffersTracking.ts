import { useBuildAdobeAnalyticsData } from '@/modules/shared/offer-feedback/useBuildAdobeAnalyticsData';
import { ModuleName } from '@/services/configuration/moduleName';
import { useReportLog } from '@/services/reporting/useReportLog';
import { useTracking } from '@/services/tracking/useTracking';

/** The builders of the offers' events, and the three ways to send one, which tell the module's log of a failure. */
export function useOffersTracking() {
  const { reportLog } = useReportLog(ModuleName.OFFERS);
  const { trackImmediate, trackDebounced, trackDeduped } = useTracking();
  return {
    ...useBuildAdobeAnalyticsData(),
    /** Every time, also an event that has a data id. */
    sendNow: (event: string, data: object, _dataId?: string) => trackImmediate(event, data, reportLog),
    sendOnce: (event: string, data: object, dataId: string) => trackDeduped(event, data, dataId, reportLog),
    sendInBatch: (event: string, data: object, dataId: string) =>
      trackDebounced(event, data, dataId, reportLog),
  };
}
