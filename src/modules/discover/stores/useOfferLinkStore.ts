/*
 * Keeps the client's offer link groups together with the state of their request.
 */
import { create } from 'zustand';
import { createLatestRequest } from '@/services/session/latestRequest';
import type { OfferLinkGroupData } from '../records/postLoginRecords';
import { type ListState, NOT_ASKED } from './listState';

interface OfferLinkState extends ListState {
  /**
   * Turns true even for an empty list, which tells "nothing to show" from "not loaded yet".
   */
  offerLinkDataLoaded: boolean;
  offerLinkData: readonly OfferLinkGroupData[];
  setOfferLinkData: (offerLinkData: readonly OfferLinkGroupData[]) => void;
  resetOfferLinkStore: () => void;
}

export const offerLinkRequest = createLatestRequest();

export const useOfferLinkStore = create<OfferLinkState>()((set, _get, store) => ({
  ...NOT_ASKED,
  offerLinkDataLoaded: false,
  offerLinkData: [],
  setOfferLinkData: (offerLinkData) => set({ offerLinkData, offerLinkDataLoaded: true }),
  resetOfferLinkStore: () => {
    // The request tracker lives outside the state, so restoring the initial state would not reset
    // it.
    offerLinkRequest.reset();
    set(store.getInitialState());
  },
}));
