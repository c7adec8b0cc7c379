import type { TextTable } from '@/modules/shared/locales/TextTable';

/** The English texts that most markets share; a market without a table of its own shows these. */
export const en: TextTable = {
  error: { common: { GENERAL_EXCEPTION: 'We are unable to process your request.' } },
  pages: {
    /** The names of controls that show only a picture. */
    labels: {
      back: 'Back',
      help: 'Help',
      contact: 'Contact us',
      'barrier-free': 'Barrier-free banking',
      'biometric-login': 'Biometric login',
      'deposit-insurance': 'Deposit insurance',
      show: 'Show entry',
      hide: 'Hide entry',
    },
    'pre-login': {
      login: 'Login',
      'login-or-register': 'Login or Register',
      'secondary-navigation-name': 'Open an account',
      welcome: 'Welcome',
      'welcome-back': 'Welcome Back',
      'not-you': 'Not you?',
      'location-notice': {
        title: 'Location Services',
        description:
          'DE Dazuvi uses your location to increase the security of your accounts data and help prevent fraudulent transactions.',
        action: { reject: 'Reject', accept: 'Accept' },
      },
      'important-notice': { 'notice-label': 'Notice: ', 'learn-more': 'Read More»', action: { OK: 'ok' } },
    },
    login: {
      'welcome-title': 'Welcome!',
      'welcome-subtitle': 'Please login.',
      'not-you': 'Not you?',
      username: 'Username',
      passcode: 'Password',
      forgot: 'Forgot?',
      register: 'Set Up Your Login',
      'offline-pin': 'Generate Offline PIN',
      login: 'Login',
      'auto-fill': 'AutoFill',
      'error-modal': { action: { ok: 'OK', 'try-again': 'Try Again', forgot: 'Forgot Password' } },
      'biometric-disabled-notice-modal': {
        title: 'A user login change was detected.',
        content: 'For added safety, Fingerprint (FaceID) login for DE Dazuvi has been disabled.',
        action: { ok: 'OK' },
      },
      'duplicate-login-modal': {
        title: 'Remind you',
        content:
          "You may have not logged out or have logged in on another device. To continue, please click 'Confirm Login', and the other login device will be logged out.",
        action: { cancel: 'Cancel', confirm: 'Confirm Login' },
      },
      desktop: {
        title: 'Welcome to\nKestrova\nOnline Banking.',
        registerLink: 'New to Online Banking? Register here.',
        footer: {
          copyright: '© Kestrova. All rights reserved.',
          securityTips: 'Security Tips',
          termsOfUse: 'Terms of Use',
        },
      },
    },
    biometric: {
      entry: {
        title: {
          biometric: 'Enable Biometric Authentication',
          face: 'Enable Face ID',
          touch: 'Enable Touch ID',
          unsupported: '',
        },
        subtitle: {
          biometric: 'Speed up log-in and transactions by enabling login with Biometrics.',
          face: 'Speed up log-in and transactions by enabling Face ID.',
          touch: 'Speed up log-in and transactions by enabling touch ID.',
          unsupported: '',
        },
        action: { 'enable-later': 'Enable Later', 'enable-now': 'Enable Now' },
      },
      'login-title': 'Please login to ',
      'login-face-id-subTitle': 'enable Face ID',
      'login-touch-id-subTitle': 'enable Touch ID',
      'login-biometric-subTitle': 'enable biometrics',
    },
    logout: {
      title: "You've logged out",
      subtitle: {
        common: 'Thank you for using\nRA Zaziri Vevuzur',
        sessionInvalid:
          'Sorry, this session has been timed out for security reasons.\nPlease log in again by using your username and password.',
      },
      login: 'Login',
    },
  },
};
