import { gcm } from '@noble/ciphers/aes.js';
import { bytesToHex, concatBytes, randomBytes, utf8ToBytes } from '@noble/ciphers/utils.js';
import type { NativeBridge } from '@/services/bridge/NativeBridge';
import {
  BiometricDeviceStatus,
  type BiometricInfo,
  BiometricInfoType,
  BiometricType,
  DevicePlatform,
  type DeviceRecord,
  LegacyNativeAction,
  type LocalNotification,
  NetworkStatus,
  NotificationReadStatus,
  type NotificationRegistrationInfo,
  PinEvent,
  TncAction,
} from '@/services/bridge/records';
import { locateStandInPage } from '@/services/mock/standInAddress';
import type { HostControls, PromptOutcome } from './hostControls';
import { hostStorage } from './hostStorage';
import { hideNativeSheet, showNativeSheet } from './nativeSheet';
import { createSessionTimers } from './sessionTimers';

const NO_BIOMETRICS: BiometricInfo = { userId: '', deviceIdentifier: '', registerStatus: false };
const NO_REGISTRATION: NotificationRegistrationInfo = {
  isRegistered: false,
  deviceRegistrationId: '',
  registrationId: '',
  userId: '',
  userICMID: '',
};
const TOKENS = { accessToken: 'host-access-token', refreshToken: 'host-refresh-token' };

const nothing = async () => {};

function createStorage(name: string, missing: string) {
  return {
    get: async (key: string) => hostStorage.read(`${name}.${key}`, missing),
    set: async (key: string, value: string) => hostStorage.write(`${name}.${key}`, value),
    remove: async (key: string) => hostStorage.remove(`${name}.${key}`),
  };
}

/** Answers the value when the prompt succeeds; each way to fail has the host's own rejection. */
function prompt<T>(outcome: PromptOutcome, value: T, rejections: { fail: unknown; cancel: unknown }): T {
  if (outcome === 'succeed') return value;
  throw rejections[outcome];
}

