import { getUrlParam } from '@/services/environment/urlParams';
import type { MockConfig } from '@/services/mock/records';
import type { DxaEnvelope } from '@/services/private-bank/envelope';
import {
  type CifInstrumentationViewRequest,
  HOLDINGS_API_PATHS,
  HOLDINGS_BASE_PATH,
  type RiskRating,
} from './api';
import { createLargeClient } from './mock-client/createLargeClient';
import { demoClient } from './mock-client/demoClient';
import {
  getCifInstrumentationView,
  getCifView,
  getCodeMaps,
  getNetPositionsByKey,
} from './mock-client/mockAnswers';
import type { HoldingsTesterEndpoint } from './testerAnswers';

/** The address parameter `mockCifs` puts a client with that many CIFs, and twice as many accounts, into the page. */
const client = getUrlParam('mockCifs') ? createLargeClient(Number(getUrlParam('mockCifs'))) : demoClient;

const accept = (responseBody: object): DxaEnvelope => ({
  responseHeader: {
    status: 1,
    nonce: '2b3c4d5e6f708192a3b4c5d6e7f8',
    currentTimestamp: '2026-11-30T09:30:00.000+0800',
  },
  responseBody,
});

function readRequest(requestBody: string): Partial<CifInstrumentationViewRequest> {
  return JSON.parse(requestBody).requestBody;
}

/** The private-bank back end as the demonstration client and his relationship manager find it. */
export const holdingsMocks: Readonly<Record<HoldingsTesterEndpoint, (requestBody: string) => DxaEnvelope>> = {
  '/see/cifView': () => accept(getCifView(client)),
  '/see/cifInstrumentationView': (requestBody) =>
    accept(getCifInstrumentationView(client, readRequest(requestBody))),
  '/see/loadNetPosition': () => accept({ netPosition: getNetPositionsByKey(client) }),
  '/see/cifPortfolioAccountMap': () =>
    accept({ ...getCodeMaps(client), accountMap: {}, portfolioRefCCYMap: {}, masked: false }),
  '/security/rmloginCifView': () =>
    accept({ cifList: Object.values(getCodeMaps(client).cifMap).map(({ value }) => value) }),
};

const riskRating: RiskRating = { wqmRatingText: 'Balanced', deeplink: 'duradaze://landing/invest' };

/** What the module's root gives the mock environment: also the risk profile, which another system keeps. */
export const holdingsMockConfig: MockConfig = {
  ...Object.fromEntries(
    Object.entries(holdingsMocks).map(([path, answer]) => [
      path,
      (_, { requestBody }) => answer(requestBody),
    ]) satisfies [string, MockConfig[string]][],
  ),
  [HOLDINGS_BASE_PATH.WEALTH + HOLDINGS_API_PATHS.wqm]: () => ({ status: '1', data: riskRating }),
  [HOLDINGS_API_PATHS.postHighlightsFlagUpdate]: () => accept({}),
};
