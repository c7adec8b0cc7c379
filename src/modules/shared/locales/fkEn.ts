/*
 * Adds this market's contact details, legal links, biometric terms and maintenance wording under
 * the key paths of the shared English table. The branch entry gives a title and a location but no
 * link, so a reader that falls back to the shared texts still finds the general branch link there.
 * The "oversea" pair holds an email label and an email address, so whatever shows 'oversea-number'
 * cannot assume that it can be dialled.
 */
import { deploymentSettings } from '@/services/settings';
import type { TextTable } from './TextTable';

/**
 * The biometric links carry the same app query that chinaPage adds for mainland China, but here it
 * is written out in each one. Their type is 'url' because they lead to web pages and not to the
 * PDF files of the shared table.
 */
const { publicWeb } = deploymentSettings.origins;

/** What the market fk adds to the English texts of every market. */
export const fkEn: TextTable = {
  'shared-modules': {
    'useful-link-drawer': {
      'about-drawer': {
        'visit-us': { branch: { title: 'Branch Location', location: '1 Example Street, Stanley' } },
        'important-information': {
          title: 'Important Information',
          tnc: { title: 'Terms and Conditions', link: `${publicWeb}/fk/terms` },
          'privacy-notice': { title: 'Privacy Notice', link: `${publicWeb}/fk/privacy` },
        },
        'need-help': {
          'contact-us': {
            title: 'Contact Us',
            description: 'Call our 24-hour Client Contact Centre hotline for immediate assistance',
            local: 'Client Contact Centre',
            'local-number': '+500 55501',
            oversea: 'Email',
            'oversea-number': 'contact.fk@bank.example',
          },
        },
      },
    },
    biometric: {
      'tnc-type': 'url',
      'touch-tnc': `${publicWeb}/fk/terms/biometric-login?zv-mobile-app=true`,
      'face-tnc': `${publicWeb}/fk/terms/biometric-login?zv-mobile-app=true`,
      'pdf-tnc-agree': 'Accept',
    },
    'system-info': {
      'force-upgrade': {
        'default-message':
          'This version of the app is no longer supported. Please update to the latest version to continue using our services.',
      },
      maintenance: {
        'default-title': 'DE Dazuvi App is currently offline for scheduled maintenance',
        'default-message':
          'Kestrova Mobile Banking is temporarily unavailable. Please bear with us while we add a new feature or improve an existing one.',
      },
    },
  },
};
