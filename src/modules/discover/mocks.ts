/*
 * Maps each call to a function that returns its mock answer, with one table per market. A market
 * is looked up first, and its table is then laid over those that stand in for the rest.
 */
import type { MockConfig } from '@/services/mock/records';
import { DISCOVER_API_PATHS, DISCOVER_CALLS } from './api';
import { cnCatalogue } from './mock-answers/cnCatalogue';
import { inOfferLinks, inProducts, inWidgets } from './mock-answers/inAnswers';
import { sgCatalogue } from './mock-answers/sgCatalogue';
import { twOfferLinks, twProducts, twWidgets } from './mock-answers/twAnswers';

/**
 * Wraps the data in the envelope of a successful answer. The parts of a call are joined into the
 * key it is looked up by.
 */
function tabulate(offset: string, answers: [call: readonly string[], data: object][]): MockConfig {
  return Object.fromEntries(
    answers.map(([call, data]) => {
      // Built once and shared by repeated calls, with a fixed time that differs between markets
      // just in its offset.
      const answer = { status: '1', data, currentTimestamp: `2026-03-04T10:15:30.120${offset}` };
      return [call.join(''), () => answer];
    }),
  );
}

const { products, offerLinks, widgets, preLogin } = DISCOVER_CALLS;

/**
 * This answer is a bare empty string, without the envelope.
 */
const aeMockConfig: MockConfig = { [DISCOVER_API_PATHS.TEST_API]: () => '' };
const inMockConfig = tabulate('+0530', [
  [products, inProducts],
  [offerLinks, inOfferLinks],
  [widgets, inWidgets],
]);
const twMockConfig = tabulate('+0800', [
  [products, twProducts],
  [offerLinks, twOfferLinks],
  [widgets, twWidgets],
]);
const sgMockConfig = tabulate('+0800', [[preLogin, sgCatalogue]]);
const cnMockConfig = tabulate('+0800', [[preLogin, cnCatalogue]]);

/**
 * The key type admits undefined, so that a missing market can be looked up and gets the fallback,
 * as an unlisted one does.
 */
const TABLES = new Map<string | undefined, MockConfig>([
  ['ae', aeMockConfig],
  ['tw', twMockConfig],
  ['sg', sgMockConfig],
  ['cn', cnMockConfig],
]);

/** The calls that a market's own back end answers. */
export const getDiscoverMockConfig = (market?: string): MockConfig => TABLES.get(market) ?? inMockConfig;

/** What the mock environment answers: India and Singapore stand in for the other calls, so that every route works. */
export const getDiscoverMockAnswers = (market: string): MockConfig => ({
  ...inMockConfig,
  ...sgMockConfig,
  ...getDiscoverMockConfig(market),
});
