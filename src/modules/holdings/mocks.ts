import { getUrlParam } from '@/services/environment/urlParams';
import { mockRowCount } from '@/services/mock/mockRowCount';
import type { MockConfig } from '@/services/mock/records';
import type { DxaEnvelope } from '@/services/private-bank/envelope';
import { accept, readRequest, toMockConfig } from '@/services/private-bank/mockEnvelopes';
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

/** The private-bank back end as the demonstration client and his relationship manager find it. */
export const holdingsMocks: Readonly<Record<HoldingsTesterEndpoint, (requestBody: string) => DxaEnvelope>> = {
  '/see/cifView': () => accept(getCifView(client)),
  '/see/cifInstrumentationView': (requestBody) =>
    accept(getCifInstrumentationView(client, readRequest(requestBody), mockRowCount)),
  '/see/cashTXNHistoryDetails': (requestBody) =>
    accept(getTransactionHistory(client, readRequest(requestBody), mockRowCount)),
  '/see/loadNetPosition': () => accept({ netPosition: getNetPositionsByKey(client) }),
  '/see/cifPortfolioAccountMap': () =>
    accept({ ...getCodeMaps(client), accountMap: {}, portfolioRefCCYMap: {}, masked: false }),
  '/security/rmloginCifView': () =>
    accept({ cifList: Object.values(getCodeMaps(client).cifMap).map(({ value }) => value) }),
};

const riskRating: RiskRating = { wqmRatingText: 'Balanced', deeplink: 'duradaze://landing/invest' };

/** What the module's root gives the mock environment: also the risk profile and the manager's dashboard, which testers don't get. */
export const holdingsMockConfig: MockConfig = {
  ...toMockConfig(holdingsMocks),
  [HOLDINGS_BASE_PATH.WEALTH + HOLDINGS_API_PATHS.wqm]: () => ({ status: '1', data: riskRating }),
  '/see/rmDashboard': () => accept(getDashboard('registered', mockRowCount)),
  '/see/rmDashboardUnregistered': () => accept(getDashboard('unregistered', mockRowCount)),
  '/see/sendClientToken': (_, { requestBody }) => accept(sendClientToken(readRequest(requestBody))),
  [HOLDINGS_API_PATHS.postHighlightsFlagUpdate]: () => accept({}),
};
