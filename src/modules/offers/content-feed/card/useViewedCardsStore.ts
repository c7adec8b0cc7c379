import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import { safeLocalStorage } from '@/services/browserStorage';

interface ViewedCard {
  /** The client's id in analytics. */
  icmid: string;
  articleId: string;
}

interface ViewedCardsState {
  viewedCards: Readonly<Record<string, readonly ViewedCard[]>>;
  setViewedCard: (entry: ViewedCard) => void;
  clearViewedCards: () => void;
}

/** The cards that each client has seen on this device. Kept in local storage, also after his log-out. */
export const useViewedCardsStore = create<ViewedCardsState>()(
  persist(
    (set) => ({
      viewedCards: {},
      setViewedCard: (entry) =>
        set(({ viewedCards }) => ({
          viewedCards: { ...viewedCards, [entry.icmid]: [...(viewedCards[entry.icmid] ?? []), entry] },
        })),
      clearViewedCards: () => set({ viewedCards: {} }),
    }),
    {
      name: 'viewed-cards-storage',
      storage: createJSONStorage(() => safeLocalStorage),
      partialize: ({ viewedCards }) => ({ viewedCards }),
    },
  ),
);
