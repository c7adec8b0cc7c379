import { defaultCommonConfig } from '@/services/configuration/commonConfig';
import { type ConfigEntry, type ConfigSection, FlagValue } from '@/services/environment/configEntry';
import { deploymentSettings } from '@/services/settings';

const { Y, N } = FlagValue;
const { googlePlay, appleAppStore } = deploymentSettings.storeLinks.privateBankApp;

/** What a relationship manager's tab and its page are called in the address. */
export const CLIENT_MANAGEMENT_ROUTE = 'client-management';

const DISCOVER = 'duradaze://landing/discover';
const INSURE = 'duradaze://web/insure-webview';

const inSingapore = (value: string, other: string): ConfigEntry => ({
  value: other,
  markets: { sg: { value } },
});

/** The "holdings" section. */
export const holdingsConfig = {
  enableLogReport: inSingapore(N, Y),
  /** Opens the module to everybody; the shell's own guard stays. */
  ignoreLogin: inSingapore(Y, N),
  /** The fields of the product data store that local storage keeps. */
  productDataStorePartialize: inSingapore('isPrivacyMode,groupExpanded', ''),
  investSectionStyle: {
    value: 'legacy',
    markets: {
      ae: { value: 'subdivision' },
      in: { value: 'sso' },
      sg: { value: 'subdivision' },
      cn: { value: 'groupedAndCategorized' },
    },
  },
  enableGuideMask: { value: Y, markets: { in: { value: Y }, ae: { value: Y } } },
  enableQuickActionSkeleton: { value: Y, markets: { cn: { value: N } } },
  quickActionSkeletonCount: inSingapore('5', '4'),
  /** Where the empty groups lead. */
  cashEmptyDiscoverBtnLink: inSingapore('duradaze://discover?subType=Cards', DISCOVER),
  loanEmptyDiscoverBtnLink: inSingapore('duradaze://discover?subType=Loans', DISCOVER),
  investEmptyDiscoverBtnLink: {
    value: DISCOVER,
    markets: {
      sg: {
        value:
          'duradaze://web/omf-webview?source=DeepLink&page=simplePortfolio&entryPoint=postloginapp_home_wealth_omf-zv-invest_product-list_explore-zv-invest',
      },
      in: { value: 'duradaze://landing/invest' },
    },
  },

  // Known to deployments, read by no screen.
  applePayShowInQuickAction: inSingapore(Y, N),
  cardEmptyDiscoverBtnLink: inSingapore('duradaze://discover?subType=Cards', DISCOVER),
  insuranceEmptyDiscoverBtnLink: inSingapore(INSURE, DISCOVER),
  reviewInsurancePortfolioLink: inSingapore(
    `${INSURE}?param=triggerpoint=DASHBOARD&action=PRREVIEW&page=PRREVIEW`,
    '',
  ),
  familyBankingEmptyDiscoverBtnLink: inSingapore('duradaze://youth_account/discover', DISCOVER),
  depositEmptyDiscoverBtnLink: inSingapore('duradaze://discover?subType=Accounts', DISCOVER),
  productListDiscoverBtnLink: inSingapore('duradaze://discover', DISCOVER),
  insuranceProductListDiscoverBtnLink: inSingapore(INSURE, DISCOVER),
  hideCardSurfaceGroup: inSingapore('DEPOSIT,LOAN,CARD,FAMILYBANKING', ''),
  showCardAdditionalInfo: inSingapore(Y, N),
  solutionSection: inSingapore(Y, N),
  holdingOffersFallback: {
    value: 'bento',
    markets: { ae: { value: 'hero' }, in: { value: 'hero' }, cn: { value: 'hero' } },
  },
  legacyNativeProductDetailPage: inSingapore(Y, N),
  insuranceReview: inSingapore(Y, N),
  splashLoading: inSingapore(Y, N),
  useOfferBanner: { value: Y, markets: { ae: { value: Y } } },
  enableWqm: inSingapore(Y, N),
} satisfies ConfigSection;

/** The "common" section where the module runs without the shell, which brings its own. The home reads the store links. */
export const holdingsCommonConfig = {
  ...defaultCommonConfig,
  language: { value: 'en', markets: { sg: { value: 'en,zh-SG' }, hk: { value: 'en,zh-HK' } } },
  expContextPath: { value: '/uiv8t/zldoehac' },
  landingRoute: { value: '/' },
  googlePlayStoreHome: { value: googlePlay },
  appleAppStoreHome: { value: appleAppStore },
} satisfies ConfigSection;
