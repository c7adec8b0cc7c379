import { ModuleName } from '@/services/configuration/moduleName';
import { registerTesterMocks, type TesterMock } from '@/services/private-bank/testerMocks';
import { HOLDINGS_API_PATHS, HOLDINGS_BASE_PATH } from './api';

const { SEE, SECURITY } = HOLDINGS_BASE_PATH;

/** The calls of the holdings that tester mode answers. */
const TESTER_ENDPOINTS = [
  `${SEE}${HOLDINGS_API_PATHS.getCifList}`,
  `${SEE}${HOLDINGS_API_PATHS.getCifInstrumentationView}`,
  `${SEE}${HOLDINGS_API_PATHS.loadNetPosition}`,
  `${SECURITY}${HOLDINGS_API_PATHS.rmloginCifView}`,
  `${SEE}${HOLDINGS_API_PATHS.cifPortfolioAccountMap}`,
] as const;
export type HoldingsTesterEndpoint = (typeof TESTER_ENDPOINTS)[number];

const fetchAnswer =
  (endpoint: HoldingsTesterEndpoint): TesterMock =>
  async (requestBody) =>
    (await import('./mocks')).holdingsMocks[endpoint](requestBody);

/** The answers themselves are fetched on demand. */
export function registerHoldingsTesterMocks(): void {
  const table = TESTER_ENDPOINTS.map((endpoint) => [endpoint, fetchAnswer(endpoint)]);
  registerTesterMocks(ModuleName.HOLDINGS, Object.fromEntries(table));
}
