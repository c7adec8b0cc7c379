/*
 * Checks a private-bank call from the hook down to the request: what is sent, which handler gets
 * the outcome, and when an answer may change the nonce or end the session. `fakeBackEnd` is given
 * the answers in order and returns the list of sent requests; an answer written as a function
 * changes a store while the call is under way, which is how the late answers are staged. The
 * stores are shared by all tests, so each test starts from a reset header with session `s1` and
 * tester mode off.
 */
import { fakeBackEnd } from '@kit/fakeBackEnd';
import { TestProviders } from '@kit/TestApplication';
import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { AppEvent } from '@/services/events/AppEvent';
import { EventBus } from '@/services/events/EventBus';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { registerTesterMocks } from './testerMocks';
import { useDxaMutation } from './useDxaMutation';
import { useDxaRequestHeaderStore } from './useDxaRequestHeaderStore';
import { useTesterModeStore } from './useTesterModeStore';

const wrapper = TestProviders;

const envelope = (responseHeader: object, responseBody: object = {}) => ({
  body: { responseHeader, responseBody },
});

function renderCall(endpoint = '/security/login') {
  const handlers = { onSuccess: vi.fn(), onError: vi.fn(), onPoorInternet: vi.fn(), onSettled: vi.fn() };
  // The handlers are fresh mocks for each render, so their call counts belong to this one hook.
  const { result } = renderHook(() => useDxaMutation<{ userId: string }>({ endpoint }, handlers), {
    wrapper,
  });
  return { ...handlers, post: (body?: object) => act(() => result.current.mutateAsync(body)) };
}

const getNonce = () => useDxaRequestHeaderStore.getState().getNonce();

beforeEach(() => {
  // The reset must come first, since it would wipe the channel and session nonce set after it.
  useDxaRequestHeaderStore.getState().resetRequestHeader();
  useDxaRequestHeaderStore.getState().updateRequestHeader({ channel: 'Desktop', sessionNonce: 's1' });
  useTesterModeStore.getState().resetTesterMode();
});

afterEach(() => {
  // Hash and `device` belong to the window and would carry over: a left `device` would make the
  // next test run as the phone app.
  window.location.hash = '';
  window.device = undefined;
});

describe('useDxaMutation', () => {
  it('sends the header in the body and as HTTP headers, and takes the nonce of each success along', async () => {
    // The second answer has an empty nonce and a code despite its success, the third a nonce
    // despite its refusal, the fourth no nonce at all.
    const sent = fakeBackEnd(
      envelope({ status: 1, nonce: 'n1' }, { userId: 'u' }),
      envelope({ status: 1, nonce: '', errorCode: 'IGNORED' }),
      envelope({ status: 0, nonce: 'n3' }),
      envelope({ status: 1 }),
    );
    const { post } = renderCall('/security/login?a=1&rand=5&b=2');

    const response = await post({ password: 'p' });
    const second = await post();
    await expect(post()).rejects.toMatchObject({ data: { responseHeader: { status: 0 } } });
    await post();

    expect(response.data.data.responseBody.userId).toBe('u');
    expect(second.data).toMatchObject({ isSuccess: true });
    expect(second.data.error).toBeUndefined();
    // The old `rand=5` is dropped and a new one put at the end; its 13 digits are the present time
    // in milliseconds.
    expect(sent[0]?.url).toMatch(/^\/exp\/security\/login\?a=1&b=2&rand=\d{13}$/);
    const bodies = sent.map(({ body }) => JSON.parse(body ?? ''));
    expect(bodies[0]).toMatchObject({
      requestHeader: { channel: 'Desktop', nonce: '', sessionNonce: 's1' },
      requestBody: { password: 'p' },
    });
    expect(bodies[1].requestBody).toEqual({});
    // A request carries the nonce known before it: none at first, then `n1`. The empty nonce of
    // the second answer keeps `n1`, and `n3` is not stored because a refusal is thrown before the
    // nonce is read.
    expect(bodies.map(({ requestHeader }) => requestHeader.nonce)).toEqual(['', 'n1', 'n1', 'n1']);
    expect(sent.map(({ headers }) => headers.nonce)).toEqual(['', 'n1', 'n1', 'n1']);
  });

  const CODE = { code: 'E1', description: 'E1' };
  // The last column is the first argument of the handler. `toEqual` passes over undefined fields,
  // so `{}` also stands for an error whose code and description are undefined.
  it.each<[string, Parameters<typeof fakeBackEnd>[0], 'onError' | 'onPoorInternet', unknown]>([
    ['a refusal', envelope({ status: 0, errorCode: 'E1' }), 'onError', CODE],
    ['a status that is the text "1"', envelope({ status: '1', errorCode: 'E1' }), 'onError', CODE],
    ['an unknown status', envelope({ status: 2 }), 'onError', {}],
    ['an HTTP 401', { status: 401 }, 'onError', {}],
    ['an HTTP 403', { status: 403 }, 'onError', {}],
    ['an answer without a header', { body: {} }, 'onPoorInternet', undefined],
    ['a missing connection', 'ERR_NETWORK', 'onPoorInternet', undefined],
    ['the status of a poor connection', { status: 1000, body: { code: 'P1' } }, 'onPoorInternet', 'P1'],
  ])('gives %s to one handler', async (_, step, handler, value) => {
    fakeBackEnd(step ?? '');
    const { post, ...handlers } = renderCall();
    await expect(post()).rejects.toBeDefined();

    expect(handlers[handler].mock.calls[0]?.[0]).toEqual(value);
    // `onSettled` is left out, as the question is only which of these three is called.
    const others = [handlers.onSuccess, handlers.onError, handlers.onPoorInternet];
    expect(others.filter(({ mock }) => mock.calls.length > 0)).toEqual([handlers[handler]]);
  });

  it('drops the answer to a session that has ended: no nonce, no handler, no second log-out', async () => {
    const endSession = (status: number) => () => {
      useAuthStatusStore.getState().setAuthStatus(AuthStatus.UNAUTHENTICATED);
      return envelope({ status, nonce: 'late', errorCode: 'ERR_SEC_SESSION_TIMEOUT' });
    };
    // Status 1 would bring in the nonce and status 0 would start a log-out, so both ways are
    // tried.
    for (const status of [1, 0]) {
      useAuthStatusStore.getState().setAuthStatus(AuthStatus.MFA_VERIFIED);
      fakeBackEnd(endSession(status));
      // `onSettled` is taken out of the group because it is the one handler that must still run.
      const { post, onSettled, ...handlers } = renderCall();
      await expect(post()).rejects.toMatchObject({ code: 'STALE_SESSION' });

      expect(onSettled).toHaveBeenCalledOnce();
      for (const handler of Object.values(handlers)) expect(handler).not.toHaveBeenCalled();
    }
    expect(getNonce()).toBe('');
    expect(window.location.hash).toBe('');
  });

  it.each([
    ['a browser goes to the log-out page', undefined, '#/logout?type=sessionInvalid', 0],
    ['the phone app is told', { platform: 'iOS' }, '', 1],
  ])('ends a session that has run out: %s', async (_, device, hash, events) => {
    // Must be set before the call, since the adapter asks for the kind of host when the time-out
    // arrives.
    window.device = device as typeof window.device;
    const onInvalidated = vi.fn();
    EventBus.getInstance().once(AppEvent.SessionInvalidated, onInvalidated);
    fakeBackEnd(envelope({ status: 0, errorCode: 'ERR_SEC_SESSION_TIMEOUT' }));
    const { post, onError } = renderCall();
    await expect(post()).rejects.toBeDefined();

    expect(window.location.hash).toBe(hash);
    expect(onInvalidated).toHaveBeenCalledTimes(events);
    // Ending the session does not swallow the failure: the caller still hears of it.
    expect(onError).toHaveBeenCalledOnce();
    // In the browser case the event never fires, so the `once` listener would stay on the shared
    // bus.
    EventBus.getInstance().removeAllListeners(AppEvent.SessionInvalidated);
  });
});

