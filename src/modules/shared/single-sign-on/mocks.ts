/*
 * Answers the token request in the mock environment, with the same handler for each of the four
 * markets. The target function in the request body decides between an address to open and a pair
 * of tokens.
 */
import { Market } from '@/services/environment/environment';
import type { MockConfig } from '@/services/mock/records';
import { deploymentSettings } from '@/services/settings';
import { BASE_PATH, SHARED_API_PATHS } from '../api';
import { succeed } from '../mockSuccess';

const pageAnswer = succeed({ ssoUrl: `${deploymentSettings.origins.publicWeb}/payments` });
/**
 * Holds no `ssoUrl`, whereas `useSso` opens a page only for an answer that has one.
 */
const insurancePartnerAnswer = succeed({
  'KVT-Access-Token': 'mock-partner-access-token',
  'KVT-Refresh-Token': 'mock-partner-refresh-token',
});

const tokenAnswer: MockConfig = {
  [BASE_PATH.SECURITY + SHARED_API_PATHS.GET_SSO_TOKEN]: (store, request) => {
    // A request without a body counts as `{}` and so gets the page answer.
    const { targetFunction } = JSON.parse(request.requestBody || '{}');
    return (targetFunction === 'TAVN' ? insurancePartnerAnswer : pageAnswer)(store, request);
  },
};

/** What the mock environment answers when a page of another system is opened. */
export const singleSignOnMocks: Partial<Record<Market, MockConfig>> = {
  [Market.IN]: tokenAnswer,
  [Market.AE]: tokenAnswer,
  [Market.CN]: tokenAnswer,
  [Market.TW]: tokenAnswer,
};
