/*
 * Supplies one table of texts laid out under the same key paths as the shared English one, holding
 * just the entries that this market adds or words differently. The chat error replaces the content
 * alone, so its title and button label remain the shared ones. The two Chinese tables of this
 * market carry no numbers or links, so a change to one here reaches those languages too.
 */
import { deploymentSettings } from '@/services/settings';
import type { TextTable } from './TextTable';

/**
 * Read once when the module loads, so the links below are fixed from then on. Each link adds its
 * own slash after the origin, which therefore must not end in one.
 */
const { publicWeb } = deploymentSettings.origins;

/** What the United Arab Emirates add to the English texts of every market. */
export const aeEn: TextTable = {
  'shared-modules': {
    'useful-link-drawer': {
      'about-drawer': {
        'important-information': {
          title: 'Important Information',
          tnc: { title: 'Terms and Conditions', link: `${publicWeb}/ae/terms` },
          'privacy-notice': { title: 'Privacy Notice', link: `${publicWeb}/ae/privacy` },
        },
        'need-help': {
          'contact-us': {
            title: 'Contact Us',
            description: 'Call our phone banking teams hotline for immediate assistance',
            local: 'Phone Banking',
            'local-number': '600 555 0100',
            oversea: 'From overseas',
            'oversea-number': '+971 600 555 0100',
          },
          faq: { title: 'FAQs', description: 'Self help on frequently asked questions.' },
        },
      },
    },
    'click-to-chat': {
      'generic-error': {
        content:
          'We apologize for the inconvinience. Due to system issues, Chat is still unavailable. Please try again later.',
      },
    },
  },
};
