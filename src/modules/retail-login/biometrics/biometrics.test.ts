import { fakeBackEnd, getPaths } from '@kit/fakeBackEnd';
import { getAddress, press } from '@kit/renderInModule';
import {
  denied,
  getAuthStatus,
  granted,
  LIN,
  NO_ENCRYPTION,
  renderHookInRetailLogin,
  startStep,
} from '@kit/renderInRetailLogin';
import { startPhone } from '@kit/startPhone';
import { act, screen, waitFor } from '@testing-library/react';
import { describe, expect, it } from 'vitest';
import { unlockLoginToken } from '@/modules/shared/biometrics/loginToken';
import { savePhoneRegistration } from '@/modules/shared/biometrics/phoneRegistration';
import { isUserRemembered } from '@/modules/shared/log-in/rememberedUser';
import type { HostControls } from '@/platform/hostControls';
import { getBridge } from '@/services/bridge/bridge';
import { useUserContextStore } from '@/services/session/useUserContext';
import { useHandleBiometricLogin } from '../attempt/useHandleBiometricLogin';
import { useLoginStore } from '../stores/useLoginStore';
import { isConsistent } from './biometricConsistency';
import { useBiometricConsistency } from './useBiometricConsistency';
import { useBiometricRegistration } from './useBiometricRegistration';

const register = (userId = 'lin12345') =>
  savePhoneRegistration({ userId, deviceIdentifier: 'D1', token: 'K1' }, 'host-access-seed');
const isRegistered = async () => (await getBridge().biometric.loadInfo()).registerStatus;
const readKey = () => unlockLoginToken({ reasonText: '', cancelText: '' }, () => {});
const expectEnd = (step: { end?: unknown }, end: unknown) => waitFor(() => expect(step.end).toBe(end));

const AS_LIN = {
  authStatus: 'PASSWORD_VERIFIED',
  prepare: () => {
    useUserContextStore.getState().setUserCommonContext(LIN);
    useLoginStore.setState({ rememberMe: false });
  },
} as const;

function pressKey() {
  const options = { market: 'sg', path: '/pre-login', config: { enableSoftToken: { value: 'N' } } } as const;
  const { result } = renderHookInRetailLogin(useHandleBiometricLogin, options);
  return startStep(() => result.current.handleBiometricLogin(Promise.resolve()));
}

describe('the biometric key', () => {
  it('logs in with the stored key and stores the next', async () => {
    startPhone();
    await register();
    const sent = fakeBackEnd(NO_ENCRYPTION, granted({ ...LIN, key: 'K2' }));
    await expectEnd(await pressKey(), 'done');
    expect(JSON.parse(sent[1]?.body ?? '')).toMatchObject({
      typeOfAuth: 'FACEPROFILE',
      userId: 'lin12345',
      deviceId: 'D1',
      preLoginIdentifier: 'D1',
      password: '',
      key: 'K1',
    });
    expect([getAuthStatus(), await readKey()]).toEqual(['MFA_VERIFIED', 'K2']);
  });

  it('leads a client without a registration to the log-in, to enable it', async () => {
    startPhone();
    const step = await pressKey();
    await act(async () => useLoginStore.getState().biometricEntry?.actions[1].onClick());
    await expectEnd(step, 'done');
    expect(getAddress()).toBe('/login');
    expect(useLoginStore.getState()).toMatchObject({ loginPageType: 'biometric', biometricEntry: undefined });
  });

  it('says nothing to a client who cancels the prompt', async () => {
    startPhone({ biometric: 'cancel' });
    await register();
    fakeBackEnd(NO_ENCRYPTION);
    await expectEnd(await pressKey(), 'block');
    expect(screen.queryByRole('dialog')).toBeNull();
  });

  it('is switched off when the prompt finds other faces enrolled on the phone', async () => {
    startPhone({ rejections: { 'biometric.getAccessSeed': 'enrollmentChange' } });
    await register();
    fakeBackEnd(NO_ENCRYPTION);
    const step = await pressKey();
    await press('OK');
    await expectEnd(step, 'block');
    expect(await isRegistered()).toBe(false);
  });

  it.each([
    ['ERR_SEC_INVALID_CREDENTIALS', denied('ERR_SEC_INVALID_CREDENTIALS'), 'Try Again', false, 2],
    ['ERR_SEC_LOGIN_FAILED', denied('ERR_SEC_LOGIN_FAILED'), 'OK', false, 3],
    ['a lost connection', 'ERR_NETWORK', 'OK', true, 2],
    ['an answer without a key', granted(LIN), 'OK', true, 2],
  ])('ends %s in one dialog', async (_, answer, button, staysRegistered, calls) => {
    startPhone();
    await register();
    const sent = fakeBackEnd(NO_ENCRYPTION, answer, granted());
    const step = await pressKey();
    await press(button);
    await expectEnd(step, 'block');
    expect([screen.queryByRole('dialog'), await isRegistered(), sent.length]).toEqual([
      null,
      staysRegistered,
      calls,
    ]);
  });
});

