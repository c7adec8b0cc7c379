/*
 * Runs posts through the REST client against a fake back end, and checks what was sent, what the
 * caller receives and what the session stores hold afterwards. The fake gives its answers in the
 * order of the requests and returns a list of those sent. The later groups change the session
 * while a request is under way: new headers during the second factor, or a log-out before the
 * answer arrives. The stores are shared by all tests, so each test starts from the same headers,
 * an empty user context and a logged-in status.
 */
import { fakeBackEnd } from '@kit/fakeBackEnd';
import { AxiosError } from 'axios';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { StaleSessionError } from '@/services/session/sessionNumber';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { useRestRequestHeaderStore } from '@/services/session/useRestRequestHeaderStore';
import { useUserContextStore } from '@/services/session/useUserContext';
import { RestAdapter, restAdapter } from './RestAdapter';
import { RestHttpClient } from './RestHttpClient';
import { type ForbiddenHandler, RequestType, type RestRequestConfig } from './records';

/**
 * The given config is spread last, so a test can add to the defaults or replace them.
 */
const post = (config?: RestRequestConfig) =>
  RestHttpClient.getInstance('/api').post(
    '/accounts',
    { page: 1 },
    { requestType: RequestType.REST, customBaseUrl: '/api', ...config },
  );

/**
 * Asks for the state anew on each call, so a check after a request sees the current values rather
 * than an older snapshot.
 */
const headerStore = () => useRestRequestHeaderStore.getState();
const logIn = () => useAuthStatusStore.getState().setAuthStatus(AuthStatus.MFA_VERIFIED);
const logOut = () => useAuthStatusStore.getState().setAuthStatus(AuthStatus.UNAUTHENTICATED);

const SUCCESS = { body: { status: '1', data: { total: 5 } } };
/**
 * This envelope reports a failure by its status field; unless a test sets an HTTP status, it
 * arrives as a 200.
 */
const REFUSAL = { status: '0', error: { code: 'EAPI-OTP-REQUIRED', title: 'Code needed' } };

beforeEach(() => {
  headerStore().setRestRequestHeader({ language: 'en', 'kopa-nonce': 'first' });
  useUserContextStore.getState().resetUserCommonContext();
  // Needed before every test, because some of them log out and would leave that state to the next.
  logIn();
});

describe('a REST request', () => {
  it('carries the session headers under its own and gives the result in place of the envelope', async () => {
    const sent = fakeBackEnd(SUCCESS);
    // "Language" differs from the stored "language" only in case, and the request's own value must
    // win. The undefined header must not be sent at all.
    const response = await post({ headers: { Language: 'zh-HK', trace: 'a', absent: undefined } });

    expect(response.data).toEqual({ data: { total: 5 }, isSuccess: true, error: undefined });
    expect(sent).toEqual([expect.objectContaining({ url: '/api/accounts', body: '{"page":1}' })]);
    // Names are compared in lower case because HTTP header names ignore case and either spelling
    // may have been sent.
    const headers = Object.fromEntries(
      Object.entries(sent[0]?.headers ?? {}).map(([name, value]) => [name.toLowerCase(), value]),
    );
    expect(headers).toMatchObject({ language: 'zh-HK', trace: 'a', 'kopa-nonce': 'first' });
    expect(headers).not.toHaveProperty('absent');
  });

  it('hands the nonce and session id of an answer to the next request', async () => {
    const sent = fakeBackEnd(
      { ...SUCCESS, headers: { 'kopa-nonce': 'second', 'x-auth-token': 'session' } },
      SUCCESS,
    );
    await post();
    await post();
    expect(sent[1]?.headers).toMatchObject({ 'kopa-nonce': 'second', 'x-auth-token': 'session' });
  });

  // The nonce "second" comes with the refusal, yet "first" stays stored: the answer has to be
  // judged before its headers are taken over.
  it('fails with the answer itself when the back end refuses, and stores nothing of it', async () => {
    fakeBackEnd({ body: REFUSAL, headers: { 'kopa-nonce': 'second' } });
    await expect(post()).rejects.toMatchObject({ status: 200, data: REFUSAL });
    expect(headerStore().getKopaNonce()).toBe('first');
  });

  // Success needs the text "1"; the number 1 does not count, though its data still comes through.
  // The status check is skipped for the first row alone, picked out by object identity.
  it.each([
    ['a refusal whose status is not checked', REFUSAL, { isSuccess: false, error: REFUSAL.error }],
    ['a status that is a number', { status: 1, data: 'x' }, { isSuccess: false, data: 'x' }],
  ])('takes %s as no success', async (_, body, result) => {
    fakeBackEnd({ body });
    const response = await post({ skipDataStatusCheck: body === REFUSAL });
    expect(response.data).toMatchObject(result);
  });

  // Nulls vanish at every depth: the null row, the note within a row and the name. JSON inside a
  // string is treated alike, so '{"rows":[null,2]}' becomes '{"rows":[2]}', while '[null' does not
  // parse and stays as it is.
  it('takes null fields and items for absent ones, unless the caller needs the answer as it came', async () => {
    const data = {
      name: null,
      rows: [null, { id: 1, note: null }],
      text: '{"rows":[null,2]}',
      word: '[null',
    };
    const body = { status: '1', data, error: null };
    fakeBackEnd({ body }, { body });
    expect((await post()).data.data).toEqual({ rows: [{ id: 1 }], text: '{"rows":[2]}', word: '[null' });
    expect((await post({ keepsNulls: true })).data.data).toEqual(data);
  });

  // The HTTP status is fine here; the body is refused because it is text and not an object with
  // fields.
  it('calls an answer that is no envelope unreadable', async () => {
    fakeBackEnd({ body: '<html>Sign in to this network</html>' });
    await expect(post()).rejects.toMatchObject({ code: 'UNREADABLE_ANSWER' });
  });
});

