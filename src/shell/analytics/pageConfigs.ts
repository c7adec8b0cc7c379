/*
 * Turns two tables, one of clicks and one of pages, into the analytics configuration of a single
 * market. `getConfig` matches the market code against the tracked ones, `rowsOf` drops the rows
 * meant for other markets, and `toClickRule` and `toPage` reshape the rest. Clicks become global
 * rules, while each page carries its own view event. Some texts are fixed words and others are
 * expressions held as strings, which this code puts together but does not run.
 */
import { Events, NAVIGATION_EVENT_TAGGING } from '@/analytics/AnalyticsConstants';
import type { AnalyticsEventRule, AnalyticsPageConfig } from '@/analytics/AnalyticsPageConfig';

/**
 * Codes stand here in lower case, as `getConfig` compares them that way. Adding one widens
 * `TrackedMarket`, so the type check then asks for its text in `header`, and rows without
 * `markets` apply to it at once.
 */
const MARKETS = ['ae', 'in', 'tw'] as const;
type TrackedMarket = (typeof MARKETS)[number];

/** A text, or one for each market that has its own. */
type Text = string | Readonly<Record<TrackedMarket, string>>;

interface ClickRow {
  /**
   * A placeholder such as `{index}` is passed on as it stands, both in the rule's id and in the
   * selectors made from it.
   */
  id: string;
  /** The visible text of the clicked element, or one of its attributes, by an expression. */
  text: Text;
  type?: string;
  position?: string;
  /** Also for ids that only begin like this one. */
  isDynamic?: true;
  /** The component reports the click itself. */
  isManual?: true;
  /**
   * When absent, the row holds for every tracked market; an empty list would exclude it from all
   * of them.
   */
  markets?: readonly TrackedMarket[];
}

/**
 * Returns the source of an expression, not an element's text: `ownText('investViewMore')` gives
 * `getDomQuerySelector(('[data-analytics-id=investViewMore]')?.textContent)`.
 */
const textOf = (selector: string) => `getDomQuerySelector(('${selector}')?.textContent)`;
const ownText = (id: string) => textOf(`[data-analytics-id=${id}]`);
/**
 * Reads a marked element inside the one with the id, where `ownText` would take the text of
 * everything in it.
 */
const markedText = (id: string) => textOf(`[data-analytics-id=${id}] [data-analytics-text]`);
/**
 * Here `data-analytics-text` is on the element with the id itself, and its value is the text; in
 * `markedText` it only marks a descendant.
 */
const textAttribute = (id: string) =>
  `getDomQuerySelector(('[data-analytics-id=${id}]')?.getAttribute('data-analytics-text'))`;

/**
 * Only `tw` reports the translated header: `header('Logout', 'logout')` is `Logout` for `ae` and
 * `in`, and `useTranslations(pages.header.logout)` for `tw`.
 */
const header = (text: string, key: string): Text => ({
  ae: text,
  in: text,
  tw: `useTranslations(pages.header.${key})`,
});

/** A click rule whose text is read from the element itself. */
const list = (id: string, type: string | undefined, read = ownText): ClickRow => ({
  id,
  text: read(id),
  isDynamic: true,
  ...(type && { type }),
});

/** The clicks that every page reports, in the order in which they are looked up. */
const CLICKS: readonly ClickRow[] = [
  { id: 'formCloseBtn', text: 'close', position: 'right top', isManual: true, markets: ['ae', 'in'] },
  list('bottomBarItem_{index}', 'tab'),
  { id: 'notificationIcon', text: header('Notification', 'notification') },
  { id: 'chatbotIcon', text: header('Chatbot', 'chatbot') },
  { id: 'logoutBtn', text: header('Logout', 'logout') },
  list('sorvik_{index}', 'link'),
  list('simpleCardTitle_{index}', 'card', markedText),
  list('entryCardTitle_{index}', 'card', markedText),
  list('navigationActionCard_{index}', 'link'),
  { id: 'investViewProfile', text: 'View your profile', type: 'link' },
  list('wealthNeedsCard_{index}', 'link'),
  list('tarsel_{index}', 'banner', textAttribute),
  list('investViewMore', 'link'),
  list('heroCard_{index}', undefined),
  {
    id: 'bannerWidgetDiscover',
    text: textAttribute('bannerWidgetDiscover'),
    type: 'link',
    markets: ['in', 'tw'],
  },
  { ...list('singleActionWidget', 'link', markedText), markets: ['in', 'tw'] },
  { ...list('offerLinkCard_{index}', 'link', markedText), markets: ['in', 'tw'] },
];

