import {
  ERROR_EVENTS,
  Events,
  FORM_SPECIFIC_EVENTS,
  INAPP_EVENT_TYPE,
  NAVIGATION_EVENT_ADOBE_TARGET,
  OPERATION_EVENTS,
  PAGE_LOAD_TIME_EVENTS,
} from '../AnalyticsConstants';
import type { AnalyticsCallOptions } from '../AnalyticsContext';
import type { TargetSlot } from '../AnalyticsPageConfig';
import { type Fields, hasFields } from '../fields';
import { getCtaPosition } from './ctaPosition';
import type { EngineState } from './EngineState';
import { setAppsFlyerInAppEvents } from './inAppEvents';
import { doMergeArrayData } from './mergeArrayData';
import type { PageEventDataHandler } from './PageEventDataHandler';
import { findPageEvents, findTagging, withGlobalData } from './pageRules';
import { handleAtSlots } from './targetSlots';

/** Events of the element that was clicked or opened, not of the page as a whole. */
const ELEMENT_EVENTS: readonly string[] = [...ERROR_EVENTS, ...OPERATION_EVENTS, Events.POPUP_VIEWED];
const ABANDONMENT_EVENTS: readonly string[] = [Events.FORM_ABANDONMENT, Events.FORM_ABANDON];

const CLOSING = {
  eventName: Events.FORM_ABANDONMENT,
  customLinkText: 'Browser close',
  customLinkPosition: 'right top',
  customLinkType: 'button',
};

/** Whether a call is meant for other markets or other pages. */
export function isSuppressed(
  { service, path }: EngineState,
  { disabledCountriesForSpecificAA, listOfSuppressingRoutes }: AnalyticsCallOptions,
): boolean {
  const isOff = disabledCountriesForSpecificAA?.includes(service.getCountryFromSession());
  return Boolean(isOff || listOfSuppressingRoutes?.includes(path));
}

/** Sends the views of pages and whatever the screens report. */
export class PageEventTracking {
  private isRouteNew = false;
  /** The screen sends the view of its page itself. */
  private isManual = false;
  private isFormSubmitted = false;
  private isClosed = false;
  private readonly state: EngineState;
  private readonly handler: PageEventDataHandler;

  constructor(state: EngineState, handler: PageEventDataHandler) {
    this.state = state;
    this.handler = handler;
  }

  openPage(path: string): void {
    this.state.path = path;
    this.isRouteNew = true;
    this.processPageEvent();
    // With the tag manager the entries of the page were just read.
    if (!this.state.isFrameworkEnabled) this.sendPageEntries();
  }

  /** One event of a screen or, without data, the view of the page. */
  processPageEvent(event: Fields = {}, options: AnalyticsCallOptions = {}): void {
    const { state } = this;
    state.startTime = options.pageStartTime ?? performance.now();
    state.delay = options.eventTriggerDelay;
    if (!state.isFrameworkEnabled || isSuppressed(state, options)) return;
    if (!this.takePageData(event, options)) return;
    this.sendPageEvent(event, options);
    // The next event may have nothing to do with the element of this one.
    state.analyticsId = '';
  }

  /** Sends what the entries of a page hold for Adobe Target and for the attribution plug-in. */
  sendPageEntries(route = this.state.path, isDynamicCall = false): void {
    const { pageConfig, configs } = this.state;
    const events = findPageEvents(pageConfig, route);
    for (const { eventType, manualTrigger, atConfigs, appsFlyerConfigs = [] } of events?.navigation ?? []) {
      const isTarget = eventType === NAVIGATION_EVENT_ADOBE_TARGET && configs.ADOBE_TARGET_ENABLED === 'Y';
      if (isTarget && atConfigs && !manualTrigger && !isDynamicCall) {
        handleAtSlots(this.state, atConfigs, withGlobalData(pageConfig, findTagging(events)?.data));
      }
      if (eventType === INAPP_EVENT_TYPE && configs.INAPP_EVENTS_ENABLED === 'Y') {
        for (const inApp of appsFlyerConfigs) if (!inApp.manualTrigger) setAppsFlyerInAppEvents(inApp);
      }
    }
  }

