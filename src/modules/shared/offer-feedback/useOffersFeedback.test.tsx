/*
 * Checks that a subscriber whose callback throws once is still called for the next change of the
 * queue.
 */
import { renderHook } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { OutcomeValue } from './offerRecords';
import { useOffersFeedback } from './useOffersFeedback';

it('goes on telling a subscriber of the whole queue after he has failed', () => {
  const callback = vi.fn().mockImplementationOnce(() => {
    throw new Error('Broken');
  });
  const { result } = renderHook(() => {
    const { addFeedbackToQueue, useSubscribeFeedbackQueue } = useOffersFeedback();
    useSubscribeFeedbackQueue(callback);
    return addFeedbackToQueue;
  });
  result.current(OutcomeValue.IMPRESSION, { interactionId: '1' });
  result.current(OutcomeValue.CLICKED, { interactionId: '1' });
  // The call that threw is recorded too: it got the impression, the second got impression and
  // click.
  expect(callback.mock.calls.map(([queue]) => queue.length)).toEqual([1, 2]);
});
