/*
 * Maps request paths to functions that build the sample answers for settings, CIFs, login history,
 * Sorvik and the service lists. One table answers in the private-bank envelope, the other in the
 * envelope of the experience back end. State is kept in one place only: activating the device sets
 * a flag in the store, which the key status then reads.
 */
import { BASE_PATH } from '@/modules/shared/api';
import type { MockConfig } from '@/services/mock/records';
import { accept, refuse } from '@/services/private-bank/mockEnvelopes';
import { SERVICING_API_PATHS } from '../api';
import { consolidatedFilterData, loginHistoryPage } from './loginHistoryMocks';
import { restAnswer } from './restAnswer';
import { landingServices, settingsServices } from './serviceMocks';
import { productSummaryList, sorvikCountryList, sorvikKey } from './sorvikMocks';

/**
 * The common acknowledgement for requests whose answer carries no data, such as a password change
 * or saved preferences.
 */
const done = () => accept({ code: '0', message: 'SUCCESS', type: 'SUCCESS' });

/**
 * Shared by the resent code and by the refusal that asks for one, so both name the same otpId.
 */
const sentCode = {
  otpId: '6f708192a3b4c5d6e7f8091a2b3c',
  maskedMobileNumber: '9999',
  maskedEmailId: 'cl***@example',
};

/**
 * Fills in what the sample CIFs have in common; an answer that differs spreads the result first
 * and then overrides fields, as deleteCif does. The index is `'2'` unless given, so only the first
 * CIF of the list has `'1'`. The number 500931 occurs under both UK and JE, so a number alone does
 * not identify a CIF.
 */
const cif = (investmentCentre: string, cifNumber: string, index = '2') => ({
  cifNumber,
  investmentCentre,
  index,
  tAndCFlag: false,
  status: 'Active',
  statementLanguage: 'E',
  sendPaperFlag: false,
  eligiblePaperFlag: true,
  advicePaperLessFlag: false,
  eligibleAdvicePaperLessFlag: true,
  displayAdvice: true,
});

/**
 * Adding and deleting give the same country and reference, whatever the request holds.
 */
const link = () => accept({ countryDesc: 'Malaysia', reference: 'SV20261130001' });

/** What the private-bank back end answers. Nothing that the client changes is kept. */
export const settingsMocks = {
  '/security/changePassword': done,
  '/security/deactivateTouchId': () => accept({}),
  '/security/resendOtp': () => accept({ ...sentCode, keepSession: false, tmxValidation: false }),
  '/notification/getManageNotification': () =>
    accept({
      alert: { pushNotification: true, emailAlerts: true },
      notificationFor: {
        marketInsights: true,
        systemNotification: true,
        secureMail: true,
        corporateAction: true,
        transactions: true,
      },
    }),
  '/notification/saveManageNotification': done,
  '/mce/retrieveMceSettings': () =>
    accept({
      publicationTypes: ['GMO', 'WMV', 'DNMW', 'DN', 'TLMS', 'IB'].map((key, place) => ({
        key,
        value: place < 2,
      })),
    }),
  '/mce/storeMceSettings': done,
  '/manage/deleteCif': () =>
    accept({
      ...cif('SN', '204518'),
      reference: 'CF20261130001',
      sendPaperFlag: true,
      eligiblePaperFlag: false,
      advicePaperLessFlag: true,
      eligibleAdvicePaperLessFlag: false,
      multipartyFlag: false,
    }),
  '/manage/addCif': () => refuse('ERR_ADD_CIF_INVALID'),
  '/manage/getCifs': () =>
    accept({
      cifList: [
        cif('SN', '204518', '1'),
        cif('SN', '118091'),
        cif('UK', '500931'),
        cif('HK', '310774'),
        cif('SG', '220846'),
        cif('JE', '500931'),
      ],
    }),
  '/personalDetail/changePersonalDetail': () =>
    refuse('ERR_SEC_OTP_REQUIRED', { errorMessage: 'ERR_SEC_OTP_REQUIRED', ...sentCode }),
  '/securityReview/getFilterData': () => accept({ consolidatedFilterData }),
  '/securityReview/loginHistory': () => accept(loginHistoryPage),
  '/sorvik/sorvikView': () => accept({ productSummaryList }),
  '/sorvik/sorvikCountry': () => accept({ sorvikCountryList }),
  '/sorvik/initSorvikAdd': () => accept(sorvikKey),
  '/sorvik/addSorvik': link,
  '/sorvik/deleteSorvik': link,
};

/**
 * Each key of the table below joins one of these base paths to a servicing path, so the two must
 * fit together without a further slash.
 */
const { OFFERS, COMMON_PREFERENCE, SECURITY } = BASE_PATH;

/** What the experience back end answers. */
export const settingsRestMocks: MockConfig = {
  // The message goes beside `data` in the envelope, not inside it.
  [OFFERS + SERVICING_API_PATHS.LANDING_SERVICES]: () =>
    restAnswer({ services: landingServices }, { message: 'success' }),
  [COMMON_PREFERENCE + SERVICING_API_PATHS.GET_SYSTEM_SETTINGS]: () =>
    restAnswer({ services: settingsServices }),
  // The strict comparison turns a flag that was never set into false, so `active` is a boolean
  // even before any activation.
  [SECURITY + SERVICING_API_PATHS.GET_ZV_KEY_STATUS]: (store) =>
    restAnswer({
      softTokenFlag: true,
      fidoFlag: false,
      active: store.isActiveDevice === true,
      isEnableEATM: false,
    }),
  [SECURITY + SERVICING_API_PATHS.SET_ACTIVE_DEVICE]: (store) => {
    // Changes the store that was handed in, so the activation lasts as long as that store does.
    store.isActiveDevice = true;
    return restAnswer({});
  },
};
