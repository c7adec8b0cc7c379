export const INVEST_HOME = '/landing/invest';

/** The module's pages, under its home. */
export const INVEST_ROUTES = {
  wealthNeeds: '/wealth-needs-content-list',
  tarsel: '/tarsel-content-list',
  tavn: '/tavn',
  equitiesTrading: '/equities-trading',
  postOtpEntry: '/post-otp-entry',
} as const;