/** Every service that the phone app offers, with answers that a freshly installed app on a good phone would give. */
export function createHostServices(
  device: DeviceRecord & { platform: DevicePlatform },
  controls: HostControls,
  emit: (eventType: string, payload?: unknown) => void,
): NativeBridge {
  const timers = createSessionTimers(controls, emit);

  const promptBiometric = <T>(value: T) =>
    prompt(controls.biometric, value, { fail: 'identifyFail', cancel: 'cancel' });
  const promptSoftToken = <T>(value: T) =>
    prompt(controls.softToken, value, {
      fail: { errorCode: 'ERR_SOFT_TOKEN_PIN_LOCKED' },
      cancel: { errorCode: 'ERR_SOFT_TOKEN_CANCEL' },
    });

  const readNotifications = () => hostStorage.read<LocalNotification[]>('notifications', []);
  const openView = (title: string, text = '') => void showNativeSheet({ title, text });
  const openChat = async () => openView('Chat');

  return {
    biometric: {
      getType: async () =>
        device.platform === DevicePlatform.iOS ? BiometricType.FACE : BiometricType.TOUCH,
      getDeviceStatus: async () => BiometricDeviceStatus.ACTIVE,
      getAccessSeed: async () => promptBiometric('host-access-seed'),
      loadInfo: async () => hostStorage.read('biometric.info', NO_BIOMETRICS),
      saveInfo: async (info) => hostStorage.write('biometric.info', info),
      clearInfo: async () => hostStorage.remove('biometric.info'),
      loadLoginToken: async () => hostStorage.read('biometric.token', ''),
      saveLoginToken: async (cipher) => hostStorage.write('biometric.token', cipher),
      clearLoginToken: async () => hostStorage.remove('biometric.token'),
      loadLegacyInfo: async () => ({ registerStatus: false, registeredUserId: '' }),
      loadLegacyAuthenticationInfo: async () =>
        promptBiometric({ type: BiometricInfoType.CREDENTIAL, username: '', password: '', accessSeed: '' }),
      clearLegacyInfo: nothing,
    },
    zvSoftToken: {
      config: nothing,
      setCslSession: nothing,
      processSoftToken: async ({ userId }) => {
        const tokens = promptSoftToken(TOKENS);
        hostStorage.write('softToken.userId', userId);
        return tokens;
      },
      changePin: async () => promptSoftToken(undefined),
      generateOfflinePin: async () => openView('Offline PIN', promptSoftToken('482 913')),
      checkRegistrationStatus: async () => hostStorage.read('softToken.userId', '') !== '',
      checkOfflinePinStatus: async () => hostStorage.read('softToken.userId', '') !== '',
      multiFactorValidation: async () => promptSoftToken('host-validation-code'),
      multiFactorStepUp: async () => promptSoftToken('host-validation-code'),
      getRegisteredUserId: async () => hostStorage.read('softToken.userId', ''),
      getDeviceRegistrationId: async () => 'host-device-registration',
      getRegistrationId: async () => 'host-registration',
      clearCslSession: nothing,
    },
    zvCFCA: {
      config: nothing,
      processCFCA: async ({ userId }) => {
        const tokens = promptSoftToken(TOKENS);
        hostStorage.write('cfca.userId', userId);
        return tokens;
      },
      changePin: async () =>
        controls.softToken === 'cancel'
          ? PinEvent.ChangePinCancel
          : promptSoftToken(PinEvent.ChangePinSuccess),
      checkRegistrationStatus: async () => hostStorage.read('cfca.userId', '') !== '',
      getRegisteredUserId: async () => hostStorage.read('cfca.userId', ''),
      clearCslSession: nothing,
    },
    sessionService: {
      startKopaSessionTimer: async (options) => timers.startKeepAlive(options),
      stopKopaSessionTimer: async () => timers.stopKeepAlive(),
      startIdleTimer: async (options) => timers.startIdle(options),
      stopIdleTimer: async () => timers.stopIdle(),
      startAuthTokenPolling: nothing,
      stopAuthTokenPolling: nothing,
      getAuthToken: async () => TOKENS.accessToken,
      clearAuthToken: nothing,
    },
    deviceBinding: {
      startAnonymousPolling: nothing,
      stopAnonymousPolling: nothing,
      getAnonymousToken: async () => ({ accessToken: 'host-anonymous-token' }),
    },
    notificationService: {
      startPolling: nothing,
      stopPolling: nothing,
      getRegistrationInfo: async () => hostStorage.read('notifications.registration', NO_REGISTRATION),
      setRegistrationInfo: async (info) => hostStorage.write('notifications.registration', info),
      addNotifications: async (added) =>
        hostStorage.write('notifications', [...readNotifications(), ...added]),
      getAllNotifications: async () => readNotifications(),
      getNotificationById: async (id) => readNotifications().find((notification) => notification.id === id),
      markAsRead: async (ids) =>
        hostStorage.write(
          'notifications',
          readNotifications().map((notification) =>
            ids.includes(notification.id)
              ? { ...notification, status: NotificationReadStatus.READ }
              : notification,
          ),
        ),
      deleteNotifications: async (ids) =>
        hostStorage.write(
          'notifications',
          readNotifications().filter(({ id }) => !ids.includes(id)),
        ),
      trackACMOpenEventByNotificationID: nothing,
      getPushToken: async () => 'host-push-token',
      requestNotificationPermission: nothing,
    },
    securityStorage: createStorage('security', ''),
    defaultStorage: createStorage('default', 'key not exist'),
    securityKeyboard: {
      async get() {
        const key = randomBytes(32);
        const iv = randomBytes(12);
        const cipher = concatBytes(iv, gcm(key, iv).encrypt(utf8ToBytes(controls.typedPassword)));
        return `${bytesToHex(cipher)}|${btoa(String.fromCharCode(...key))}`;
      },
    },
    deviceInfo: {
      getDeviceUUID: async (market) => `host-device-${market}`,
      getDeviceType: async () => device.platform,
      getDeviceVersion: async () => device.OSVersion,
      getDeviceModel: async () => device.model,
      getDeviceManufacturer: async () => device.manufacturer,
    },
    appLocale: {
      get: async () => hostStorage.read('locale', 'en'),
      set: async (locale) => hostStorage.write('locale', locale),
    },
    appSettings: { open: async () => openView('Settings of the app') },
    network: {
      isCellularConnected: async () => true,
      getWiFiStatus: async () => NetworkStatus.CONNECTED,
    },
    screenshotSetting: { set: nothing, setAlert: nothing },
    loggerService: { log: nothing },
    commonConfig: { config: nothing },
    commonSsoWebView: {
      async open(address, script) {
        const page = { address: locateStandInPage(address), script };
        void showNativeSheet({ title: 'Web view', text: address, page }).then(() => {
          window.dispatchEvent(new Event('focus'));
          emit('webviewClose', address);
        });
      },
    },
    webviewModal: {
      show: ({ title, url, share, buttons }) =>
        showNativeSheet({
          title,
          text: url,
          page: { address: locateStandInPage(url) },
          buttons: [
            ...buttons,
            ...(share ? [{ label: 'Share', result: 'SHARE' }] : []),
            { label: 'Close', result: 'CLOSED' },
          ],
        }),
      hide: async () => hideNativeSheet(),
    },
    tnc: {
      open: async ({ title, configs, agreeText, rejectText = 'Close' }) => {
        const answer = await showNativeSheet({
          title,
          text: configs.map(({ url }) => url).join(' '),
          buttons: [
            { label: agreeText, result: TncAction.AGREE },
            { label: rejectText, result: TncAction.CLOSE },
          ],
        });
        return answer === TncAction.AGREE ? TncAction.AGREE : TncAction.CLOSE;
      },
    },
    socialSharing: { shareWithOptions: async ({ title, url }) => openView(`Share: ${title}`, url) },
    legacyNativeHandler: {
      async handle(action, [title = '', message = '']) {
        if (action === LegacyNativeAction.DIALOG) openView(title, message);
      },
    },
    zvMoxtra: {
      config: async () => hostStorage.write('chat.initialised', true),
      isMoxtraInitialised: async () => hostStorage.read('chat.initialised', false),
      changeLanguage: nothing,
      triggerUnreadMessageCallback: async () => 0,
      show: openChat,
      hide: async () => hideNativeSheet(),
      showChat: openChat,
      showRM: openChat,
      showLastView: openChat,
      set2FAStatus: nothing,
      logout: async () => hostStorage.remove('chat.initialised'),
    },
    ravLink: {
      startRavLink: async () => openView('Live bank'),
      forceQuitRavLink: async () => hideNativeSheet(),
      checkPermission: async () => true,
    },
    zvWebComm: {
      zvKeyRegistration: async () => ({ returnCode: '0000', returnMsg: '', enableReTry: false }),
      getFidoStatus: async () => hostStorage.read('fido', false),
      fidoRegistration: async () => hostStorage.write('fido', true),
      fidoDeregistration: async () => hostStorage.write('fido', false),
    },
    TmxSDK: {
      config: nothing,
      profile: async () => ({ sessionId: 'host-profiling-session' }),
      getSessionId: async () => 'host-profiling-session',
    },
    appToApp: { openZUVazuvid: async () => openView('Trading app') },
    pdfViewer: { open: async ({ headerTitle, fileName }) => openView(headerTitle, fileName) },
    legacyView: { show: async (baseUrl) => openView('Online banking', baseUrl) },
    analytics: { syncECID: nothing, setContext: nothing, syncEntryPoint: nothing },
  };
}
