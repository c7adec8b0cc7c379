import { useState } from 'react';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { describeFailure } from '@/services/logging/describeFailure';
import { useIsOpen } from '@/services/session/useIsOpen';
import { useOneAtATime } from '@/services/session/useOneAtATime';
import { useDxaRatingCall } from './useDxaRatingCall';
import type { EndedSession } from './useSessionEnd';

interface RatingOptions {
  /** The rating names the session, so it waits for the log-out. */
  untilEnded: () => Promise<EndedSession>;
  /** Not called when the client has left in the meantime. */
  onSent: () => void;
}

/** What the client thinks of his visit, and how it is sent. After a failure he may send it again. */
export function useRating({ untilEnded, onSent }: RatingOptions) {
  const [rating, setRating] = useState(0);
  const [comments, setComments] = useState('');
  const { isRunning: isSubmitting, run } = useOneAtATime();
  const { executeRating } = useDxaRatingCall();
  const isOpen = useIsOpen();

  const send = async () => {
    try {
      const { sessionId, userId } = await untilEnded();
      await executeRating({ sessionId, userId, rating, ...(comments && { comments }) });
      if (!isOpen()) return;
      useDxaLoginStore.getState().setFeedbackSubmitted(true);
      onSent();
    } catch (error) {
      console.error('Rating submission error', describeFailure(error));
    }
  };

  const canSubmit = rating > 0 || comments.trim() !== '';
  return { rating, setRating, comments, setComments, canSubmit, isSubmitting, submit: () => run(send) };
}

export type Rating = ReturnType<typeof useRating>;
