import { renderHook } from '@testing-library/react';
import { I18nextProvider } from 'react-i18next';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { type HostKind, installHost } from '@/platform/installHost';
import { Market } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { useUserContextStore } from '@/services/session/useUserContext';
import { useGlobalComponentsStore } from '../dialogs/useGlobalComponentsStore';
import { createI18n } from '../frame/createI18n';
import { useAnonymousDeviceBinding } from './useAnonymousDeviceBinding';
import { useScreenshotControl } from './useScreenshotControl';
import { useScreenshotControlStore } from './useScreenshotControlStore';

const { i18n } = createI18n({ en: {} }, Market.FK);
const { setConfig } = useConfigStore.getState();
const { setUserCommonContext } = useUserContextStore.getState();

beforeEach(() => {
  useScreenshotControlStore.getState().setIsEnable(true);
  setUserCommonContext({ userId: 'anna' });
});

afterEach(() => {
  useGlobalComponentsStore.getState().clearDialogs();
  localStorage.clear();
  for (const name of ['zvBridge', 'device', 'appInfo', 'zvEventBus', 'hostControls'])
    Reflect.deleteProperty(window, name);
});

describe('screenshots', () => {
  const start = (kind: HostKind, flag = 'Y') => {
    setConfig('servicing', { enableScreenshotSetting: { value: flag } });
    const host = installHost(kind);
    const { current } = renderHook(useScreenshotControl).result;
    const sent = () =>
      host.calls.flatMap(({ service, args }) => (service === 'screenshotSetting' ? args : []));
    return { ...current, ...host, sent };
  };
  const isEnabled = () => useScreenshotControlStore.getState().isEnabled;

  it('are blocked on Android until each client allows them, and free again when nobody is logged in', async () => {
    const { init, enable, disable, reset, sent } = start('android');
    await init();
    expect(isEnabled()).toBe(false);
    await enable();
    await reset();
    await init();
    expect(isEnabled()).toBe(true);
    setUserCommonContext({ userId: 'bert' });
    await init();
    expect(isEnabled()).toBe(false);
    setUserCommonContext({ userId: 'anna' });
    await disable();
    await init();
    expect(sent()).toEqual([false, true, true, true, false, false, false].map((enable) => ({ enable })));
  });

  it('are blocked when the choice cannot be read', async () => {
    const logged = vi.spyOn(console, 'error').mockReturnValue();
    const { init, rejections, sent } = start('android');
    rejections['securityStorage.get'] = { message: 'locked' };
    await init();
    expect(sent()).toEqual([{ enable: false }]);
    expect(isEnabled()).toBe(false);
    expect(logged).toHaveBeenCalledExactlyOnceWith('Initialize screenshot control failed:', {
      message: 'locked',
    });
  });

  it('stay free when the client has left before his choice was read', async () => {
    useAuthStatusStore.getState().setAuthStatus(AuthStatus.PASSWORD_VERIFIED);
    const { init, reset, sent } = start('android');
    const reading = init();
    useAuthStatusStore.getState().setAuthStatus(AuthStatus.UNAUTHENTICATED);
    await Promise.all([reading, reset()]);
    expect(sent()).toEqual([{ enable: true }]);
  });

  it('keep the former choice when the phone refuses the new one', async () => {
    vi.spyOn(console, 'error').mockReturnValue();
    const { enable, disable, rejections, calls } = start('android');
    await disable();
    rejections['screenshotSetting.set'] = { message: 'no' };
    await enable();
    expect(isEnabled()).toBe(false);
    expect(
      calls.filter(({ method, service }) => service === 'securityStorage' && method === 'set'),
    ).toHaveLength(1);
  });

  it.each<[HostKind, string, object[]]>([
    ['ios', 'Y', [{ isShow: true }, { isShow: false }]],
    ['harmony', 'Y', []],
    ['android', 'N', []],
  ])('on %s with the setting %s', async (kind, flag, expected) => {
    const { init, enable, disable, reset, calls } = start(kind, flag);
    for (const run of [init, enable, disable, reset]) await run();
    expect(calls.flatMap(({ args }) => args)).toEqual(expected);
    expect(isEnabled()).toBe(true);
  });
});

describe('the token of the device', () => {
  const start = (flag = 'Y') => {
    setConfig('common', { enableAnonymousDeviceBinding: { value: flag } });
    const host = installHost('android');
    const { current } = renderHook(useAnonymousDeviceBinding, {
      wrapper: ({ children }) => <I18nextProvider i18n={i18n}>{children}</I18nextProvider>,
    }).result;
    return { ...current, ...host };
  };

  it('is fetched once, and only where it is wanted', async () => {
    const unwanted = start('N');
    await unwanted.getAnonymousDeviceToken();
    expect(unwanted.calls).toEqual([]);

    const { getAnonymousDeviceToken, calls } = start();
    await getAnonymousDeviceToken();
    await getAnonymousDeviceToken();
    expect(calls).toHaveLength(1);
    expect(useUserContextStore.getState().commonContext).toMatchObject({
      accessToken: 'host-anonymous-token',
      refreshToken: '',
    });
  });

  it.each([
    [{ code: 'E7' }, 'We are unable to process your request. (E7)'],
    [{ code: 'E7', description: 'Unknown device' }, 'Unknown device'],
  ])('stops the log-in when the phone answers %o', async (rejection, text) => {
    const { getAnonymousDeviceToken, rejections } = start();
    rejections['deviceBinding.getAnonymousToken'] = rejection;
    await expect(getAnonymousDeviceToken()).rejects.toThrow('Blocked');
    expect(useGlobalComponentsStore.getState().pendingActionDialogs[0]?.content).toBe(text);
  });
});
