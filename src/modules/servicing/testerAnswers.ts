import { answerOnDemand } from '@/services/private-bank/testerMocks';

const SETTINGS_ENDPOINTS = [
  '/security/changePassword',
  '/security/deactivateTouchId',
  '/security/resendOtp',
  '/notification/getManageNotification',
  '/notification/saveManageNotification',
  '/mce/retrieveMceSettings',
  '/mce/storeMceSettings',
  '/manage/deleteCif',
  '/manage/addCif',
  '/manage/getCifs',
  '/personalDetail/changePersonalDetail',
  '/securityReview/getFilterData',
  '/securityReview/loginHistory',
  '/sorvik/sorvikView',
  '/sorvik/sorvikCountry',
  '/sorvik/initSorvikAdd',
  '/sorvik/addSorvik',
  '/sorvik/deleteSorvik',
] as const;

// The bell's list and its details.
const COMMUNICATION_ENDPOINTS = [
  '/notification/retrieveNotification',
  '/notification/updateNotification',
  '/notification/openNotification',
  '/notification/transactionDetail',
] as const;

/** The calls of the module that tester mode answers. */
const TESTER_ENDPOINTS = [...SETTINGS_ENDPOINTS, ...COMMUNICATION_ENDPOINTS];
export type ServicingTesterEndpoint = (typeof TESTER_ENDPOINTS)[number];

export const servicingTesterAnswers = answerOnDemand(
  TESTER_ENDPOINTS,
  async () => (await import('./mocks')).servicingMocks,
);
