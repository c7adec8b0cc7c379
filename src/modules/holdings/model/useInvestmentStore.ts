import { create } from 'zustand';
import type { RiskRating } from '../api';

interface InvestmentData {
  investmentWqmData: RiskRating;
  /** The rating has been asked for, so nobody needs to ask again. */
  investmentWqmDataLoaded: boolean;
  portfoliosSelectedIndex: number;
}

interface InvestmentState extends InvestmentData {
  setInvestmentWqmData: (investmentWqmData: RiskRating) => void;
  setInvestmentWqmDataLoaded: (investmentWqmDataLoaded: boolean) => void;
  setPortfoliosSelectedIndex: (portfoliosSelectedIndex: number) => void;
  resetInvestmentStore: () => void;
}

const initialData: InvestmentData = {
  investmentWqmData: {},
  investmentWqmDataLoaded: false,
  portfoliosSelectedIndex: 0,
};

/** The client's risk profile, and which of his investment portfolios is shown. In memory only. */
export const useInvestmentStore = create<InvestmentState>()((set) => ({
  ...initialData,
  setInvestmentWqmData: (investmentWqmData) => set({ investmentWqmData }),
  setInvestmentWqmDataLoaded: (investmentWqmDataLoaded) => set({ investmentWqmDataLoaded }),
  setPortfoliosSelectedIndex: (portfoliosSelectedIndex) => set({ portfoliosSelectedIndex }),
  resetInvestmentStore: () => set(initialData),
}));
