/*
 * Holds the products and categories of the discover page in a zustand store, next to the shared
 * list state that starts as NOT_ASKED. The lists arrive in a single update with their loaded flag.
 * A reset covers both the store and the request object, which lives beside it at module level.
 */
import { create } from 'zustand';
import { createLatestRequest } from '@/services/session/latestRequest';
import type { DiscoverCategory, DiscoverProduct } from '../records/postLoginRecords';
import { type ListState, NOT_ASKED } from './listState';

interface ProductState extends ListState {
  productDataLoaded: boolean;
  productData: readonly DiscoverProduct[];
  categoryData: readonly DiscoverCategory[];
  /** The product whose card was tapped last. */
  selectedProduct: DiscoverProduct | undefined;
  setProductData: (
    productData: readonly DiscoverProduct[],
    categoryData: readonly DiscoverCategory[],
  ) => void;
  setSelectedProduct: (product: DiscoverProduct) => void;
  resetProductStore: () => void;
}

export const productRequest = createLatestRequest();

export const useProductStore = create<ProductState>()((set, _get, store) => ({
  ...NOT_ASKED,
  productDataLoaded: false,
  productData: [],
  categoryData: [],
  selectedProduct: undefined,
  // An empty list counts as loaded too: the flag, not the length, tells "nothing there" from "not
  // yet set".
  setProductData: (productData, categoryData) => set({ productData, categoryData, productDataLoaded: true }),
  setSelectedProduct: (selectedProduct) => set({ selectedProduct }),
  resetProductStore: () => {
    // The request object is no part of the state, so restoring the initial state would not touch
    // it.
    productRequest.reset();
    // This merge clears the tapped product as well, because the initial state holds that key with
    // the value undefined.
    set(store.getInitialState());
  },
}));
