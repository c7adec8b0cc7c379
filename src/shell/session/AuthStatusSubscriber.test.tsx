/*
 * Runs the subscriber in a small router with faked time and checks what a session does from log-in
 * to end: keep-alive calls, idle limits, other tabs, dialogs and the calls to the phone app. Tests
 * write a status to the real store, let time pass, and then read the address, the requests and the
 * events. Keep-alive goes through the stubbed fetch, while the log-out call shows up in the list
 * of fakeBackEnd, so the two can be counted apart.
 */
import { fakeBackEnd, getPaths } from '@kit/fakeBackEnd';
import { TestProviders } from '@kit/TestApplication';
import { act, render, renderHook } from '@testing-library/react';
import { MemoryRouter, type NavigateFunction, useLocation, useNavigate } from 'react-router';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useGenericDialog } from '@/modules/shared/dialogs/useGenericDialog';
import { useGlobalComponentsStore } from '@/modules/shared/dialogs/useGlobalComponentsStore';
import { createI18n } from '@/modules/shared/frame/createI18n';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { installHost } from '@/platform/installHost';
import { Envs, Market } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { AppEvent } from '@/services/events/AppEvent';
import { EventBus } from '@/services/events/EventBus';
import { useDxaRequestHeaderStore } from '@/services/private-bank/useDxaRequestHeaderStore';
import { useTesterModeStore } from '@/services/private-bank/useTesterModeStore';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { coreConfig } from '../configuration/coreConfig';
import { coreTexts } from '../locales/coreTexts';
import { AuthStatusSubscriber } from './AuthStatusSubscriber';

const { setAuthStatus } = useAuthStatusStore.getState();
const { i18n } = createI18n(coreTexts, Market.SG);
const sessionInvalidated = vi.fn();
const backEnd = vi.fn<typeof fetch>();
/**
 * Page refills this and the path on each render, which lets a test move the router and read its
 * address from outside.
 */
let navigate: NavigateFunction;
let path: string;

/**
 * Makes a new Response for each call, because a body can be read only once.
 */
const answer = (body: unknown) => async () => new Response(JSON.stringify(body));
const KEPT = { responseHeader: { status: 1, nonce: 'next' } };

beforeEach(() => {
  vi.useFakeTimers();
  // The stores live as long as the module, so what one test wrote would reach the next.
  useAuthStatusStore.getState().resetAuthStatus();
  useDxaLoginStore.getState().setIsRMUser(false);
  useTesterModeStore.getState().resetTesterMode();
  vi.stubGlobal('fetch', backEnd.mockReset().mockImplementation(answer(KEPT)));
  sessionInvalidated.mockReset();
  useConfigStore.getState().setEnv(Envs.SIT);
  useConfigStore.getState().setConfig('core', coreConfig);
  useConfigStore.getState().setConfig('common', {
    expDomain: { value: 'https://back.example' },
    expContextPath: { value: '/exp' },
  });
  useDxaRequestHeaderStore.getState().updateRequestHeader({ nonce: 'nonce-1' });
  EventBus.getInstance().on(AppEvent.SessionInvalidated, sessionInvalidated);
});

