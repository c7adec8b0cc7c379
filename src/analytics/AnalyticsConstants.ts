/** The fixed vocabulary of the analytics library. Screens take the names of their events from `Events`. */
export const Events = {
  PAGE_VIEW: 'pageView',
  FORM_START: 'formStart',
  FORM_STEP: 'formStep',
  FORM_STEP_COMPLETIONS: 'formStepCompletions',
  FORM_SUBMIT: 'formSubmit',
  FORM_ABANDONMENT: 'formAbandonment',
  FORM_ERROR: 'formError',
  FORM_RESUME: 'formResume',
  FORM_DOWNLOAD: 'download',
  ERROR_PAGE: 'errorPage',
  LOGIN_SUCCESS: 'loginSuccess',
  OTP_SUCCESS: 'OTPSuccess',
  OTP_FAILURE: 'OTPFailure',
  CTA_CLICK: 'ctaClick',
  SWIPE: 'swipe',
  SITE_SEARCH: 'siteSearch',
  SEARCH_RESULT_CLICK_THROUGH: 'searchResultClickThrough',
  CALCULATOR_SUBMIT: 'calculatorSubmit',
  POPUP_VIEWED: 'popupViewed',
  MODAL_VIEWED: 'modalViewed',
  LOGOUT_SUCCESS: 'logoutSuccess',
  OFFLINE_PIN_GENERATED: 'offlinePinGenerated',
  FILTER_APPLIED: 'filterApplied',
  PURCHASE: 'purchase',
  PAGE_HYPHON_VIEW: 'page-view',
  FORM_ABANDON: 'formAbandon',
  BANNER_VIEW: 'bannerView',
  BANNER_CTA_CLICK: 'bannerctaClick',
  MODULE_ERROR: 'moduleError',
  MEDIA_START: 'mediaStart',
  MEDIA_COMPLETE: 'mediaComplete',
  MEDIA_PAUSE: 'mediaPause',
  MEDIA_RESUME: 'mediaResume',
  MEDIA_MILESTONE_25: 'mediaMilestone25',
  MEDIA_MILESTONE_50: 'mediaMilestone50',
  MEDIA_MILESTONE_75: 'mediaMilestone75',
  CARAOUSEL: 'caraousel',
  SCROLL_25: 'scroll25',
  SCROLL_50: 'scroll50',
  SCROLL_75: 'scroll75',
  SCROLL_100: 'scroll100',
} as const;
export type Events = (typeof Events)[keyof typeof Events];

/** @public Countries as hosts of the library name them. */
export const CountryCode = { SG: 'SG', HK: 'HK' } as const;

export const ATEvents = {
  GLOBAL_AT_VIEW_START: 'at-view-start',
  QJD_AT_VIEW_START: 'qjd-at-view-start',
  FERROW_AT_VIEW_START: 'ferrow-at-view-start',
} as const;

/** `userStatus` of the default layout. */
export const UserStatusEnum = { GUEST: 'Guest', LOGGED_IN: 'Logged-In', LOGGED_OUT: 'Logged-out' } as const;

/** `loginStatus` of the CEDDL layout. */
export const LoginStatusEnum = { GUEST: 'guest', LOGGED_IN: 'logged in', LOGGED_OUT: 'logged out' } as const;

export const UserTypeEnum = { NTB: 'NTB', ETB: 'ETB', NTP: 'NTP', ETP: 'ETP', NTW: 'NTW' } as const;

export const LoginTypeEnum = {
  CREDENTIALS: 'Credentials',
  FINGERPRINT: 'Fingerprint',
  FACEID: 'FaceID',
} as const;

export const LogoutTypeEnum = {
  FINGERPRINT: 'Fingerprint',
  FACEID: 'FaceID',
  BUTTON: 'Button',
  LOGOUT_CLICK: 'logout click',
  CONCURRENT_SESSION: 'concurrent session',
  SESSION_TIMEOUT: 'session timeout',
} as const;
export type LogoutTypeEnum = (typeof LogoutTypeEnum)[keyof typeof LogoutTypeEnum];

export const DeviceTypeEnum = { PRIMARY: 'Primary', SECONDARY: 'Secondary' } as const;
export type DeviceTypeEnum = (typeof DeviceTypeEnum)[keyof typeof DeviceTypeEnum];

