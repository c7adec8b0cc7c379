/*
 * Checks which calls a market answers itself, and that the full set of answers covers every route
 * without overriding those.
 */
import { expect, test } from 'vitest';
import { getDiscoverMockAnswers, getDiscoverMockConfig } from './mocks';

const POST_LOGIN = ['/offers/products', '/offers/links', '/offers/personalized'];
const PRE_LOGIN = ['/pre-login/offers/discover/products'];

// The market hk has no table of its own, so it stands for the fallback.
test.each([
  ['ae', ['/test/api']],
  ['tw', POST_LOGIN],
  ['cn', PRE_LOGIN],
  ['hk', POST_LOGIN],
])('%s keeps its own answers, and others stand in for the calls that it lacks', (market, ownPaths) => {
  const [own, all] = [getDiscoverMockConfig(market), getDiscoverMockAnswers(market)];
  expect(Object.keys(own)).toEqual(ownPaths);
  expect(all).toMatchObject(own);
  expect(Object.keys(all)).toEqual(expect.arrayContaining([...POST_LOGIN, ...PRE_LOGIN]));
});
