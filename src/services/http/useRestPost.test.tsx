/*
 * Drives the post hooks from `mutateAsync` through the adapter and the REST client to a fake back
 * end, then checks what was sent, what came back and which handler heard of a failure. The
 * handlers attached to the adapter are mocks shared by the whole file, so they are reset before
 * each test and a test sets the behaviour it needs itself. The last two tests cover the form
 * variant and a hook bound to an adapter with another envelope.
 */
import { fakeBackEnd } from '@kit/fakeBackEnd';
import { TestProviders } from '@kit/TestApplication';
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { useRestRequestHeaderStore } from '@/services/session/useRestRequestHeaderStore';
import { AdapterProvider } from './AdapterContext';
import { createRestPostHook } from './createRestPostHook';
import { restAdapter } from './RestAdapter';
import { useRestFormPost } from './useRestFormPost';
import { useRestPost } from './useRestPost';

const appHooks = {
  onUnauthorized: vi.fn(),
  onError: vi.fn(),
  onForbidden: { authenticate: vi.fn(), complete: vi.fn() },
};
const hookedAdapter = restAdapter.withHooks(appHooks);

const wrapper = ({ children }: { children: ReactNode }) => (
  <TestProviders>
    <AdapterProvider restAdapter={hookedAdapter} override>
      {children}
    </AdapterProvider>
  </TestProviders>
);

const SUCCESS = { body: { status: '1', data: { total: 5 } } };
/**
 * Starts the second factor through `onForbidden`, unless `skipForbiddenErrorHandler` keeps that
 * handler out of the request.
 */
const FORBIDDEN = { status: 403, body: { status: '0', error: { code: 'ST' } } };
const ERROR = { code: 'E1', title: 'T', description: 'D', meta: { kind: 'x' } };

beforeEach(() => {
  vi.resetAllMocks();
  useRestRequestHeaderStore.getState().setRestRequestHeader({ language: 'en' });
});

