import { accepted, fakeBackEnd, getPaths, refused } from '@kit/fakeBackEnd';
import { press } from '@kit/renderInModule';
import { setWindowWidth } from '@kit/setWindowWidth';
import { startPhone } from '@kit/startPhone';
import { TestApplication } from '@kit/TestApplication';
import { act, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { HashRouter } from 'react-router';
import { beforeAll, beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import type { StoreApi } from 'zustand';
import { useGlobalComponentsStore } from '@/modules/shared/dialogs/useGlobalComponentsStore';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { Envs, Market } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { registerTesterMocks } from '@/services/private-bank/testerMocks';
import { useTesterModeStore } from '@/services/private-bank/useTesterModeStore';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { deploymentSettings } from '@/services/settings';
import { DxaLoginModuleRoutes } from './DxaLoginModuleRoutes';
import { fetchPhonePages, pages } from './pages';
import { loginTesterAnswers } from './testerAnswers';

vi.mock('./start-up/DxaStartUpChecks', () => ({ DxaStartUpChecks: () => null }));

const STORES: readonly Pick<StoreApi<unknown>, 'getInitialState' | 'setState'>[] = [
  useAuthStatusStore,
  useDxaLoginStore,
  useTesterModeStore,
  useGlobalComponentsStore,
];
const TESTER = deploymentSettings.testerUserId;
const KEY = { e2eRsaExponent: '10001', e2eRsaModulus: 'c5'.repeat(128), securityNonce: 'n' };
/** Each client's session has a nonce of his own, and a risk or an age of his password. */
const CLIENTS: Record<string, object> = {
  client_1: { sessionNonce: 'one', tmxStatus: 'LOW' },
  client_2: { sessionNonce: 'two', tmxStatus: 'MEDIUM' },
  client_3: {
    sessionNonce: 'three',
    tmxStatus: 'LOW',
    showPwordResetWarning: true,
    daysRemToResetPword: '3',
  },
};

let phone: ReturnType<typeof startPhone>;
let sent: ReturnType<typeof fakeBackEnd>;
let held: { path: string; until: Promise<void> } | undefined;

/** Refuses every code. */
async function answer() {
  const { url = '', body = '{}' } = sent.at(-1) ?? {};
  if (held && url.includes(held.path)) {
    const { until } = held;
    held = undefined;
    await until;
  }
  if (url.includes('userNameCheck')) return refused('ERR_TMX_SEC_FAILED_FORGOT_PASSWORD');
  if (url.includes('validateOtp')) return refused('ERR_SEC_OTP_INVALID_TOKEN');
  if (url.includes('sendOtp')) return accepted({ otpId: 'o', keepSession: true, tmxValidation: true });
  if (url.includes('/init')) return accepted(KEY);
  if (url.includes('ssoResponse')) return accepted({ ...CLIENTS.client_2, userId: 'client_2' });
  return accepted(CLIENTS[JSON.parse(body).requestBody?.userId] ?? CLIENTS.client_1);
}

async function follow(link: string) {
  await act(async () => {
    window.location.hash = link;
    await new Promise((resolve) => setTimeout(resolve, 20));
  });
}

const wait = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));

async function sendPassword(userId: string, label = 'Username') {
  await userEvent.type(await screen.findByLabelText(label, { selector: 'input' }), userId);
  await userEvent.type(screen.getByLabelText('Password', { selector: 'input' }), 'Secretword12{Enter}');
}

const getOwner = () => ({
  isManager: useDxaLoginStore.getState().isRMUser,
  isTester: useTesterModeStore.getState().isTesterMode,
  hasTypedCode: useDxaLoginStore.getState().getCommonJourneyContext().otpValidated,
});
const CLIENT = { isManager: false, isTester: false, hasTypedCode: false };
const getStatus = () => useAuthStatusStore.getState().status;

beforeAll(
  () =>
    Promise.all([
      fetchPhonePages(),
      pages.OtpEntry.fetch(),
      pages.BiometricRegistration.fetch(),
      pages.Signup.fetch(),
      pages.ForgotPassword.fetch(),
      pages.ProcessResultPage.fetch(),
    ]),
  60_000,
);

beforeEach(async () => {
  for (const method of ['log', 'warn', 'error'] as const) vi.spyOn(console, method).mockReturnValue();
  phone = startPhone();
  for (const store of STORES) store.setState(store.getInitialState(), true);
  useConfigStore.getState().setEnv(Envs.SIT);
  useConfigStore.getState().setMarket(Market.SG);
  registerTesterMocks('login', loginTesterAnswers);
  held = undefined;
  sent = fakeBackEnd(...Array.from({ length: 60 }, () => answer));
  window.location.hash = '/login';
  await act(async () =>
    render(
      <HashRouter>
        <TestApplication>
          <DxaLoginModuleRoutes />
        </TestApplication>
      </HashRouter>,
    ),
  );
});

/** Holds the next answer to that path, or of that part of the phone, back until the result is called. */
function hold(step: string, value?: unknown) {
  let release = () => {};
  const until = new Promise<void>((resolve) => {
    release = resolve;
  });
  if (step.startsWith('/')) held = { path: step, until };
  else {
    phone.answers[step] = until.then(() => value);
  }
  return () => {
    delete phone.answers[step];
    return act(async () => {
      release();
      await new Promise((resolve) => setTimeout(resolve, 50));
    });
  };
}

const PROFILE = { sessionId: 'p' };

