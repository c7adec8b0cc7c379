/*
 * Holds the analytics tables for the module when it runs by itself, and picks one by market. The
 * page helper turns a short description into a page view event and one click rule per entry of its
 * clicks. The page's own data is spread last, so it wins over the defaults such as subCategory1
 * 'na'.
 */
import { Events, NAVIGATION_EVENT_TAGGING } from '@/analytics/AnalyticsConstants';
import type { AnalyticsEventRule, AnalyticsPageConfig } from '@/analytics/AnalyticsPageConfig';
import { Market } from '@/services/environment/environment';
import { ScreenNames } from '../analytics/discoverEvents';

/**
 * Spread into the two pre-login pages only; the page '/' reports no user fields.
 */
const VISITOR = { userStatus: 'guest', userType: 'NTB' };

/** `clicks` gives the text that is reported for each beginning of an analytics id. */
const page = (webKey: string, analyticsID: string, data: object, clicks: Record<string, string> = {}) => ({
  webKey,
  appKey: '',
  events: {
    navigation: [
      {
        analyticsID,
        eventType: NAVIGATION_EVENT_TAGGING,
        manualTrigger: true,
        data: { eventName: Events.PAGE_VIEW, subCategory1: 'na', pageType: 'discover', ...data },
      },
    ],
    operation: Object.entries(clicks).map(
      ([id, customLinkText]): AnalyticsEventRule => ({
        analyticsID: id,
        eventType: 'cta',
        data: { eventName: Events.CTA_CLICK, customLinkText, customLinkType: 'link' },
      }),
    ),
  },
});

/**
 * Belongs to no single page: the one error event here is triggered by hand, like the page views.
 */
const GLOBAL_EVENTS = {
  navigation: [],
  operation: [],
  error: [
    {
      analyticsID: 'errorPage',
      eventType: 'error',
      manualTrigger: true,
      data: { eventName: Events.ERROR_PAGE },
    },
  ],
};

/**
 * On '/', the entry action_card_ becomes one rule of type 'cta' with the text 'category
 * navigation'; the products page passes no clicks and gets an empty operation list. The test
 * beside this compares the webKeys in order, so a page added or moved here must change there too.
 */
const SINGAPORE: AnalyticsPageConfig = {
  context: {
    country: 'sg',
    language: 'en',
    segment: 'personal',
    webBuildDetails: 'web2.0',
    appBuildDetails: 'de dazuvi ',
    libDetails: 'STAGE',
    enablePlaceholders: 'Y',
  },
  globalEvents: GLOBAL_EVENTS,
  pages: [
    page(
      '/',
      'homePage',
      { screenName: 'home', primaryCategory: 'home' },
      { action_card_: 'category navigation' },
    ),
    page(
      '/pre-login',
      'discoverLandingPage',
      { screenName: ScreenNames.DISCOVER_LANDING_SCREEN, primaryCategory: 'na', ...VISITOR },
      {
        category_card_: 'category navigation',
        imageBanner_: 'banner',
        offerLinkCard_: 'offer link',
        product_card: 'product card',
      },
    ),
    page('/pre-login/products', 'preLoginProductPage', {
      screenName: ScreenNames.CATEGORY_LIST_SCREEN,
      subCategory2: 'na',
      productDetails: [{ productCategory: 'na', productSubcategory: 'na', productName: 'na' }],
      ...VISITOR,
    }),
  ],
};

/** What a market tracks where the module runs by itself; in the application the shell's tables hold. */
export const getDiscoverAnalyticsConfig = (market: string): AnalyticsPageConfig =>
  market.toLowerCase() === Market.SG ? SINGAPORE : {};