describe('useRestPost', () => {
  it('posts to the experience back end; the session headers win over those of the request', async () => {
    const sent = fakeBackEnd(SUCCESS);
    const onSuccess = vi.fn();
    const request = { endpoint: '/list', headers: { language: 'zh-HK' } };
    const { result } = renderHook(() => useRestPost<{ total: number }>(request, { onSuccess }), { wrapper });

    const response = await act(() => result.current.mutateAsync({ page: 1 }));

    expect(response.data.data.total).toBe(5);
    // Only the first two arguments are compared, since the mutation library passes more than the
    // answer and the body.
    expect(onSuccess.mock.calls[0]?.slice(0, 2)).toEqual([response, { page: 1 }]);
    expect(sent[0]).toMatchObject({ url: '/exp/list', body: '{"page":1}', headers: { language: 'en' } });
  });

  // Each row gives the back end's step, the options that differ, the one handler expected and its
  // first argument. An expected `{}` also matches a record whose fields are all undefined, but not
  // the UNKNOWN fallback of `handleRestError`.
  it.each<[string, Parameters<typeof fakeBackEnd>[0], object, string, unknown]>([
    ['a time-out', 'ECONNABORTED', {}, 'poorInternet', undefined],
    [
      'a time-out, no handler of poor connections',
      'ECONNABORTED',
      { onPoorInternet: undefined },
      'error',
      {},
    ],
    ['an unreadable answer', { body: 'x' }, {}, 'poorInternet', undefined],
    ['the status of a poor connection', { status: 1000, body: { code: 'P1' } }, {}, 'poorInternet', 'P1'],
    ['a refusal', { body: { status: '0', error: ERROR } }, {}, 'error', ERROR],
    [
      'a refusal, no handler',
      { body: { status: '0', error: ERROR } },
      { onError: undefined },
      'default',
      ERROR,
    ],
    ['an HTTP 401', { status: 401 }, {}, 'unauthorized', {}],
    ['an HTTP 401 that ends nothing', { status: 401 }, { skipUnauthorizedErrorHandler: true }, 'error', {}],
    ['an HTTP 403 without a second factor', FORBIDDEN, { skipForbiddenErrorHandler: true }, 'error', {}],
    ['a failed second factor', FORBIDDEN, {}, 'error', { code: 'ST-LOCKED' }],
  ])('gives %s to one handler', async (_, step, options, handler, record) => {
    // Keeps the first argument of every call under its handler's name, so a second call shows as a
    // longer list and a second handler as a further key.
    const called: Record<string, unknown[]> = {};
    const note = (name: string) => (value: unknown) => {
      called[name] = [...(called[name] ?? []), value];
    };
    appHooks.onUnauthorized.mockImplementation(note('unauthorized'));
    appHooks.onError.mockImplementation(note('default'));
    // Rejecting with a value means that the step failed; this value then reaches `handleRestError`
    // in place of the 403.
    appHooks.onForbidden.authenticate.mockRejectedValue({ code: 'ST-LOCKED' });
    fakeBackEnd(step ?? '');
    // The row's options come last, so an explicit undefined takes a handler away.
    const handlers = { onError: note('error'), onPoorInternet: note('poorInternet'), ...options };
    const { result } = renderHook(() => useRestPost({ endpoint: '/list' }, handlers), { wrapper });

    // A handler does not swallow the failure: the caller's promise still rejects.
    await act(() => expect(result.current.mutateAsync({})).rejects.toBeDefined());

    expect(Object.keys(called)).toEqual([handler]);
    expect(called[handler]).toEqual([record]);
  });

  it.each([
    ['the client cancels the second factor', FORBIDDEN],
    [
      'the session has ended',
      () => {
        // The session ends before the 401 is delivered, so the client throws `StaleSessionError`
        // instead and `onUnauthorized` must stay silent.
        useAuthStatusStore.getState().setAuthStatus(AuthStatus.UNAUTHENTICATED);
        return { status: 401 };
      },
    ],
  ])('calls no handler but onSettled when %s', async (_, step) => {
    useAuthStatusStore.getState().setAuthStatus(AuthStatus.MFA_VERIFIED);
    // Rejecting without a value stands for a cancelled step, on which `handleRestError` returns at
    // once.
    appHooks.onForbidden.authenticate.mockRejectedValue(undefined);
    fakeBackEnd(step);
    const handlers = { onSuccess: vi.fn(), onError: vi.fn(), onPoorInternet: vi.fn() };
    const onSettled = vi.fn();
    const { result } = renderHook(() => useRestPost({ endpoint: '/list' }, { ...handlers, onSettled }), {
      wrapper,
    });
    const outcome = vi.fn();
    // The rejection may carry undefined, so the test counts it and does not look at its value.
    await act(() => result.current.mutateAsync({}).catch(outcome));

    expect(outcome).toHaveBeenCalledOnce();
    expect(onSettled).toHaveBeenCalledOnce();
    for (const handler of [...Object.values(handlers), appHooks.onUnauthorized, appHooks.onError]) {
      expect(handler).not.toHaveBeenCalled();
    }
  });
});

it('useRestFormPost sends a form and does not judge the status', async () => {
  // With `useRestPost` this status would be a refusal and reject; here the call resolves and
  // `isSuccess` tells the outcome.
  const sent = fakeBackEnd({ body: { status: '0' } });
  const { result } = renderHook(() => useRestFormPost({ endpoint: '/token' }), { wrapper });
  // The space and the ampersand show the encoding: `a&b` must travel as `a%26b`, or it would split
  // into two fields.
  const response = await act(() => result.current.mutateAsync({ grant_type: 'pass word', name: 'a&b' }));
  expect(response.data.isSuccess).toBe(false);
  expect(sent[0]).toMatchObject({
    body: 'grant_type=pass+word&name=a%26b',
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
  });
});

it('createRestPostHook speaks the envelope of its adapter, whatever the request and the tree say', async () => {
  // The body has no `status`, and the adapter below has no `validateResponse`, so nothing judges
  // it.
  const sent = fakeBackEnd({ body: { nonce: 'n', items: [1] } });
  const useOtherPost = createRestPostHook({
    type: 'OTHER',
    supportsMfaHandling: false,
    transformRequest: (body) => ({ payload: { wrapped: body }, headers: { nonce: '' } }),
    transformResponse: ({ data }) => ({ data: data.items, isSuccess: true }),
  });
  // The request names the shared adapter and the tree provides the hooked one; the factory's own
  // must win over both.
  const { result } = renderHook(() => useOtherPost<number[]>({ endpoint: '/list', restAdapter }), {
    wrapper,
  });
  const response = await act(() => result.current.mutateAsync('body'));
  // `transformResponse` moved `items` into `data`, hence `[1]`.
  expect(response.data.data).toEqual([1]);
  expect(sent[0]).toMatchObject({ body: '{"wrapped":"body"}', headers: { nonce: '' } });
});
