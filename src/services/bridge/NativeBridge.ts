/*
 * Describes the contract between the page and the native services of the phone app, grouped by
 * service under the keys of one object. Page code gets that object from `getBridge` and awaits a
 * method of a service; the analytics methods alone promise no promise. Only types stand here, so a
 * name or an argument order that differs from the host's shows up at run time. Services have to
 * stay plain objects of functions, because `recordCalls` walks them by their entries, two levels
 * deep.
 */
import type {
  AnalyticsBridgeContext,
  AppSettingsType,
  BiometricDeviceStatus,
  BiometricInfo,
  BiometricPromptTexts,
  BiometricType,
  CfcaCustomer,
  CfcaSdkConfig,
  CommonSdkConfig,
  CslSessionInfo,
  DevicePlatform,
  FidoRequest,
  HostLogEntry,
  IdleTimerOptions,
  KopaSessionTimerOptions,
  LegacyBiometricAuthInfo,
  LegacyBiometricInfo,
  LegacyNativeAction,
  LocalNotification,
  MoxtraConfig,
  NetworkStatus,
  NotificationPollingOptions,
  NotificationRegistrationInfo,
  PdfViewerOptions,
  PinEvent,
  SessionTokenUpdate,
  SocialShareOptions,
  SoftTokenCustomer,
  SoftTokenSdkConfig,
  SsoWebViewPluginParams,
  TncAction,
  TncOpenOptions,
  WebviewModalOptions,
  ZvKeyRegistrationAnswer,
  ZvKeyRegistrationRequest,
} from './records';

/**
 * Values are text only, so callers turn numbers and objects into text themselves. `get` has no
 * `undefined` in its type: a missing key has to show itself as a text or a rejection.
 */
interface TextStorage {
  get(key: string): Promise<string>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
}