interface PageRow {
  path: string;
  screenName: string;
  markets?: readonly TrackedMarket[];
}

/** The pages whose views are reported. */
const PAGES: readonly PageRow[] = [
  { path: '/landing/holdings', screenName: 'home-landing-screen' },
  { path: '/landing/payment', screenName: 'pay-and-transfer-landing-screen' },
  { path: '/landing/invest', screenName: 'invest-and-insure-landing-screen' },
  { path: '/landing/discover', screenName: 'discover-landing-screen', markets: ['in', 'tw'] },
  { path: '/landing/servicing', screenName: 'services-landing-screen' },
  { path: '/pre-login', screenName: 'pre-login-screen' },
  { path: '/login', screenName: 'login-screen' },
];

/**
 * The default applies only where `markets` is absent. For `ae` the discover page, listed for `in`
 * and `tw`, drops out, which leaves six of the seven pages.
 */
const rowsOf = <Row extends { markets?: readonly TrackedMarket[] }>(
  rows: readonly Row[],
  market: TrackedMarket,
) => rows.filter(({ markets = MARKETS }) => markets.includes(market));

/**
 * The global navigation event and the page views are both made here, so they share one
 * `analyticsID` and differ only in their data.
 */
const tagging = (data: object): AnalyticsEventRule => ({
  analyticsID: 'pageEventId',
  eventType: NAVIGATION_EVENT_TAGGING,
  data: { ...data },
});

/**
 * Spreading `undefined` or `false` adds no key, so an option that a row lacks is absent from the
 * rule. In `ae`, `formCloseBtn` gets `manualTrigger`, the text `close` and the position `right
 * top`, but no `customLinkType`.
 */
const toClickRule = (row: ClickRow, market: TrackedMarket): AnalyticsEventRule => ({
  analyticsID: row.id,
  eventType: 'cta',
  ...(row.isDynamic && { useDynamicAnalyticsID: true }),
  ...(row.isManual && { manualTrigger: true }),
  data: {
    eventName: Events.CTA_CLICK,
    ...(row.type && { customLinkType: row.type }),
    customLinkText: typeof row.text === 'string' ? row.text : row.text[market],
    ...(row.position && { customLinkPosition: row.position }),
  },
});

/**
 * `operation` is empty because the clicks are reported by the global rules.
 */
const toPage = ({ path, screenName }: PageRow) => ({
  webKey: path,
  appKey: '',
  events: { navigation: [tagging({ eventName: Events.PAGE_VIEW, screenName })], operation: [] },
});

/** What a market tracks; nothing in most markets. */
export function getConfig(marketCode: string): AnalyticsPageConfig {
  // `find` gives back the entry of `MARKETS`, so `AE` becomes `ae` with the narrow type that the
  // helpers need.
  const market = MARKETS.find((known) => known === marketCode.toLowerCase());
  if (!market) return {};
  return {
    context: {
      country: market,
      language: 'en',
      segment: 'retail',
      webBuildDetails: 'web3.0',
      appBuildDetails: 'de dazuvi ',
      libDetails: 'STAGE',
      pageType: 'discovery',
      clearDataLayer: 2,
      enablePlaceholders: 'Y',
    },
    globalEvents: {
      navigation: [tagging({ primaryCategory: 'na', subCategory1: 'na' })],
      operation: rowsOf(CLICKS, market).map((row) => toClickRule(row, market)),
    },
    pages: rowsOf(PAGES, market).map(toPage),
  };
}