export const PlatformEnum = {
  WEB: 'web',
  APP: 'app',
  WEBSITE: 'website',
  DESKTOP_WEBSITE: 'Desktop website',
  MOBILE_WEBSITE: 'Mobile website',
  MOBILE_APP: 'Mobile app',
  APP_WEBVIEW: 'App webview',
} as const;

/** @public `platform` of an in-app event in a page configuration. */
export const InAppPlatformEnum = { ANDROID: 'android', IOS: 'ios' } as const;

/** @public `segment` of the tracking context. */
export const SegmentEnum = {
  BUSINESS: 'business',
  GENERIC: 'generic',
  INTERNATIONAL: 'international',
  NA: 'na',
  ONBOARDING: 'onboarding',
  PERSONAL: 'personal',
  PREMIUM: 'premium',
  PRIORITY: 'priority',
  PRIVATE: 'private',
  RETAIL: 'retail',
  WEALTH: 'wealth',
} as const;

/** `libDetails`: the environment of the tag manager. */
export const LibDetailsEnum = { DEV: 'DEV', STAGE: 'STAGE', PRODUCTION: 'PRODUCTION' } as const;

/** @public What a client did to a payee. */
export const PayeeActionEnum = { PAYEE_ADDED: 'payeeAdded', PAYEE_REMOVED: 'payeeRemoved' } as const;

/** @public How a transaction ended. */
export const TransactionStatusEnum = {
  TRANSACTION_SUCCESS: 'Transaction Successful',
  TRANSACTION_FAILED: 'Transaction Failed',
} as const;

/** `pfm`: how the client found the product. */
export const PfmEnum = {
  INTERNAL_SEARCH: 'Internal Search',
  NAVIGATION_OR_BROWSING: 'Navigation/Browsing',
  INTCAMPAIGN_OR_SUBCHANCODE: 'Internal Campaigns/subChan Code',
  PROMOS_OR_BANNERS: 'Promos or Banners',
  CROSS_SELL: 'Cross-Sell',
  CAMPAIGN_LANDING_PAGES: 'Campaign Landing Pages',
} as const;
export type PfmEnum = (typeof PfmEnum)[keyof typeof PfmEnum];

/** @public The two groups of entries in a page configuration. */
export const ActionEnum = { NAVIGATION: 'navigation', OPERATION: 'operation' } as const;

/** @public New to a product, or holding it already. */
export const UserProductTypeEnum = { NTP: 'NTP', ETP: 'ETP' } as const;

type EventList = readonly string[];

/** @public The events that may name form fields. */
export const FORMFIELD_SPECIFIC_EVENTS: EventList = [
  Events.FORM_STEP,
  Events.FORM_SUBMIT,
  Events.FORM_RESUME,
  Events.FORM_ABANDONMENT,
  Events.FORM_ABANDON,
  Events.POPUP_VIEWED,
  Events.CTA_CLICK,
  Events.LOGOUT_SUCCESS,
];

/** Events that take the position and type that they lack from the clicked element. */
export const CUSTOMLINK_SPECIFIC_EVENTS: EventList = [
  Events.CTA_CLICK,
  Events.FORM_ERROR,
  Events.OTP_SUCCESS,
  Events.OTP_FAILURE,
  Events.SEARCH_RESULT_CLICK_THROUGH,
  Events.FORM_RESUME,
  Events.FORM_DOWNLOAD,
  Events.FORM_ABANDONMENT,
  Events.FORM_ABANDON,
  Events.FILTER_APPLIED,
];

/** Events before which the data layer is trimmed. */
export const PAGE_NAVIGATION_EVENTS: EventList = [
  Events.PAGE_VIEW,
  Events.PAGE_HYPHON_VIEW,
  Events.FORM_START,
  Events.FORM_STEP,
  Events.FORM_STEP_COMPLETIONS,
  Events.FORM_SUBMIT,
  Events.FORM_ABANDONMENT,
  Events.FORM_ABANDON,
  Events.FORM_RESUME,
];

export const PAGE_LOAD_TIME_EVENTS: EventList = [
  Events.PAGE_VIEW,
  Events.PAGE_HYPHON_VIEW,
  Events.FORM_START,
  Events.FORM_STEP,
  Events.FORM_STEP_COMPLETIONS,
  Events.FORM_SUBMIT,
  Events.FORM_RESUME,
  Events.ERROR_PAGE,
  Events.CALCULATOR_SUBMIT,
];