describe('token rotation', () => {
  // The third column is the access token expected to be taken over; undefined means that the pair
  // a1 and r1 must stay and the hook must not be called.
  it.each([
    ['a new pair', { 'access-token': 'a2', 'refresh-token': 'r2', 'token-expire-in': '300' }, 'a2', '300'],
    ['a new CSL pair', { 'csl-access-token': 'a3', 'csl-refresh-token': 'r3' }, 'a3', undefined],
    ['the pair already held', { 'access-token': 'a1', 'refresh-token': 'r1' }, undefined, undefined],
    ['half a pair', { 'access-token': 'a2' }, undefined, undefined],
  ])('with %s', async (_, headers, accessToken, tokenExpireIn) => {
    useUserContextStore.getState().setUserCommonContext({ accessToken: 'a1', refreshToken: 'r1' });
    const onAuthTokenRotated = vi.fn();
    fakeBackEnd({ ...SUCCESS, headers });
    // withHooks returns a copy, so the mock does not remain on the shared adapter.
    await post({ restAdapter: restAdapter.withHooks({ onAuthTokenRotated }) });

    // With no token expected this compares with undefined: the header is set by a rotation, not by
    // the tokens held before.
    expect(headerStore().getRestRequestHeader().Authorization).toBe(accessToken && `Bearer ${accessToken}`);
    expect(useUserContextStore.getState().getUserCommonContext().accessToken).toBe(accessToken ?? 'a1');
    expect(onAuthTokenRotated.mock.calls).toEqual(
      accessToken ? [[expect.objectContaining({ accessToken, tokenExpireIn, startPolling: false })]] : [],
    );
  });
});

// The hook's rejection must become the failure of the post itself, which shows that the answer was
// held back. The hook receives the data inside the envelope, not the envelope.
it('holds an answer that demands a one-time password until it is entered', async () => {
  const onOtpElevation = vi.fn().mockRejectedValue(new Error('Not entered'));
  // Keeps the test output quiet, since handleResponse logs the error before throwing it on.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  fakeBackEnd({ body: { status: '1', data: { nextAuth: 'otp' } } });
  await expect(post({ restAdapter: new RestAdapter({ onOtpElevation }) })).rejects.toThrow('Not entered');
  expect(onOtpElevation).toHaveBeenCalledWith({ nextAuth: 'otp' });
});

