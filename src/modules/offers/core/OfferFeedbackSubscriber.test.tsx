/*
 * Exercises the feedback queue and its uploader together, through the real store, a fake back end
 * and fake timers. Reports go in by the hook's function, time is moved by hand, and the requests
 * sent are then read back.
 */
import { fakeBackEnd } from '@kit/fakeBackEnd';
import { TestProviders } from '@kit/TestApplication';
import { act, render, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type OfferFeedback, OutcomeValue } from '@/modules/shared/offer-feedback/offerRecords';
import { useOffersFeedback } from '@/modules/shared/offer-feedback/useOffersFeedback';
import { useOffersFeedbackStore } from '@/modules/shared/offer-feedback/useOffersFeedbackStore';
import { OfferFeedbackSubscriber } from './OfferFeedbackSubscriber';

const { IMPRESSION, CLICKED } = OutcomeValue;
/**
 * Taken once, outside any test: the function works on the shared store, so it reaches whichever
 * subscriber is mounted at the time.
 */
const { addFeedbackToQueue } = renderHook(useOffersFeedback).result.current;
const offer: OfferFeedback = { name: 'Review', interactionId: '-81', rank: 1, placement: 'Suggestion' };

const openHoldings = () =>
  render(
    <TestProviders>
      <OfferFeedbackSubscriber />
    </TestProviders>,
  );
const report = (outcome: OutcomeValue, changes: object = {}) =>
  act(() => addFeedbackToQueue(outcome, { ...offer, ...changes }));
const pass = (milliseconds: number) => act(() => vi.advanceTimersByTimeAsync(milliseconds));
const readOutcomes = (body = '{}') =>
  JSON.parse(body).feedbacks.map(({ name, outcome }: OfferFeedback) => `${name} ${outcome}`);

beforeEach(() => vi.useFakeTimers());
// The store outlives a test, so it is emptied here; otherwise an impression reported in one test
// would count as a repeat in the next.
afterEach(() => {
  vi.useRealTimers();
  useOffersFeedbackStore.getState().resetOffersFeedbackStore();
});

// The group does not make an impression a new one, but another rank does. The outcome passed as an
// argument wins over the one in the offer, and an offer with an empty interaction id is dropped.
it('queues an impression once and every tap, of offers that a decision stands behind', () => {
  report(IMPRESSION, { group: 'Wealth', outcome: CLICKED });
  report(IMPRESSION, { group: 'Cards' });
  report(IMPRESSION, { rank: 2 });
  report(CLICKED);
  report(CLICKED);
  report(CLICKED, { interactionId: '' });
  addFeedbackToQueue(IMPRESSION, undefined);
  expect(useOffersFeedbackStore.getState().feedbackQueue).toEqual([
    { ...offer, group: 'Wealth', outcome: IMPRESSION },
    { ...offer, rank: 2, outcome: IMPRESSION },
    { ...offer, outcome: CLICKED },
    { ...offer, outcome: CLICKED },
  ]);
});

// The second impression at 3000 ms restarts the delay, so nothing is sent at 6999 ms and both go
// together at 7000.
it('uploads four seconds after the last change, and repeats no impression even when that fails', async () => {
  const sent = fakeBackEnd({ status: 401, body: {} }, { body: { status: '1' } });
  openHoldings();
  report(IMPRESSION);
  await pass(3000);
  report(IMPRESSION, { name: 'Outlook' });
  await pass(3999);
  expect(sent).toHaveLength(0);
  await pass(1);
  expect(sent[0]?.url).toBe('/exp/offers/multi-impression/update');
  expect(readOutcomes(sent[0]?.body)).toEqual(['Review Impression', 'Outlook Impression']);

  // The upload above was refused, yet its impression still counts as reported; only the tap is
  // new.
  report(IMPRESSION);
  report(CLICKED);
  await pass(4000);
  expect(sent.map(({ body }) => readOutcomes(body))[1]).toEqual(['Review Clicked']);
  // A long wait shows that no further upload is due.
  await pass(60_000);
  expect(sent).toHaveLength(2);
});

// Closing cancels the timer but leaves the queue, and mounting again starts no timer by itself; it
// takes another change.
it('keeps what waits while the holdings are closed, and sends nothing of a client who has left', async () => {
  const sent = fakeBackEnd({ body: { status: '1' } });
  const { unmount } = openHoldings();
  report(IMPRESSION);
  await pass(2000);
  unmount();
  await pass(10_000);
  openHoldings();
  await pass(10_000);
  expect(sent).toHaveLength(0);

  report(CLICKED);
  await pass(2000);
  // The reset comes while the timer is running: when it fires, it finds an empty queue and posts
  // nothing.
  act(() => useOffersFeedbackStore.getState().resetOffersFeedbackStore());
  await pass(10_000);
  expect(sent).toHaveLength(0);

  report(IMPRESSION, { name: 'Next client' });
  await pass(4000);
  expect(readOutcomes(sent[0]?.body)).toEqual(['Next client Impression']);
});
