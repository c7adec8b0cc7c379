/*
 * Requests the holding offers, writes the outcome into the offers store and passes a successful
 * answer on to the phone app. Callers get the data and the loaded flag from the store, and the
 * status from the request.
 */
import { LogLevel } from '@/services/bridge/records';
import { AppEvent, NativeDataKey } from '@/services/events/AppEvent';
import { useEmitEvent } from '@/services/events/useEmitEvent';
import { withoutNulls } from '@/services/http/withoutNulls';
import type { ReportLog } from '@/services/tracking/useTracking';
import { type HoldingOffersData, OFFERS_API_PATHS } from '../api';
import { useOffersDataStore } from '../core/useOffersDataStore';
import { useOffersRequest } from '../core/useOffersRequest';

/**
 * Builds new arrays at each call, so no two holders share them.
 */
const createNoOffers = (): HoldingOffersData => ({ bento: [], hero: [] });

/** Loads the banners of the holdings home, and tells the phone app of them. */
export function useGetHoldingOffersData(reportLog?: ReportLog) {
  const emitEvent = useEmitEvent();
  const { holdingOffersData, holdingOffersDataLoaded, setHoldingOffersData, setHoldingOffersDataLoaded } =
    useOffersDataStore();

  const { request, ...status } = useOffersRequest<HoldingOffersData>(OFFERS_API_PATHS.holdingOffers, {
    keepsNulls: true,
    // The default covers undefined data: the store and the phone app then both get empty lists.
    // Nulls are taken out for the store alone; the phone app gets them as they came.
    onLoaded: (offers = createNoOffers()) => {
      reportLog?.('Request holdingOffers - onSuccess response');
      setHoldingOffersData(withoutNulls(offers));
      setHoldingOffersDataLoaded(true);
      emitEvent(AppEvent.SendDataToNative, JSON.stringify({ [NativeDataKey.holdingOffers]: offers }));
    },
    onFailed: ({ code, description = '' }) => {
      reportLog?.('Request holdingOffers - onError response', { code, description }, LogLevel.ERROR);
      // Offers from an earlier answer are dropped too, and the lowered flag marks the empty lists
      // as not loaded.
      setHoldingOffersData(createNoOffers());
      setHoldingOffersDataLoaded(false);
    },
  });

  return { ...status, holdingOffersData, holdingOffersDataLoaded, fetchHoldingOffersData: request };
}
