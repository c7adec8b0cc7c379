/*
 * Ties the holdings calls that tester mode answers to their mock answers, which a function imports
 * dynamically when it is called.
 */
import { answerOnDemand } from '@/services/private-bank/testerMocks';
import { HOLDINGS_API_PATHS, HOLDINGS_BASE_PATH } from './api';

const { SEE, SECURITY } = HOLDINGS_BASE_PATH;

/** The calls of the holdings that tester mode answers. */
const TESTER_ENDPOINTS = [
  `${SEE}${HOLDINGS_API_PATHS.getCifList}`,
  `${SEE}${HOLDINGS_API_PATHS.getCifInstrumentationView}`,
  `${SEE}${HOLDINGS_API_PATHS.getCashTransactionHistoryDetails}`,
  `${SEE}${HOLDINGS_API_PATHS.loadNetPosition}`,
  `${SECURITY}${HOLDINGS_API_PATHS.rmloginCifView}`,
  `${SEE}${HOLDINGS_API_PATHS.cifPortfolioAccountMap}`,
] as const;
/**
 * Derived from the list, so a path added there joins the type by itself.
 */
export type HoldingsTesterEndpoint = (typeof TESTER_ENDPOINTS)[number];

export const holdingsTesterAnswers = answerOnDemand(
  TESTER_ENDPOINTS,
  async () => (await import('./mocks')).holdingsMocks,
);
