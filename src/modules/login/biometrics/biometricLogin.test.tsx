import { accepted, fakeBackEnd, refused } from '@kit/fakeBackEnd';
import { renderInLogin } from '@kit/renderInLogin';
import { press } from '@kit/renderInModule';
import { readPhoneBiometrics } from '@kit/startPhone';
import { act, screen } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { useDxaBiometricStatus } from '@/modules/shared/biometrics/useDxaBiometricStatus';
import type { HostControls } from '@/platform/hostControls';
import { installHost } from '@/platform/installHost';
import { BiometricInfoType } from '@/services/bridge/records';
import { useDxaRequestHeaderStore } from '@/services/private-bank/useDxaRequestHeaderStore';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { deploymentSettings } from '@/services/settings';
import type { DxaBiometricLoginParams } from '../api';
import { useDxaAccessSeedStore } from '../stores/useDxaAccessSeedStore';
import { useDxaBiometricDisable } from './useDxaBiometricDisable';
import { useDxaBiometricLogin } from './useDxaBiometricLogin';
import { useDxaBiometricToken } from './useDxaBiometricToken';

const PARAMS: DxaBiometricLoginParams = {
  userType: 'CUSTOMER',
  securityNonce: 'once',
  tmxSessionId: 'profile',
  newUI: true,
};
const REGISTERED = { userId: 'client_1', deviceIdentifier: 'device-1', registerStatus: true };
const SESSION = { sessionNonce: 'session', tmxStatus: 'LOW' };
const USER_NAME = 'You may have entered an incorrect Username or Password.';

const useBiometrics = () => ({
  ...useDxaBiometricStatus(),
  ...useDxaBiometricToken(),
  ...useDxaBiometricDisable(),
  ...useDxaBiometricLogin(),
});

let host: HostControls;
let page: ReturnType<typeof renderInLogin<ReturnType<typeof useBiometrics>>>;

/** What the phone keeps between two starts of the app. */
const getToken = () => page.current.app.load();

/** Logs in and presses "OK" in the dialogs that hold the log-in up. */
async function logIn(steps: Parameters<typeof fakeBackEnd>, title?: string) {
  const sent = fakeBackEnd(...steps);
  const login = page.current.app.login(PARAMS);
  if (title) {
    expect((await screen.findByRole('dialog')).textContent).toContain(title);
    await press(screen.queryByRole('button', { name: 'OK' }) ? 'OK' : 'Ok');
  }
  await act(async () => void (await login));
  return {
    answer: (await login)?.data.data.responseBody,
    calls: sent.map(({ url, body }) => [url.replace(/\?.*$/, ''), JSON.parse(body ?? '{}').requestBody]),
  };
}

beforeEach(async () => {
  localStorage.clear();
  host = installHost('ios');
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue();
  page = renderInLogin(useBiometrics);
  localStorage.setItem('phone-host:biometric.info', JSON.stringify(REGISTERED));
  useDxaAccessSeedStore.getState().setAccessSeed('host-access-seed');
  await page.current.app.save('token-1');
  host.calls.length = 0;
});

afterEach(() => {
  for (const name of ['zvBridge', 'device', 'zvEventBus', 'appInfo', 'hostControls']) {
    Reflect.deleteProperty(window, name);
  }
});

