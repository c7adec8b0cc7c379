/** The landing of the services tab, from wherever. */
export const SERVICING_HOME = '/landing/servicing';

/** The routes that show a dialog over the landing. */
export const LANDING_DIALOGS: readonly string[] = ['/choose-language', '/deactivate-biometric'];
