/*
 * Runs the static file hook against a fake back end. The first test follows one answer from
 * `refetch` into the cache and out to a second hook; the table then sends failures through the
 * catch block of the query function to see which handler gets them.
 */
import { fakeBackEnd } from '@kit/fakeBackEnd';
import { TestProviders } from '@kit/TestApplication';
import { act, renderHook } from '@testing-library/react';
import { beforeEach, expect, it, vi } from 'vitest';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { QueryClientManager } from './QueryClientManager';
import { useAssetQuery } from './useAssetQuery';

const wrapper = TestProviders;

const useHelp = () => useAssetQuery({ endpoint: '/help.json' });

beforeEach(() => QueryClientManager.resetQueryClient());

it('fetches a file only when asked, and shares it among the screens that name it', async () => {
  useAuthStatusStore.getState().setAuthStatus(AuthStatus.MFA_VERIFIED);
  // The session ends while the request is under way. RestHttpClient would drop such an answer, but
  // a file must still arrive.
  const sent = fakeBackEnd(() => {
    // Static files belong to no session.
    useAuthStatusStore.getState().setAuthStatus(AuthStatus.UNAUTHENTICATED);
    return { body: { faqs: 3 }, headers: { date: 'today' } };
  });
  const first = renderHook(useHelp, { wrapper });
  expect(sent).toEqual([]);

  await act(() => first.result.current.refetch());

  const second = renderHook(useHelp, { wrapper });
  expect(second.result.current.data).toMatchObject({ data: { faqs: 3 }, headers: { date: 'today' } });
  expect(sent).toEqual([expect.objectContaining({ url: '/assets/help.json' })]);
});

// The numbers are the calls expected of `onPoorInternet` and `onError`: a time-out brings no
// response, a 404 brings one.
it.each([
  ['a time-out', 'ECONNABORTED', 1, 0],
  ['a missing file', { status: 404 }, 0, 1],
])('gives %s to one handler', async (_, step, poorInternetCalls, errorCalls) => {
  fakeBackEnd(step);
  const handlers = { onPoorInternet: vi.fn(), onError: vi.fn() };
  const { result } = renderHook(
    () => useAssetQuery({ endpoint: '/help.json' }, { cacheTime: 1000, ...handlers }),
    { wrapper },
  );
  const state = await act(() => result.current.refetch());
  expect(state.isError).toBe(true);
  // The handlers run inside the query function, so a retried fetch would raise these counts.
  expect(handlers.onPoorInternet).toHaveBeenCalledTimes(poorInternetCalls);
  expect(handlers.onError).toHaveBeenCalledTimes(errorCalls);
});
