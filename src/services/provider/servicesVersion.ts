/** The version of these services as the native app and the report log know it. */
export const SERVICES_VERSION = '1.11.4-rc.14906187.20260911.8';
