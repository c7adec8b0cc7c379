import { useEffect } from 'react';
import { useProductDataRefreshStore } from '@/modules/shared/log-in/useProductDataRefreshStore';
import { useProductData } from './useProductData';

/** Lets the log-in load the holdings anew once the client has typed his one-time password, on whichever page. */
export function ProductDataRefresher() {
  const { getProductData } = useProductData();
  useEffect(
    () => useProductDataRefreshStore.getState().setRefreshProductData(getProductData),
    [getProductData],
  );
  return null;
}
