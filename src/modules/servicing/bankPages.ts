/*
 * Collects the web addresses that the settings link to, put together once when the module loads.
 * Most hang below the client site's `home`, while the last three start from the public origin in
 * the deployment settings, so a change of one base leaves the other group alone.
 */
import { clientWebPages } from '@/modules/shared/client-footer/clientWebPages';
import { deploymentSettings } from '@/services/settings';

const { publicWeb } = deploymentSettings.origins;
const { home, contact, userAgreement } = clientWebPages;

/** The pages of the bank's public web site that the settings lead to. */
export const bankPages = {
  home,
  contact,
  userAgreement,
  mobileGuide: `${home}/guide-mobile.pdf`,
  desktopGuide: `${home}/guide-desktop.pdf`,
  resources: `${home}/resources`,
  clientTerms: `${home}/client-terms`,
  cifTerms: `${home}/terms-and-conditions.pdf`,
  sorvikGuidelines: `${home}/sorvik-guidelines`,
  faceTerms: `${home}/face-login-terms.pdf`,
  fingerprintTerms: `${home}/fingerprint-login-terms.pdf`,
  securityTips: `${publicWeb}/security`,
  fightingFraud: `${publicWeb}/fighting-fraud`,
  sustainability: `${publicWeb}/sustainability`,
};
