/*
 * Runs the hook against scripted answers and checks what it returns from the store and what it
 * emits for the phone app. The log-in status and the offers cache live outside the rendered hook,
 * so they are set up before each test and cleared after it.
 */
import { fakeBackEnd, lateAnswer } from '@kit/fakeBackEnd';
import { TestProviders } from '@kit/TestApplication';
import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { AppEvent } from '@/services/events/AppEvent';
import { EventBus } from '@/services/events/EventBus';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { clearOffersCache } from '../core/clearOffersCache';
import { useGetHoldingOffersData } from './useGetHoldingOffersData';

const wrapper = TestProviders;
const NO_OFFERS = { bento: [], hero: [] };
const toNative = vi.fn();

beforeEach(() => {
  useAuthStatusStore.getState().setAuthStatus(AuthStatus.PASSWORD_VERIFIED);
  EventBus.getInstance().on(AppEvent.SendDataToNative, toNative);
});
afterEach(() => {
  EventBus.getInstance().off(AppEvent.SendDataToNative, toNative);
  toNative.mockClear();
  // A rendered hook may still be mounted here, and `act` lets React apply the store changes to it.
  act(() => {
    useAuthStatusStore.getState().resetAuthStatus();
    clearOffersCache();
  });
});

it('stores the offers and hands them to the phone app; a failure empties them', async () => {
  const hero = [{ offers: [{ id: 'outlook' }] }];
  // The failure lies in the body: status '0' makes the request reject, and the description comes
  // back as `errorMsg`.
  const refusal = { status: '0', error: { code: 'E1', description: 'Closed' } };
  const sent = fakeBackEnd({ body: { status: '1', data: { bento: [], hero } } }, { body: refusal });
  const { result } = renderHook(() => useGetHoldingOffersData(), { wrapper });
  expect(result.current).toMatchObject({ holdingOffersData: {}, holdingOffersDataLoaded: false });

  await act(() => result.current.fetchHoldingOffersData());
  expect(sent[0]).toMatchObject({ url: '/exp/offers/holding/fetch', body: '{}' });
  expect(result.current).toMatchObject({ holdingOffersData: { hero }, holdingOffersDataLoaded: true });
  expect(toNative.mock.calls).toEqual([[JSON.stringify({ holdingOffers: { bento: [], hero } })]]);

  // The operation rejects besides running the failure handler, so the rejection is caught here to
  // let the checks below run.
  await act(() => result.current.fetchHoldingOffersData().catch(() => undefined));
  expect(result.current).toMatchObject({ isError: true, errorMsg: 'Closed', holdingOffersDataLoaded: false });
  expect(result.current.holdingOffersData).toEqual(NO_OFFERS);
  // Still the one call from the first answer: a failure tells the phone app nothing.
  expect(toNative).toHaveBeenCalledOnce();
});

it('takes an answer without data for no offers, and drops one that comes after the log-out', async () => {
  const late = lateAnswer();
  fakeBackEnd({ body: { status: '1' } }, late.step);
  const { result } = renderHook(() => useGetHoldingOffersData(), { wrapper });
  await act(() => result.current.fetchHoldingOffersData());
  expect(result.current).toMatchObject({ holdingOffersData: NO_OFFERS, holdingOffersDataLoaded: true });

  let call: Promise<unknown> | undefined;
  // The promise is kept, not awaited: its answer arrives only in the next step, so waiting here
  // would never end.
  await act(async () => {
    call = result.current.fetchHoldingOffersData().catch(() => undefined);
  });
  // The order matters: the session ends and the cache is cleared while the request is still under
  // way, and only then does the answer arrive. Awaiting `call` makes sure that it has been dealt
  // with before the check. The loaded flag staying false shows that it was not stored.
  await act(async () => {
    useAuthStatusStore.getState().resetAuthStatus();
    clearOffersCache();
    late.arrive({ body: { status: '1', data: { bento: [], hero: [{ offers: [] }] } } });
    await call;
  });
  expect(result.current).toMatchObject({ holdingOffersData: {}, holdingOffersDataLoaded: false });
});
