import { fakeBackEnd, restAccepted } from '@kit/fakeBackEnd';
import { TestApplication } from '@kit/TestApplication';
import { act, renderHook, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { NetworkStatus } from '@/services/bridge/records';
import { Market } from '@/services/environment/environment';
import { AppEvent } from '@/services/events/AppEvent';
import { EventBus } from '@/services/events/EventBus';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { useUserContextStore } from '@/services/session/useUserContext';
import { useGlobalComponentsStore } from '../dialogs/useGlobalComponentsStore';
import { createI18n } from '../frame/createI18n';
import { type ZvKeyConfig, ZvKeyRegisterStep } from './records';
import { useZvKey } from './useZvKey';
import { ZvKeyRegister } from './ZvKeyRegister';

const { Entry, WiFiReminder, SilentVerify, SilentRegister } = ZvKeyRegisterStep;
const { i18n } = createI18n({ en: {} }, Market.TW);

const VERIFIED = restAccepted({ pageCheckId: '995', phoneNum: '0912' });
const PHONE = restAccepted({ mobileNumber: '0912****' });
const TERMS = restAccepted({ content: '<p>Our terms</p>' });

const bridge = {
  zvWebComm: { zvKeyRegistration: vi.fn() },
  network: { getWiFiStatus: vi.fn(), isCellularConnected: vi.fn() },
  biometric: { loadInfo: vi.fn(), clearInfo: vi.fn(), clearLoginToken: vi.fn(), loadLegacyInfo: vi.fn() },
};

/** Opens the flow; `end` tells later how the run ended. */
async function open(requiredSteps: ZvKeyConfig['requiredSteps'], isZvKeyVerified = true) {
  const view = renderHook(useZvKey, {
    wrapper: ({ children }) => (
      <TestApplication i18n={i18n}>
        <ZvKeyRegister />
        {children}
      </TestApplication>
    ),
  });
  const end = { outcome: 'waiting', error: '' };
  await act(async () => {
    view.result.current.doZvKeyRegister({ isZvKeyVerified, requiredSteps }).then(
      () => Object.assign(end, { outcome: 'completed' }),
      (error: Error) => Object.assign(end, { outcome: 'cancelled', error: error.message }),
    );
  });
  return { ...view, end };
}

const CANCELLED = { outcome: 'cancelled', error: 'ZV Key register was not successful' };
const press = async (name: string) =>
  userEvent.click((await screen.findAllByRole('button', { name }))[0] as HTMLElement);

beforeEach(() => {
  useAuthStatusStore.getState().setAuthStatus(AuthStatus.PASSWORD_VERIFIED);
  useUserContextStore.getState().setUserCommonContext({ userId: 'lin' });
  bridge.zvWebComm.zvKeyRegistration.mockReset().mockResolvedValue({ returnCode: '0000' });
  bridge.network.getWiFiStatus.mockReset().mockResolvedValue(NetworkStatus.CLOSE);
  bridge.network.isCellularConnected.mockReset().mockResolvedValue(true);
  bridge.biometric.loadInfo.mockReset().mockResolvedValue({ registerStatus: false });
  bridge.biometric.loadLegacyInfo.mockReset().mockResolvedValue({ registerStatus: false });
  window.zvBridge = bridge as unknown as typeof window.zvBridge;
  vi.spyOn(console, 'error').mockReturnValue();
});

afterEach(() => {
  act(() => useGlobalComponentsStore.getState().clearDialogs());
  window.zvBridge = undefined;
});

it('binds the phone once the client has agreed and is connected by the SIM card', async () => {
  const sent = fakeBackEnd(PHONE, TERMS, VERIFIED);
  bridge.network.getWiFiStatus.mockResolvedValueOnce(NetworkStatus.CONNECTED);
  const { end } = await open([Entry, WiFiReminder]);
  await press('1 step to upgrade');
  expect(await screen.findByText(/0912\*\*\*\*/)).toBeTruthy();

  await userEvent.click(screen.getByRole('checkbox'));
  expect(await screen.findByText('Our terms')).toBeTruthy();
  await press('I have read and agree');
  await press('Continue');
  expect(await screen.findByText('Verification is not completed')).toBeTruthy();
  await press('Try Again');
  await waitFor(() => expect(bridge.network.getWiFiStatus.mock.calls.length).toBeGreaterThan(1), {
    timeout: 3000,
  });
  await press('Continue');
  await press('Get Started');

  expect(end.outcome).toBe('completed');
  expect(screen.queryByRole('dialog')).toBeNull();
  expect(sent[2]?.url).toBe('/exp/registration/zv-key/verify');
  expect(bridge.zvWebComm.zvKeyRegistration.mock.calls).toEqual([
    [expect.objectContaining({ phoneNumber: '0912', pageCheckId: '995', userId: 'lin', skipMID: false })],
  ]);
});

it('goes back step by step, and so cancels', async () => {
  fakeBackEnd(PHONE);
  const { end } = await open([Entry, WiFiReminder]);
  await press('1 step to upgrade');
  await screen.findByText('Mobile phone verification');
  await press('Back');
  await press('Back');
  await waitFor(() => expect(end).toEqual(CANCELLED));
});

it('needs no screen where the bank asks for none', async () => {
  fakeBackEnd(VERIFIED);
  const { end } = await open([SilentVerify, SilentRegister]);
  await press('Get Started');
  expect(end.outcome).toBe('completed');
  expect(bridge.zvWebComm.zvKeyRegistration.mock.calls[0]).toMatchObject([{ skipMID: true }]);
});

it('says so when the bank knows too little to register the phone', async () => {
  fakeBackEnd(restAccepted({ phoneNum: '0912' }));
  const { end } = await open([SilentVerify, SilentRegister]);
  expect(await screen.findByText('Verification Failed')).toBeTruthy();
  await press('Verify Later');
  expect(end.outcome).toBe('completed');
  expect(bridge.zvWebComm.zvKeyRegistration).not.toHaveBeenCalled();
});

it('offers another try when the phone allows one', async () => {
  const refusal = { returnCode: '17', returnMsg: 'SIM not found', enableReTry: true };
  bridge.zvWebComm.zvKeyRegistration.mockResolvedValue(refusal);
  fakeBackEnd(VERIFIED, PHONE);
  const { end } = await open([SilentVerify, SilentRegister]);
  expect(await screen.findByText('SIM not found')).toBeTruthy();
  await press('Try Again');
  expect(await screen.findByText('Mobile phone verification')).toBeTruthy();
  expect(end.outcome).toBe('waiting');
});

it('takes the biometric log-in off a phone that is newly verified', async () => {
  bridge.biometric.loadInfo.mockResolvedValue({
    registerStatus: true,
    userId: 'lin',
    deviceIdentifier: 'd1',
  });
  const sent = fakeBackEnd(VERIFIED, restAccepted({}));
  const { end } = await open([SilentVerify], false);
  await press('Get Started');
  expect(end.outcome).toBe('completed');
  expect(bridge.biometric.clearLoginToken).toHaveBeenCalledOnce();
  expect(sent[1]).toMatchObject({
    url: '/exp/security/pre-login/disable',
    body: '{"userId":"lin","identifier":"d1"}',
  });
});

it.each<[string, (view: { unmount: () => void }) => void]>([
  ['the client logs out', () => EventBus.getInstance().emit(AppEvent.LogoutAction)],
  ['the session ends', () => useAuthStatusStore.getState().setAuthStatus(AuthStatus.UNAUTHENTICATED)],
  ['the screen is left', ({ unmount }) => unmount()],
])('is cancelled when %s while the phone registers', async (_, finish) => {
  bridge.zvWebComm.zvKeyRegistration.mockReturnValue(new Promise(() => {}));
  fakeBackEnd(VERIFIED);
  const view = await open([SilentVerify, SilentRegister]);
  await waitFor(() => expect(bridge.zvWebComm.zvKeyRegistration).toHaveBeenCalled());
  await act(async () => finish(view));
  expect(view.end).toEqual(CANCELLED);
});

it('is cancelled when the verification cannot be had', async () => {
  fakeBackEnd('ERR_NETWORK');
  const { end } = await open([SilentVerify]);
  await waitFor(() => expect(end).toEqual(CANCELLED));
});
