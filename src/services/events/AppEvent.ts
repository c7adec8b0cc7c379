import type { SessionTokenUpdate } from '@/services/bridge/records';
import type { MediaStateDetail } from './MediaState';

export const AppEvent = {
  showTopBar: 'showTopBar',
  hideTopBar: 'hideTopBar',
  showBottomBar: 'showBottomBar',
  hideBottomBar: 'hideBottomBar',
  showLogout: 'showLogout',
  hideLogout: 'hideLogout',
  NativeEvents: 'nativeEvents',
  ZvHoldingsReady: 'zvHoldingsReady',
  WebviewClose: 'webviewClose',
  SessionInvalidated: 'sessionInvalidated',
  UpdateSessionTokenFromNative: 'updateSessionTokenFromNative',
  UpdateSessionTokenFromWeb: 'updateSessionTokenFromWeb',
  NavigationRequest: 'navigationRequest',
  ZvCoreReady: 'zvCoreReady',
  CertificatePinningFailed: 'certificatePinningFailed',
  LogoutAction: 'logoutAction',
  ForceRedirectLogin: 'forceRedirectLogin',
  ApplicationDidEnterForeground: 'applicationDidEnterForeground',
  ApplicationDidEnterBackground: 'applicationDidEnterBackground',
  ModuleUnderMaintenance: 'moduleUnderMaintenance',
  UpdateUnixTimeOffset: 'updateUnixTimeOffset',
  AnchorEvent: 'anchorEvent',
  UpdateUserCommonContext: 'updateUserCommonContext',
  SendDataToNative: 'sendDataToNative',
  HideMCAIntro: 'hideMCAIntro',
  HideSplash: 'hideSplash',
  SoftTokenStatusChanged: 'softTokenStatusChanged',
  TriggerUnreadMessage: 'triggerUnreadMessage',
  RemoteNotificationReceived: 'remoteNotificationReceived',
  RelvoCheck2FAStatus: 'relvoCheck2FAStatus',
  UpdateMediaStateFromNative: 'updateMediaStateFromNative',
  UpdateMediaStateFromWeb: 'updateMediaStateFromWeb',
} as const;
export type AppEvent = (typeof AppEvent)[keyof typeof AppEvent];

/** The one key of the record that "sendDataToNative" carries as JSON text. */
export const NativeDataKey = {
  homeProductList: 'homeProductList',
  holdingOffers: 'holdingOffers',
  hasNewContentFeed: 'hasNewContentFeed',
} as const;
export type NativeDataKey = (typeof NativeDataKey)[keyof typeof NativeDataKey];

export interface NativeEventMessage {
  eventType: 'moduleDidAppear' | 'changeLanguage' | 'loginAction';
  /** A module name or a locale. */
  value: string;
}

export interface AnchorEventPayload {
  /** The module that went out of view. */
  moduleDisappear: string;
  targetElementId: string;
}

interface PayloadByEvent {
  nativeEvents: NativeEventMessage;
  /** The address of the web view that closed. */
  webviewClose: string;
  updateSessionTokenFromNative: SessionTokenUpdate;
  /** The navigation target that matched no route. */
  navigationRequest: unknown;
  /** Seconds: the server's time minus the device's. */
  updateUnixTimeOffset: number;
  anchorEvent: AnchorEventPayload;
  /** JSON text of a record with one `NativeDataKey`. */
  sendDataToNative: string;
  /** The chat's request record, as text. */
  relvoCheck2FAStatus: string;
  updateMediaStateFromNative: { detail: MediaStateDetail };
  /** JSON text of {detail: MediaStateDetail}. */
  updateMediaStateFromWeb: string;
}

/** What an emit of the event passes to its listeners: one payload or nothing. */
export type AppEventArguments<E extends AppEvent> = E extends keyof PayloadByEvent ? [PayloadByEvent[E]] : [];

export type AppEventListener<E extends AppEvent> = (...payload: AppEventArguments<E>) => void;
