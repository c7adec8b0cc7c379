import { useViewedCardsStore } from './useViewedCardsStore';

/** Reads the store as it is now: two reports may come before the next drawing. */
const checkIfViewed = (icmid: string, articleId: string) =>
  useViewedCardsStore.getState().viewedCards[icmid]?.some((entry) => entry.articleId === articleId) ?? false;

/** Tells a client's unseen cards from the others; the caller is drawn again when one is marked. */
export function useViewedCards() {
  const { viewedCards, setViewedCard, clearViewedCards } = useViewedCardsStore();
  return { viewedCards, markAsViewed: setViewedCard, checkIfViewed, clearCardsForIcmid: clearViewedCards };
}