  /** Reports an unfinished form when the page goes; phones say so by "pagehide", older browsers by "unload". */
  handleBrowserClose(event: Event): void {
    const { eventName, formName } = this.state.pageData;
    const mayComeBack = 'persisted' in event && event.persisted === true;
    if (this.isClosed || mayComeBack) return;
    if (!formName && !FORM_SPECIFIC_EVENTS.includes(String(eventName))) return;
    this.isClosed = true;
    this.processPageEvent(CLOSING, { eventTriggerDelay: '0' });
  }

  /** Reads the entries of a new page. False when the page before stays in force. */
  private takePageData(event: Fields, { routeNameAsWebKey, atConfigs }: AnalyticsCallOptions): boolean {
    if (!this.isRouteNew && !routeNameAsWebKey) return true;
    const { state } = this;
    const route = routeNameAsWebKey || state.path;
    const tagging = findTagging(findPageEvents(state.pageConfig, route));
    this.isRouteNew = false;
    this.isManual = tagging?.manualTrigger === true;
    state.delay = tagging?.eventDelay;
    this.sendPageEntries(route, hasFields(event) || Boolean(atConfigs?.length));
    if (!hasFields(event) && tagging?.suppressPageConfigsRefUpdate) return false;
    state.pageData = withGlobalData(state.pageConfig, tagging?.data);
    return true;
  }

  private sendPageEvent(event: Fields, options: AnalyticsCallOptions): void {
    const { state, handler } = this;
    const { configs, service } = state;
    const pageEventName = state.pageData.eventName;
    const eventName = String(event.eventName || pageEventName || '');

    if (PAGE_LOAD_TIME_EVENTS.includes(eventName)) {
      for (const names of Object.values(state.popupNames)) names.clear();
    }
    if (configs.ADOBE_TARGET_ENABLED === 'Y' && options.atConfigs) {
      const slots = options.atConfigs as readonly TargetSlot[];
      handleAtSlots(state, slots, doMergeArrayData(state.pageData, event));
    }
    if (this.isHiddenBySubmit(event)) return;
    if (!hasFields(event) && this.isManual) {
      this.isManual = false;
      return;
    }
    if (configs.ADOBE_OOTB_ENABLED === 'Y' && !eventName) {
      const unknownPage = { eventName: service.getPageViewEventName(), screenName: state.path.slice(1) };
      state.pageData = { ...unknownPage, ...state.pageData };
      handler.handlePageNavigationEvents({}, state.pageData);
      return;
    }
    state.pageData = doMergeArrayData(state.pageData, state.routeBasedData);
    state.routeBasedData = {};
    handler.setPageConfigData(state.pageData);

    if (ABANDONMENT_EVENTS.includes(String(event.eventName))) handler.handleFormAbandonment(event);
    else if (ELEMENT_EVENTS.includes(String(event.eventName))) this.sendElementEvent(event, options);
    else if (eventName) {
      state.lastAccessedField = '';
      handler.handlePageNavigationEvents(event, state.pageData);
    }
  }

  /** Some pages are only the end of a form, whose submission was reported already. */
  private isHiddenBySubmit({ eventName }: Fields): boolean {
    const { pageData, service } = this.state;
    const wasSubmitted = this.isFormSubmitted;
    this.isFormSubmitted = eventName === Events.FORM_SUBMIT;
    const isView = !pageData.eventName || pageData.eventName === service.getPageViewEventName();
    return wasSubmitted && !this.isFormSubmitted && isView && pageData.pageViewOffOnFormSubmit === true;
  }

  /** A click on a configured element ends the wait for the page after a form. */
  forgetFormSubmit(): void {
    this.isFormSubmitted = false;
  }

  private sendElementEvent(event: Fields, { analyticsID }: AnalyticsCallOptions): void {
    const { state, handler } = this;
    const customLinkPosition =
      event.customLinkPosition || (analyticsID && getCtaPosition(state, analyticsID));
    if (hasFields(state.clickRuleData)) {
      handler.setPageConfigData(state.pageData, state.clickRuleData);
      state.clickRuleData = {};
    }
    handler.setPageEventData(customLinkPosition ? { ...event, customLinkPosition } : event);
  }
}
