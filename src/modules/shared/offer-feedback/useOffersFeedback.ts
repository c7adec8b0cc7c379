import type { DependencyList } from 'react';
import { LogLevel } from '@/services/bridge/records';
import { ModuleName } from '@/services/configuration/moduleName';
import { useStoreListener } from '@/services/environment/useStoreListener';
import { describeFailure } from '@/services/logging/describeFailure';
import { useReportLog } from '@/services/reporting/useReportLog';
import { type OfferFeedback, OutcomeValue } from './offerRecords';
import { useOffersFeedbackStore } from './useOffersFeedbackStore';

/** Two records with the same key report the same. */
const createOffersFeedbackKey = ({ name, interactionId, rank, placement, outcome }: OfferFeedback): string =>
  [name, interactionId, rank, placement, outcome].join('-');

function isFeedbackInSet(set: readonly OfferFeedback[], feedback: OfferFeedback): boolean {
  const key = createOffersFeedbackKey(feedback);
  return set.some((known) => createOffersFeedbackKey(known) === key);
}

/** Reports every tap on an offer, and that it was seen once for each log-in. */
function addFeedbackToQueue(outcome: OutcomeValue, feedback: OfferFeedback | undefined): void {
  if (!feedback?.interactionId) return;
  const { feedbackQueue, uploadedFeedbacks, setFeedbackQueue } = useOffersFeedbackStore.getState();
  const entry = { ...feedback, outcome };
  const isKnown = isFeedbackInSet([...feedbackQueue, ...uploadedFeedbacks], entry);
  if (outcome === OutcomeValue.CLICKED || !isKnown) setFeedbackQueue([entry]);
}

/** Hands the whole queue to the callback after each of its changes. One that fails disturbs no offer. */
function useSubscribeFeedbackQueue(
  callback: (feedbackQueue: readonly OfferFeedback[]) => void,
  dependencies: DependencyList = [],
): void {
  const { reportLog } = useReportLog(ModuleName.OFFERS);
  useStoreListener(
    useOffersFeedbackStore,
    ({ feedbackQueue }, previous) => {
      if (feedbackQueue === previous.feedbackQueue) return;
      try {
        callback(feedbackQueue);
      } catch (error) {
        reportLog(
          'useSubscribeFeedbackQueue callback failed',
          { eventName: 'useSubscribeFeedbackQueue', feedbackQueue, error: describeFailure(error) },
          LogLevel.ERROR,
        );
      }
    },
    dependencies,
  );
}

const operations = { addFeedbackToQueue, useSubscribeFeedbackQueue };

/** Tells the service that chooses the offers what became of them; `OfferFeedbackSubscriber` sends it. */
export const useOffersFeedback = () => operations;
