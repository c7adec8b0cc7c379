/** What crosses the bridge between the page and the phone app: every value exactly as the host sends or takes it. */

export const AppSettingsType = { APP: 'app' } as const;
export type AppSettingsType = (typeof AppSettingsType)[keyof typeof AppSettingsType];

export const BiometricType = {
  BIOMETRIC: 'biometric',
  FACE: 'face',
  TOUCH: 'touch',
  UNSUPPORTED: 'unsupported',
} as const;
export type BiometricType = (typeof BiometricType)[keyof typeof BiometricType];

export const BiometricDeviceStatus = {
  ACTIVE: 'active',
  INACTIVE: 'inactive',
  UNSUPPORTED: 'unsupported',
  LOCK: 'lock',
  NOT_ENROLL: 'notEnrolled',
} as const;
export type BiometricDeviceStatus = (typeof BiometricDeviceStatus)[keyof typeof BiometricDeviceStatus];

export const BiometricInfoType = { CREDENTIAL: 'credential', TOKEN: 'token' } as const;
export type BiometricInfoType = (typeof BiometricInfoType)[keyof typeof BiometricInfoType];

export const PinEvent = {
  ChangePinCancel: 'changePinCancel',
  ChangePinSuccess: 'changePinSuccess',
  ForgetPinSuccess: 'forgetPinSuccess',
} as const;
export type PinEvent = (typeof PinEvent)[keyof typeof PinEvent];

export const DevicePlatform = { iOS: 'iOS', ANDROID: 'Android', Harmony: 'Harmony' } as const;
export type DevicePlatform = (typeof DevicePlatform)[keyof typeof DevicePlatform];

export const LegacyNativeAction = {
  HELPABOUTCLICK: 'helpAboutClick',
  DIALOG: 'dialog',
  HIDE_NATIVE_BAR: 'hideNativeBar',
} as const;
export type LegacyNativeAction = (typeof LegacyNativeAction)[keyof typeof LegacyNativeAction];

export const LogLevel = { INFO: 'info', WARNING: 'warning', ERROR: 'error' } as const;
export type LogLevel = (typeof LogLevel)[keyof typeof LogLevel];

export const NotificationTopic = {
  NOTIF_HUB: 'NOTIF_HUB',
  NOTIF_HUB_MARKETING: 'NOTIF_HUB_MARKETING',
} as const;
export type NotificationTopic = (typeof NotificationTopic)[keyof typeof NotificationTopic];

export const NotificationReadStatus = { READ: 'read', UNREAD: 'unread' } as const;
export type NotificationReadStatus = (typeof NotificationReadStatus)[keyof typeof NotificationReadStatus];

export const TncAction = { CLOSE: 'close', AGREE: 'agree' } as const;
export type TncAction = (typeof TncAction)[keyof typeof TncAction];

export const TncDocumentType = { PDF: 'pdf', URL: 'url' } as const;
export type TncDocumentType = (typeof TncDocumentType)[keyof typeof TncDocumentType];

export const WebviewModalButtonStyle = { SECONDARY: 'secondary', PRIMARY: 'primary' } as const;
export type WebviewModalButtonStyle = (typeof WebviewModalButtonStyle)[keyof typeof WebviewModalButtonStyle];

export const NetworkStatus = {
  CLOSE: 'close',
  OPEN: 'open',
  CONNECTED: 'connected',
  UNKNOWN: 'unknown',
} as const;
export type NetworkStatus = (typeof NetworkStatus)[keyof typeof NetworkStatus];

export const PdfSourceType = { STREAM: 'stream', URL: 'url' } as const;
export type PdfSourceType = (typeof PdfSourceType)[keyof typeof PdfSourceType];

/** The phone app's own facts, which it puts on the page as `appInfo`. */
export interface AppInfo {
  appName: string;
  appVersion: string;
  buildVersion: string;
  packageName: string;
}

/** The device's facts, which the phone app puts on the page as `device`. */
export interface DeviceRecord {
  manufacturer: string;
  model: string;
  platform: string;
  OSVersion: string;
}

export interface BiometricInfo {
  userId: string;
  deviceIdentifier: string;
  registerStatus: boolean;
}

export interface BiometricPromptTexts {
  reasonText: string;
  cancelText: string;
}

/** A registration left by the earlier app; `registeredUserId` is enciphered. */
export interface LegacyBiometricInfo {
  registerStatus: boolean;
  registeredUserId: string;
  deviceIdentifier?: string;
}