/** The native services that the phone app offers the page as `zvBridge`. A rejection carries the host's own record. */
export interface NativeBridge {
  /** Set by the stand-in of development and browser tests, never by the phone app. */
  isStandIn?: true;
  /**
   * Holds current and legacy records side by side. The info, the log-in token and the legacy info
   * each have a clear method of their own, and the legacy records can be loaded and cleared but
   * not saved.
   */
  biometric: {
    getType(): Promise<BiometricType>;
    getDeviceStatus(): Promise<BiometricDeviceStatus>;
    /** Shows the system prompt; answers the seed of the key under which the log-in token is stored. */
    getAccessSeed(texts: BiometricPromptTexts): Promise<string>;
    loadInfo(): Promise<BiometricInfo>;
    saveInfo(info: BiometricInfo): Promise<void>;
    clearInfo(): Promise<void>;
    loadLoginToken(): Promise<string>;
    saveLoginToken(cipher: string): Promise<void>;
    clearLoginToken(): Promise<void>;
    loadLegacyInfo(): Promise<LegacyBiometricInfo>;
    /**
     * Needs prompt texts, as `getAccessSeed` does, whereas `loadLegacyInfo` is called without any.
     */
    loadLegacyAuthenticationInfo(texts: BiometricPromptTexts): Promise<LegacyBiometricAuthInfo>;
    clearLegacyInfo(): Promise<void>;
  };
  zvSoftToken: {
    config(config: SoftTokenSdkConfig): Promise<void>;
    setCslSession(session: CslSessionInfo): Promise<void>;
    /**
     * Answers the same record type as `processCFCA`, so one handler can take the token update of
     * either service.
     */
    processSoftToken(customer: SoftTokenCustomer): Promise<SessionTokenUpdate>;
    /**
     * Resolves without a value, so failure can only arrive as a rejection, for example a record
     * with the `errorCode` "ERR_SOFT_TOKEN_RE_LOGIN". The method of the same name in `zvCFCA`
     * answers a `PinEvent` instead.
     */
    changePin(): Promise<void>;
    generateOfflinePin(): Promise<void>;
    checkRegistrationStatus(): Promise<boolean>;
    checkOfflinePinStatus(): Promise<boolean>;
    /** Answers the validation code; an empty one counts as a failure. */
    multiFactorValidation(): Promise<string>;
    multiFactorStepUp(): Promise<string>;
    getRegisteredUserId(): Promise<string>;
    getDeviceRegistrationId(): Promise<string>;
    getRegistrationId(): Promise<string>;
    clearCslSession(): Promise<void>;
  };
  zvCFCA: {
    config(config: CfcaSdkConfig): Promise<void>;
    processCFCA(customer: CfcaCustomer): Promise<SessionTokenUpdate>;
    changePin(): Promise<PinEvent>;
    checkRegistrationStatus(): Promise<boolean>;
    getRegisteredUserId(): Promise<string>;
    clearCslSession(): Promise<void>;
  };
  sessionService: {
    /** The host posts the keep-alive every `offsetTime` seconds. */
    startKopaSessionTimer(options: KopaSessionTimerOptions): Promise<void>;
    stopKopaSessionTimer(): Promise<void>;
    /**
     * In `createSessionTimers` the intervals are seconds, and both the warning and the logout
     * count from the last activity. 240 and 300 thus leave 60 seconds to answer the warning.
     */
    startIdleTimer(options: IdleTimerOptions): Promise<void>;
    stopIdleTimer(): Promise<void>;
    /**
     * `object` accepts any record, so the compiler will not notice a missing or misspelt option.
     */
    startAuthTokenPolling(options: object): Promise<void>;
    stopAuthTokenPolling(): Promise<void>;
    getAuthToken(): Promise<string>;
    clearAuthToken(): Promise<void>;
  };
  deviceBinding: {
    startAnonymousPolling(): Promise<void>;
    stopAnonymousPolling(): Promise<void>;
    /**
     * The token comes inside a record here, while `getAuthToken` answers the bare text.
     */
    getAnonymousToken(): Promise<{ accessToken: string }>;
  };
  notificationService: {
    startPolling(options: NotificationPollingOptions): Promise<void>;
    stopPolling(): Promise<void>;
    getRegistrationInfo(): Promise<NotificationRegistrationInfo>;
    setRegistrationInfo(info: NotificationRegistrationInfo): Promise<void>;
    addNotifications(notifications: LocalNotification[]): Promise<void>;
    /**
     * Callers have to handle `undefined` apart from an empty list.
     */
    getAllNotifications(): Promise<LocalNotification[] | undefined>;
    getNotificationById(id: string): Promise<LocalNotification | undefined>;
    /**
     * Takes a list even for one notification: `['7']`, not `'7'`.
     */
    markAsRead(ids: string[]): Promise<void>;
    deleteNotifications(ids: string[]): Promise<void>;
    trackACMOpenEventByNotificationID(id: string): Promise<void>;
    getPushToken(): Promise<string>;
    /**
     * Resolves without a value, so the user's choice cannot be read from it.
     */
    requestNotificationPermission(): Promise<void>;
  };
  securityStorage: TextStorage;
  /** `get` answers the text "key not exist" for a key that was never written. */
  defaultStorage: TextStorage;
  /** Answers "<hexadecimal cipher>|<base64 key>" of what was typed on the secure keyboard. */
  securityKeyboard: { get(): Promise<string> };
  deviceInfo: {
    /**
     * The market is required here. The page's `useDeviceInfo` fills in "ae" when its caller names
     * none.
     */
    getDeviceUUID(market: string): Promise<string>;
    getDeviceType(): Promise<DevicePlatform>;
    getDeviceVersion(): Promise<string>;
    getDeviceModel(): Promise<string>;
    getDeviceManufacturer(): Promise<string>;
  };
  appLocale: { get(): Promise<string>; set(locale: string): Promise<void> };
  appSettings: { open(type: AppSettingsType): Promise<void> };
  network: { isCellularConnected(): Promise<boolean>; getWiFiStatus(): Promise<NetworkStatus> };
  /**
   * Two separate switches: the page reaches `set` through `setAndroidStatus` and `setAlert`
   * through `setIOSAlert`.
   */
  screenshotSetting: {
    set(status: { enable: boolean }): Promise<void>;
    setAlert(alert: { isShow: boolean }): Promise<void>;
  };
  loggerService: { log(entry: HostLogEntry): Promise<void> };
  commonConfig: { config(config: CommonSdkConfig): Promise<void> };
  commonSsoWebView: {
    /** Opens the address and runs the script in the opened page. */
    open(address: string, script: string, params: SsoWebViewPluginParams): Promise<void>;
  };
  webviewModal: {
    /** Answers "CLOSED", "SHARE" or the `result` of the pressed button. */
    show(options: WebviewModalOptions): Promise<string>;
    hide(): Promise<void>;
  };
  tnc: { open(options: TncOpenOptions): Promise<TncAction> };
  /**
   * The answer is `unknown` and has to be narrowed before use.
   */
  socialSharing: { shareWithOptions(options: SocialShareOptions): Promise<unknown> };
  /**
   * The arguments travel as one list. The page's hook takes them loose: `handle('hideNativeBar',
   * 'titleBar', 'hide')` arrives as `'hideNativeBar', ['titleBar', 'hide']`.
   */
  legacyNativeHandler: { handle(action: LegacyNativeAction, args: string[]): Promise<void> };
  zvMoxtra: {
    config(config: MoxtraConfig): Promise<void>;
    isMoxtraInitialised(): Promise<boolean>;
    changeLanguage(language: string): Promise<void>;
    /**
     * Answers a number in spite of its name; the page's hook offers it as `getUnreadMessageCount`.
     */
    triggerUnreadMessageCallback(): Promise<number>;
    show(): Promise<void>;
    hide(): Promise<void>;
    showChat(): Promise<void>;
    showRM(): Promise<void>;
    showLastView(): Promise<void>;
    set2FAStatus(passed: boolean): Promise<void>;
    logout(): Promise<void>;
  };
  ravLink: {
    startRavLink(options: { ssoUrl: string }): Promise<void>;
    forceQuitRavLink(): Promise<void>;
    checkPermission(permission: 'CAMERA' | 'AUDIO_RECORD'): Promise<boolean>;
  };
  zvWebComm: {
    zvKeyRegistration(request: ZvKeyRegistrationRequest): Promise<ZvKeyRegistrationAnswer>;
    getFidoStatus(request: FidoRequest): Promise<boolean>;
    fidoRegistration(request: FidoRequest): Promise<void>;
    fidoDeregistration(request: FidoRequest): Promise<void>;
  };
  TmxSDK: {
    /**
     * Three positional arguments, so the two texts can be swapped without a type error. The page's
     * hook sends `false` for `locationAccepted` when it is left out.
     */
    config(organisationId: string, server: string, locationAccepted: boolean): Promise<void>;
    profile(): Promise<{ sessionId: string }>;
    getSessionId(): Promise<string>;
  };
  /** Opens the trading app. */
  appToApp: { openZUVazuvid(): Promise<void> };
  /**
   * Optional, like the two services below: a host may lack them, so callers check for the service
   * before they call it.
   */
  pdfViewer?: { open(options: PdfViewerOptions): Promise<void> };
  legacyView?: { show(baseUrl: string, cookie: string, script: string): Promise<void> };
  /**
   * The methods are optional as well as the service, which calls for a check at both levels, as in
   * `analytics?.setContext?.(context)`. The results are `unknown`, so do not chain on them as
   * promises.
   */
  analytics?: {
    syncECID?(visitor: { orgID: string; ECID: string }): unknown;
    setContext?(context: AnalyticsBridgeContext): unknown;
    syncEntryPoint?(entryPoint: string): unknown;
  };
}
