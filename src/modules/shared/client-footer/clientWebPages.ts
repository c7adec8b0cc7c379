import { deploymentSettings } from '@/services/settings';

const home = `${deploymentSettings.origins.publicWeb}/private-bank`;

/** The pages of the bank's public web site that texts lead to, the same in every language. */
export const clientWebPages = {
  home,
  contact: `${home}/contact-us`,
  userAgreement: `${home}/user-agreement.pdf`,
  privacyPolicy: `${home}/privacy-policy`,
  privacyNotice: `${home}/sg/privacy-notice`,
  barrierFree: `${home}/barrier-free`,
};
