/*
 * Builds the functions through which screens reach the running engine. Simple setters write into
 * the context that goes with each sent event, others change the shared state, and the calls for
 * events are passed on to the page or pop-up tracking. A delayed call reads that state as it is
 * when it finally runs, not as it was when the screen asked.
 */
import type { AnalyticsContextValue } from '../AnalyticsContext';
import { syncEntryPointToBridge } from '../data-layer/nativeSync';
import { type Fields, hasFields } from '../fields';
import { maskAccountNumber } from '../maskAccountNumber';
import { quietly } from '../quietly';
import { getCtaPosition } from './ctaPosition';
import type { EngineState } from './EngineState';
import { setAppsFlyerInAppEvents } from './inAppEvents';
import { isSuppressed, type PageEventTracking } from './PageEventTracking';
import type { PopupTracking } from './PopupTracking';

/**
 * A delay of 0 or none runs at once, so an error reaches the caller; 300 waits 300 milliseconds on
 * a timer.
 */
function runAfter(delay: number | undefined, run: () => void): void {
  if (delay) setTimeout(() => quietly(run), delay);
  else run();
}

/** What screens can ask of the running engine. */
export function createContextOperations(
  state: EngineState,
  pageEvents: PageEventTracking,
  popups: PopupTracking,
): AnalyticsContextValue {
  // The setters hold on to this one object, so the context has to be changed in place, not
  // replaced in the state.
  const { context, service } = state;
  let appDataModel: Fields = {};
  const setField = (name: string) => (value: unknown) => {
    context[name] = value;
  };

  return {
    setCountry: (country) => {
      context.country = country;
      service.saveCountry(country);
    },
    setCurrency: setField('currency'),
    setLanguage: setField('language'),
    // The default applies only to undefined; a null is written as it is.
    setPlatform: (platform = service.getPlatform()) => setField('webPlatform')(platform),
    setSegment: setField('segment'),
    setPageType: setField('pageType'),
    setLoginType: setField('loginType'),
    setLogoutType: setField('logoutType'),
    setDeviceType: setField('deviceType'),
    // Without an id, each record takes that of the session.
    setProfileId: (profileId) => Object.assign(context, { userID: profileId, ferrowID: profileId }),
    // Stores the answer of this moment, so it must be called again after a login or logout.
    setLoginStatus: () => setField('loginStatus')(service.getUserLoginStatus()),
    setUserStatus: () => setField('userStatus')(service.getUserLoginStatus()),
    setUserType: () => setField('userType')(service.getUserType()),
    setEntryPoint: setField('entryPoint'),
    // Adds to the waiting data, whereas setRouteBasedData replaces all of it, including a pfm set
    // earlier.
    setProductFindingMethod: (pfm) => {
      state.routeBasedData = { ...state.routeBasedData, pfm };
    },
    setLastAccessedField: (field) => {
      state.lastAccessedField = field;
    },
    setRouteBasedData: (data, options = {}) => {
      // Checked before the delay, against the path at the time of the call.
      if (!hasFields(data) || isSuppressed(state, options)) return;
      runAfter(options.manualTriggeringDelay, () => {
        state.routeBasedData = data;
      });
    },
    getCtaPosition: (id, limits) => getCtaPosition(state, id, limits),
    setNativeEntryPoint: syncEntryPointToBridge,
    maskAccountNumber,
    setServerError: (element, eventName) => popups.setServerError(element, eventName),
    setAppDataModel: (data) => {
      appDataModel = { ...appDataModel, ...data };
    },
    getAppDataModel: () => appDataModel,
    checkAnalyticsContextUpdated: () => state.configs.ADOBE_LAUNCH_ENABLED === 'Y' && state.path !== '',
    adobeAnalyticsCall: (event, options) => {
      // Without data the call is the view of the page, which ignores this delay.
      const delay = hasFields(event) ? options?.manualTriggeringDelay : undefined;
      runAfter(delay, () => pageEvents.processPageEvent(event, options));
    },
    addPopupTracking: () => popups.addPopupTracking(),
    // Hands out the live maps, so later openings, closings and clicks show in them.
    getPopupViewData: () => state.popupNames,
    appsflyerInAppEventsCall: (event, options) => {
      if (state.configs.INAPP_EVENTS_ENABLED !== 'Y') return;
      if (hasFields(event)) setAppsFlyerInAppEvents(event);
      else pageEvents.sendPageEntries(options?.routeNameAsWebKey);
    },
  };
}
