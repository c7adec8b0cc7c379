import { useState } from 'react';
import { LogLevel } from '@/services/bridge/records';
import { AppEvent, NativeDataKey } from '@/services/events/AppEvent';
import { useEmitEvent } from '@/services/events/useEmitEvent';
import { useApiPath } from '@/services/http/useApiPath';
import { useRestPost } from '@/services/http/useRestPost';
import type { ReportLog } from '@/services/tracking/useTracking';
import { type HoldingOffersData, OFFERS_API_PATHS, OFFERS_BASE_PATH } from '../api';
import { useOffersDataStore } from '../core/useOffersDataStore';

const NO_OFFERS: HoldingOffersData = { bento: [], hero: [] };

/** Loads the banners of the holdings home, and tells the phone app of them. */
export function useGetHoldingOffersData(reportLog?: ReportLog) {
  const { getPath } = useApiPath();
  const emitEvent = useEmitEvent();
  const { holdingOffersData, holdingOffersDataLoaded, setHoldingOffersData, setHoldingOffersDataLoaded } =
    useOffersDataStore();
  const [failure, setFailure] = useState({ isError: false, errorMsg: '' });

  const { mutateAsync, isLoading } = useRestPost<HoldingOffersData | undefined, object>(
    { endpoint: getPath(OFFERS_BASE_PATH.OFFERS, OFFERS_API_PATHS.holdingOffers) },
    {
      skipForbiddenErrorHandler: true,
      onSuccess: ({ data }) => {
        reportLog?.('Request holdingOffers - onSuccess response');
        const offers = data.data ?? NO_OFFERS;
        setHoldingOffersData(offers);
        setHoldingOffersDataLoaded(true);
        setFailure({ isError: false, errorMsg: '' });
        emitEvent(AppEvent.SendDataToNative, JSON.stringify({ [NativeDataKey.holdingOffers]: offers }));
      },
      onError: ({ code, description = '' }) => {
        reportLog?.('Request holdingOffers - onError response', { code, description }, LogLevel.ERROR);
        setHoldingOffersData(NO_OFFERS);
        setHoldingOffersDataLoaded(false);
        setFailure({ isError: true, errorMsg: description });
      },
    },
  );

  return {
    ...failure,
    isLoading,
    holdingOffersData,
    holdingOffersDataLoaded,
    /** Rejects when the offers cannot be had. */
    fetchHoldingOffersData: () => mutateAsync({}),
  };
}
