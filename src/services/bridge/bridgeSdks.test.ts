/*
 * Checks that the page's hooks pass their calls to the right native service, and what they do
 * without a host. A table drives most of it: each row names a hook, a method, the arguments given
 * and the call expected at the host. Tests install a host with `installHost`, steer it by
 * `answers` and `rejections`, and read `calls` to see what arrived. The host lives on `window`, so
 * its globals are removed after each test. The later groups cover platform detection and the
 * opening of addresses.
 */
import { renderHook } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { installHost } from '@/platform/installHost';
import { useDeviceInfo } from '@/services/environment/useDeviceInfo';
import { assertBridge, BRIDGE_INJECT_ERROR } from './bridge';
import { isInsidePhoneApp, isIOSOrAndroidApp } from './hostKind';
import { useAppInfo } from './useAppInfo';
import { useAppLocaleSdk } from './useAppLocaleSdk';
import { useAppSettingsSdk } from './useAppSettingsSdk';
import { useAppToAppSdk } from './useAppToAppSdk';
import { useBiometricSdk } from './useBiometricSdk';
import { useBrowser } from './useBrowser';
import { useCfcaSdk } from './useCfcaSdk';
import { useCommonConfigSdk } from './useCommonConfigSdk';
import { useCommonSsoWebViewSdk } from './useCommonSsoWebViewSdk';
import { useDefaultStorageSdk } from './useDefaultStorageSdk';
import { useDeviceBindingSdk } from './useDeviceBindingSdk';
import { useExitApp } from './useExitApp';
import { useLegacyNativeHandlerSdk } from './useLegacyNativeHandlerSdk';
import { useLoggerServiceSdk } from './useLoggerServiceSdk';
import { useMoxtraSdk } from './useMoxtraSdk';
import { useNetworkSdk } from './useNetworkSdk';
import { useNotificationServiceSdk } from './useNotificationServiceSdk';
import { useRavLinkSdk } from './useRavLinkSdk';
import { useScreenshotSettingSdk } from './useScreenshotSettingSdk';
import { useSecurityKeyboardSdk } from './useSecurityKeyboardSdk';
import { useSecurityStorageSdk } from './useSecurityStorageSdk';
import { useSessionServiceSdk } from './useSessionServiceSdk';
import { useSocialSharingSdk } from './useSocialSharingSdk';
import { useSoftTokenSdk } from './useSoftTokenSdk';
import { useTmxNativeSdk } from './useTmxNativeSdk';
import { useTncSdk } from './useTncSdk';
import { useWebCommSdk } from './useWebCommSdk';
import { useWebviewModalSdk } from './useWebviewModalSdk';

/**
 * Lets the table call a hook's method by name. The lookup may find nothing, hence the `?.` at the
 * call.
 */
type Methods = Record<string, (...args: unknown[]) => unknown>;
/**
 * `given` is what the page passes to `method`; `host` is the method and the arguments that should
 * reach the bridge. They differ where a hook renames a method or fills in defaults.
 */
type Case = [
  hook: () => object,
  service: string,
  method: string,
  given: unknown[],
  host: [string, unknown[]],
];

/** These hand each of their methods to the service's method of the same name. */
const SAME_NAMES: [hook: () => object, service: string][] = [
  [useBiometricSdk, 'biometric'],
  [useSoftTokenSdk, 'zvSoftToken'],
  [useCfcaSdk, 'zvCFCA'],
  [useSessionServiceSdk, 'sessionService'],
  [useDeviceBindingSdk, 'deviceBinding'],
  [useNotificationServiceSdk, 'notificationService'],
  [useSecurityStorageSdk, 'securityStorage'],
  [useDefaultStorageSdk, 'defaultStorage'],
  [useSecurityKeyboardSdk, 'securityKeyboard'],
  [useAppLocaleSdk, 'appLocale'],
  [useAppSettingsSdk, 'appSettings'],
  [useNetworkSdk, 'network'],
  [useLoggerServiceSdk, 'loggerService'],
  [useCommonConfigSdk, 'commonConfig'],
  [useSocialSharingSdk, 'socialSharing'],
  [useWebCommSdk, 'zvWebComm'],
];

const PAGE = 'https://www.bank.example/page';
const MODAL = { url: PAGE, title: 'Page', share: false, buttons: [] };
const TERMS = { configs: [{ url: PAGE, urlType: 'url' }], title: 'Terms', agreeText: 'Agree' };

/**
 * The first rows are made from the keys of each hook's result, so a method added to one of those
 * hooks is tested without a new row. `changePin` of `useSoftTokenSdk`, say, expects `['changePin',
 * ['a', 'b']]`. The hooks run here while the file loads, outside React and without a bridge: they
 * must neither use state or effects nor touch the bridge before a method is called.
 */
