/** What the log-in keeps in the device's local storage. */
export const DXA_STORAGE_KEY = {
  PRIVACY_NOTICE: 'privacy-notice',
  LOCATION_NOTICE: 'location-notice',
  WELCOME_MESSAGE: 'welcome-message',
} as const;
