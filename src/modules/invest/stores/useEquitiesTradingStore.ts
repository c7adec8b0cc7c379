import { create } from 'zustand';
import { createLatestRequest, type LoadStatus } from '@/services/session/latestRequest';

interface EquitiesTradingState {
  /** The identifiers of the last answer. */
  portfolioData: readonly string[] | null;
  setPortfolioData: (identifiers: readonly string[]) => void;
  portfolioStatus: LoadStatus | undefined;
  setPortfolioStatus: (status: LoadStatus) => void;
  resetEquitiesTradingStore: () => void;
}

const EMPTY = { portfolioData: null, portfolioStatus: undefined };

export const portfolioRequest = createLatestRequest();

/** The portfolios that the client may trade in. */
export const useEquitiesTradingStore = create<EquitiesTradingState>()((set) => ({
  ...EMPTY,
  setPortfolioData: (portfolioData) => set({ portfolioData }),
  setPortfolioStatus: (portfolioStatus) => set({ portfolioStatus }),
  resetEquitiesTradingStore: () => {
    portfolioRequest.reset();
    set(EMPTY);
  },
}));
