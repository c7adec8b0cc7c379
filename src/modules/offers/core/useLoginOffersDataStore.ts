/*
 * Keeps the quick actions and the flag of their loading in one shared store. An empty list is both
 * the initial state and a possible answer, so only the flag can tell these two apart.
 */
import { create } from 'zustand';
import type { LoginQuickAction } from '../api';

interface LoginOffersDataState {
  quickActions: readonly LoginQuickAction[];
  loginOffersDataLoaded: boolean;
  setQuickActions: (quickActions: readonly LoginQuickAction[]) => void;
  setLoginOffersDataLoaded: (loginOffersDataLoaded: boolean) => void;
  resetLoginOffersStore: () => void;
}

export const useLoginOffersDataStore = create<LoginOffersDataState>((set) => ({
  quickActions: [],
  loginOffersDataLoaded: false,
  setQuickActions: (quickActions) => set({ quickActions }),
  setLoginOffersDataLoaded: (loginOffersDataLoaded) => set({ loginOffersDataLoaded }),
  resetLoginOffersStore: () => set({ quickActions: [], loginOffersDataLoaded: false }),
}));
