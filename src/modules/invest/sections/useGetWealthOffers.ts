import { BASE_PATH } from '@/modules/shared/api';
import { useApiPath } from '@/services/http/useApiPath';
import { useRestPost } from '@/services/http/useRestPost';
import { describeFailure } from '@/services/logging/describeFailure';
import { API_PATHS, type WealthOffer } from '../api';
import { useWealthOffersStore, wealthOffersRequest } from '../stores/useWealthOffersStore';

type Offers = readonly WealthOffer[];

interface WealthOffersRequest {
  placeholder?: string;
  templateMerge?: boolean;
}

export function useGetWealthOffers() {
  const { getPath } = useApiPath();
  const store = useWealthOffersStore();
  const { mutateAsync } = useRestPost<{ offers?: Offers | null } | null, WealthOffersRequest>(
    { endpoint: getPath(BASE_PATH.WEALTH, API_PATHS.wealthOffers) },
    // Nobody asked for offers, so nobody is told that there are none.
    { onError: () => {} },
  );

  /** Never rejects: a failure yields no offers. */
  const getWealthOffers = async (request: WealthOffersRequest = {}): Promise<Offers | undefined> => {
    const isWanted = wealthOffersRequest.begin();
    store.setWealthOffersStatus('loading');
    try {
      const offers = (await mutateAsync(request)).data.data?.offers ?? undefined;
      if (!isWanted()) return [];
      store.setWealthOffersData(offers);
      store.setWealthOffersDataLoaded(true);
      store.setWealthOffersStatus('loaded');
      return offers;
    } catch (error) {
      if (!isWanted()) return [];
      console.error(`getWealthOffers:error: ${describeFailure(error).message}`);
      store.setWealthOffersStatus('failed');
      return [];
    }
  };

  const isError = store.wealthOffersStatus === 'failed';
  return {
    isLoading: store.wealthOffersStatus === 'loading',
    isError,
    wealthOffers: isError ? [] : (store.wealthOffersData ?? []),
    getWealthOffers,
  };
}
