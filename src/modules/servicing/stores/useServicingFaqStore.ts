import { create } from 'zustand';

interface ServicingFaqState {
  faqData: unknown;
  faqDataLoaded: boolean;
  setFAQData: (faqData: unknown) => void;
  setFAQDataLoaded: (faqDataLoaded: boolean) => void;
  resetFaqStore: () => void;
}

const NOTHING = { faqData: null, faqDataLoaded: false };

/** The module's own questions and answers; those of the help drawer lie in the shared store. */
export const useServicingFaqStore = create<ServicingFaqState>()((set) => ({
  ...NOTHING,
  setFAQData: (faqData) => set({ faqData }),
  setFAQDataLoaded: (faqDataLoaded) => set({ faqDataLoaded }),
  resetFaqStore: () => set(NOTHING),
}));
