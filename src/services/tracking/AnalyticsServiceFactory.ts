/*
 * Builds the object of settings and callbacks through which the analytics library asks the
 * application for such things as the country, the language, the channel and the current location.
 * A module variable holds that object, so callers of the factory share it. The market key in
 * session storage ties two callbacks together: one stores the country, the other reads it back.
 * Session values are read at each call, so a later change shows without building the object anew.
 */
import {
  CHANNEL_CODE,
  DEFAULT_COUNTRY,
  Events,
  LANGUAGE_CODE,
  PlatformEnum,
  UserStatusEnum,
  UserTypeEnum,
} from '@/analytics/AnalyticsConstants';
import type { AnalyticsConfigs } from '@/analytics/ConfigurationService';
import { safeSessionStorage } from '../browserStorage';

/** Session storage: the country that analytics reports. */
const MARKET_KEY = 'adobe-market';

export type Translate = (key: string) => string;
export type PageConfigSource = NonNullable<AnalyticsConfigs['ADOBE_CONFIG_JSON']>;

function createApplicationConfigs(
  isEnabled: boolean,
  launchScriptUrl: string,
  translate: Translate,
  pageConfig: PageConfigSource = {},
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
    getUserLoginStatus: () => UserStatusEnum.LOGGED_IN,
    getUserType: () => UserTypeEnum.ETB,
    // Upper case is made on reading, so a stored "sg" is reported as "SG"; the default country
    // steps in when nothing is stored.
    getCountryFromSession: () => (safeSessionStorage.getItem(MARKET_KEY) || DEFAULT_COUNTRY).toUpperCase(),
    // The first country stays for the session: after "sg", a call with "hk" changes nothing.
    saveCountry: (country: string) => {
      if (!safeSessionStorage.getItem(MARKET_KEY)) safeSessionStorage.setItem(MARKET_KEY, country);
    },
    // Drops the leading "#", then everything from the first "?": "#/landing/holdings?id=1" gives
    // "/landing/holdings".
    getCurrentLocation: (hash = '') => hash.replace(/^#/, '').replace(/\?.*$/s, ''),
    getPageViewEventName: () => Events.PAGE_VIEW,
    getChannel: () => safeSessionStorage.getItem(CHANNEL_CODE) || 'IBNK',
    getPlatform: () => PlatformEnum.APP_WEBVIEW,
    getEntryPoint: () => 'PostloginApp',
    getLanguage: () => safeSessionStorage.getItem(LANGUAGE_CODE) || 'en',
    // The match ends at the first character that is no letter, digit or space: "Sorry (msg-ERR
    // 42)." gives "msg-ERR 42". A text without a code gives an empty string.
    getErrorCode: (text = '') => /msg-[a-z\d ]+/i.exec(text)?.[0] ?? '',
    importTranslationsFromApp: translate,
    useTranslations: (key: string) => translate(key),
  };
}

/** What the analytics library asks the application. */
type ApplicationConfigs = ReturnType<typeof createApplicationConfigs>;

let applicationConfigs: ApplicationConfigs | undefined;

export const AnalyticsServiceFactory = {
  /** The page has one: the first caller settles it, whatever later ones pass. */
  getAnalyticsService: (...settings: Parameters<typeof createApplicationConfigs>): ApplicationConfigs => {
    applicationConfigs ??= createApplicationConfigs(...settings);
    return applicationConfigs;
  },
};
