/*
 * Wires up the tracking of clicks, pop-ups, views and page changes, and starts it as the loaded
 * settings allow. The constructor only builds the parts around one shared state. Then init stores
 * the settings, loads the page configuration and, if the tag manager is switched on, fills the
 * context and adds the listeners. Route changes have no effect until that configuration is in the
 * state, so init has to come first.
 */
import { ANALYTICS_VIEW_EVENT, POPUP_MODAL_VIEWED_EVENT } from '../AnalyticsConstants';
import type { AnalyticsContextValue } from '../AnalyticsContext';
import type { AnalyticsPageConfig } from '../AnalyticsPageConfig';
import type { LoadedConfigs } from '../ConfigurationService';
import { offerDebugOperations } from '../data-layer/DataLayerApi';
import { PII_Utils } from '../masking/PII_Utils';
import {
  PlaceholderFunctionEvaluator,
  type PlaceholderSources,
} from '../placeholders/PlaceholderFunctionEvaluator';
import { quietly } from '../quietly';
import { ClickTracking } from './ClickTracking';
import { createContextOperations } from './contextOperations';
import { createEngineState, type EngineState } from './EngineState';
import { loadPageConfig } from './loadPageConfig';
import { PageEventDataHandler } from './PageEventDataHandler';
import { PageEventTracking } from './PageEventTracking';
import { PopupTracking, type ViewEvent } from './PopupTracking';
import { addLaunchScript, readAppVersion } from './tagManager';
import { offerTargetParameters } from './targetSlots';

/** When the pop-ups of a new page are in the document, in milliseconds. */
const POPUPS_DRAWN = { first: 1500, later: 1000 };

/** Turns what happens on the page into records of the tag manager's data layer, by the market's page configuration. */
export class AnalyticsEngine {
  /**
   * What the engine offers to the rest of the application through the analytics context.
   */
  readonly operations: AnalyticsContextValue;
  /**
   * The same object is handed to the handler, the trackers and the operations, so what init writes
   * into it is seen by all of them.
   */
  private readonly state: EngineState;
  private readonly handler: PageEventDataHandler;
  private readonly pageEvents: PageEventTracking;
  private readonly clicks: ClickTracking;
  private readonly popups: PopupTracking;

  constructor(sources: PlaceholderSources) {
    // The order follows the dependencies: the handler needs the state, the page events need the
    // handler, and clicks, pop-ups and operations need the page events.
    this.state = createEngineState(sources.service);
    this.handler = new PageEventDataHandler(this.state, new PlaceholderFunctionEvaluator(sources));
    this.pageEvents = new PageEventTracking(this.state, this.handler);
    this.clicks = new ClickTracking(this.state, this.handler, this.pageEvents);
    this.popups = new PopupTracking(this.state, this.handler, this.pageEvents);
    this.operations = createContextOperations(this.state, this.pageEvents, this.popups);
    offerDebugOperations();
  }

  /** Starts what the settings switch on. The end of its life takes the listeners away. */
  async init(configs: LoadedConfigs, life: AbortSignal): Promise<void> {
    const { state, popups } = this;
    // Both are written before the first call to a tracker, since the trackers get at them only
    // through the shared state.
    state.configs = configs;
    state.life = life;
    popups.addPopupTracking();
    // When this handler runs, life.aborted is already true, so the second call meets an ended
    // life, unlike the one above.
    life.addEventListener('abort', () => popups.addPopupTracking());
    if (configs.ADOBE_TARGET_ENABLED === 'Y') offerTargetParameters(state.service.getChannel?.());
    if (configs.ADOBE_LAUNCH_ENABLED === 'Y') {
      const pageConfig = await loadPageConfig(configs);
      // The life may end while the configuration loads. Without this check the launch script would
      // still be added and the framework marked as enabled for an engine that is over.
      if (life.aborted) return;
      if (pageConfig) this.startFramework(pageConfig, life);
    }
    // Nothing is loaded twice: `??=` asks only if the branch above left no configuration. With
    // in-app events alone, route changes are followed, but neither the launch script nor the
    // listeners are added.
    if (configs.INAPP_EVENTS_ENABLED === 'Y') state.pageConfig ??= await loadPageConfig(configs);
  }

  /** Tells of the route that is shown now; a new query alone is no news. */
  updateRoute(location: string): void {
    const { state } = this;
    const path = state.service.getCurrentLocation(location);
    // A route told before the configuration is there is dropped and not kept for later, so it must
    // be told again once init is done.
    if (!state.pageConfig || !path || path === state.path) return;
    this.pageEvents.openPage(path);
    const isFirst = path === state.service.Constants.INITIAL_PAGE_PATH;
    const delay = isFirst ? POPUPS_DRAWN.first : POPUPS_DRAWN.later;
    // The callback runs after updateRoute has returned, so it needs its own quietly: a caller
    // can't catch what a timer throws.
    setTimeout(() => quietly(() => this.popups.addPopupTracking()), delay);
  }

  private startFramework(pageConfig: AnalyticsPageConfig, life: AbortSignal): void {
    // The flag at the end is set last, so that whoever sees isFrameworkEnabled finds the context
    // filled and the listeners in place.
    const { state } = this;
    const { service, configs } = state;
    state.pageConfig = pageConfig;
    this.handler.trustTextsOf(pageConfig);
    addLaunchScript(configs.ADOBE_LAUNCH_URL, service.nonceContent);

    // Keep this before PII_Utils.init, which is given the country that the service reads from the
    // session.
    const country = pageConfig.context?.country;
    if (country) service.saveCountry(String(country));
    // Added only when it is filled, so that a missing version doesn't wipe out one from the page
    // configuration. The other values below do replace configured ones of the same name.
    const appVersion = readAppVersion();
    // The client's id is read with each record: he may log in, and another one after him.
    Object.assign(state.context, pageConfig.context, {
      userStatus: service.getUserLoginStatus(),
      loginStatus: service.getUserLoginStatus(),
      userType: service.getUserType(),
      webPlatform: service.getPlatform(),
      entryPoint: service.getEntryPoint(),
      language: service.getLanguage(),
      ...(appVersion && { appVersion }),
    });
    PII_Utils.init(service.getCountryFromSession());
    this.listen(life);
    state.isFrameworkEnabled = true;
  }

  /**
   * All listeners share one signal, so a single abort removes them together. Each is wrapped in
   * quietly, so that an error in the tracking doesn't surface in the page.
   */
  private listen(signal: AbortSignal): void {
    const { clicks, popups, pageEvents } = this;
    const onClick = (event: Event) => quietly(() => clicks.globalClickListener(event));
    // An event without an analyticsID is passed on with an empty text.
    const onPopup = (event: Event) =>
      quietly(() => popups.handlePopupViewed((event as ViewEvent).analyticsID ?? ''));
    const onView = (event: Event) => quietly(() => popups.handleAnalyticsViewEvent(event as ViewEvent));
    const onClose = (event: Event) => quietly(() => pageEvents.handleBrowserClose(event));

    // In the capture phase the click is seen before the handlers of the elements inside the root,
    // even if one of them stops it or takes its element off the page. Without a root element no
    // clicks are tracked.
    document.getElementById('root')?.addEventListener('click', onClick, { capture: true, signal });
    window.addEventListener(POPUP_MODAL_VIEWED_EVENT, onPopup, { signal });
    window.addEventListener(ANALYTICS_VIEW_EVENT, onView, { signal });
    // Leaving a page can fire both this and unload, so handleBrowserClose may be called twice for
    // one departure.
    window.addEventListener('pagehide', onClose, { signal });
    window.addEventListener('unload', onClose, { signal });
  }
}
