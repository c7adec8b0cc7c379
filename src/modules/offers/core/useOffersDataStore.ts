/*
 * Shares the loaded holding offers and a flag for their loading. `setHoldingOffersData` replaces
 * the whole object rather than merging, so fields absent from the new data are gone. The reset
 * clears data and flag in one update, without a state between.
 */
import { create } from 'zustand';
import type { HoldingOffersData } from '../api';

interface OffersDataState {
  /** Without any field until the offers are loaded. */
  holdingOffersData: Partial<HoldingOffersData>;
  holdingOffersDataLoaded: boolean;
  setHoldingOffersData: (holdingOffersData: Partial<HoldingOffersData>) => void;
  setHoldingOffersDataLoaded: (holdingOffersDataLoaded: boolean) => void;
  resetOffersStore: () => void;
}

export const useOffersDataStore = create<OffersDataState>((set) => ({
  holdingOffersData: {},
  holdingOffersDataLoaded: false,
  setHoldingOffersData: (holdingOffersData) => set({ holdingOffersData }),
  setHoldingOffersDataLoaded: (holdingOffersDataLoaded) => set({ holdingOffersDataLoaded }),
  resetOffersStore: () => set({ holdingOffersData: {}, holdingOffersDataLoaded: false }),
}));