describe('a request refused for want of a second factor', () => {
  // The null meta is there on purpose: the handler is later expected to receive the error without
  // it, so nulls have to be removed from refusals too.
  const FORBIDDEN = { status: 403, body: { ...REFUSAL, error: { ...REFUSAL.error, meta: null } } };

  function createHandler(authenticate: ForbiddenHandler['authenticate']) {
    return { authenticate: vi.fn(authenticate), complete: vi.fn() };
  }

  it('is repeated with the proof and the session headers of that moment', async () => {
    const sent = fakeBackEnd(FORBIDDEN, SUCCESS);
    // Changes the nonce while the proof is being entered, as another answer could do in the
    // meantime.
    const handler = createHandler(async () => {
      headerStore().setKopaNonce('renewed');
      return { field: 'OTP', value: '123456', additionalField: { pageCheckId: '7' } };
    });
    // As the hooks do it: with the session headers of the first moment among its own.
    const headers = { trace: 'a', ...restAdapter.getStateHeaders() };
    const response = await post({ headers, authenticateForbiddenHandler: handler });

    expect(response.data.data).toEqual({ total: 5 });
    expect(handler.authenticate).toHaveBeenCalledWith(REFUSAL.error);
    expect(handler.complete).toHaveBeenCalledOnce();
    // The repeat must send the body encoded once, not as a JSON string within JSON.
    expect(sent[1]?.body).toBe('{"page":1}');
    // "renewed" has to win although the request's own headers still contain the nonce "first"; the
    // trace header must survive.
    expect(sent[1]?.headers).toMatchObject({
      'Content-Type': 'application/json',
      'kopa-nonce': 'renewed',
      OTP: '123456',
      pageCheckId: '7',
      trace: 'a',
    });
  });

  // Traced: the first 403 asks for a proof, the repeat gets a second 403 and asks again, and the
  // third request ends with a 500. That makes three requests and two proofs.
  it('asks again as often as it is refused, and completes also after a failed repeat', async () => {
    const sent = fakeBackEnd(FORBIDDEN, FORBIDDEN, { status: 500 });
    const handler = createHandler(async () => ({ field: 'OTP', value: '1' }));
    await expect(post({ authenticateForbiddenHandler: handler })).rejects.toMatchObject({
      response: { status: 500 },
    });
    expect(handler.authenticate).toHaveBeenCalledTimes(2);
    expect(handler.complete).toHaveBeenCalled();
    expect(sent).toHaveLength(3);
  });

  it.each([
    ['cancelled', undefined],
    ['failed', { code: 'ST-LOCKED' }],
  ])('fails as its second factor did when that was %s', async (_, reason) => {
    const sent = fakeBackEnd(FORBIDDEN);
    const handler = createHandler(() => Promise.reject(reason));
    // toBe demands the very value the handler rejected with, even undefined, so callers can tell a
    // cancelled factor from a failed one.
    await expect(post({ authenticateForbiddenHandler: handler })).rejects.toBe(reason);
    expect(handler.complete).not.toHaveBeenCalled();
    expect(sent).toHaveLength(1);
  });

  // Two separate requests: the first has a handler but its refusal lacks a code, the second has a
  // code but no handler.
  it('fails with the HTTP error when the refusal has no code or nobody can answer it', async () => {
    const handler = createHandler(async () => ({ field: 'OTP', value: '1' }));
    fakeBackEnd({ status: 403, body: { status: '0', error: {} } }, FORBIDDEN);
    await expect(post({ authenticateForbiddenHandler: handler })).rejects.toBeInstanceOf(AxiosError);
    await expect(post()).rejects.toBeInstanceOf(AxiosError);
    expect(handler.authenticate).not.toHaveBeenCalled();
  });

  // By the time the proof is there the client is logged in again, so the login status alone would
  // not reveal the change. The repeat belongs to the earlier session and must not be sent.
  it('is not repeated in the next session', async () => {
    const sent = fakeBackEnd(FORBIDDEN, SUCCESS);
    const handler = createHandler(async () => {
      logOut();
      logIn();
      return { field: 'OTP', value: '1' };
    });
    await expect(post({ authenticateForbiddenHandler: handler })).rejects.toBeInstanceOf(StaleSessionError);
    expect(sent).toHaveLength(1);
  });
});

describe('an answer that arrives after the session has ended', () => {
  it.each([
    ['a success', 200],
    ['an HTTP 401', 401],
  ])('is dropped when it is %s, whatever the adapter', async (_, status) => {
    const transformResponse = vi.fn();
    const handleError = vi.fn();
    // Spreading an instance copies its own fields but not the methods of its class, so this
    // adapter has only what is listed here. The session check therefore cannot depend on the
    // adapter's methods.
    const adapter = { ...new RestAdapter(), type: 'OTHER', supportsMfaHandling: false, transformResponse };
    // A function as answer runs once the request has been made, so the log-out falls between
    // sending and receiving.
    const answer = () => {
      logOut();
      return { ...SUCCESS, status, headers: { 'kopa-nonce': 'late', 'x-auth-token': 'late' } };
    };

    fakeBackEnd(answer, answer);
    await expect(post()).rejects.toBeInstanceOf(StaleSessionError);
    // The first answer has logged out, and the second request must again begin within a session.
    logIn();
    const other = { ...adapter, handleError, transformRequest: () => ({ payload: {} }) };
    await expect(post({ restAdapter: other })).rejects.toBeInstanceOf(StaleSessionError);

    // Exact equality shows that neither the late nonce nor the late session id was stored.
    expect(headerStore().getRestRequestHeader()).toEqual({ language: 'en', 'kopa-nonce': 'first' });
    expect(transformResponse).not.toHaveBeenCalled();
    expect(handleError).not.toHaveBeenCalled();
  });

  // A request sent while logged out belongs to no session that could end, so a log-in before its
  // answer must not make it stale.
  it('leaves requests alone that were asked for before the log-in', async () => {
    logOut();
    fakeBackEnd(() => {
      logIn();
      return SUCCESS;
    });
    await expect(post()).resolves.toMatchObject({ status: 200 });
  });
});
