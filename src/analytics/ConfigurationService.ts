import type { AnalyticsPageConfig } from './AnalyticsPageConfig';
import type { Fields } from './fields';

export interface AnalyticsConfigs {
  /** The tag manager's script; empty when nothing is to be loaded. */
  ADOBE_LAUNCH_URL?: string;
  ADOBE_LAUNCH_ENABLED?: string;
  /** Address of a page configuration, which goes before `ADOBE_CONFIG_JSON`. */
  ADOBE_CONFIG_URL?: string;
  /** The page configuration, or what fetches it. The engine is fetched after it, so it may wait for a calm moment. */
  ADOBE_CONFIG_JSON?: AnalyticsPageConfig | (() => Promise<AnalyticsPageConfig>);
  ADOBE_TARGET_ENABLED?: string;
  /** Sends a page view also for pages without an entry. */
  ADOBE_OOTB_ENABLED?: string;
  INAPP_EVENTS_ENABLED?: string;
}

/** The settings with the page configuration at hand. */
export type LoadedConfigs = Omit<AnalyticsConfigs, 'ADOBE_CONFIG_JSON'> & {
  ADOBE_CONFIG_JSON?: AnalyticsPageConfig | undefined;
};

export interface PositionLimits {
  horzLimit: { left: number; middle: number };
  vertLimit: { top: number; middle: number };
}

interface HistorySource {
  location: { hash?: string; pathname?: string };
  listen?: (callback: () => void) => () => void;
}

/** Everything that the library asks the application. */
export interface ConfigurationService {
  Configs: AnalyticsConfigs;
  Constants: {
    INITIAL_PAGE_PATH?: string;
    /** Taken when it holds `PositionLimits`. */
    POS_LIMIT?: object;
    LAST_ACCESSED_FIELD_CRITERIA?: { TAGS?: readonly string[]; CLASSES?: readonly string[] };
    /** Where an error pop-up shows its text. */
    SERVER_ERROR_SELECTORS?: readonly string[];
  };
  /** In upper case. */
  getCountryFromSession: () => string;
  saveCountry: (country: string) => void;
  getUserLoginStatus: () => string;
  getUserType: () => string;
  getPlatform: () => string;
  getEntryPoint: () => string;
  getLanguage: () => string;
  /** The path of a route, without its query. */
  getCurrentLocation: (location: string) => string;
  getPageViewEventName: () => string;
  getErrorCode: (text: string) => string;
  getChannel?: () => string;
  importTranslationsFromApp?: unknown;
  /** Lets the application add to the record of a click. */
  handleAppSpecialCases?: (record: Fields, ruleData: Fields | undefined, analyticsId: string) => Fields;
  /** Fresh settings in place of `Configs`; a new record starts the engine anew. */
  fetchConfigFromApp?: () => AnalyticsConfigs;
  nonceContent?: string;
  /** The application's own history, where it has no router. */
  getAppHistoryProvider?: () => HistorySource | (() => HistorySource);
}
