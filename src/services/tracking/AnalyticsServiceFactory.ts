/** Session storage: the country that analytics reports. */
const MARKET_KEY = 'adobe-market';
const CHANNEL_KEY = 'adobe-channel';
const LANGUAGE_KEY = 'adobe-language';
const DEFAULT_COUNTRY = 'ae';

export type Translate = (key: string) => string;

function createApplicationConfigs(
  isEnabled: boolean,
  launchScriptUrl: string,
  translate: Translate,
  pageConfig: object = {},
) {
  return {
    marketKey: MARKET_KEY,
    Configs: {
      ADOBE_LAUNCH_URL: launchScriptUrl,
      ADOBE_LAUNCH_ENABLED: isEnabled ? 'Y' : 'N',
      ADOBE_CONFIG_JSON: pageConfig,
      ADOBE_TARGET_ENABLED: 'Y',
      ADOBE_OOTB_ENABLED: 'N',
      INAPP_EVENTS_ENABLED: 'Y',
    },
    Constants: {
      INITIAL_PAGE_PATH: '/',
      /** Percent of the window by which the position of a tap is named. */
      POS_LIMIT: {
        IS_MOBILE: { horzLimit: { left: 45, middle: 55 }, vertLimit: { top: 55, middle: 75 } },
      },
      LAST_ACCESSED_FIELD_CRITERIA: {
        TAGS: ['path', 'svg', 'img'],
        CLASSES: [
          'trans-icon',
          'align-text',
          'selector',
          'radio-btn-text',
          'switch-all',
          'redeem-all',
          'acct-select',
          'checkbox',
        ],
      },
      SERVER_ERROR_SELECTORS: ['div.error-msg', 'p.error-msg'],
    },
    getUserLoginStatus: () => 'Logged-In',
    getUserType: () => 'ETB',
    getCountryFromSession: () => (sessionStorage.getItem(MARKET_KEY) || DEFAULT_COUNTRY).toUpperCase(),
    saveCountry: (country: string) => {
      if (!sessionStorage.getItem(MARKET_KEY)) sessionStorage.setItem(MARKET_KEY, country);
    },
    getCurrentLocation: (hash = '') => hash.replace(/^#/, '').replace(/\?.*$/s, ''),
    getPageViewEventName: () => 'pageView',
    getChannel: () => sessionStorage.getItem(CHANNEL_KEY) || 'IBNK',
    getPlatform: () => 'App webview',
    getEntryPoint: () => 'PostloginApp',
    getLanguage: () => sessionStorage.getItem(LANGUAGE_KEY) || 'en',
    getErrorCode: (text = '') => /msg-[a-z\d ]+/i.exec(text)?.[0] ?? '',
    importTranslationsFromApp: translate,
    useTranslations: (key: string) => translate(key),
  };
}

/** What the analytics library asks the application. */
export type ApplicationConfigs = ReturnType<typeof createApplicationConfigs>;

let applicationConfigs: ApplicationConfigs | undefined;

export const AnalyticsServiceFactory = {
  /** The page has one: the first caller settles it, whatever later ones pass. */
  getAnalyticsService: (...settings: Parameters<typeof createApplicationConfigs>): ApplicationConfigs => {
    applicationConfigs ??= createApplicationConfigs(...settings);
    return applicationConfigs;
  },
};
