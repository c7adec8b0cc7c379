/** The parts of the experience back end; `useApiPath` joins one with the path of an operation. */
export const BASE_PATH = {
  SECURITY: '/security',
  DAILY_BANKING: '/dailybanking',
  PAYMENT: '/payment',
  WEALTH: '/wealth',
  OFFERS: '/offers',
  COMMON_PREFERENCE: '/common-preference',
  REGISTRATION: '/registration',
  USER_PROFILE: '/user-profile',
  PRE_LOGIN_OFFERS: '/pre-login/offers',
} as const;

/** The operations that the shared flows call, by the part of the back end that offers them. */
export const SHARED_API_PATHS = {
  // COMMON_PREFERENCE
  TERM_FETCH: '/terms/fetch',
  INBOX_MESSAGES: '/notification/messages',
  SET_INBOX_MESSAGES_STATUS: '/notification/ack',
  TIPS_FETCH: '/tips/fetch',
  SYS_PREFERENCES: '/system-preferences/fetch',

  // REGISTRATION
  ZV_KEY_VERIFY: '/zv-key/verify',
  ZV_KEY_STATUS: '/zv-key/fetch',
  ZV_KEY_CUSTOMER_PROFILE: '/zv-key-customer-profile/fetch',
  GET_NOTIFICATION_SETTING: '/device-feature/fetch',
  SET_NOTIFICATION_SETTING: '/device-feature/configure',

  // SECURITY
  CHALLENGE_CODE: '/challenge-code/generate',
  VALIDATE_PASSWORD: '/password/validate',
  CHANGE_USERNAME: '/username/change',
  CHANGE_PASSWORD: '/password/change',
  RESEND_OTP: '/otp/resend',
  VALIDATE_OTP: '/otp/validate',
  AUTH_TOKEN: '/oauth2/token',
  IDENTITY_VALIDATION: '/uniqueId/identify',
  RELVO_TOKEN_SERVICES: '/moxtra-token/fetch',
  CUSTOMER_PREFERENCE: '/preferences/manage',
  GET_SSO_TOKEN: '/sso-token/fetch',
  BIOMETRIC_DISABLE: '/pre-login/disable',
  BIOMETRIC_REGISTER: '/pre-login/configure',

  MODULAR_MAINTENANCE: '/modular-maintenance/fetch',
  // DAILY_BANKING, called by the phone app
  APPLE_WALLET_CRYPTO: '/apple-wallet/crypto',
  APPLE_WALLET_PROVISION: '/apple-wallet/provision',
  /** Where the phone app sends its logs; it stands below no part. */
  LOGGER_CONTEXT: '/logging/logevent',
  // WEALTH
  UNREAD_MESSAGE_COUNT: '/communication/unread-message-count',

  /** No operation: the static file of system information, and the key that it is cached under. */
  SYSTEM_INFO_PATH: '/app/',
} as const;
