/*
 * Holds the analytics rules of the holdings by market and hands out those of the market asked for.
 * The click rules are built from a compact table when the module loads, and stand beside the
 * written-out page view under the path '/'. Button texts are not translated here: a rule carries
 * an expression that names the translation key.
 */
import type { AnalyticsEventRule, AnalyticsPageConfig } from '@/analytics/AnalyticsPageConfig';

/** What can be pressed: its analytics id, its kind, the key of its text, and a word before that text. */
const CLICKS: readonly (readonly [id: string, type: string, text: string, prefix?: string])[] = [
  ['sorvik', 'button', 'sorvik'],
  ['helpAboutLink', 'quick link', 'helpAbout'],
  ['investSubTabOverview', 'tab', 'overview'],
  ['investSubTabAllocation', 'tab', 'byAllocation'],
  ['investmentWqm', 'link', 'investmentProfile'],
  ['discover_deposit', 'link', 'discoverBtnForDeposit'],
  ['discover_insurance', 'link', 'discoverBtnForInsurance'],
  ['discover_card', 'link', 'discoverBtnForCard'],
  ['discover_loan', 'link', 'discoverBtnForLoan'],
  ['discover_mpf', 'link', 'discoverBtnForMPF'],
  ['empty_state_deposit', 'button', 'emptyBtnForDeposit', 'deposit'],
  ['empty_state_familybanking', 'button', 'emptyBtnForFamilyBanking', 'family banking'],
  ['empty_state_insurance', 'button', 'emptyBtnForInsurance', 'insurance'],
  ['empty_state_card', 'button', 'emptyBtnForCard', 'credit card'],
  ['empty_state_loan', 'button', 'emptyBtnForCard', 'loan'],
  ['empty_state_invest', 'button', 'emptyBtnForInvest'],
  ['review_insurance_portfolio', 'button', 'reviewInsurancePortfolio'],
];

/**
 * The prefix changes the text alone: deposit with emptyBtnForDeposit becomes 'deposit: +
 * useTranslations(pages.product.emptyBtnForDeposit)', while byAllocation, having no prefix,
 * becomes 'useTranslations(pages.product.byAllocation)'.
 */
const toClickRule = ([
  analyticsID,
  customLinkType,
  text,
  prefix,
]: (typeof CLICKS)[number]): AnalyticsEventRule => ({
  analyticsID,
  eventType: 'cta',
  data: {
    eventName: 'ctaClick',
    customLinkType,
    customLinkText: `${prefix ? `${prefix}: + ` : ''}useTranslations(pages.product.${text})`,
  },
});

/**
 * Shared by both navigation rules, which spread it first and add their own data.
 */
const TAGGING = { analyticsID: 'pageEventId', eventType: 'tagging' };

/**
 * The keys have to be in lower case, or the lookup would miss them. Undefined in the type makes
 * readers reckon with a market that has no entry.
 */
const holdingsAnalyticsPageConfig: Readonly<Record<string, AnalyticsPageConfig | undefined>> = {
  sg: {
    context: {
      country: 'sg',
      language: 'en',
      segment: 'na',
      webBuildDetails: 'web2.0',
      appBuildDetails: 'de dazuvi ',
      libDetails: 'STAGE',
      enablePlaceholders: 'Y',
    },
    globalEvents: {
      navigation: [{ ...TAGGING, data: { primaryCategory: 'home', subCategory1: 'na' } }],
      operation: [],
    },
    pages: [
      {
        webKey: '/',
        appKey: '',
        events: {
          navigation: [
            {
              ...TAGGING,
              manualTrigger: false,
              data: {
                eventName: 'pageView',
                screenName: 'home',
                primaryCategory: 'home',
                pageType: 'account-summary',
                productDetails: [{ productCategory: 'na', productSubcategory: 'na', productName: 'na' }],
              },
            },
          ],
          operation: CLICKS.map(toClickRule),
        },
      },
    ],
  },
};

/** What the holdings track in a market where they run without the shell; nothing in most. */
export function getAnalyticsPageConfig(market: string): AnalyticsPageConfig {
  // SG is lowered to sg and found; ae has no entry and gets an empty configuration instead of
  // undefined, so callers need no check.
  return holdingsAnalyticsPageConfig[market.toLowerCase()] ?? {};
}
