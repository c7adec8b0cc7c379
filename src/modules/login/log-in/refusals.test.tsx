import { accepted, fakeBackEnd, refused } from '@kit/fakeBackEnd';
import { renderInLogin } from '@kit/renderInLogin';
import { press } from '@kit/renderInModule';
import { act, screen } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { installHost } from '@/platform/installHost';
import { useDxaRequestHeaderStore } from '@/services/private-bank/useDxaRequestHeaderStore';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import type { DxaClientLoginRequest, DxaManagerLoginRequest, DxaRegistrationLoginRequest } from '../api';
import { useDxaBiometricLoginStore } from '../stores/useDxaBiometricLoginStore';
import { useDxaLoginErrors } from './useDxaLoginErrors';
import { useDxaManualLogin } from './useDxaManualLogin';
import { useDxaRegistrationLogin } from './useDxaRegistrationLogin';
import { useDxaRmLogin } from './useDxaRmLogin';

const request = {
  newUI: true,
  securityNonce: 'n',
  tmxSessionId: '-',
  userId: 'u',
  password: 'cipher',
} as const;
const clientRequest: DxaClientLoginRequest = { ...request, userType: 'CUSTOMER', deviceId: 'd' };
const managerRequest: DxaManagerLoginRequest = { ...request, userType: 'RM' };
const registration: DxaRegistrationLoginRequest = { ...clientRequest, registrationFlag: true };

const useLogins = () => {
  const { executeManualLogin } = useDxaManualLogin({});
  const { executeRMLogin } = useDxaRmLogin({});
  const { executeRegistrationBiometricLogin } = useDxaRegistrationLogin({});
  return {
    ...useDxaLoginErrors(),
    client: () => executeManualLogin(clientRequest),
    manager: () => executeRMLogin(managerRequest),
    registration: () => executeRegistrationBiometricLogin(registration),
  };
};

type Road = 'client' | 'manager' | 'registration';

async function refuse(road: Road, answer: Parameters<typeof fakeBackEnd>[number]) {
  fakeBackEnd(answer ?? '');
  const page = renderInLogin(useLogins);
  await act(() => expect(page.current.app[road]()).rejects.toBeDefined());
  const buttons = screen.getAllByRole('button').map(({ textContent }) => textContent);
  return { page, text: screen.getByRole('dialog').textContent, buttons };
}

const USER_NAME = 'You may have entered an incorrect Username or Password.';
const BANK_ID = 'You may have entered an incorrect Bank ID or Password.';
const LOCKED = 'Your account is locked due to multiple unsuccessful login attempts.';
const GENERAL = 'Your instruction could not be processed at this time.';
const SECURITY = 'Login failed due to security reason.';
const NO_ACCESS = 'Your credentials have not been activated.';
const OK = ['OK'];
const RESET = ['Reset Password?', 'Maybe later'];

beforeEach(() => {
  vi.spyOn(console, 'error').mockReturnValue();
});

afterEach(() => {
  for (const name of ['zvBridge', 'device', 'zvEventBus', 'appInfo', 'hostControls']) {
    Reflect.deleteProperty(window, name);
  }
});