describe('a registered phone', () => {
  it('logs in with its token and keeps the one that follows', async () => {
    const { answer, calls } = await logIn([accepted({ ...SESSION, deviceToken: 'token-2' })]);
    expect(calls).toEqual([
      [
        '/exp/security/login',
        { ...PARAMS, userId: 'client_1', deviceId: 'device-1', password: null, deviceToken: 'token-1' },
      ],
    ]);
    expect(answer).toMatchObject(SESSION);
    expect(useAuthStatusStore.getState().status).toBe(AuthStatus.PASSWORD_VERIFIED);
    expect(useDxaRequestHeaderStore.getState().getSessionNonce()).toBe('session');
    expect(useDxaAccessSeedStore.getState().accessSeed).toBeUndefined();
    expect(await getToken()).toBe('token-2');
  });

  it('is logged in also when it cannot keep the new token', async () => {
    host.rejections['biometric.saveLoginToken'] = 'full';
    const { answer } = await logIn([accepted({ ...SESSION, deviceToken: 'token-2' })]);
    expect(answer).toMatchObject(SESSION);
    expect(await getToken()).toBe('token-1');
  });

  it.each<[string, () => void, string]>([
    ['is cancelled', () => Object.assign(host, { biometric: 'cancel' }), 'Face ID failed'],
    ['fails', () => Object.assign(host, { biometric: 'fail' }), 'Your Face ID verification failed'],
    [
      'gives a seed that does not fit',
      () => Object.assign(host.answers, { 'biometric.getAccessSeed': 'other' }),
      'Your instruction could not be processed',
    ],
  ])('sends nothing when its prompt %s', async (_, prepare, title) => {
    prepare();
    const { answer, calls } = await logIn([], title);
    expect(answer).toBeUndefined();
    expect(calls).toEqual([]);
    expect(readPhoneBiometrics('info')).toEqual(REGISTERED);
    expect(useDxaAccessSeedStore.getState().accessSeed).toBeUndefined();
  });

  it.each<[string, Parameters<typeof fakeBackEnd>[0], string]>([
    ['a lost connection', 'ERR_NETWORK', 'internet'],
    ['a locked account', refused('ERR_QBT_LOGIN_ACCOUNT_LOCKED'), 'Your account is locked'],
    ['too many devices', refused('ERR_SEC_MAX_DEVICE_COUNT_TOUCH_ID'), USER_NAME],
    ['an answer without session', accepted({ deviceToken: 'token-2' }), USER_NAME],
  ])('stays registered after %s, and the client is told', async (_, step, title) => {
    const { answer, calls } = await logIn([step]);
    expect(answer).toBeUndefined();
    expect(calls).toHaveLength(1);
    expect(screen.getByRole('dialog').textContent).toContain(title);
    expect(useAuthStatusStore.getState().status).toBe(AuthStatus.UNAUTHENTICATED);
    expect(await getToken()).toBe('token-1');
  });

  it('leaves the client to his password without a word when only that will do', async () => {
    expect((await logIn([refused('ERR_SEC_INVALID_CREDENTIALS')])).answer).toBeUndefined();
    expect(screen.queryByRole('dialog')).toBeNull();
  });

  it.each<[string, Parameters<typeof fakeBackEnd>, () => void, string, boolean]>([
    [
      'the back end has seen a change',
      [refused('ERR_SEC_TOUCHID_CHANGE_DETECTED'), accepted()],
      () => {},
      'Password change is detected.',
      false,
    ],
    [
      'another face was enrolled',
      [accepted()],
      () => Object.assign(host.rejections, { 'biometric.getAccessSeed': 'enrollmentChange' }),
      'Face ID change is detected.',
      true,
    ],
    [
      'the back end does not hear of the end',
      [refused('ERR_SEC_PASSWORD_CHANGE_DETECTED'), refused('E1')],
      () => {},
      'Password change is detected.',
      false,
    ],
  ])('is registered no longer when %s', async (_, steps, prepare, title, isHeldUp) => {
    prepare();
    const { calls } = await logIn(steps, isHeldUp ? title : undefined);
    if (!isHeldUp) expect(screen.getByRole('dialog').textContent).toContain(title);
    expect(calls.at(-1)).toEqual(['/exp/security/deactivateTouchId', { deviceId: 'device-1' }]);
    expect([readPhoneBiometrics('info'), readPhoneBiometrics('token')]).toEqual([null, null]);
  });
});

describe('switching off', () => {
  it('clears what it can, tells the back end, and does not call it done', async () => {
    const sent = fakeBackEnd(accepted());
    host.rejections['biometric.clearInfo'] = 'E1';
    const { app } = page.current;
    await act(() => expect(app.disable({ deviceId: 'device-1' })).rejects.toBe('disableFail'));
    expect(sent).toHaveLength(1);
    expect([readPhoneBiometrics('info'), readPhoneBiometrics('token')]).toEqual([REGISTERED, null]);
  });
});

describe('a phone that the earlier app has registered', () => {
  const { earlierAppKeys } = deploymentSettings;
  const isClosed = () => host.calls.some(({ method }) => method === 'clearLegacyInfo');

  beforeEach(() => {
    localStorage.clear();
    deploymentSettings.earlierAppKeys = {
      ...earlierAppKeys,
      userId: { key: 'test-user-id-key-020', iv: 'test-user-iv-016' },
    };
    host.answers['biometric.loadLegacyInfo'] = {
      registerStatus: true,
      registeredUserId: 'xJz6vbDlF0oLahroBgBEHog==yz',
      deviceIdentifier: 'device-0',
    };
    host.answers['biometric.loadLegacyAuthenticationInfo'] = {
      type: BiometricInfoType.TOKEN,
      accessSeed: 'host-access-seed',
      token: 'token-0',
    };
  });

  afterEach(() => {
    deploymentSettings.earlierAppKeys = earlierAppKeys;
  });

  it.each([
    ['that the log-in gave', 'token-2', 'token-2'],
    ['that it had', '', 'token-0'],
  ])('is taken over with the token %s', async (_, deviceToken, kept) => {
    const { answer, calls } = await logIn([accepted({ ...SESSION, deviceToken })]);
    const user = { userId: 'JohnDough90', deviceId: 'device-0' };
    expect(calls[0]?.[1]).toMatchObject({ ...user, deviceToken: 'token-0', password: null });
    expect(answer).toMatchObject(SESSION);
    expect(readPhoneBiometrics('info')).toEqual({
      userId: 'JohnDough90',
      deviceIdentifier: 'device-0',
      registerStatus: true,
    });
    expect(isClosed()).toBe(true);
    expect(await getToken()).toBe(kept);
  });

  it.each<[string, Parameters<typeof fakeBackEnd>[0], () => void]>([
    ['the log-in fails', 'ERR_NETWORK', () => {}],
    [
      'the phone cannot keep the new record',
      accepted(SESSION),
      () => Object.assign(host.rejections, { 'biometric.saveInfo': 'full' }),
    ],
  ])('stays as it was when %s', async (_, step, prepare) => {
    prepare();
    await logIn([step]);
    expect([readPhoneBiometrics('info'), readPhoneBiometrics('token')]).toEqual([null, null]);
    expect(isClosed()).toBe(false);
    expect(await page.current.app.get()).toBe('enable');
  });
});
