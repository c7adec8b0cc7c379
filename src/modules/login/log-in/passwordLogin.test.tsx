import { generateKeyPairSync } from 'node:crypto';
import { decryptPkcs1 } from '@kit/decryptPkcs1';
import { accepted, fakeBackEnd, refused } from '@kit/fakeBackEnd';
import { renderInLogin } from '@kit/renderInLogin';
import { press } from '@kit/renderInModule';
import { act, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { useFormLegacy } from '@/design-system/legacy-form/useFormLegacy';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { installHost } from '@/platform/installHost';
import type { ConfigSection } from '@/services/environment/configEntry';
import { registerTesterMocks } from '@/services/private-bank/testerMocks';
import { useDxaRequestHeaderStore } from '@/services/private-bank/useDxaRequestHeaderStore';
import { useTesterModeStore } from '@/services/private-bank/useTesterModeStore';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { useLegacyContextStore } from '@/services/session/useLegacyContext';
import { useRestRequestHeaderStore } from '@/services/session/useRestRequestHeaderStore';
import { useUserContextStore } from '@/services/session/useUserContext';
import { loginTesterAnswers } from '../testerAnswers';
import { useDxaInitLogin } from './useDxaInitLogin';
import { useDxaLoginParams } from './useDxaLoginParams';
import { useDxaManualLogin } from './useDxaManualLogin';
import { useDxaUserInfo } from './useDxaUserInfo';
import { usePostPasswordFlow } from './usePostPasswordFlow';

const { privateKey, publicKey } = generateKeyPairSync('rsa', { modulusLength: 1024 });
const modulus = Buffer.from(publicKey.export({ format: 'jwk' }).n ?? '', 'base64url').toString('hex');

const KEY = accepted({ e2eRsaExponent: '10001', e2eRsaModulus: modulus, securityNonce: 'once-' });
const LOGIN = { sessionNonce: 'session', tmxStatus: 'LOW', lastLoginTime: '2025-03-07T10:03:00Z' };
const TOKENS = { 'csl-access-token': 'bearer', 'csl-refresh-token': 'refresh', 'kopa-cookie': 'cookie' };
const COUNT = accepted({ notificationCount: 3 });
const OTP = accepted({ otpId: 'otp-1', keepSession: false, tmxValidation: true });

const resetAttempt = vi.fn();

/** The road of the log-in page. */
function usePasswordLogin() {
  const [loginForm] = useFormLegacy({ userId: 'client_1', password: 'Secret-word1' });
  const { executeInitLogin } = useDxaInitLogin({ loginForm });
  const { getManualLoginParams } = useDxaLoginParams({ loginForm });
  const { executeManualLogin } = useDxaManualLogin({ loginForm });
  const { runPostPasswordFlow } = usePostPasswordFlow({ loginForm, setLoading: () => {}, resetAttempt });
  return {
    loginForm,
    ...useDxaUserInfo(),
    logIn: async () => {
      await executeInitLogin();
      await runPostPasswordFlow(
        await executeManualLogin(await getManualLoginParams('', loginForm.getFieldsValue())),
      );
    },
  };
}

async function logIn(steps: Parameters<typeof fakeBackEnd>, config?: ConfigSection, prepare = () => {}) {
  const sent = fakeBackEnd(...steps);
  const page = renderInLogin(usePasswordLogin, config);
  prepare();
  let failure: unknown;
  await act(() =>
    page.current.app.logIn().catch((error: unknown) => {
      failure = error;
    }),
  );
  const paths = sent.map(({ url }) => url.replace(/\?.*$/, ''));
  const body = (index: number) => JSON.parse(sent[index]?.body ?? '{}').requestBody;
  return { page, paths, body, failure };
}

const getStatus = () => useAuthStatusStore.getState().getAuthStatus();
const getSessionNonce = () => useDxaRequestHeaderStore.getState().getSessionNonce();

beforeEach(() => {
  localStorage.clear();
  window.location.hash = '';
  resetAttempt.mockClear();
  vi.spyOn(console, 'error').mockReturnValue();
});

afterEach(() => {
  for (const name of ['zvBridge', 'device', 'zvEventBus', 'appInfo', 'hostControls']) {
    Reflect.deleteProperty(window, name);
  }
});

it('leads a client to the landing page; the session is stored before its status tells of it', async () => {
  const noncesAtStart: string[] = [];
  const stop = useAuthStatusStore.subscribe(({ status }) => {
    if (status === AuthStatus.PASSWORD_VERIFIED) noncesAtStart.push(getSessionNonce());
  });
  const { page, paths, body } = await logIn(
    [KEY, accepted({ ...LOGIN, enableEquityTrade: true, accessToken: 'chat' }, TOKENS), COUNT],
    undefined,
    () => useRestRequestHeaderStore.getState().updateRestRequestHeader({ Authorization: 'Bearer earlier' }),
  );
  stop();

  expect(paths).toEqual([
    '/exp/security/initE2E',
    '/exp/security/login',
    '/exp/notification/notificationUnreadCount',
  ]);
  const { password, ...request } = body(1);
  expect(decryptPkcs1(privateKey, password)).toBe('once-Secret-word1');
  expect(request).toEqual({
    newUI: true,
    securityNonce: 'once-',
    tmxSessionId: '-',
    userId: 'client_1',
    userType: 'CUSTOMER',
    deviceId: '',
  });
  expect(noncesAtStart).toEqual(['session']);
  expect(page.current.path).toBe('/landing/holdings');
  expect(getStatus()).toBe(AuthStatus.MFA_VERIFIED);
  expect(useLegacyContextStore.getState().context).toMatchObject({ ...LOGIN, typeOfAuth: 'PASS' });
  expect(useUserContextStore.getState().commonContext).toEqual({
    userId: 'client_1',
    accessToken: 'bearer',
    refreshToken: 'refresh',
  });
  expect(useRestRequestHeaderStore.getState().restRequestHeader).toMatchObject({
    Authorization: 'Bearer bearer',
    'kopa-cookie': 'cookie',
  });
  expect(useDxaLoginStore.getState()).toMatchObject({
    moxtraAccessToken: 'chat',
    unreadNotificationCount: { notificationCount: 3 },
    passwordExpiryInfo: undefined,
    commonJourneyContext: { otpValidated: false, enableEquityTrade: true, postHighlightsFlag: false },
  });
});

it('does not let an earlier bearer token speak for the client', async () => {
  await logIn([KEY, accepted(LOGIN), COUNT], undefined, () =>
    useRestRequestHeaderStore.getState().updateRestRequestHeader({ Authorization: 'Bearer earlier' }),
  );
  expect(useRestRequestHeaderStore.getState().restRequestHeader.Authorization).toBeUndefined();
});

describe('after the password', () => {
  const EXPIRED = { showPwordResetWarning: true, daysRemToResetPword: '0' };

  it('a medium risk demands a code, before anything is said of the password', async () => {
    const { page, body } = await logIn([KEY, accepted({ ...LOGIN, ...EXPIRED, tmxStatus: 'medium' }), OTP]);
    expect(body(2)).toEqual({ otpType: 'SN', serviceId: 'sendOtp' });
    expect(page.current.path).toBe('/otp-entry');
    expect(getStatus()).toBe(AuthStatus.PASSWORD_VERIFIED);
    expect(screen.queryByRole('dialog')).toBeNull();
    expect(useDxaLoginStore.getState().passwordExpiryInfo).toMatchObject({ ...EXPIRED, userId: 'client_1' });
  });

  it('a code that can not be sent ends the attempt', async () => {
    const { page } = await logIn([KEY, accepted({ ...LOGIN, tmxStatus: 'MEDIUM' }), refused('E1')]);
    expect(page.current.path).toBe('/start');
    expect(getStatus()).toBe(AuthStatus.UNAUTHENTICATED);
    expect(useDxaLoginStore.getState().passwordExpiryInfo).toBeUndefined();
    expect(resetAttempt).toHaveBeenCalledOnce();
  });

  it('a high risk ends the log-in', async () => {
    const { page, paths } = await logIn([KEY, accepted({ ...LOGIN, tmxStatus: 'HIGH' })]);
    expect(paths).toHaveLength(2);
    expect(getStatus()).toBe(AuthStatus.UNAUTHENTICATED);
    // What the page still asks would run into the time-out of a session that nobody keeps.
    expect(getSessionNonce()).toBe('');
    expect(screen.getByText('Login failed due to security reason.')).toBeTruthy();
    await press('OK');
    expect(page.current.path).toBe('/login');
  });

  it('an expired password must be changed, by the client who logged in', async () => {
    const { page, paths, body } = await logIn([
      KEY,
      accepted({ ...LOGIN, ...EXPIRED, invCntrNm: 'SN' }),
      accepted(),
      OTP,
    ]);
    expect(screen.getByText('Your password has expired.')).toBeTruthy();
    expect(getStatus()).toBe(AuthStatus.PASSWORD_VERIFIED);

    await press('Change password now');
    await waitFor(() => expect(page.current.path).toBe('/otp-entry'));
    expect(paths).toHaveLength(2);
    expect(body(2)).toEqual({
      userId: 'client_1',
      userType: 'CUSTOMER',
      cifNumber: '',
      invCntrNm: 'SN',
      tmxSessionId: '',
    });
    expect(body(3)).toEqual({ otpType: 'RG', serviceId: 'FORGOT_PASSWORD' });
  });

  it('a warning without a day count keeps nobody out', async () => {
    const { page } = await logIn([KEY, accepted({ ...LOGIN, showPwordResetWarning: true }), COUNT]);
    expect(screen.queryByRole('dialog')).toBeNull();
    expect(page.current.path).toBe('/landing/holdings');
  });

  it('a session that has run out by the last call ends on the log-out page', async () => {
    const { page } = await logIn([KEY, accepted(LOGIN), refused('ERR_SEC_SESSION_TIMEOUT')]);
    expect(window.location.hash).toBe('#/logout?type=sessionInvalid');
    expect(page.current.path).toBe('/start');
    expect(getStatus()).toBe(AuthStatus.PASSWORD_VERIFIED);
  });

  it('a password that expires soon can wait, but not longer than the session', async () => {
    const answers = [KEY, accepted({ ...LOGIN, showPwordResetWarning: true, daysRemToResetPword: '1' })];
    const { page } = await logIn(answers);
    expect(screen.getByText('Your password will expire in 1 day.')).toBeTruthy();
    await press('Later');
    expect(page.current.path).toBe('/landing/holdings');
    expect(getStatus()).toBe(AuthStatus.MFA_VERIFIED);
  });

  it('a dialog that outlives the session lets nobody in', async () => {
    const { page } = await logIn([
      KEY,
      accepted({ ...LOGIN, showPwordResetWarning: true, daysRemToResetPword: '7' }),
    ]);
    act(() => useAuthStatusStore.getState().resetAuthStatus());
    // The next log-in may still wait for its code.
    act(() => useAuthStatusStore.getState().setAuthStatus(AuthStatus.PASSWORD_VERIFIED));
    await press('Later');
    expect(page.current.path).toBe('/start');
    expect(getStatus()).toBe(AuthStatus.PASSWORD_VERIFIED);
  });
});

describe('nothing is stored or sent', () => {
  const ATTEMPT_FAILED = 'You may have entered an incorrect Username or Password.';
  const GENERAL = 'Your instruction could not be processed at this time.';
  const noUser = { userId: '', password: 'Secret-word1' };

  it.each<[string, Parameters<typeof fakeBackEnd>, string, ConfigSection?]>([
    ['of an answer without session nonce', [KEY, accepted({ accessToken: 'chat' })], ATTEMPT_FAILED],
    ['of an answer without body', [KEY, { body: { responseHeader: { status: 1 } } }], ATTEMPT_FAILED],
    ['when the attempt can not begin', [refused('E1')], GENERAL],
    ['when there is no key for the password', [accepted()], GENERAL],
    ['when the encryption component is missing', [KEY], GENERAL, { enableWcEncryption: { value: 'Y' } }],
    ['when the secure keyboard fails', [KEY], GENERAL, { enableSecurityKeyboard: { value: 'Y' } }],
    ['when the connection is lost', [KEY, 'ERR_NETWORK'], 'internet'],
  ])('%s', async (_, steps, title, config) => {
    const { page, paths, failure } = await logIn(steps, config);
    expect(failure).toBeDefined();
    expect(paths).toHaveLength(title === GENERAL ? 1 : 2);
    expect(screen.getByRole('dialog').textContent?.toLowerCase()).toContain(title.toLowerCase());
    expect(getStatus()).toBe(AuthStatus.UNAUTHENTICATED);
    expect(getSessionNonce()).toBe('');
    expect(useDxaLoginStore.getState().moxtraAccessToken).toBe('');
    await press('OK');
    expect(screen.queryByRole('dialog')).toBeNull();
    expect(page.current.path).toBe(title === 'internet' ? '/start' : '/login');
  });

  it('for a log-in without a user', async () => {
    fakeBackEnd(KEY);
    const page = renderInLogin(usePasswordLogin);
    page.current.app.loginForm.resetFields();
    page.current.app.loginForm.setFieldsValue(noUser);
    await act(() => expect(page.current.app.logIn()).rejects.toThrow('USER_ID_MISSING'));
    expect(screen.getByText(GENERAL)).toBeTruthy();
  });
});

it('answers the tester from his table, and whoever logs in next from the back end', async () => {
  registerTesterMocks('login', loginTesterAnswers);
  const { page, paths } = await logIn([KEY], { testerUsername: { value: 'client_1' } });
  expect(paths).toEqual(['/exp/security/initE2E']);
  expect(page.current.path).toBe('/landing/holdings');
  expect(useDxaLoginStore.getState().unreadNotificationCount).toEqual({ notificationCount: 10 });

  const next = await logIn([accepted(LOGIN), COUNT], undefined, () =>
    useTesterModeStore.getState().setTesterMode(true),
  );
  expect(next.paths).toEqual(['/exp/security/login', '/exp/notification/notificationUnreadCount']);
});

describe('a remembered client', () => {
  const REMEMBER = {
    enableRememberMe: { value: 'Y' },
    enableSaveCustomerMessageType: { value: 'maskedUserID' },
  };
  const steps = () => [KEY, accepted(LOGIN), COUNT];

  it('is greeted and logs in by the id that the phone keeps', async () => {
    const host = installHost('ios');
    const { page } = await logIn(steps(), REMEMBER);
    await waitFor(async () => expect(await page.current.app.getWelcomeMessage()).toBe('clie****'));
    expect(useDxaLoginStore.getState().returningCustomer).toBe(true);

    const returning = () => {
      useDxaLoginStore.getState().setReturningCustomer();
      host.answers['securityStorage.get'] = 'client_of_the_phone';
    };
    const { body } = await logIn(steps(), REMEMBER, returning);
    expect(body(1).userId).toBe('client_of_the_phone');
  });

  it.each([
    ['in a browser, which has no safe place for the id', () => {}],
    [
      'when the phone refuses the id',
      () => {
        installHost('ios').rejections['securityStorage.set'] = 'full';
      },
    ],
  ])('is nobody %s', async (_, prepare) => {
    prepare();
    await logIn(steps(), REMEMBER);
    expect({ ...localStorage }).toEqual({});
  });

  it('is forgotten when his id can not be read: he types it again', async () => {
    localStorage.setItem('returning-customer', 'Y');
    const { page, paths } = await logIn([KEY], REMEMBER, () =>
      useDxaLoginStore.getState().setReturningCustomer(),
    );
    expect(paths).toHaveLength(1);
    expect(page.current.path).toBe('/login');
    expect(useDxaLoginStore.getState().returningCustomer).toBe(false);
    expect(screen.getByRole('dialog')).toBeTruthy();
  });
});
