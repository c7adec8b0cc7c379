import { getUrlParam } from '@/services/environment/urlParams';
import type { MockConfig } from '@/services/mock/records';
import type { DxaEnvelope } from '@/services/private-bank/envelope';
import { HOLDINGS_API_PATHS, HOLDINGS_BASE_PATH, type RiskRating } from './api';
import { createLargeClient } from './mock-client/createLargeClient';
import { demoClient } from './mock-client/demoClient';
import { getDashboard, sendClientToken } from './mock-client/managersClients';
import {
  getCifInstrumentationView,
  getCifView,
  getCodeMaps,
  getNetPositionsByKey,
} from './mock-client/mockAnswers';
import { getTransactionHistory } from './mock-client/transactionHistory';
import type { HoldingsTesterEndpoint } from './testerAnswers';

/** The address parameter `mockCifs` puts a client with that many CIFs, and twice as many accounts, into the page. */
const client = getUrlParam('mockCifs') ? createLargeClient(Number(getUrlParam('mockCifs'))) : demoClient;

/** The address parameter `mockRows` makes the lists of transactions, instruments and registered clients that long. */
const rowCount = Number(getUrlParam('mockRows')) || undefined;

const accept = (responseBody: object): DxaEnvelope => ({
  responseHeader: {
    status: 1,
    nonce: '2b3c4d5e6f708192a3b4c5d6e7f8',
    currentTimestamp: '2026-11-30T09:30:00.000+0800',
  },
  responseBody,
});

function readRequest<Request>(requestBody: string): Request {
  return JSON.parse(requestBody).requestBody;
}

/** The private-bank back end as the demonstration client and his relationship manager find it. */
export const holdingsMocks: Readonly<Record<HoldingsTesterEndpoint, (requestBody: string) => DxaEnvelope>> = {
  '/see/cifView': () => accept(getCifView(client)),
  '/see/cifInstrumentationView': (requestBody) =>
    accept(getCifInstrumentationView(client, readRequest(requestBody), rowCount)),
  '/see/cashTXNHistoryDetails': (requestBody) =>
    accept(getTransactionHistory(client, readRequest(requestBody), rowCount)),
  '/see/loadNetPosition': () => accept({ netPosition: getNetPositionsByKey(client) }),
  '/see/cifPortfolioAccountMap': () =>
    accept({ ...getCodeMaps(client), accountMap: {}, portfolioRefCCYMap: {}, masked: false }),
  '/security/rmloginCifView': () =>
    accept({ cifList: Object.values(getCodeMaps(client).cifMap).map(({ value }) => value) }),
};

const riskRating: RiskRating = { wqmRatingText: 'Balanced', deeplink: 'duradaze://landing/invest' };

/** What the module's root gives the mock environment: also the risk profile and the manager's dashboard, which testers don't get. */
export const holdingsMockConfig: MockConfig = {
  ...Object.fromEntries(
    Object.entries(holdingsMocks).map(([path, answer]) => [
      path,
      (_, { requestBody }) => answer(requestBody),
    ]) satisfies [string, MockConfig[string]][],
  ),
  [HOLDINGS_BASE_PATH.WEALTH + HOLDINGS_API_PATHS.wqm]: () => ({ status: '1', data: riskRating }),
  '/see/rmDashboard': () => accept(getDashboard('registered', rowCount)),
  '/see/rmDashboardUnregistered': () => accept(getDashboard('unregistered', rowCount)),
  '/see/sendClientToken': (_, { requestBody }) => accept(sendClientToken(readRequest(requestBody))),
  [HOLDINGS_API_PATHS.postHighlightsFlagUpdate]: () => accept({}),
};
