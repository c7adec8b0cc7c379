import { create } from 'zustand';

interface RiskRatingState {
  /** The sections only ask whether there is one. */
  riskRatingData: object | undefined;
  riskRatingLoaded: boolean;
  setRiskRatingData: (data: object) => void;
  setRiskRatingLoaded: (isLoaded: boolean) => void;
  resetRiskRatingStore: () => void;
}

const EMPTY = { riskRatingData: undefined, riskRatingLoaded: false };

/** The client's investment profile. */
export const useRiskRatingStore = create<RiskRatingState>()((set) => ({
  ...EMPTY,
  setRiskRatingData: (riskRatingData) => set({ riskRatingData }),
  setRiskRatingLoaded: (riskRatingLoaded) => set({ riskRatingLoaded }),
  resetRiskRatingStore: () => set(EMPTY),
}));
