/*
 * Empties the stores that hold a client's data, either all three at the end of a session or just
 * the product data before a reload. Both functions reach the stores through `getState`, so they
 * also work outside React components.
 */
import { useOffersFeedbackStore } from '@/modules/shared/offer-feedback/useOffersFeedbackStore';
import { useInvestmentStore } from './useInvestmentStore';
import { productDataRequest, useProductDataStore } from './useProductDataStore';

/** Forgets the client whose session has ended. */
export function clearHoldingsCache(): void {
  useProductDataStore.getState().resetProductStore();
  useInvestmentStore.getState().resetInvestmentStore();
  useOffersFeedbackStore.getState().resetOffersFeedbackStore();
}

/** Makes the home load the holdings anew. */
export function resetProductListData(): void {
  const { setProductData, setProductDataLoaded, setProductDataStatus } = useProductDataStore.getState();
  productDataRequest.reset();
  setProductDataStatus(undefined);
  setProductData({});
  setProductDataLoaded(false);
}
