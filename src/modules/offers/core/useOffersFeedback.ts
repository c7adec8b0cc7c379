import { type OfferFeedback, OutcomeValue } from '../api';
import { useOffersFeedbackStore } from './useOffersFeedbackStore';

/** Two records with the same key report the same. */
const createOffersFeedbackKey = ({ name, interactionId, rank, placement, outcome }: OfferFeedback): string =>
  [name, interactionId, rank, placement, outcome].join('-');

/** Reports every tap on an offer, and that it was seen once for each log-in. */
function addFeedbackToQueue(outcome: OutcomeValue, feedback: OfferFeedback | undefined): void {
  if (!feedback?.interactionId) return;
  const { feedbackQueue, uploadedFeedbacks, setFeedbackQueue } = useOffersFeedbackStore.getState();
  const entry = { ...feedback, outcome };
  const key = createOffersFeedbackKey(entry);
  const isKnown = [...feedbackQueue, ...uploadedFeedbacks].some(
    (known) => createOffersFeedbackKey(known) === key,
  );
  if (outcome === OutcomeValue.CLICKED || !isKnown) setFeedbackQueue([entry]);
}

const operations = { addFeedbackToQueue };

/** Tells the service that chooses the offers what became of them; `OfferFeedbackSubscriber` sends it. */
export const useOffersFeedback = () => operations;
