/** The parts of the private-bank back end; `useApiPath` joins one with the path of an operation. */
export const SERVICING_BASE_PATH = {
  SECURITY: '/security',
  MCE: '/mce',
  SEE: '/see',
  NOTIFICATION: '/notification',
  MANAGE: '/manage',
  PERSONAL_DETAIL: '/personalDetail',
  SECURITY_REVIEW: '/securityReview',
  SORVIK: '/sorvik',
} as const;

/** The operations of the module, by the part of a back end that offers them. */
export const SERVICING_API_PATHS = {
  // The experience back end: OFFERS
  LANDING_SERVICES: '/servicing/actions',
  // SECURITY
  IVR_NUMBER_SERVICES: '/c2c-ivr',
  NOTIFICATION_ENABLE: '/device-feature/enable',
  NOTIFICATION_DISABLE: '/device-feature/disable',
  CUSTOMER_PREFERENCE: '/preferences/manage',
  RELVO_MFA_CHECK: '/accept-relvo',
  GET_ZV_KEY_STATUS: '/personal-device/fetch',
  SET_ACTIVE_DEVICE: '/personal-device/configure',
  // REGISTRATION
  GET_NOTIFICATION_SETTING: '/device-feature/fetch',
  SET_NOTIFICATION_SETTING: '/device-feature/configure',
  // COMMON_PREFERENCE
  GET_SYSTEM_SETTINGS: '/system-settings/fetch',
  GET_NOTIFICATION_TYPE: '/inbox-notification/fetch',
  SET_NOTIFICATION_TYPE: '/inbox-notification/configure',

  // The private-bank back end: SECURITY
  INIT_E2E: '/initE2E',
  UPDATE_CREDENTIAL: '/changePassword',
  VALIDATE_OTP: '/validateOtp',
  SEND_OTP: '/sendOtp',
  RESEND_OTP: '/resendOtp',
  // MCE
  RETRIEVE_MCE_SETTINGS: '/retrieveMceSettings',
  STORE_MCE_SETTINGS: '/storeMceSettings',
  // SEE
  GET_CIF_LIST: '/cifView',
  CIF_PORTFOLIO_ACCOUNT_MAP: '/cifPortfolioAccountMap',
  // NOTIFICATION
  GET_MANAGE_NOTIFICATION: '/getManageNotification',
  SAVE_MANAGE_NOTIFICATION: '/saveManageNotification',
  OPEN_NOTIFICATION: '/openNotification',
  TRANSACTION_DETAIL: '/transactionDetail',
  RETRIEVE_NOTIFICATION: '/retrieveNotification',
  UPDATE_NOTIFICATION: '/updateNotification',
  // MANAGE
  REMOVE_CIF: '/deleteCif',
  ADD_CIF: '/addCif',
  STATEMENT_LANGUAGE_CIFS: '/getCifs',
  // PERSONAL_DETAIL
  SUBMIT_STATEMENT_LANGUAGE: '/changePersonalDetail',
  // SECURITY_REVIEW
  LOGIN_HISTORY: '/loginHistory',
  LOGIN_HISTORY_FILTER_DATA: '/getFilterData',
  // SORVIK
  GET_SORVIK_ACCOUNTS: '/sorvikView',
  GET_SORVIK_COUNTRIES: '/sorvikCountry',
  INIT_ADD_SORVIK: '/initSorvikAdd',
  ADD_SORVIK: '/addSorvik',
  DISCONNECT_SORVIK: '/deleteSorvik',
} as const;