export const FORM_SPECIFIC_EVENTS: EventList = [
  Events.FORM_START,
  Events.FORM_STEP,
  Events.FORM_STEP_COMPLETIONS,
  Events.FORM_SUBMIT,
  Events.FORM_ABANDONMENT,
  Events.FORM_ABANDON,
  Events.FORM_RESUME,
  Events.FORM_ERROR,
  Events.FORM_DOWNLOAD,
  Events.PURCHASE,
];

export const POPUP_NAME_SPECIFIC_EVENTS: EventList = [
  Events.POPUP_VIEWED,
  Events.CTA_CLICK,
  Events.MODAL_VIEWED,
  Events.FILTER_APPLIED,
];

export const ERROR_EVENTS: EventList = [Events.FORM_ERROR, Events.ERROR_PAGE, Events.MODULE_ERROR];

export const OPERATION_EVENTS: EventList = [Events.CTA_CLICK, Events.SWIPE, Events.FILTER_APPLIED];

/** Percent of the window up to which the centre of an element counts as left or middle, top or middle. */
export const DEF_POS_LIMIT = {
  horzLimit: { left: 45, middle: 55 },
  vertLimit: { top: 30, middle: 65 },
} as const;

/** The attributes by which screens mark elements. */
export const ANALYTICS_ID = {
  /** The element's analytics id: tried in this order. */
  COMMON: ['data-analytics-id'],
  /** The analytics id of a pop-up. */
  POPUP: 'data-analytics-popup-id',
  /** The error event that the opening of a pop-up stands for. */
  EVENT: 'data-analytics-event',
  /** The name of a form field. */
  LAST_ACCESSED_FIELD: 'data-analytics-field',
  /** "yes" lets a click anywhere inside the element count for it. */
  CLOSEST_CHECK: 'data-analytics-check',
  /** "true" keeps rules with "{index}" from the element. */
  DISABLE_ANALYTICS: 'data-analytics-disabled',
  /** The text to report in place of the visible one. */
  CTA_TEXT: 'data-analytics-text',
} as const;

/** Window events for callers outside the library; see `ViewEvent` for what they carry. */
export const ANALYTICS_VIEW_EVENT = 'analytics-view';
export const POPUP_MODAL_VIEWED_EVENT = 'analytics-popup-viewed';

/** Elements that count as open pop-ups while their attribute "open" is "true". */
export const POPUP_TAG = 'analytics-popup';

export const BRIDGE_ERROR_MESSAGE = 'The native analytics service is missing';

/** Session storage. */
export const CUSTOMER_ANALYTICS_ID = 'customeranalyticsid';
export const CHANNEL_CODE = 'adobe-channel';
export const LANGUAGE_CODE = 'adobe-language';
export const INTERNAL_CAMPAIGN_KEY = 'internal-campaign';
export const EXTERNAL_CAMPAIGN_KEY = 'external-campaign';
export const OTHER_CAMPAIGN_KEY = 'other-campaign';

export const DEFAULT_COUNTRY = 'ae';
export const DEFAULT_CTA_TYPE = 'button';

/** Parameters of the page's address; looked up in lower case. */
export const INTERNAL_CAMPAIGN = 'intcid';
export const EXTERNAL_CAMPAIGN = 'cid';
export const INTERNAL_CAMPAIGN_OLD = 'icmid';

/** Types of entries in a page configuration. */
export const NAVIGATION_EVENT_TAGGING = 'tagging';
export const NAVIGATION_EVENT_ADOBE_TARGET = 'adobeTarget';
export const INAPP_EVENT_TYPE = 'inApp';

/** What counts as a form field, beside what the application adds. */
export const LAST_ACCESSED_FIELD_CRITERIA = { TAGS: ['input', 'select', 'textarea'], CLASSES: [] } as const;

/** @public Known to other hosts of the library. */
export const COUNTRY = 'country';
/** @public Known to other hosts of the library. */
export const GLOBAL_AT_VIEW_STYLE = 'at-view-style';
/** @public Known to other hosts of the library. */
export const UNIQUE_ID_CONSTANTS = { PREFIX: 'analytics', SEPARATOR: '_' } as const;
