/*
 * Adds this market's contact details and legal links, and the list of password tips that the
 * shared English table leaves out. The list sits beside the shared tips title, which still serves
 * as its heading. The tips are plain texts that check nothing, so a change to the password rules,
 * such as the length of 8 to 16 characters, has to be made here as well.
 */
import { deploymentSettings } from '@/services/settings';
import type { TextTable } from './TextTable';

/**
 * Besides the two legal links, the origin goes into 'oversea-number', which is a sentence with an
 * HTML link and not a number: it has to be shown as markup, or the client sees the tag itself.
 */
const { publicWeb } = deploymentSettings.origins;

/** What India adds to the English texts of every market. */
export const inEn: TextTable = {
  'shared-modules': {
    'useful-link-drawer': {
      'about-drawer': {
        'important-information': {
          title: 'Important Information',
          tnc: { title: 'Terms and Conditions', link: `${publicWeb}/in/terms` },
          'privacy-notice': { title: 'Privacy Notice', link: `${publicWeb}/in/privacy` },
        },
        'need-help': {
          'contact-us': {
            title: 'Contact Us',
            description: 'Call our phone banking teams hotline for immediate assistance',
            local: 'Phone Banking',
            'local-number': '1800 555 0100',
            oversea: 'From overseas',
            'oversea-number': `Please refer <a href="${publicWeb}/in/phone-banking">here</a>`,
          },
          faq: { title: 'FAQs', description: 'Self help on frequently asked questions.' },
        },
      },
    },
    'change-password': {
      form: {
        tips: {
          list: {
            'item-1': 'Password must be 8-16 characters with letters and numbers',
            'item-2': 'Contains at least one uppercase, lowercase, number and a special character',
            'item-3': 'Can’t have space, symbols or * =(*?)<>',
            'item-4':
              'Avoid using sequences of three or more identical letters or numbers (e.g., 111 or aaa)',
            'item-5': 'Your password should not be the same as the last 6 passwords',
          },
        },
      },
    },
  },
};
