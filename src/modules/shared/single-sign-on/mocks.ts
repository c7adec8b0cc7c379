import { Market } from '@/services/environment/environment';
import type { MockConfig } from '@/services/mock/records';
import { deploymentSettings } from '@/services/settings';
import { BASE_PATH, SHARED_API_PATHS } from '../api';
import { succeed } from '../mockSuccess';

const tokenAnswer: MockConfig = {
  [BASE_PATH.SECURITY + SHARED_API_PATHS.GET_SSO_TOKEN]: succeed({
    ssoUrl: `${deploymentSettings.origins.publicWeb}/payments`,
  }),
};

/** What the mock environment answers when a page of another system is opened. */
export const singleSignOnMocks: Partial<Record<Market, MockConfig>> = {
  [Market.IN]: tokenAnswer,
  [Market.AE]: tokenAnswer,
  [Market.TW]: tokenAnswer,
};
