import { useArticleStore } from './useArticleStore';
import { useEquitiesTradingStore } from './useEquitiesTradingStore';
import { useFilterStore } from './useFilterStore';
import { useInvestLandingStore } from './useInvestLandingStore';
import { useRiskRatingStore } from './useRiskRatingStore';
import { useWealthOffersStore } from './useWealthOffersStore';

/** The client may have answered the questions on his risk anew in a web view. */
export const { resetRiskRatingStore } = useRiskRatingStore.getState();
const { resetInvestLandingStore } = useInvestLandingStore.getState();

/** Forgets the client whose session has ended. */
export function clearInvestCache(): void {
  resetInvestLandingStore();
  useArticleStore.getState().resetArticleStore();
  resetRiskRatingStore();
  useWealthOffersStore.getState().resetWealthOffersStore();
  const filters = useFilterStore.getState();
  filters.resetTarselSelectedFilter();
  filters.resetTarselSelectedFilterTemp();
  filters.resetWealthNeedsSelectedFilter();
  useEquitiesTradingStore.getState().resetEquitiesTradingStore();
}

const operations = { clearInvestCache, resetRiskRatingStore, resetInvestLandingStore };

export const useClearInvestCache = () => operations;
