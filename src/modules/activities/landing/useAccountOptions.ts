import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { useProductData } from '@/modules/holdings/product-data/useProductData';
import { useCifPortfolioAccountMap } from '@/modules/login/one-time-password/useCifPortfolioAccountMap';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { type LoadStatus, useLatestRequest } from '@/services/session/latestRequest';
import { type AccountMaps, buildCifOptions, buildPortfolioOptions } from '../filters/accountOptions';
import { useActivitiesHistoryStore } from '../stores/useActivitiesHistoryStore';

/** Of holdings that were loaded and name no CIF. */
const NO_ACCOUNTS: AccountMaps = {};

/** A client's accounts come from his account map, a relationship manager's from the holdings. */
function useAccountSource() {
  const isManager = useDxaLoginStore((state) => state.isRMUser);
  const accountMap = useDxaLoginStore((state) => state.cifPortfolioAccountMap);
  const { getCifAccountMap } = useCifPortfolioAccountMap();
  const { productData, productDataLoaded, isLoading, getProductData } = useProductData();
  if (!isManager) return { maps: accountMap, isOnItsWay: false, load: getCifAccountMap };
  return {
    maps: productData.responseBody ?? (productDataLoaded ? NO_ACCOUNTS : undefined),
    isOnItsWay: isLoading,
    // The holdings report their own failure.
    load: () => getProductData().catch(() => {}),
  };
}

/** Keeps the filters' portfolios and CIFs in the history store, and asks for them once when they are missing. */
export function useAccountOptions(): { status: LoadStatus; retry: () => void } {
  const { maps, isOnItsWay, load } = useAccountSource();
  const request = useLatestRequest();
  const [status, setStatus] = useState<LoadStatus>('loading');

  const ask = async () => {
    const isWanted = request.begin();
    setStatus('loading');
    if (!isOnItsWay) await load();
    if (isWanted()) setStatus((present) => (present === 'loaded' ? present : 'failed'));
  };

  useLayoutEffect(() => {
    const { setPortfolioList, setCifList } = useActivitiesHistoryStore.getState();
    setPortfolioList(buildPortfolioOptions(maps?.portfolioMap));
    setCifList(buildCifOptions(maps?.cifMap));
    setStatus(maps ? 'loaded' : 'loading');
  }, [maps]);

  const askOnce = useEffectEvent(ask);
  useEffect(() => {
    if (!maps) void askOnce();
  }, [maps]);

  const isLate = status === 'failed' && (isOnItsWay || Boolean(maps));
  return { status: isLate ? 'loading' : status, retry: ask };
}
