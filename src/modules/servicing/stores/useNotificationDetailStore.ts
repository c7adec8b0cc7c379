import { create } from 'zustand';
import type { MarketInsightsDocument } from '../records/researchDocuments';

interface NotificationDetailState {
  /** It may be that of another notice: readers compare its id. */
  document: MarketInsightsDocument | null;
  setDocument: (document: MarketInsightsDocument) => void;
  clearDocument: () => void;
}

/** The market views or trade ideas that were opened last. */
export const useNotificationDetailStore = create<NotificationDetailState>()((set) => ({
  document: null,
  setDocument: (document) => set({ document }),
  clearDocument: () => set({ document: null }),
}));
