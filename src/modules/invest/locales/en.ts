/**
 * Holds the English texts of the module as a tree whose paths are the translation keys:
 * t('pages.tarsel.title') gives "Tarsel". Renaming or moving a key therefore breaks its callers
 * and parts it from the same key in the Chinese tables. The tests of the libraries find buttons
 * and messages by these words, among them "Clear Filters", "Apply" and "Nothing matches those
 * filters", so a new wording has to be carried over there. The figure in tradeAcrossTitle agrees
 * with the exchange lists, 5 + 4 + 1 + 4 = 14, and must be changed by hand with them.
 */
export const en = {
  pages: {
    equities: {
      equityTrading: 'Equities Trading',
      gatewayTitle: 'Trade equities worldwide',
      setupEquitiesTrading: 'Set up equities trading',
      needHelpSettingUp: 'Need help setting up?',
      connectPrivateBanker: 'Please connect with your\nPrivate Banker for assistance.',
      tradeAcrossTitle: 'Trade across 14 Major Exchanges',
      tradeAcrossSubtitle: 'Spanning US, Europe, UK, Asia and Australia',
      usStockExchangesHeader: 'United States:',
      rmOnlyFeatureTitle: 'This feature is only applicable for client.',
      enableEquityTitle: 'Equities Trading is yet to be enabled',
      enableEquityContent: 'Please connect with your Private Banker for assistance.',
      maintenance: {
        title: 'Service unavailable',
        ok: 'OK',
      },
      buttonTxtOk: 'OK',
      errorMsg: 'Sorry, we are experiencing system issues.',
      tryAgain: 'Please try again later.',
      drawerTitle: 'Select a portfolio',
      portfolioSearch: 'Search ',
      portfolioTitle: 'Portfolio',
      noResults: 'No match found',
      disclosureTitle: 'Disclosure',
      disclosureContent1: '1. Only portfolio(s) you are authorised to transact are listed.',
      disclosureContent2:
        '2. If you cannot see the desired portfolio listed, then please contact your Private Banker.',
      exchanges: {
        us: {
          label: 'United States',
          header: 'US:',
          list: {
            NYSE: 'New York Stock Exchange (NYSE)',
            NMS: 'NASDAQ (NMS)',
            ASE: 'NYSE AMEX (ASE)',
            ARCA: 'NYSE ARCA (ARCA)',
            BATS: 'Cboe Global Markets (BATS)',
          },
        },
        europe: {
          label: 'Europe',
          header: 'Europe:',
          list: {
            SIX: 'Swiss Exchange (SIX)',
            XETRA: 'Deutsche Boerse (XETRA)',
            XAMS: 'Euronext Amsterdam (XAMS)',
            XPAR: 'Euronext Paris (XPAR)',
          },
        },
        uk: {
          label: 'UK',
          header: 'UK:',
          list: {
            LSE: 'London Stock Exchange (LSE)',
          },
        },
        asia: {
          label: 'Asia/Australia',
          header: 'Asia/Australia:',
          list: {
            SGX: 'Singapore Exchange (SGX)',
            HKEX: 'Hong Kong Exchange (HKEX)',
            TSE: 'Tokyo Stock Exchange (TSE)',
            ASX: 'Australia Securities Exchange (ASX)',
          },
        },
      },
    },
    marketViews: {
      title: 'Market Views',
    },
    wealthNeeds: {
      title: 'Wealth Library',
      wealthNeeds: 'Wealth Needs',
      types: 'Types',
      tags: 'Tags',
      wealthInsights: 'Wealth Insights',
    },
    tarsel: {
      title: 'Tarsel',
      marketViews: 'Market Views',
      types: 'Types',
      tags: 'Tags',
      houseViews: 'House Views',
    },
    filter: {
      showMore: 'Show More',
      showLess: 'Show Less',
    },
    common: {
      emptyList1: 'Nothing matches those filters',
      emptyList2: 'Try removing one or two filters',
      clearFilters: 'Clear Filters',
      reset: 'Reset',
      filterBy: 'Filter By',
      apply: 'Apply',
    },
    landing: {
      learnAboutWealthNeeds: 'Learn about Wealth Needs',
      viewMore: 'View More',
      marketViews: 'Tarsel',
    },
    wealthOffers: {
      title: 'Wealth Offers',
    },
  },
};
