import type { AnalyticsPageConfig } from '../AnalyticsPageConfig';
import type { ConfigurationService, LoadedConfigs } from '../ConfigurationService';
import type { Fields } from '../fields';

/** The names of the open pop-ups by their analytics id, the newest last. */
interface PopupNames {
  popupName: Map<string, unknown>;
  modalName: Map<string, unknown>;
}

/** What the parts of the engine share. */
export interface EngineState {
  readonly service: ConfigurationService;
  /** Ends when the provider goes: from then on nothing on the page is watched. */
  life: AbortSignal | undefined;
  configs: LoadedConfigs;
  pageConfig: AnalyticsPageConfig | undefined;
  /** Whether the tag manager is on, so that events reach the data layer. */
  isFrameworkEnabled: boolean;
  /** The facts that hold for every event. */
  context: Record<string, unknown>;
  /** The route of the page, without its query. */
  path: string;
  /** The configured data of the page, under that of its events. */
  pageData: Fields;
  /** Waits for the next event of a page. */
  routeBasedData: Fields;
  /** Of a click that a screen reports itself: lies under the data of its call. */
  clickRuleData: Fields;
  /** Where the load time of the next event begins, and how long its push waits. */
  startTime: number;
  delay: number | string | undefined;
  /** The element that was clicked or opened last, and the "{index}" rule that it answers to. */
  analyticsId: string;
  idTemplate: string;
  /** The form field that the client touched last. */
  lastAccessedField: string;
  popupNames: PopupNames;
}

export function createEngineState(service: ConfigurationService): EngineState {
  return {
    service,
    life: undefined,
    configs: {},
    pageConfig: undefined,
    isFrameworkEnabled: false,
    context: {},
    path: '',
    pageData: {},
    routeBasedData: {},
    clickRuleData: {},
    startTime: 0,
    delay: undefined,
    analyticsId: '',
    idTemplate: '',
    lastAccessedField: '',
    popupNames: { popupName: new Map(), modalName: new Map() },
  };
}