const CASES: Case[] = [
  ...SAME_NAMES.flatMap(([hook, service]) =>
    Object.keys(hook()).map((method): Case => [hook, service, method, ['a', 'b'], [method, ['a', 'b']]]),
  ),
  [useDeviceInfo, 'deviceInfo', 'getDeviceUUID', ['sg'], ['getDeviceUUID', ['sg']]],
  [useDeviceInfo, 'deviceInfo', 'getDeviceUUID', [], ['getDeviceUUID', ['ae']]],
  [useDeviceInfo, 'deviceInfo', 'getDeviceType', [], ['getDeviceType', []]],
  [
    useScreenshotSettingSdk,
    'screenshotSetting',
    'setAndroidStatus',
    [{ enable: true }],
    ['set', [{ enable: true }]],
  ],
  [
    useScreenshotSettingSdk,
    'screenshotSetting',
    'setIOSAlert',
    [{ isShow: true }],
    ['setAlert', [{ isShow: true }]],
  ],
  [useCommonSsoWebViewSdk, 'commonSsoWebView', 'open', [PAGE], ['open', [PAGE, '', {}]]],
  [
    useCommonSsoWebViewSdk,
    'commonSsoWebView',
    'open',
    ['about:blank', 'x()'],
    ['open', ['about:blank', 'x()', {}]],
  ],
  [useWebviewModalSdk, 'webviewModal', 'show', [MODAL], ['show', [MODAL]]],
  [useTncSdk, 'tnc', 'open', [TERMS], ['open', [TERMS]]],
  [
    useLegacyNativeHandlerSdk,
    'legacyNativeHandler',
    'handle',
    ['hideNativeBar', 'titleBar', 'hide'],
    ['handle', ['hideNativeBar', ['titleBar', 'hide']]],
  ],
  [useMoxtraSdk, 'zvMoxtra', 'getUnreadMessageCount', [], ['triggerUnreadMessageCallback', []]],
  [useMoxtraSdk, 'zvMoxtra', 'set2FAStatus', [true], ['set2FAStatus', [true]]],
  [useRavLinkSdk, 'ravLink', 'start', [{ ssoUrl: PAGE }], ['startRavLink', [{ ssoUrl: PAGE }]]],
  [useRavLinkSdk, 'ravLink', 'quit', [], ['forceQuitRavLink', []]],
  [useRavLinkSdk, 'ravLink', 'checkPermission', ['CAMERA'], ['checkPermission', ['CAMERA']]],
  [useTmxNativeSdk, 'TmxSDK', 'config', ['org', 'server'], ['config', ['org', 'server', false]]],
  [useTmxNativeSdk, 'TmxSDK', 'profile', [1], ['profile', []]],
];

/**
 * Renders the hook anew at each use and takes its first result.
 */
const callHook = <T>(hook: () => T) => renderHook(hook).result.current;

// Records attempts to open a window while none is opened.
beforeEach(() => vi.spyOn(window, 'open').mockReturnValue(null));
afterEach(() => {
  // A bridge left behind would break the next table row, which first expects the call to fail
  // without one.
  for (const name of ['zvBridge', 'zvEventBus', 'device', 'appInfo', 'hostControls']) {
    Reflect.deleteProperty(window, name);
  }
});

describe('the wrappers of the native services', () => {
  it('can be asked beforehand whether the bridge is there', () => {
    // The function itself is handed over, and it looks at `window` on each run. That is why the
    // same check passes after the install.
    expect(assertBridge).toThrow(BRIDGE_INJECT_ERROR);
    installHost('ios');
    expect(assertBridge).not.toThrow();
  });

  it.each(CASES)('%o passes %s.%s on', async (hook, service, method, given, [hostMethod, hostArgs]) => {
    // Kept as a function because it runs twice, first without a host and then with one.
    const call = () => (callHook(hook) as Methods)[method]?.(...given);
    // Demands a throw at the call itself. A wrapper made `async` would return a rejected promise
    // instead and fail here.
    expect(call).toThrow(BRIDGE_INJECT_ERROR);

    const answer = { from: 'host' };
    const { calls } = installHost('ios');
    // Replaces `answers` as a whole after the install, which works because the bridge reads the
    // map at each call. The key is "service.method" with the host's name for the method, such as
    // "ravLink.startRavLink".
    window.hostControls = Object.assign(window.hostControls ?? {}, {
      answers: { [`${service}.${hostMethod}`]: answer },
    });
    // `toBe` compares identity, so a wrapper that copies or reshapes the answer fails.
    expect(await call()).toBe(answer);
    // The whole list is compared: one call, with no extra arguments and no second service
    // involved.
    expect(calls).toEqual([{ service, method: hostMethod, args: hostArgs }]);
  });

  it('hand a rejection of the host on unchanged', async () => {
    // A plain record rather than an `Error`. Callers read fields such as `errorCode`, so a wrapper
    // must not wrap or convert it.
    const rejection = { errorCode: 'ERR_SOFT_TOKEN_RE_LOGIN' };
    installHost('android').rejections['zvSoftToken.changePin'] = rejection;
    await expect(callHook(useSoftTokenSdk).changePin()).rejects.toBe(rejection);
  });
});

