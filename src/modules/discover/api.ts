import { BASE_PATH } from '@/modules/shared/api';

export const DISCOVER_API_PATHS = {
  /** No request goes there. */
  TEST_API: '/test/api',

  // OFFERS
  OFFER_LINK_API: '/links',
  PRODUCTS_API: '/products',
  WIDGET_API: '/personalized',

  // PRE_LOGIN_OFFERS
  DISCOVER_PRODUCTS_API: '/discover/products',
} as const;

/** The two halves of each call's path. */
export const DISCOVER_CALLS = {
  products: [BASE_PATH.OFFERS, DISCOVER_API_PATHS.PRODUCTS_API],
  offerLinks: [BASE_PATH.OFFERS, DISCOVER_API_PATHS.OFFER_LINK_API],
  widgets: [BASE_PATH.OFFERS, DISCOVER_API_PATHS.WIDGET_API],
  preLogin: [BASE_PATH.PRE_LOGIN_OFFERS, DISCOVER_API_PATHS.DISCOVER_PRODUCTS_API],
} as const;
