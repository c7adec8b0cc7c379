import { useCallback, useEffect, useMemo, useState } from 'react';
import { splitPortfolioKey } from '@/services/private-bank/portfolioKey';
import type { LoadStatus } from '@/services/session/latestRequest';
import { useProductDataStore } from '../model/useProductDataStore';
import { useProductGroupDetail } from '../product-data/useProductGroupDetail';
import { sortInstruments } from './instrumentFields';

/** Asks for the instruments of a class in the selected portfolio, and gives them by name once they have come. */
export function useInstruments(classification: string) {
  const portfolioKey = useProductDataStore(({ productData }) => productData.selectedPortfolioKey);
  const investmentCenter = useProductDataStore(
    ({ productData }) => productData.selectedCif?.[0]?.investmentCenter ?? '',
  );
  const storedStatus = useProductDataStore((state) => state.groupDetailStatus[classification]);
  const investList = useProductDataStore((state) => state.investProductGroupDetail.investList);
  const { getProductGroupDetailData } = useProductGroupDetail();
  const [askedClass, setAskedClass] = useState<string>();

  const load = useCallback(() => {
    const { cifId, portfolioNo } = splitPortfolioKey(portfolioKey);
    const request = { cifId: Number(cifId), portfolioNo, classification, investmentCenter };
    // The status tells of a failure.
    getProductGroupDetailData(request).catch(() => {});
    setAskedClass(classification);
  }, [portfolioKey, classification, investmentCenter, getProductGroupDetailData]);
  useEffect(load, [load]);

  // All classes share one list: until this page has asked, the status may be an earlier visit's and the list another's.
  const status: LoadStatus = (askedClass === classification && storedStatus) || 'loading';
  const instruments = useMemo(
    () => sortInstruments((status === 'loaded' && investList) || []),
    [status, investList],
  );
  return { status, instruments, retry: load };
}
