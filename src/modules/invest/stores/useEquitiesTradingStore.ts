import { create } from 'zustand';
import { createLatestRequest, type LoadStatus } from '@/services/session/latestRequest';

/** The client is in the trading site, which the phone app shows in its web view. */
interface TradingSiteVisit {
  session: number;
  wentHidden: boolean;
}

interface EquitiesTradingState {
  /** The identifiers of the last answer. */
  portfolioData: readonly string[] | null;
  setPortfolioData: (identifiers: readonly string[]) => void;
  portfolioStatus: LoadStatus | undefined;
  setPortfolioStatus: (status: LoadStatus) => void;
  visit: TradingSiteVisit | undefined;
  setVisit: (visit: TradingSiteVisit | undefined) => void;
  resetEquitiesTradingStore: () => void;
}

const EMPTY = { portfolioData: null, portfolioStatus: undefined, visit: undefined };

export const portfolioRequest = createLatestRequest();

/** The portfolios that the client may trade in, and his visit to the trading site. */
export const useEquitiesTradingStore = create<EquitiesTradingState>()((set) => ({
  ...EMPTY,
  setPortfolioData: (portfolioData) => set({ portfolioData }),
  setPortfolioStatus: (portfolioStatus) => set({ portfolioStatus }),
  setVisit: (visit) => set({ visit }),
  resetEquitiesTradingStore: () => {
    portfolioRequest.reset();
    set(EMPTY);
  },
}));
