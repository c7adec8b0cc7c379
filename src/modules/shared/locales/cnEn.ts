/*
 * Builds the page links of this market with one helper and places them, together with its wording,
 * under the key paths of the shared English table. The simplified-Chinese table imports the same
 * helper and translates many of these entries without repeating their links or numbers. Keys must
 * therefore stay the same in both, odd spellings such as "ICPNumber_lable" included, or a
 * translation no longer replaces its English text. The filing block and the "about" block have no
 * counterpart in the shared table, so their entries exist only through the tables of this market.
 */
import { deploymentSettings } from '@/services/settings';
import type { TextTable } from './TextTable';

/**
 * The helper below puts a slash, the market's folder and the page's query around a path:
 * 'terms/biometric-login' becomes the origin followed by
 * /cn/terms/biometric-login?zv-mobile-app=true. A path therefore takes no leading slash and no
 * query of its own, since a second question mark would not start another parameter. For the
 * biometric terms, the type 'url' goes with these page addresses, where the shared table has 'pdf'
 * with PDF files; change the type and both addresses together.
 */
const { publicWeb } = deploymentSettings.origins;

/** An address of the bank's pages for mainland China, which hide their own frame inside the app. */
export const chinaPage = (path: string) => `${publicWeb}/cn/${path}?zv-mobile-app=true`;

/** What mainland China adds to the English texts of every market. */
export const cnEn: TextTable = {
  'shared-modules': {
    'useful-link-drawer': {
      'about-drawer': {
        'visit-us': { branch: { title: 'Branches', link: chinaPage('branches') } },
        'need-help': {
          'about-kestrova': { title: 'About' },
          'contact-us': {
            title: 'Contact Us',
            description: 'Call our phone banking teams hotline for immediate assistance',
            local: 'Phone Banking',
            'local-number': '800 555 0100',
            oversea: 'From overseas',
            'oversea-number': '+86 755 5550 1000',
          },
          feedback: { title: 'Feedback and complaints', link: chinaPage('feedback') },
          faq: { title: 'FAQs', link: chinaPage('faq') },
        },
      },
      about: {
        title: 'About',
        description:
          'Kestrova Bank serves clients in mainland China through its branches and its digital services.',
        'important-information': {
          title: 'Important Information',
          termsAndConditions: { title: 'Terms and Conditions', link: chinaPage('terms') },
          'mobile-bankingprivacy-notice': {
            title: 'Mobile Banking Privacy Policy',
            link: chinaPage('mobile-banking-privacy'),
          },
          infoPublicity: { title: 'Information Publicity', link: chinaPage('information-publicity') },
        },
      },
      icp: {
        miitURL: 'https://filing.example',
        ICPNumber_lable: 'ICP Filling No: ',
        ICPNumber_value: '00000000 >',
        dialog: {
          title: "You're about to leave our website",
          content:
            'This link leads to the website of a third party.\n\nThe bank neither controls nor endorses that website.\n\nThe terms and the privacy policy of its owner apply there.\n\nDo you want to continue?',
          back: 'Back',
          continue: 'Continue',
        },
      },
    },
    biometric: {
      'tnc-type': 'url',
      'touch-tnc': chinaPage('terms/biometric-login'),
      'face-tnc': chinaPage('terms/biometric-login'),
      'pdf-tnc-agree': 'Accept',
      error: {
        unavailable: {
          title: "{{key}} wasn't enabled successfully",
          message: 'On your Phone Settings, please go to” DE Dazuvi” and turn on {{key}}.',
          action: { 'enable-later': 'Cancel', settings: 'Open Settings > DE Dazuvi' },
        },
      },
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
    'note-card': { title: 'Note', showLess: 'Less', showMore: 'More' },
  },
};