/** Credentials kept by the earlier app, enciphered by it. */
export interface LegacyBiometricAuthInfo {
  type: BiometricInfoType;
  username: string;
  password: string;
  accessSeed: string;
  token?: string;
}

export interface NotificationRegistrationInfo {
  isRegistered: boolean;
  deviceRegistrationId: string;
  registrationId: string;
  userId: string;
  userICMID: string;
}

export interface LocalNotification {
  id: string;
  /** A `NotificationTopic`, or a topic of the back end. */
  topic: string;
  subject: string;
  description: string;
  /** Milliseconds since the epoch, as text. */
  timestamp: string;
  status: NotificationReadStatus;
}

export interface NotificationPollingOptions {
  market: string;
  cslUrl: string;
  cslHeader: { 'X-Tenant': string };
  expSecurityPath: string;
  expPreferencePath: string;
  expHeader: { 'Content-Type': string; 'X-Market': string };
}

export interface SoftTokenSdkConfig {
  market: string;
  marketFullName: string;
  language: string;
  cslUrl: string;
  skipRegistrationSuccessSummary: boolean;
  enableSecondaryDevice: boolean;
}

export interface CslSessionInfo {
  cslAccessToken: string;
  cslRefreshToken: string;
  cslBcpMode: string;
  cslPreferredLogin: string;
}

export interface SoftTokenCustomer {
  customerId: string;
  customerIdType: string;
  customerEbid: string;
  cslPreferredLogin: string;
  userId: string;
}

export interface CfcaSdkConfig {
  cslUrl: string;
  marketFullName: string;
}

export interface CfcaCustomer {
  cslAccessToken: string;
  cslRefreshToken: string;
  identityHash: string;
  userId: string;
}

export interface SessionTokenUpdate {
  accessToken: string;
  refreshToken: string;
}

export interface CommonSdkConfig {
  /** The resolved common configuration with `market` added. */
  common: object;
  logService: { cslEndpoint: string; 'X-Tenant': string; endpoint?: string };
  zvApplePay: { useApollo: boolean; cryptoPath: string; provisionStatusPath: string };
}

export interface KopaSessionTimerOptions {
  /** Seconds between two keep-alive requests. */
  offsetTime: number;
  market: string;
  expBaseUrl: string;
  webExpBaseUrl: string;
  expHeader?: object;
}

/** All in seconds. */
export interface IdleTimerOptions {
  warningInterval: number;
  logoutInterval: number;
  backgroundInterval: number;
}

interface TncDocument {
  url: string;
  urlType: TncDocumentType;
  title?: string;
  showRejectConfirm?: boolean;
  rejectConfirmContent?: string;
}

export interface TncOpenOptions {
  configs: TncDocument[];
  title: string;
  agreeText: string;
  rejectText?: string;
}

export interface WebviewModalButton {
  label: string;
  style: WebviewModalButtonStyle;
  /** What `show` answers when this button is pressed. */
  result: string;
  target?: string;
}

export interface WebviewModalOptions {
  url: string;
  title: string;
  share?: boolean;
  buttons: WebviewModalButton[];
  currentCategory?: string;
  currentSubCategory?: string;
}

export interface SsoWebViewPluginParams {
  floatCloseButton?: boolean;
  floatCloseButtonColor?: string;
  headerTitle?: string;
  headerTitleColor?: string;
  headerBackgroundColor?: string;
  [parameter: string]: unknown;
}

export interface ZvKeyRegistrationRequest {
  expBaseUrl: string;
  expHeader: object;
  phoneNumber: string;
  pageCheckId: string;
  userId: string;
  skipMID: boolean | string;
}

export interface ZvKeyRegistrationAnswer {
  /** "0000" means registered. */
  returnCode: string;
  returnMsg: string;
  enableReTry: boolean;
}

export interface FidoRequest {
  expBaseUrl: string;
  expHeader: object;
}

export interface MoxtraConfig {
  moxtraDomain: string;
  moxtraMep: string;
  moxtraApi: string;
  accessToken: string;
}

export interface PdfViewerOptions {
  type: PdfSourceType;
  url: string;
  fileName: string;
  headerTitle: string;
}

export interface SocialShareOptions {
  message: string;
  subject: string;
  url: string;
  title: string;
  chooserTitle: string;
}

export interface HostLogEntry {
  message: string;
  tag: string;
  logLevel: LogLevel;
}

export interface AnalyticsBridgeContext {
  customeranalyticsid?: string;
  env?: string;
  lang?: string;
  entrypoint?: string;
  platform?: string;
  cid?: string;
  intcid?: string;
  usertype?: string;
}
