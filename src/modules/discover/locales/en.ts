/**
 * Holds the English texts in nested objects whose key path is what a component asks for:
 * 'pages.landing.recommended-for-you' gives 'Recommended for you'. A renamed key must change in
 * its callers and in the other language tables too, or the lookup no longer finds it.
 */
export const en = {
  pages: {
    landing: {
      'no-internet': 'No internet Connection',
      'recommended-for-you': 'Recommended for you',
    },
    'product-list-in': {
      'back-label': 'Product Solutions',
      'filter-all': 'All',
      'filter-others': 'Others',
      empty: 'There are no products here at the moment.',
    },
    'product-detail': {
      'apply-now': 'Apply Now',
      'no-internet': 'No internet Connection',
    },
    'pre-login': {
      'privilege-promotion': { 'view-all': 'View All', 'filter-all': 'All' },
    },
    'product-list': { 'back-label': 'Product Solutions' },
    common: {
      commonErrorMsg:
        'We are currently experience system issues.\n We are sorry for the inconvenience.\n Please check back later.',
    },
  },
  'error-info': {
    title: 'Failed to load',
    message: 'Something went wrong while loading content, please try to refresh again.',
    button: 'Refresh',
  },
};