describe('what the page knows of its host', () => {
  // The last two columns differ for Harmony alone, which is inside the phone app but neither iOS
  // nor Android. The lower-case "ios" matches nothing, since platform names are compared with
  // their case, and `undefined` stands for a browser without a device record.
  it.each([
    ['iOS', { isIOSNative: true, isAndroidNative: false, isHarmonyNative: false }, true, true],
    ['Android', { isIOSNative: false, isAndroidNative: true, isHarmonyNative: false }, true, true],
    ['Harmony', { isIOSNative: false, isAndroidNative: false, isHarmonyNative: true }, true, false],
    ['ios', { isIOSNative: false, isAndroidNative: false, isHarmonyNative: false }, false, false],
    [undefined, { isIOSNative: false, isAndroidNative: false, isHarmonyNative: false }, false, false],
  ])('on the platform %s', (platform, flags, isInside, isInsideWithoutHarmony) => {
    if (platform) window.device = { manufacturer: 'M', model: 'X', platform, OSVersion: '1' };
    // `OSType` repeats the platform even when no flag recognises it, as with "ios".
    expect(callHook(useDeviceInfo)).toMatchObject({ ...flags, OSType: platform });
    expect(isInsidePhoneApp()).toBe(isInside);
    expect(isIOSOrAndroidApp()).toBe(isInsideWithoutHarmony);
  });

  it('has no facts of the app and closes the window on exit in a browser', () => {
    const close = vi.spyOn(window, 'close').mockReturnValue();
    callHook(useExitApp).exitApp();
    expect(close).toHaveBeenCalled();
    // Compares the number of values too, so a field added to `useAppInfo` has to be added here.
    expect(Object.values(callHook(useAppInfo))).toEqual([undefined, undefined, undefined, undefined]);
  });
});

describe('opening addresses', () => {
  it('opens nothing for a refused address', () => {
    const warn = vi.spyOn(console, 'warn').mockReturnValue();
    const { calls } = installHost('ios');
    // The word "secret" marks the address, so that the last check can find it in a log.
    const address = 'javascript:steal("secret")';
    // `useBrowser` refuses without throwing, while the two hooks below throw at the call, so their
    // callers have to be ready for that.
    callHook(useBrowser).open(address);
    callHook(useBrowser).openExternal(address);
    expect(() => callHook(useCommonSsoWebViewSdk).open(address)).toThrow();
    expect(() => callHook(useWebviewModalSdk).show({ ...MODAL, url: address })).toThrow();
    expect(window.open).not.toHaveBeenCalled();
    expect(calls).toEqual([]);
    // Joins the arguments of all warnings into one text: a refused address must not be repeated in
    // the log.
    expect(warn.mock.calls.join()).not.toContain('secret');
  });

  it('opens the trading app for its store page, and the system browser for the rest', async () => {
    const error = vi.spyOn(console, 'error').mockReturnValue();
    // Carries a query, so the store page has to be recognised with its campaign parameters.
    const storePage = 'https://store.bank.example/trading?campaign=1';
    // Taken before a host is installed, so the method has to look for the bridge when it is
    // called, not when the hook runs.
    const { openZUVazuvid } = callHook(useAppToAppSdk);

    const controls = installHost('ios');
    await openZUVazuvid(storePage);
    // The empty `args` show that the store address is not passed to the host.
    expect(controls.calls).toEqual([{ service: 'appToApp', method: 'openZUVazuvid', args: [] }]);
    expect(window.open).not.toHaveBeenCalled();

    await openZUVazuvid(PAGE);
    expect(window.open).toHaveBeenLastCalledWith(PAGE, '_system');
    // Still the one call from before, so the ordinary page went to the browser without asking the
    // host.
    expect(controls.calls).toHaveLength(1);

    // From here the host refuses to open the app. The promise still resolves, and the store page
    // opens in the system browser instead.
    controls.rejections['appToApp.openZUVazuvid'] = new Error('not installed');
    await openZUVazuvid(storePage);
    expect(window.open).toHaveBeenLastCalledWith(storePage, '_system');
    // The log receives a plain record with the message, not the `Error` itself.
    expect(error).toHaveBeenCalledWith('APP TO APP error', { message: 'not installed' });
  });
});
