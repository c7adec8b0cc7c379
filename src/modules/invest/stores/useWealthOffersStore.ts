import { create } from 'zustand';
import { createLatestRequest, type LoadStatus } from '@/services/session/latestRequest';
import type { WealthOffer } from '../api';

interface WealthOffersState {
  wealthOffersData: readonly WealthOffer[] | undefined;
  setWealthOffersData: (offers: readonly WealthOffer[] | undefined) => void;
  wealthOffersDataLoaded: boolean;
  setWealthOffersDataLoaded: (isLoaded: boolean) => void;
  /** Of the last request. */
  wealthOffersStatus: LoadStatus | undefined;
  setWealthOffersStatus: (status: LoadStatus) => void;
  resetWealthOffersStore: () => void;
}

const EMPTY = { wealthOffersData: undefined, wealthOffersDataLoaded: false, wealthOffersStatus: undefined };

export const wealthOffersRequest = createLatestRequest();

export const useWealthOffersStore = create<WealthOffersState>()((set) => ({
  ...EMPTY,
  setWealthOffersData: (wealthOffersData) => set({ wealthOffersData }),
  setWealthOffersDataLoaded: (wealthOffersDataLoaded) => set({ wealthOffersDataLoaded }),
  setWealthOffersStatus: (wealthOffersStatus) => set({ wealthOffersStatus }),
  resetWealthOffersStore: () => {
    wealthOffersRequest.reset();
    set(EMPTY);
  },
}));