describe('a late answer to a call of an earlier session', () => {
  it.each([0, 1])('with status %i leaves the next one alone', async (status) => {
    // The request left with `s1` in its headers, but the store holds `s2` when the answer comes;
    // this mismatch makes the adapter ignore both nonce and time-out.
    fakeBackEnd(() => {
      useDxaRequestHeaderStore.getState().setSessionNonce('s2');
      return envelope({ status, nonce: 'late', errorCode: 'ERR_SEC_SESSION_TIMEOUT' });
    });
    const { post } = renderCall();
    // A refusal rejects, but only what the call leaves behind matters here.
    await Promise.allSettled([post()]);
    expect(getNonce()).toBe('');
    expect(window.location.hash).toBe('');
  });
});

it('leaves a client where he is whose log-out comes after the back end has ended his session', async () => {
  // The session nonces match in this case, so the `/security/logout` address alone keeps the hash
  // unchanged.
  fakeBackEnd(envelope({ status: 0, errorCode: 'ERR_SEC_SESSION_TIMEOUT' }));
  await expect(renderCall('/security/logout').post()).rejects.toBeDefined();
  expect(window.location.hash).toBe('');
});

it('keeps the nonce of a session when an answer comes that was asked for before the log-in', async () => {
  // The request goes out with an empty session nonce. By the time of the answer the store holds
  // `s1`, so `late` must not replace `own`.
  useDxaRequestHeaderStore.getState().setSessionNonce('');
  fakeBackEnd(() => {
    useDxaRequestHeaderStore.getState().updateRequestHeader({ sessionNonce: 's1', nonce: 'own' });
    return envelope({ status: 1, nonce: 'late' });
  });
  await renderCall('/registration/userNameCheck').post();
  expect(getNonce()).toBe('own');
});

describe('tester mode', () => {
  const mock = (nonce: string) => () => ({ responseHeader: { status: 1, nonce }, responseBody: {} });

  it('answers from the table registered first, without a request', async () => {
    const sent = fakeBackEnd();
    registerTesterMocks('login', { '/security/login': mock('old') });
    registerTesterMocks('holdings', { '/security/login': mock('holdings') });
    // Registering `login` again replaces its table but keeps its first place, so neither `old` nor
    // `holdings` answers.
    registerTesterMocks('login', { '/security/login': mock('login') });
    useTesterModeStore.getState().setTesterMode(true);

    expect((await renderCall().post()).data.isSuccess).toBe(true);
    expect(getNonce()).toBe('login');
    expect(sent).toEqual([]);
  });

  it('takes the answers to other calls as they come, even when it ends before they do', async () => {
    useTesterModeStore.getState().setTesterMode(true);
    // The status check was switched off when the request was built, so status 0 resolves instead
    // of rejecting although the mode has ended. The empty code then falls back to `UNKNOWN_ERROR`.
    fakeBackEnd(() => {
      useTesterModeStore.getState().resetTesterMode();
      return envelope({ status: 0, nonce: 'n1', errorCode: '' });
    });
    const { data } = await renderCall('/security/resendOtp').post();

    expect(data).toMatchObject({
      isSuccess: false,
      error: { code: 'UNKNOWN_ERROR', description: 'An error occurred' },
    });
    expect(getNonce()).toBe('n1');
  });
});
