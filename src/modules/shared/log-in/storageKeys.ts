/** What a log-in keeps in the device's local storage. */
export const LOGIN_STORAGE_KEY = {
  PRIVACY_NOTICE: 'privacy-notice',
  LOCATION_NOTICE: 'location-notice',
  /** The beginning of a key for each client. */
  APP_FILLING_POST_LOGIN_ACCEPTED_TNC_VERSION: 'app-filling-post-login-accepted-tnc-versions',
  APP_FILLING_PRE_LOGIN_ACCEPTED_TNC_VERSION: 'app-filling-pre-login-accepted-tnc-versions',
  WELCOME_MESSAGE: 'welcome-message',
} as const;
