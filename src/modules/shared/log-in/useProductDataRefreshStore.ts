import { create } from 'zustand';

interface ProductDataRefreshState {
  /** Loads the client's holdings anew; without anybody who holds them there is nothing to do. */
  refreshProductData: () => Promise<unknown>;
  /** For whoever holds them: takes the operation that loads them, for the life of the page. */
  setRefreshProductData: (refreshProductData: () => Promise<unknown>) => void;
}

/** The log-in's way to the holdings, which stand above it: what they hold depends on the one-time password. */
export const useProductDataRefreshStore = create<ProductDataRefreshState>()((set) => ({
  refreshProductData: async () => {},
  setRefreshProductData: (refreshProductData) => set({ refreshProductData }),
}));
