import { createContext, useContext } from 'react';
import type { DeviceTypeEnum, LogoutTypeEnum, PfmEnum } from './AnalyticsConstants';

/** An event's name and any fields of the data layer. */
export interface AnalyticsEventData {
  eventName?: string;
  [field: string]: unknown;
}

export interface AnalyticsCallOptions {
  /** Milliseconds after which the call runs. */
  manualTriggeringDelay?: number;
  /** Start time, on the page's monotonic clock, from which the page-load time is measured. */
  pageStartTime?: number;
  /** Milliseconds by which the push to the data layer waits. */
  eventTriggerDelay?: number | string;
  atConfigs?: unknown[];
  /** Upper-case market codes in which the call is dropped. */
  disabledCountriesForSpecificAA?: string[];
  /** Paths on which the call is dropped. */
  listOfSuppressingRoutes?: string[];
  /** The page whose entries are read, as on a change of route. */
  routeNameAsWebKey?: string;
  /** The element whose position the event reports. */
  analyticsID?: string;
}

export interface AnalyticsContextValue {
  setCountry: (country: string) => void;
  setCurrency: (currency: string) => void;
  setLanguage: (language: string) => void;
  setPlatform: (platform?: string) => void;
  setSegment: (segment: string) => void;
  setPageType: (pageType: string) => void;
  setLoginType: (loginType: string) => void;
  setLogoutType: (logoutType: LogoutTypeEnum) => void;
  setDeviceType: (deviceType: DeviceTypeEnum) => void;
  setProfileId: (profileId?: string) => void;
  setLoginStatus: () => void;
  setUserStatus: () => void;
  setUserType: () => void;
  setEntryPoint: (entryPoint: string) => void;
  setProductFindingMethod: (method: PfmEnum) => void;
  setLastAccessedField: (field: string) => void;
  /** Keeps a record that the next page event carries. */
  setRouteBasedData: (data: object, options?: AnalyticsCallOptions) => void;
  /** Where on the screen an element stands, such as "left top". */
  getCtaPosition: (analyticsId: string, limits?: object) => string;
  setNativeEntryPoint: (entryPoint: string) => void;
  maskAccountNumber: (value: string | number) => string;
  setServerError: (element: Element, eventName: string) => object[];
  setAppDataModel: (data: object) => void;
  getAppDataModel: () => object;
  checkAnalyticsContextUpdated: () => boolean;
  /** Sends one event to the data layer; never throws. */
  adobeAnalyticsCall: (event: AnalyticsEventData, options?: AnalyticsCallOptions) => void;
  addPopupTracking: () => void;
  getPopupViewData: () => object;
  appsflyerInAppEventsCall: (event: object, options?: AnalyticsCallOptions) => void;
}

export const AdobeAnalyticsContext = createContext<Partial<AnalyticsContextValue>>({});

/** The operations of the analytics library; none is there when analytics is switched off, so test before a call. */
export function useAnalytics(): Partial<AnalyticsContextValue> {
  const analytics = useContext(AdobeAnalyticsContext);
  if (!analytics) throw new Error('useAnalytics must be used within a AdobeAnalytics');
  return analytics;
}