it.each<[Road, string | undefined, string, string[]]>([
  ['client', 'ERR_QBT_LOGIN_ATTEMPT_FAILED', USER_NAME, OK],
  ['client', 'ERR_QBT_LOGIN_INVALID_USER_ID', USER_NAME, OK],
  ['client', 'ERR_QBT_LOGIN_ACCOUNT_LOCKED', LOCKED, RESET],
  ['client', 'ERR_QBT_LOGIN_USE_PSID', BANK_ID, OK],
  ['client', 'ERR_QBT_RM_LOGIN_ATTEMPT_FAILED', BANK_ID, OK],
  ['client', 'ERR_SEC_INVALID_USER_CONTEXT', SECURITY, OK],
  ['client', 'ERR_SEC_LOGIN_FAILED', GENERAL, RESET],
  ['client', 'E_UNKNOWN', GENERAL, OK],
  ['client', undefined, GENERAL, OK],
  ['manager', 'ERR_QBT_LOGIN_INVALID_USER_ID', BANK_ID, OK],
  ['manager', 'ERR_QBT_LOGIN_ACCOUNT_LOCKED', LOCKED, RESET],
  ['manager', 'ERR_QBT_RM_PSID_NO_DXO_ACCESS', NO_ACCESS, OK],
  ['manager', 'ERR_QBT_RM_LOGIN_ATTEMPT_FAILED', GENERAL, OK],
  ['registration', 'ERR_QBT_LOGIN_ATTEMPT_FAILED', USER_NAME, OK],
  ['registration', 'ERR_QBT_LOGIN_ACCOUNT_LOCKED', LOCKED, RESET],
  [
    'registration',
    'ERR_SEC_MAX_DEVICE_COUNT_TOUCH_ID',
    'disable Face ID on a previously registered device',
    OK,
  ],
  ['registration', 'E_UNKNOWN', GENERAL, OK],
])('tells a %s refused with %s: %s', async (road, code, text, buttons) => {
  const dialog = await refuse(road, refused(code));
  expect(dialog.text).toContain(text);
  expect(dialog.buttons).toEqual(buttons);
});

describe('the way on', () => {
  it('leads to a new password', async () => {
    const { page } = await refuse('client', refused('ERR_QBT_LOGIN_ACCOUNT_LOCKED'));
    await press('Reset Password?');
    expect(page.current.path).toBe('/forget-password');
  });

  it.each([
    ['leaves a browser where it is', () => {}, '/start'],
    ['leads the phone app to its first page', () => void installHost('android'), '/pre-login'],
  ])('"Maybe later" %s', async (_, prepare, path) => {
    prepare();
    const { page } = await refuse('client', refused('ERR_QBT_LOGIN_ACCOUNT_LOCKED'));
    await press('Maybe later');
    expect(page.current.path).toBe(path);
  });

  it('opens only links that may be opened', async () => {
    const open = vi.spyOn(window, 'open').mockReturnValue(null);
    vi.spyOn(console, 'warn').mockReturnValue();
    const page = renderInLogin(useLogins);
    const links = '<a href="https://bank.example/help">help</a> <a href="blob:https://x.example/1">trap</a>';
    act(() => page.current.app.showLoginError(undefined, links, ''));
    await screen.findByText('help');
    for (const name of ['help', 'trap']) act(() => screen.getByText(name).click());
    expect(open.mock.calls).toEqual([['https://bank.example/help', '_blank']]);
  });
});

describe('the log-in that registers a phone', () => {
  const ANSWER = { sessionNonce: 'session', deviceToken: 'token' };

  it('keeps the device token and opens no session', async () => {
    fakeBackEnd(accepted(ANSWER));
    const page = renderInLogin(useLogins);
    await act(async () => void (await page.current.app.registration()));
    expect(useDxaBiometricLoginStore.getState()).toMatchObject({
      userId: 'u',
      deviceId: 'd',
      deviceToken: 'token',
    });
    expect(useDxaRequestHeaderStore.getState().getSessionNonce()).toBe('session');
    expect(useAuthStatusStore.getState().getAuthStatus()).toBe(AuthStatus.UNAUTHENTICATED);
  });

  it.each(['sessionNonce', 'deviceToken'])('stores nothing of an answer without %s', async (missing) => {
    const { text } = await refuse('registration', accepted({ ...ANSWER, [missing]: '' }));
    expect(text).toContain(USER_NAME);
    expect(useDxaBiometricLoginStore.getState().deviceToken).toBeUndefined();
    expect(useDxaRequestHeaderStore.getState().getSessionNonce()).toBe('');
    expect(useDxaLoginStore.getState().moxtraAccessToken).toBe('');
  });
});
