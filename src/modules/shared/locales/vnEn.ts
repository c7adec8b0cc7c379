/*
 * Adds to the shared English what Vietnam needs: links to its terms, privacy, phone-banking and
 * FAQ pages, contact texts, and two biometric errors that speak of a passcode. The links are put
 * together once, when sharedModuleLocales is loaded. Each of the two error messages holds {{key}}
 * once, and vnVi has to keep it that way.
 */
import { deploymentSettings } from '@/services/settings';
import type { TextTable } from './TextTable';

/**
 * None of the four paths names a language, so one address serves English and Vietnamese readers
 * alike.
 */
const { publicWeb } = deploymentSettings.origins;

/** What Vietnam adds to the English texts of every market. */
export const vnEn: TextTable = {
  'shared-modules': {
    'useful-link-drawer': {
      'about-drawer': {
        'important-information': {
          title: 'Important Information',
          tnc: { title: 'Terms and Conditions', link: `${publicWeb}/vn/terms` },
          'privacy-notice': { title: 'Privacy Notice', link: `${publicWeb}/vn/privacy` },
        },
        'need-help': {
          'contact-us': {
            title: 'Contact Us',
            description: 'Call our phone banking teams hotline for immediate assistance',
            local: 'Phone Banking',
            'local-number': '',
            oversea: 'From overseas',
            'oversea-number': `Please refer <a href="${publicWeb}/vn/phone-banking">here</a>`,
          },
          faq: {
            title: 'FAQs',
            description: 'Self help on frequently asked questions.',
            link: `${publicWeb}/vn/faq`,
          },
        },
      },
    },
    biometric: {
      error: {
        'identify-fail': {
          message:
            'Your {{key}} verification failed too many times. Please try again or sign in with correct passcode.',
        },
        lock: {
          message: 'Too many {{key}} attempts. Please try again later or sign in with correct passcode.',
        },
      },
    },
  },
};