async function register(userId: string) {
  await follow('/bio-register');
  await userEvent.click(await screen.findByRole('checkbox'));
  await sendPassword(userId);
}

it.each<[string, string, unknown, () => Promise<unknown>]>([
  ['tester at his device profile', 'TmxSDK.profile', PROFILE, () => sendPassword(TESTER)],
  ['tester at his key', '/initE2E', undefined, () => sendPassword(TESTER)],
  ['client at his answer', '/login', undefined, () => sendPassword('client_1')],
  ['client on his way from another site', '/ssoResponse', undefined, () => follow('/ssoLogin')],
  ['tester who registers his face', 'TmxSDK.profile', PROFILE, () => register(TESTER)],
  [
    'manager at his key',
    '/initRME2E',
    undefined,
    () => follow('/login/rm').then(() => sendPassword('1234567', 'Bank ID')),
  ],
  [
    'manager whom the directory has signed in',
    'TmxSDK.profile',
    PROFILE,
    () => follow('/login/rm?uid=1234567'),
  ],
  [
    'phone that looks for its owner',
    'biometric.loadInfo',
    { userId: 'owner_1', deviceIdentifier: 'd', registerStatus: true },
    () => follow('/pre-login').then(() => press('Login')),
  ],
])('a log-in that was given up changes nothing in the next: %s', async (_, step, value, begin) => {
  const release = hold(step, value);
  await begin();
  await wait();
  delete phone.answers[step];
  await follow('/login?again=1');
  await sendPassword('client_2');
  await screen.findByRole('textbox', { name: /1\/6/ });

  await release();
  expect(window.location.hash).toBe('#/otp-entry');
  expect(screen.queryByRole('dialog')).toBeNull();
  expect([getStatus(), getOwner()]).toEqual([AuthStatus.PASSWORD_VERIFIED, CLIENT]);
  await userEvent.click(screen.getByRole('textbox', { name: /1\/6/ }));
  await userEvent.keyboard('000000');
  await screen.findByText('Please make sure the OTP is correct');
  expect(getPaths(sent).at(-1)).toContain('validateOtp');
  expect(getStatus()).toBe(AuthStatus.PASSWORD_VERIFIED);
});

it('the button of an earlier journey’s dialog does not end a session that has begun since', async () => {
  useDxaLoginStore
    .getState()
    .setForgotPasswordContext({ autoSubmit: true, username: 'unsafe', cif: '118091', investment: 'HK' });
  await follow('/forget-password');
  await screen.findByRole('dialog');
  await follow('/ssoLogin');
  await screen.findByRole('textbox', { name: /1\/6/ });
  await press('OK');
  expect(getStatus()).toBe(AuthStatus.PASSWORD_VERIFIED);
});

it.each<[string, () => unknown, object[]]>([
  ['the managers’ log-in', () => follow('/login/rm'), []],
  ['the same in capitals', () => follow('/LOGIN/RM'), []],
  ['the same behind a second "#"', () => follow('/login#/login/rm'), []],
  ['the same in a query', () => follow('/login?to=/login/rm'), []],
  ['the first page', () => follow('/pre-login'), []],
  ['the registration of a face', () => follow('/bio-register'), []],
  ['no page, but a wider window', () => setWindowWidth(1280), [CLIENT]],
])('a client who is still asked something is let in as himself or not at all: %s', async (_, meet, letIn) => {
  await sendPassword('client_3');
  await screen.findByRole('button', { name: 'Later' });
  await meet();
  const owners: object[] = [];
  onTestFinished(
    useAuthStatusStore.subscribe(
      ({ status }) => status === AuthStatus.MFA_VERIFIED && owners.push(getOwner()),
    ),
  );
  await press('Later');
  expect(owners).toEqual(letIn);
});

it.each([
  ['a client', 'client_2', CLIENT],
  ['a tester', TESTER, { ...CLIENT, isTester: true }],
])('%s stays what he is until his session ends', async (_, userId, owner) => {
  await sendPassword(userId);
  await waitFor(() => expect(getStatus()).not.toBe(AuthStatus.UNAUTHENTICATED));
  act(() => {
    useDxaLoginStore.getState().setIsRMUser(true);
    useTesterModeStore.getState().setTesterMode(!owner.isTester);
  });
  expect(getOwner()).toEqual(owner);
});

it.each([
  ['a refusal', () => sendPassword('1234567', 'Bank ID').then(() => press('OK'))],
  ['the registration of his face', () => follow('/process-result').then(() => press('Login'))],
  ['his log-out', () => follow('/logout').then(() => press('Login again'))],
])('a manager who came by a link finds his own form again after %s', async (_, leave) => {
  await follow('/login/rm');
  await leave();
  expect(await screen.findByLabelText('Bank ID')).toBeTruthy();
});

it('asks a client who comes after a manager or a tester for what is his own', async () => {
  await follow('/login/rm');
  expect(await screen.findByLabelText('Bank ID')).toBeTruthy();
  await follow('/login');
  expect(await screen.findByLabelText('Username')).toBeTruthy();

  await register(TESTER);
  await press('Cancel');
  sent.length = 0;
  await sendPassword('client_1');
  expect(getPaths(sent)).toEqual([
    expect.stringContaining('/security/initE2E'),
    expect.stringContaining('/security/login'),
  ]);

  await follow('/login');
  await register(TESTER);
  await press('Cancel');
  expect(getOwner().isTester).toBe(true);
  await follow('/signup');
  expect(getOwner().isTester).toBe(false);
});
