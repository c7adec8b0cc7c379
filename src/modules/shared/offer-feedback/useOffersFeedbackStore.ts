import { create } from 'zustand';
import type { OfferFeedback } from './offerRecords';

interface OffersFeedbackState {
  /** What waits for its upload. */
  feedbackQueue: readonly OfferFeedback[];
  /** What has been sent, whether it arrived or not. */
  uploadedFeedbacks: readonly OfferFeedback[];
  setFeedbackQueue: (added: readonly OfferFeedback[]) => void;
  /** Empties the queue and gives what it held, which from now on counts as uploaded. */
  takeFeedbackQueue: () => readonly OfferFeedback[];
  /** Forgets the client: what he saw and tapped must not be sent in the name of the next one. */
  resetOffersFeedbackStore: () => void;
}

export const useOffersFeedbackStore = create<OffersFeedbackState>((set, get) => ({
  feedbackQueue: [],
  uploadedFeedbacks: [],
  setFeedbackQueue: (added) => set(({ feedbackQueue }) => ({ feedbackQueue: [...feedbackQueue, ...added] })),
  takeFeedbackQueue: () => {
    const { feedbackQueue, uploadedFeedbacks } = get();
    set({ feedbackQueue: [], uploadedFeedbacks: [...uploadedFeedbacks, ...feedbackQueue] });
    return feedbackQueue;
  },
  resetOffersFeedbackStore: () => set({ feedbackQueue: [], uploadedFeedbacks: [] }),
}));