afterEach(() => {
  EventBus.getInstance().off(AppEvent.SessionInvalidated, sessionInvalidated);
  // Some tests install a phone host; these names go from window so that the next test starts as in
  // a browser.
  for (const name of ['zvBridge', 'device', 'zvEventBus', 'hostControls'])
    Reflect.deleteProperty(window, name);
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

function Page() {
  const location = useLocation();
  navigate = useNavigate();
  path = location.pathname + location.search;
  return null;
}

function start() {
  render(
    <TestProviders i18n={i18n}>
      <MemoryRouter>
        <AuthStatusSubscriber />
        <Page />
      </MemoryRouter>
    </TestProviders>,
  );
}

const write = (status: AuthStatus) => act(async () => setAuthStatus(status));
/**
 * Takes seconds. The async form lets promises settle between timers, which a keep-alive needs to
 * handle its answer before the next one is due.
 */
const pass = (seconds: number) => act(() => vi.advanceTimersByTimeAsync(seconds * 1000));

it('keeps the session alive with the header of the log-in, once a minute however often it was told', async () => {
  start();
  await write(AuthStatus.PASSWORD_VERIFIED);
  await write(AuthStatus.PASSWORD_VERIFIED);
  await write(AuthStatus.MFA_VERIFIED);
  // Each PASSWORD_VERIFIED asks once straight away, and MFA_VERIFIED adds nothing. Two more calls
  // in the next 120 seconds mean that one timer is left; two side by side would bring the total to
  // 6.
  expect(backEnd).toHaveBeenCalledTimes(2);
  await pass(120);
  expect(backEnd).toHaveBeenCalledTimes(4);

  const [address, request] = backEnd.mock.lastCall ?? [];
  // In the browser the address is relative and starts with the environment; the phone app, tested
  // further down, gets the full domain instead.
  expect(address).toMatch(/^\/sit\/exp\/common\/keep\?rand=\d+$/);
  expect(request).toMatchObject({ method: 'POST', credentials: 'include', headers: { nonce: 'nonce-1' } });
  expect(JSON.parse(String(request?.body))).toMatchObject({
    requestHeader: { nonce: 'nonce-1' },
    requestBody: {},
  });
  expect(sessionInvalidated).not.toHaveBeenCalled();
});

// Only a readable answer with a numeric status keeps a session; these rows are the ways to miss
// that.
it.each([
  ['a status that is no number', answer({ responseHeader: { status: '1' } })],
  ['an answer without a header', answer({})],
  ['an answer that is no JSON', async () => new Response('<html>')],
  ['no connection', () => Promise.reject(new TypeError('Failed to fetch'))],
])('ends the session after %s', async (_, respond) => {
  vi.spyOn(console, 'error').mockReturnValue();
  const sent = fakeBackEnd();
  start();
  backEnd.mockImplementation(respond);
  await write(AuthStatus.PASSWORD_VERIFIED);
  // 300 seconds is also the idle limit of an ordinary client. Still one request, one event and no
  // log-out call: the failure has stopped the keep-alive and the idle timer alike.
  await pass(300);
  expect(sent).toEqual([]);
  expect(sessionInvalidated).toHaveBeenCalledTimes(1);
  expect(backEnd).toHaveBeenCalledTimes(1);
});

it('ignores a failure that comes after the client has left', async () => {
  start();
  // This request never answers and fails only when its signal is aborted, so the failure comes
  // just as the client leaves.
  backEnd.mockImplementation(
    (_, init) =>
      new Promise((_resolve, reject) =>
        init?.signal?.addEventListener('abort', () => reject(new Error('aborted'))),
      ),
  );
  await write(AuthStatus.PASSWORD_VERIFIED);
  await act(async () => navigate('/logout?type=common'));
  await pass(600);
  expect(sessionInvalidated).not.toHaveBeenCalled();
  expect(backEnd).toHaveBeenCalledTimes(1);
  // A time-out or a failure handled too late would have changed the type to sessionInvalid.
  expect(path).toBe('/logout?type=common');
});

it.each([
  ['the mock environment', () => useConfigStore.getState().setEnv(Envs.MOCK)],
  ['tester mode', () => useTesterModeStore.getState().setTesterMode(true)],
])('asks no back end in %s', async (_, choose) => {
  start();
  // Chosen after the first render, so a value taken only at mounting would fail here.
  choose();
  await write(AuthStatus.PASSWORD_VERIFIED);
  await pass(120);
  expect(backEnd).not.toHaveBeenCalled();
  expect(sessionInvalidated).not.toHaveBeenCalled();
});

it('goes on with the new header after a change of password', async () => {
  start();
  const { setNonce, setKopaRestartRequested } = useDxaRequestHeaderStore.getState();
  await write(AuthStatus.PASSWORD_VERIFIED);
  setNonce('nonce-2');
  setKopaRestartRequested(true);
  // No time needs to pass: this only lets the restart and its promises run.
  await pass(0);
  expect(backEnd.mock.calls.map(([, request]) => new Headers(request?.headers).get('nonce'))).toEqual([
    'nonce-1',
    'nonce-2',
  ]);
  // The whole address is the same, its random number included; only the header differs between the
  // two calls.
  expect(backEnd.mock.calls[0]?.[0]).toBe(backEnd.mock.calls[1]?.[0]);
  // The flag has to fall back, or the next request for a restart would be no change in the store.
  expect(useDxaRequestHeaderStore.getState().kopaRestartRequested).toBe(false);
});

it.each([
  ['a client in a browser', false, 300],
  ['a relationship manager', true, 900],
])('logs out %s after his own time, also at the back end', async (_, isManager, seconds) => {
  const sent = fakeBackEnd();
  start();
  useDxaLoginStore.getState().setIsRMUser(isManager);
  await write(AuthStatus.PASSWORD_VERIFIED);
  await pass(seconds - 1);
  // One second before the limit, at 299 or 899, nothing has happened yet; the next second brings
  // both the new address and the call to the back end.
  expect([path, getPaths(sent)]).toEqual(['/', []]);
  await pass(1);
  expect([path, getPaths(sent)]).toEqual(['/logout?type=sessionInvalid', ['/exp/security/logout']]);
});

/**
 * A browser sends the storage event only to other tabs, so writing the key here stays unnoticed
 * until hearOfIt sends the event by hand.
 */
const logInElsewhere = () => localStorage.setItem('latestTab', 'another');
const hearOfIt = () => window.dispatchEvent(new StorageEvent('storage', { key: 'latestTab' }));
const keepNothing = () => vi.spyOn(Storage.prototype, 'getItem').mockReturnValue(null);

// The last column says whether the back end hears of the log-out. After a log-in in another tab it
// must not, since that call would end the other tab's session; with storage that keeps nothing
// there is no sign of another tab, and the call goes out.
it.each([
  ['at once when somebody logs in in another tab', [logInElsewhere, hearOfIt], 0, false],
  ['in time when the browser tells of that tab later', [logInElsewhere], 300, false],
  ['in time when the browser keeps nothing', [keepNothing], 300, true],
])('ends a session %s, and another one never', async (_, happen, seconds, isTold) => {
  const sent = fakeBackEnd();
  start();
  // Nobody is logged in: whoever signs up in this tab keeps his form.
  await act(async () => happen.forEach((step) => void step()));
  expect(path).toBe('/');
  await write(AuthStatus.PASSWORD_VERIFIED);
  await act(async () => happen.forEach((step) => void step()));
  // With 0 the event alone must have ended the session; with 300 the idle limit does it.
  await pass(seconds);
  expect([path, getPaths(sent)]).toEqual([
    '/logout?type=sessionInvalid',
    isTold ? ['/exp/security/logout'] : [],
  ]);
});

it('warns an idle client again when something clears the warning away', async () => {
  start();
  const { hideAll } = renderHook(useGenericDialog).result.current;
  const getWarnings = () => useGlobalComponentsStore.getState().pendingActionDialogs.length;
  await write(AuthStatus.PASSWORD_VERIFIED);
  // 270 seconds is 30 short of the client's limit, so the warning is already up and the session
  // still runs.
  await pass(270);
  act(hideAll);
  // The dialog is back by the end of the act; the end of the session then takes it away for good.
  expect(getWarnings()).toBe(1);
  await write(AuthStatus.UNAUTHENTICATED);
  expect(getWarnings()).toBe(0);
});

it('leaves the time to the phone app', async () => {
  const { calls } = installHost('ios');
  // Empties the record while reading it, so each use sees only the calls since the last one. The
  // checks on calls.at have to come before the first use.
  const callsTo = (service: string) =>
    calls.splice(0).flatMap((call) => (call.service === service ? [call.method] : []));
  start();
  await write(AuthStatus.PASSWORD_VERIFIED);
  expect(calls.at(-1)).toEqual({
    service: 'sessionService',
    method: 'startIdleTimer',
    args: [{ warningInterval: 150, logoutInterval: 180, backgroundInterval: 180 }],
  });
  expect(calls.at(-2)?.args).toMatchObject([
    {
      offsetTime: 60,
      expBaseUrl: expect.stringMatching(/^https:\/\/back.example\/exp\/common\/keep/),
      expHeader: { nonce: 'nonce-1' },
    },
  ]);
  expect(callsTo('sessionService')).toEqual(['startKopaSessionTimer', 'startIdleTimer']);

  // The session ends while the phone app still stops the old keep-alive: nothing may start it again.
  useDxaRequestHeaderStore.getState().setKopaRestartRequested(true);
  await write(AuthStatus.UNAUTHENTICATED);
  const stops = ['stopKopaSessionTimer', 'stopAuthTokenPolling', 'stopIdleTimer'];
  // The first stop belongs to the restart, the next three to the end of the session, and the token
  // goes last. No startKopaSessionTimer may stand between them, though a restart was asked for.
  expect(callsTo('sessionService')).toEqual(['stopKopaSessionTimer', ...stops, 'clearAuthToken']);
  expect(backEnd).not.toHaveBeenCalled();
});

it('has the phone warn of screenshots while a client is logged in', async () => {
  const { calls } = installHost('ios');
  useConfigStore.getState().setConfig('servicing', { enableScreenshotSetting: { value: 'Y' } });
  start();
  await write(AuthStatus.PASSWORD_VERIFIED);
  await write(AuthStatus.UNAUTHENTICATED);
  const alerts = calls.flatMap(({ service, args }) => (service === 'screenshotSetting' ? args : []));
  // Exactly one switch on and one switch off, in that order.
  expect(alerts).toEqual([{ isShow: true }, { isShow: false }]);
});
