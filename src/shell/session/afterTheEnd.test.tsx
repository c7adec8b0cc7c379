/*
 * Brings the whole app to the end of a session or journey in several ways, then goes on as a
 * person at the same browser might, and checks that no later request carries the first client's
 * name or changes credentials. A small back end remembers whose session the cookie opens and puts
 * that name into what it hands out, so a leftover nonce or code gives itself away. Each way to end
 * is paired with each sequel.
 */
import { accepted, fakeBackEnd, refused } from '@kit/fakeBackEnd';
import { press } from '@kit/renderInModule';
import { act, cleanup, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { pages } from '@/modules/login/pages';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { AppEvent } from '@/services/events/AppEvent';
import { EventBus } from '@/services/events/EventBus';
import { usePendingRouteStore } from '@/services/session/usePendingRouteStore';
import { App } from '../App';
import { landing } from '../landing/landingRoot';

const KEY = { e2eRsaExponent: '10001', e2eRsaModulus: 'c5'.repeat(128), securityNonce: 'n' };

let sent: ReturnType<typeof fakeBackEnd>;
/** Whose session the browser's cookie opens. */
let owner: string;
/**
 * Raised only while one wrong code is typed, so later codes are accepted again.
 */
let areCodesWrong = false;

/** A back end that knows sessions by their cookie. Whatever it gives bears the name of whom it is for. */
function answer() {
  // Answers the latest recorded request and reads the user from its body, if it names one.
  const { url = '', body = '{}' } = sent.at(-1) ?? {};
  const { userId } = JSON.parse(body).requestBody ?? {};
  if (url.includes('/init')) return accepted(KEY);
  // Has to come before the log-in answer below, so that the same request already gets a nonce in
  // the new owner's name. An ssoResponse sets nobody: it is refused when the cookie opens no
  // session.
  if (url.includes('/security/login')) owner = userId;
  if (url.includes('/security/logout')) owner = '';
  if (/security.(login|ssoResponse)/.test(url)) {
    return owner
      ? accepted({ sessionNonce: `nonce of ${owner}`, userId: owner, tmxStatus: 'LOW' })
      : refused();
  }
  if (areCodesWrong && url.includes('/validateOtp')) return refused('ERR_SEC_OTP_MAX_ATTEMPTS');
  if (url.includes('/sendOtp')) {
    // The forgotten-password journey has no owner, yet its code is meant for client_1 and must be
    // traceable too.
    return accepted({ otpId: `code of ${owner || 'client_1'}`, keepSession: true, tmxValidation: true });
  }
  return accepted();
}

/**
 * Waits 60 real milliseconds inside act, so that requests and redraws under way can finish.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 60)));

async function follow(address: string) {
  window.location.hash = address;
  await settle();
}

async function go(steps: number) {
  window.history.go(steps);
  await settle();
}

async function start(path: string) {
  // Takes the old app down and draws a new one at the given address; '#/login' and '/login' both
  // become '/?env=sit#/login'. The modules are not loaded again, so their stores keep what they
  // held.
  cleanup();
  window.history.replaceState(null, '', `/?env=sit#${path.replace('#', '')}`);
  await act(async () => void render(<App />));
}

async function logIn(userId = 'client_1') {
  await userEvent.type(await screen.findByLabelText('Username', { selector: 'input' }), userId);
  await userEvent.type(screen.getByLabelText('Password', { selector: 'input' }), 'Secretword12{Enter}');
  await waitFor(() => expect(window.location.hash).toContain('#/landing/'));
}

async function typeCode() {
  await userEvent.click(await screen.findByRole('textbox', { name: /1\/6/ }));
  await userEvent.keyboard('123456');
  await settle();
}

async function choosePassword() {
  // Only some of the forms ask for a user name, hence a query that may find nothing.
  const userName = screen.queryByLabelText('Username', { selector: 'input' });
  if (userName) await userEvent.type(userName, 'Harbour_88');
  await userEvent.type(await screen.findByTestId('input-pad'), 'Better!Pass27{Enter}');
  await settle();
}

/** As far as the form for a new password. */
async function passCode() {
  useDxaLoginStore
    .getState()
    .setForgotPasswordContext({ autoSubmit: true, username: 'client_1', cif: '118091', investment: 'HK' });
  await follow('/forget-password');
  await typeCode();
  await screen.findByTestId('input-pad');
}

const ENDS: [end: string, reach: () => Promise<unknown>][] = [
  ['a log-out', () => logIn().then(() => press(/log ?out/i))],
  [
    'a time-out',
    async () => {
      await logIn();
      const now = Date.now();
      // One second past the client's 300. The clock jumps instead of the test waiting, and the
      // mouse movement makes the app look at it; the real clock is back before the sequel.
      vi.spyOn(Date, 'now').mockReturnValue(now + 301_000);
      await act(async () => void window.dispatchEvent(new Event('mousemove')));
      vi.mocked(Date.now).mockRestore();
    },
  ],
  [
    'a refusal',
    async () => {
      await logIn();
      // The cookie opens nothing any more, as after a refusal by the back end.
      owner = '';
      await act(async () => EventBus.getInstance().emit(AppEvent.SessionInvalidated));
    },
  ],
  [
    'too many wrong codes',
    async () => {
      await logIn();
      await follow('/post-otp-entry');
      areCodesWrong = true;
      await typeCode();
      areCodesWrong = false;
      await press('OK');
    },
  ],
  [
    'a finished journey',
    async () => {
      await passCode();
      await choosePassword();
      await press('Login');
    },
  ],
  ['a code that was passed for nothing', () => passCode().then(() => press('Close'))],
];

/** Goes on with whatever the page offers. */
async function carryOn() {
  // A form for a new password goes before a code field; on a page with neither, nothing is done.
  if (screen.queryByTestId('input-pad')) await choosePassword();
  else if (screen.queryByRole('textbox', { name: /1\/6/ })) await typeCode();
}

const ADDRESSES = ['/create-credentials', '/otp-entry', '/signup', '/create-credentials', '/ssoLogin'];

const SEQUELS: [sequel: string, run: () => Promise<unknown>][] = [
  [
    'Back and Forward',
    async () => {
      // Three steps back and two forward, filling in whatever form turns up after each step.
      for (const steps of [-1, -1, -1, 1, 1]) await go(steps).then(carryOn);
    },
  ],
  ['the page drawn anew, and Back', () => start(window.location.hash).then(() => go(-1))],
  [
    'typed addresses',
    async () => {
      for (const address of ADDRESSES) await follow(address).then(carryOn);
    },
  ],
  [
    'a link, and the next person',
    async () => {
      // The link asks for a page inside the session while nobody is logged in; client_2 then logs
      // in, and his requests must hold nothing of client_1.
      await act(async () =>
        EventBus.getInstance().emit(AppEvent.NavigationRequest, 'duradaze://landing/payment'),
      );
      await logIn('client_2');
    },
  ],
];

// Loads the pages' code beforehand, because the short waits in the tests leave no time for it.
beforeAll(() => Promise.all([landing, ...Object.values(pages)].map((page) => page.fetch())), 60_000);

beforeEach(() => {
  for (const method of ['log', 'warn', 'error'] as const) vi.spyOn(console, method).mockReturnValue();
  // Answers what goes through fetch with status 1, so that a keep-alive does not end the session
  // by itself.
  vi.spyOn(globalThis, 'fetch').mockImplementation(async () =>
    Response.json({ responseHeader: { status: 1 } }),
  );
  usePendingRouteStore.getState().resetPendingAuthenticatedRoutePath();
  owner = '';
  // One entry for each request, 400 in reserve; each is worked out when it is asked for, from the
  // owner at that moment.
  sent = fakeBackEnd(...Array.from({ length: 400 }, () => answer));
});

// Six ends with four sequels make 24 tests.
it.each(ENDS.flatMap(([end, reach]) => SEQUELS.map(([sequel, run]) => [end, sequel, reach, run] as const)))(
  'after %s nothing is sent in its name: %s',
  async (_end, _sequel, reach, run) => {
    await start('/login');
    await reach();
    await settle();
    // Emptied in place, since the fake back end goes on filling this same array. What was sent up
    // to the end, the log-out included, does not count.
    sent.length = 0;
    await run();
    await settle();
    await carryOn();
    // The name turns up in nonces, code ids and user fields; the two other words catch a change of
    // credentials that names nobody.
    expect(JSON.stringify(sent)).not.toMatch(/client_1|updatePassword|createCredential/);
  },
);
