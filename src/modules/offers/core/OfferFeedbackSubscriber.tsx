import { useEffect, useRef } from 'react';
import type { OfferFeedback } from '@/modules/shared/offer-feedback/offerRecords';
import { useOffersFeedback } from '@/modules/shared/offer-feedback/useOffersFeedback';
import { useOffersFeedbackStore } from '@/modules/shared/offer-feedback/useOffersFeedbackStore';
import { useApiPath } from '@/services/http/useApiPath';
import { useRestPost } from '@/services/http/useRestPost';
import { OFFERS_API_PATHS, OFFERS_BASE_PATH } from '../api';

const UPLOAD_DELAY_MS = 4000;

/** The client knows nothing of these reports: a failed one asks him for nothing and is not repeated. */
const QUIETLY = {
  skipForbiddenErrorHandler: true,
  skipUnauthorizedErrorHandler: true,
  onError: () => {},
};

/** Uploads what happened to the offers, four seconds after the last change. What is left waits for its next mount. */
export function OfferFeedbackSubscriber() {
  const { getPath } = useApiPath();
  const endpoint = getPath(OFFERS_BASE_PATH.OFFERS, OFFERS_API_PATHS.multiImpressionUpdate);
  const { mutate } = useRestPost<unknown, { feedbacks: readonly OfferFeedback[] }>({ endpoint }, QUIETLY);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const { useSubscribeFeedbackQueue } = useOffersFeedback();
  useSubscribeFeedbackQueue((feedbackQueue) => {
    if (feedbackQueue.length === 0) return;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      // A log-out in the meantime has emptied the queue.
      const feedbacks = useOffersFeedbackStore.getState().takeFeedbackQueue();
      if (feedbacks.length > 0) mutate({ feedbacks });
    }, UPLOAD_DELAY_MS);
  });
  useEffect(() => () => clearTimeout(timer.current), []);
  return null;
}