describe("the earlier app's registration", () => {
  const withEarlierApp = (rejections: HostControls['rejections'] = {}) => {
    const sent = fakeBackEnd(NO_ENCRYPTION, granted({ ...LIN, key: 'K2' }));
    const answers = {
      'biometric.loadLegacyInfo': { registerStatus: true, registeredUserId: '', deviceIdentifier: 'D0' },
      'biometric.loadLegacyAuthenticationInfo': {
        type: 'token',
        token: 'T0',
        accessSeed: 'host-access-seed',
      },
    };
    return { sent, phone: startPhone({ answers, rejections }) };
  };

  it('logs in, and is closed once the new one is whole', async () => {
    const { sent, phone } = withEarlierApp();
    await pressKey();
    await waitFor(() => expect(phone.getCalls('biometric.clearLegacyInfo')).not.toEqual([]));
    expect(JSON.parse(sent[1]?.body ?? '')).toMatchObject({ userId: '', key: 'T0', deviceId: 'D0' });
    const writes = phone.calls.map(({ method }) => method).filter((method) => /^(save|clear)/.test(method));
    expect(writes.slice(0, 3)).toEqual(['saveLoginToken', 'saveInfo', 'clearLegacyInfo']);
  });

  it('stays when the new key cannot be stored', async () => {
    const { phone } = withEarlierApp({ 'biometric.saveLoginToken': 'full' });
    const step = await pressKey();
    await press('OK');
    await expectEnd(step, 'block');
    expect([phone.getCalls('biometric.clearLegacyInfo'), await isRegistered()]).toEqual([[], false]);
  });
});

describe('a registration', () => {
  const enrol = () => {
    const { result } = renderHookInRetailLogin(useBiometricRegistration, AS_LIN);
    return startStep(result.current.doBiometricRegistration);
  };

  it('reads the identifier again at "Try Again", and remembers the client in any case', async () => {
    const phone = startPhone({ rejections: { 'deviceInfo.getDeviceUUID': 'busy' } });
    const sent = fakeBackEnd(granted({ preLogin: { userId: 'lin12345', key: 'K1' } }));
    const step = await enrol();
    await screen.findByRole('dialog');
    phone.rejections = {};
    await press('Try Again');
    await press('Enable');
    await expectEnd(step, 'done');
    expect(JSON.parse(sent[0]?.body ?? '').identifier).toBe('host-device-fk');
    expect([await readKey(), isUserRemembered()]).toEqual(['K1', true]);
  });

  it.each([
    ['is declined', 'succeed', ['Cancel'], 'done'],
    ['fails at the sensor', 'fail', ['Enable', 'Enable Later'], 'done'],
    ['is refused by the back end', 'succeed', ['Enable', 'OK'], 'block'],
  ] as const)('that %s', async (_, biometric, buttons, end) => {
    startPhone({ biometric });
    fakeBackEnd(denied());
    const step = await enrol();
    for (const button of buttons) await press(button);
    await expectEnd(step, end);
    expect([await isRegistered(), isUserRemembered()]).toEqual([false, false]);
  });

  it('of somebody else is switched off, with a notice', async () => {
    startPhone();
    await register('somebody');
    const sent = fakeBackEnd(granted());
    await startStep(
      renderHookInRetailLogin(useBiometricConsistency, AS_LIN).result.current.showBiometricConsistency,
    );
    await screen.findByText('A user login change was detected.');
    expect([await isRegistered(), getPaths(sent)]).toEqual([false, ['/security/pre-login/disable']]);
  });

  it.each([
    ['ann', undefined, false, true],
    ['ann', 'bob', false, false],
    ['bob', 'bob', false, true],
    ['bob', 'ann', false, false],
    ['ann', 'bob', true, true],
    ['bob', undefined, true, false],
    ['', 'bob', true, true],
    ['', undefined, true, false],
  ])(
    'of "%s" with the token of %s (from the earlier app: %s) may stay when ann logs in: %s',
    (biometricUserId, token, isMigrating, stays) => {
      const multiFactor = {
        isMultiFactorRegistered: Boolean(token),
        multiFactorRegisteredUserId: token ?? '',
      };
      expect(isConsistent({ loggedInUserId: 'ann', biometricUserId, isMigrating, ...multiFactor })).toBe(
        stays,
      );
    },
  );
});
