import { generateKeyPairSync } from 'node:crypto';
import { decryptPkcs1 } from '@kit/decryptPkcs1';
import { accepted, fakeBackEnd, refused } from '@kit/fakeBackEnd';
import { renderInLogin } from '@kit/renderInLogin';
import { press } from '@kit/renderInModule';
import { readPhoneBiometrics } from '@kit/startPhone';
import { act, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import type { HostControls } from '@/platform/hostControls';
import { installHost } from '@/platform/installHost';
import { useCredentialModeStore } from '../stores/useCredentialModeStore';
import { useDxaBiometricLoginStore } from '../stores/useDxaBiometricLoginStore';
import { useDxaBiometricRegistration } from './useDxaBiometricRegistration';
import { useDxaBiometricToken } from './useDxaBiometricToken';
import { useRegistrationJourney } from './useRegistrationJourney';

const useRegistration = () => ({ ...useDxaBiometricRegistration(), ...useDxaBiometricToken() });

let host: HostControls;

const readCalls = (sent: ReturnType<typeof fakeBackEnd>) =>
  sent.map(({ url, body }) => [url.replace(/^.*\/|\?.*$/g, ''), JSON.parse(body ?? '{}').requestBody]);

beforeEach(() => {
  localStorage.clear();
  host = installHost('ios');
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue();
});

afterEach(() => {
  for (const name of ['zvBridge', 'device', 'zvEventBus', 'appInfo', 'hostControls']) {
    Reflect.deleteProperty(window, name);
  }
});

describe('registering the phone', () => {
  const LOGIN = { userId: 'client_1', deviceId: 'device-1', deviceToken: 'token-1' };
  const SAVED = { userId: 'client_1', deviceIdentifier: 'device-1', registerStatus: true };
  const REGISTER = ['registerTouchId', { tmxSessionId: 'host-profiling-session' }];
  const DISABLE = ['deactivateTouchId', { deviceId: 'device-1' }];

  async function register(steps: Parameters<typeof fakeBackEnd>, login: Partial<typeof LOGIN> = LOGIN) {
    const sent = fakeBackEnd(...steps);
    const page = renderInLogin(useRegistration);
    useDxaBiometricLoginStore.setState(login);
    let isRegistered: boolean | undefined;
    await act(async () => {
      void page.current.app.doBiometricRegistration().then((answer) => {
        isRegistered = answer;
      });
      await vi.waitFor(() => expect(isRegistered ?? screen.queryByRole('dialog')).not.toBeNull());
    });
    const title = screen.queryByRole('dialog')?.textContent;
    if (title) await press(screen.queryByRole('button', { name: 'OK' }) ? 'OK' : 'Ok');
    await waitFor(() => expect(isRegistered).toBeDefined());
    expect(screen.queryByRole('dialog')).toBeNull();
    expect(useDxaBiometricLoginStore.getState().deviceToken).toBeUndefined();
    return { page, isRegistered, title, calls: readCalls(sent) };
  }

  it('lets it log in with the token of the registration', async () => {
    const { page, isRegistered, calls } = await register([accepted()]);
    expect(isRegistered).toBe(true);
    expect(calls).toEqual([REGISTER]);
    expect(readPhoneBiometrics('info')).toEqual(SAVED);
    expect(await page.current.app.load()).toBe('token-1');
  });

  it('ends an earlier registration first', async () => {
    const former = { userId: 'other', deviceIdentifier: 'device-0', registerStatus: false };
    localStorage.setItem('phone-host:biometric.info', JSON.stringify(former));
    const { isRegistered, calls } = await register([refused('E1'), accepted()]);
    expect(isRegistered).toBe(true);
    expect(calls).toEqual([['deactivateTouchId', { deviceId: 'device-0' }], REGISTER]);
    expect(readPhoneBiometrics('info')).toEqual(SAVED);
  });

  it.each<[string, Parameters<typeof fakeBackEnd>, () => void, string, unknown[]]>([
    ['the client cancels', [], () => Object.assign(host, { biometric: 'cancel' }), 'Face ID failed', []],
    [
      'the phone is locked',
      [],
      () => Object.assign(host.answers, { 'biometric.getDeviceStatus': 'lock' }),
      'Face ID failed',
      [],
    ],
    [
      'the phone has no biometrics service',
      [],
      () => Object.assign(host.rejections, { 'biometric.getDeviceStatus': new Error('E1') }),
      'Sorry, we are experiencing system issues.',
      [],
    ],
    [
      'there are too many devices',
      [refused('ERR_SEC_MAX_DEVICE_COUNT_TOUCH_ID')],
      () => {},
      'disable Face ID on a previously registered device',
      [REGISTER],
    ],
    ['the connection is lost', ['ERR_NETWORK'], () => {}, 'internet', [REGISTER]],
    [
      'the phone cannot keep the token',
      [accepted(), accepted()],
      () => Object.assign(host.rejections, { 'biometric.saveLoginToken': 'full' }),
      'Face ID failed',
      [REGISTER, DISABLE],
    ],
    [
      'the phone cannot keep the record',
      [accepted(), accepted()],
      () => Object.assign(host.rejections, { 'biometric.saveInfo': 'full' }),
      'Face ID failed',
      [REGISTER, DISABLE],
    ],
  ])('leaves nothing on it, and says why, when %s', async (_, steps, prepare, title, expected) => {
    prepare();
    const registration = await register(steps);
    expect(registration.isRegistered).toBe(false);
    expect(registration.title).toContain(title);
    expect(registration.calls).toEqual(expected);
    expect([readPhoneBiometrics('info'), readPhoneBiometrics('token')]).toEqual([null, null]);
  });

  it.each([
    ['the phone is registered already', SAVED, LOGIN],
    ['nobody has logged in for it', null, {}],
  ])('is refused when %s', async (_, info, login) => {
    localStorage.setItem('phone-host:biometric.info', JSON.stringify(info));
    localStorage.setItem('phone-host:biometric.token', '"cipher"');
    const { isRegistered, calls } = await register([], login);
    expect(isRegistered).toBe(false);
    expect(calls).toEqual([]);
    expect([readPhoneBiometrics('info'), readPhoneBiometrics('token')]).toEqual([info, 'cipher']);
  });
});

describe('the way to it', () => {
  const { privateKey, publicKey } = generateKeyPairSync('rsa', { modulusLength: 1024 });
  const modulus = Buffer.from(publicKey.export({ format: 'jwk' }).n ?? '', 'base64url').toString('hex');
  const KEY = accepted({ e2eRsaExponent: '10001', e2eRsaModulus: modulus, securityNonce: 'once-' });
  const der = publicKey.export({ format: 'der', type: 'spki' }).toString('base64');
  const MANAGER_KEY = accepted({ e2eRsaModulus: der, securityNonce: 'once-' });
  const ANSWER = { sessionNonce: 'session', deviceToken: 'token-1' };
  const reset = vi.fn();

  async function logIn(steps: Parameters<typeof fakeBackEnd>, isRMUser = false) {
    const sent = fakeBackEnd(...steps);
    const page = renderInLogin(() => useRegistrationJourney({ reset }));
    act(() => useDxaLoginStore.getState().setIsRMUser(isRMUser));
    await act(() => page.current.app.logIn({ username: '1234567', password: 'Secret-word1' }));
    expect(page.current.app.isBusy).toBe(false);
    return { page, sent };
  }

  it('leads a client through a code', async () => {
    const { page, sent } = await logIn([KEY, accepted(ANSWER), accepted({ otpId: 'otp-1' })]);
    expect(page.current.app.isConfirming).toBe(true);
    await act(() => page.current.app.confirm());

    const [, login, code] = readCalls(sent);
    const { password, ...request } = login?.[1] ?? {};
    expect(decryptPkcs1(privateKey, password)).toBe('once-Secret-word1');
    expect([login?.[0], request]).toEqual([
      'login',
      {
        newUI: true,
        securityNonce: 'once-',
        tmxSessionId: 'host-profiling-session',
        userId: '1234567',
        userType: 'CUSTOMER',
        registrationFlag: true,
        deviceId: 'host-device-ae',
      },
    ]);
    expect(code).toEqual(['sendOtp', { otpType: 'SN', serviceId: 'sendOtp' }]);
    expect(page.current.path).toBe('/otp-entry');
    expect(useCredentialModeStore.getState().credentialMode).toBe('BIOMETRIC_REGISTER');
  });

  it.each([
    ['on to the result', accepted(), '/process-result', 'token'],
    ['back to his form when it fails', refused('E1'), '/login/rm', null],
  ])('leads a relationship manager straight %s', async (_, answer, path, token) => {
    const { page, sent } = await logIn([MANAGER_KEY, accepted(ANSWER), answer], true);
    await act(() => page.current.app.confirm());
    expect(readCalls(sent).map(([name]) => name)).toEqual(['initRME2E', 'login-rm', 'registerTouchId']);
    expect(page.current.path).toBe(path);
    expect(Boolean(readPhoneBiometrics('token'))).toBe(Boolean(token));
  });

  it.each<[string, Parameters<typeof fakeBackEnd>, () => void, string, number]>([
    [
      'a phone that does not say which one it is',
      [],
      () => Object.assign(host.rejections, { 'deviceInfo.getDeviceUUID': 'E1' }),
      'Face ID failed',
      0,
    ],
    ['a log-in without a key', [accepted()], () => {}, 'Your instruction could not be processed', 1],
    ['a wrong password', [KEY, refused('ERR_QBT_LOGIN_ATTEMPT_FAILED')], () => {}, 'incorrect', 2],
    ['a device of high risk', [KEY, accepted({ ...ANSWER, tmxStatus: 'high' })], () => {}, 'security', 2],
  ])('ends with %s', async (_, steps, prepare, title, count) => {
    prepare();
    const { page, sent } = await logIn(steps);
    expect((await screen.findByRole('dialog')).textContent).toContain(title);
    expect(sent).toHaveLength(count);
    expect(page.current.app.isConfirming).toBe(false);
    expect(page.current.path).toBe('/start');
  });
});
