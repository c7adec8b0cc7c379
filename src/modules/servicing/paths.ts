/** The landing of the services tab, from wherever. */
export const SERVICING_HOME = '/landing/servicing';

/** The routes that show a dialog over the landing. */
export const LANDING_DIALOGS: readonly string[] = ['/choose-language', '/deactivate-biometric'];

/** Relative to "/landing/servicing". */
export const ServicingVirtualRoutesPath = {
  CLICK_CHAT_ENQUIRY: 'click-chat-enquiry',
  CLICK_CHAT_PRODUCT: 'click-chat-product',
  CHANGE_SOFT_TOKEN_PIN: 'change-soft-token-pin',
  CHANGE_CFCA_PIN: 'change-cfca-pin',
  CLICK_TO_CHAT: 'communication-hub/click-to-chat',
  RELVO: 'communication-hub/relvo',
} as const;

/**
 * The choice of the language belongs to the landing, and the tabs of a service's settings are one page. The biometric
 * dialog is a screen of its own, so that the landing asks the phone again after it.
 */
export function nameServicingScreen(path: string): string {
  return path.replace(/\/choose-language$/, '').replace(/(\/settings\/[^/]+)\/[^/]+$/, '$1');
}
