/*
 * Builds Taiwan's English table from fixed texts, links on the configured web origin and a few
 * pieces used in several places. sharedModuleLocales imports it statically, so every link and
 * sentence is put together once, at load. The locale test lays it over the everyMarket English: an
 * entry here replaces the shared one with the same full key, and each key of twZh has to be found
 * in one of the two. Names in double braces, such as {{key}} and {{countdown}}, stay in the
 * strings for the code that shows them, while ${...} is filled in here.
 */
import { deploymentSettings } from '@/services/settings';
import type { TextTable } from './TextTable';

/**
 * Read once while the module loads, so the settings must be ready before the first import, and a
 * later change of origin does not reach the links. The paths bring their own leading slash, so one
 * at the end of the origin would be doubled. The branch link has the language in its path,
 * /tw/en/branches, and twZh overrides it; the FAQ link, /tw/faq, has none and is given here alone.
 */
const { publicWeb } = deploymentSettings.origins;

/** What Taiwan's rules say of a password and of a user name. */
export const taiwanRules = {
  'no-content': 'Please Enter',
  'min-max': "Length doesn't match!",
  'no-same-as-cust-id': 'It may not include personally identifiable. Information such as your National ID.',
  'only-alpha-num-symbol': 'Do not enter spaces or full-width characters.',
  'alpha-num': 'Need to include alphanumeric characters!',
  'continuation-character': 'It may not be a string of identical numeric or alphabetic characters.',
  'sequences-character': 'It may not consist entirely of numeric or alphabetic characters.',
  'no-keywords': 'Please enter other alphanumeric characters.',
};

/**
 * Puts the name in twice, once after 'could use' and once at the start of a sentence, so kind has
 * to begin with a capital: 'Touch ID' gives 'you could use Touch ID instead of' and then 'Touch ID
 * store in'. The result is a finished sentence without {{key}}, so the right wording depends on
 * picking the face, touch or biometric entry. The last of these says 'Fingerprint', not the
 * 'Biometric' of the key section.
 */
const authorizeNotice = (kind: string) =>
  `We will remember your "National ID No.", you could use ${kind} instead of username and password to login ZVB mobile banking service. Remind you! ${kind} store in the mobile device could login the ZVB mobile banking on this device.`;

/**
 * The biometric 'network' and 'general-exception' errors take this object whole, because their
 * fields are also called title and message, while 'common-sso' names its text content and so takes
 * the two strings one by one. Renaming a field here therefore renames entries in the biometric
 * section, and the locale test would no longer find the keys that twZh has there. Both errors hold
 * the same object, so changing one at run time would change the other.
 */
const requestFailed = {
  title: 'Reminder',
  message: 'Sorry, we are unable to process your request, please try again later.',
};

/**
 * Serves both 'register-fail' and 'cancel', so an edit shows in both; to word one differently,
 * give it an object of its own. It names no login method, and its counterpart in twZh must not do
 * so with a placeholder either: '{{key}}' there against '' here would fail the locale test for
 * both errors. The title of 'unavailable' does carry {{key}}.
 */
const enableFailed = {
  title: 'Enable Failed',
  message: 'We couldn’t set up for you, please try again or enable later.',
};

/** What Taiwan adds to the English texts of every market. */
export const twEn: TextTable = {
  'shared-modules': {
    'multi-factor-form': {
      title: 'SMS OTP',
      description:
        'Please enter the SMS OTP. \n \n An OTP (one-time password) has been sent to your designated Mobile Number ',
      resend: { countdown: 'Resend OTP ({{countdown}}s)' },
      note: 'The verification might be failed due to 3 consecutive incorrect attempts. Please fill in carefully and ensure that your mobile phone is in proper working condition and that your SMS storage capacity is sufficient.',
      error: {
        GENERAL_EXCEPTION:
          'Sorry, we are unable to process your request at this time. Please try again later or contact our customer service center at (02)5550-0100.',
      },
    },
    'useful-link-drawer': {
      'about-drawer': {
        'visit-us': { branch: { link: `${publicWeb}/tw/en/branches` } },
        'need-help': {
          'contact-us': {
            title: 'Contact Us',
            description: '',
            local: 'Phone Banking',
            'local-number': '(02)5550-0100',
            oversea: '',
            'oversea-number': '',
          },
          faq: {
            title: 'FAQs',
            description: 'Self help on frequently asked questions.',
            link: `${publicWeb}/tw/faq`,
          },
          'system-info': {
            title: 'System Information',
            'mobile-version': 'DE Dazuvi Version',
            'os-version': 'Operating System Version',
            'device-id': 'Device ID',
          },
        },
      },
    },
    'common-sso': { 'generic-error': { title: requestFailed.title, content: requestFailed.message } },
    biometric: {
      key: { biometric: 'Biometric' },
      'authorize-dialog': {
        title: 'Enable Biometrics Login',
        subtitle: {
          face: authorizeNotice('Face ID'),
          touch: authorizeNotice('Touch ID'),
          biometric: authorizeNotice('Fingerprint'),
        },
        action: { enable: 'Confirm' },
      },
      error: {
        unavailable: {
          title: '{{key}} Enable Failed',
          message:
            'On your Phone Settings, please allow DE Dazuvi access {{key}} or use username and password to login',
        },
        'not-enroll': {
          title: 'Remind you',
          message: '{{key}} is not set up. Please enable biometric authentication in your device settings.',
        },
        'enrollment-change': {
          message: 'The system has detected that your {{key}} is disabled or changed, please verify again.',
        },
        lock: {
          title: 'Remind you',
          message:
            'Your {{key}} verification failed too many times. Please unlock the screen and try again or sign in with correct username and password.',
          action: { retry: 'Try Again' },
        },
        'register-fail': enableFailed,
        cancel: enableFailed,
        network: requestFailed,
        'general-exception': requestFailed,
      },
    },
    'system-info': {
      'force-upgrade': { playStoreUpgrade: 'Upgrade Now', appGalleryUpgrade: 'Upgrade Now' },
      maintenance: {
        'default-message':
          'In order to provide better services, our Online Banking and Mobile Banking services are carrying out system maintenance operations. The service can be used normally during the maintenance period. If you encounter slowness or occasional inability to log in, please try again later. We apologize for the inconvenience.',
        close: 'OK',
      },
      'internet-error-modal': {
        title: 'Reminder',
        content: 'Connection failed, please try again later.',
      },
    },
    relvo: {
      tnc: { title: 'Terms and Conditions', agree: 'Read and Agree' },
      'generic-error': {
        content: 'The service is temporarily unavailable. Please try again later.',
        ok: 'Ok',
      },
    },
    'note-card': { title: 'Note', showLess: 'Less', showMore: 'More' },
    'change-password': {
      action: { Done: 'Log out immediately', Continue: 'Confirm' },
      notice: {
        'expired-title': 'Please change your password now',
        'expired-description': 'To better protect your account you can change the password now.',
        action: { remind: 'Change next time' },
      },
      form: {
        'error-message': {
          'confirm-pass': 'The Confirm New Password is not identical, please enter again!',
        },
        tips: { title: 'Note' },
        'rules-error-message': {
          ...taiwanRules,
          'uppercase-lowercase': 'Must be included one uppercase character and one lowercase character.',
        },
      },
      successful: {
        'header-title': 'Completed',
        'content-title': 'You have successfully changed your fixed password.',
        'content-text':
          'For your security, please login again by your new password to continue using the services.',
      },
    },
  },
};
