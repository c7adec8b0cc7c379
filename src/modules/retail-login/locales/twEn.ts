import type { TextTable } from '@/modules/shared/locales/TextTable';
import { retailLoginSettings } from '@/services/settings';
import { carousel } from './marketsEn';

const identityPicker = {
  title: 'What is your identity?',
  'casa-title': 'I already have Deposit Account',
  'credit-title': 'I have Credit Card only',
  action: { cancel: 'Cancel' },
};

export const twEn: TextTable = {
  error: {
    common: {
      GENERAL_EXCEPTION: `Sorry, we are unable to process your request at this time. Please try again later or contact our customer service center at ${retailLoginSettings.hotlines.tw}.`,
    },
  },
  pages: {
    'pre-login': {
      'secondary-navigation-name': 'Card Activation',
      'location-notice': { description: 'Allow "DE Dazuvi" to use your location?' },
      'language-selector': {
        language: '繁中',
        dialog: { title: 'Language Settings<br />語言設定', en: 'English', 'zh-TW': '繁體中文' },
      },
    },
    login: {
      desktop: { carousel },
      'welcome-title': 'Welcome,',
      'welcome-subtitle': 'RA Zaziri Vevuzur',
      username: 'National ID',
      'user-code': 'Username',
      'remember-user-id': 'Remember National ID',
      forgot: 'Reset Username & Password',
      register: 'Register',
      'field-error': {
        'required-user-name': 'Please Enter National ID',
        'required-user-code': 'Please Enter Username',
        'required-passcode': 'Please Enter Password',
        length: "Length doesn't match!",
        default: 'Check error, please enter again!',
      },
      'biometric-disabled-notice-modal': {
        title: 'A user login change was detected',
        content:
          'To ensure the security of your transaction, the system has detected that you have changed different user to login. Please re-enable the biometric function.',
      },
      'register-modal': {
        ...identityPicker,
        'casa-content': 'Enable online banking with the details of your account.',
        'credit-content': 'Enable online banking with the details of your credit card.',
      },
      'reset-pass-modal': {
        ...identityPicker,
        content1:
          'If the username or password is entered incorrectly three consecutive times, both the username and the password will be locked simultaneously.',
        content2: '',
        'casa-content': 'Reset them with the details of your account.',
        'credit-content': 'Reset them with the details of your credit card.',
      },
    },
    biometric: {
      entry: {
        title: { biometric: 'Enable Fast Login' },
        subtitle: { biometric: 'Speed up log-in and transactions by enabling Biometric.' },
      },
    },
    logout: { subtitle: { sessionInvalid: 'Your session is expired. To continue, please login again.' } },
  },
};
