import { create } from 'zustand';
import type { InvestSectionItem } from './InvestSectionItem';

type Items = readonly InvestSectionItem[];

interface InvestLandingState {
  quickActions: Items;
  setQuickActions: (actions: Items) => void;
  quickActionsLoaded: boolean;
  setQuickActionsLoaded: (isLoaded: boolean) => void;
  manageLinks: Items | undefined;
  setManageLinks: (links: Items) => void;
  needHelpData: Items | undefined;
  setNeedHelpData: (data: Items) => void;
  resetInvestLandingStore: () => void;
}

const EMPTY = {
  quickActions: [],
  quickActionsLoaded: false,
  manageLinks: undefined,
  needHelpData: undefined,
};

/** The records of the sections, for a page that arranges them. */
export const useInvestLandingStore = create<InvestLandingState>()((set) => ({
  ...EMPTY,
  setQuickActions: (quickActions) => set({ quickActions }),
  setQuickActionsLoaded: (quickActionsLoaded) => set({ quickActionsLoaded }),
  setManageLinks: (manageLinks) => set({ manageLinks }),
  setNeedHelpData: (needHelpData) => set({ needHelpData }),
  resetInvestLandingStore: () => set(EMPTY),
}));
