import { create } from 'zustand';
import { useConfigStore } from '@/services/environment/useConfigStore';
import type { FaqData } from './records';

interface FaqState {
  faqData: FaqData | null;
  faqDataLoaded: boolean;
  setFAQData: (faqData: FaqData | null) => void;
  setFAQDataLoaded: (faqDataLoaded: boolean) => void;
}

/** The market's help document, read once for the life of the page. */
export const useFaqStore = create<FaqState>()((set) => ({
  faqData: null,
  faqDataLoaded: false,
  setFAQData: (faqData) => set({ faqData }),
  setFAQDataLoaded: (faqDataLoaded) => set({ faqDataLoaded }),
}));

// Each market has its own contacts.
useConfigStore.subscribe(({ currentMarket }, before) => {
  if (currentMarket !== before.currentMarket) useFaqStore.setState({ faqData: null, faqDataLoaded: false });
});
