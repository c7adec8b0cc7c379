import { ModuleName } from '@/services/configuration/moduleName';
import { registerTesterMocks, type TesterMock } from '@/services/private-bank/testerMocks';
import { DXA_API_PATHS } from './api';

/** The calls of the log-in that tester mode answers. */
const TESTER_ENDPOINTS = [
  DXA_API_PATHS.MARKET_INSIGHTS,
  DXA_API_PATHS.IMPORTANT_SYSTEM_NOTICE,
  DXA_API_PATHS.INIT_LOGIN,
  DXA_API_PATHS.INIT_RM_LOGIN,
  DXA_API_PATHS.LOGIN,
  DXA_API_PATHS.SSO_RESPONSE,
  DXA_API_PATHS.RM_LOGIN,
  DXA_API_PATHS.RM_SSO_LOGIN,
  DXA_API_PATHS.SEND_OTP,
  DXA_API_PATHS.VALIDATE_OTP,
  DXA_API_PATHS.CREATE_CREDENTIAL,
  DXA_API_PATHS.UPDATE_PASSWORD,
  DXA_API_PATHS.USER_NAME_CHECK,
  DXA_API_PATHS.REGISTER_TOUCH_ID,
  DXA_API_PATHS.LOGOUT,
  DXA_API_PATHS.UNSUBSCRIBE_MCE,
  DXA_API_PATHS.RATING,
  DXA_API_PATHS.REGISTER_CHECK,
  DXA_API_PATHS.CONNECT,
  DXA_API_PATHS.NOTIFICATION_COUNT,
] as const;
export type TesterEndpoint = (typeof TESTER_ENDPOINTS)[number];

const fetchAnswer =
  (endpoint: TesterEndpoint): TesterMock =>
  async () =>
    (await import('./mocks')).dxaLoginMocks[endpoint]();

/** Runs when the application loads, before any other module registers; the answers themselves are fetched on demand. */
export function registerLoginTesterMocks(): void {
  const table = TESTER_ENDPOINTS.map((endpoint) => [endpoint, fetchAnswer(endpoint)]);
  registerTesterMocks(ModuleName.LOGIN, Object.fromEntries(table));
}
