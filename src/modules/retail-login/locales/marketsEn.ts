import type { TextTable } from '@/modules/shared/locales/TextTable';
import { retailLoginSettings } from '@/services/settings';

const { hotlines, privacyNotices } = retailLoginSettings;

const slide = (heading: string, content: string, linkText: string) => ({
  heading,
  content,
  linkText,
  link: '#',
});

export const carousel = {
  slide1: slide(
    'Mortgage Solutions',
    'Own your dream home with our flexible mortgage options and competitive rates.',
    'Learn more',
  ),
  slide2: slide(
    'Wealth Management',
    'Grow your wealth with our comprehensive investment solutions and expert guidance.',
    'Explore options',
  ),
  slide3: slide(
    'Digital Banking',
    'Experience seamless banking anytime, anywhere with our digital services.',
    'Get started',
  ),
};

export const nameHotline = (number: string): TextTable => ({
  common: {
    GENERAL_EXCEPTION: `We are unable to process your request.  For further information, please call our Customer Service Hotline at ${number}.`,
  },
});

const privacyNotice = (link: string): TextTable => ({
  title: 'We have updated our Privacy Notice regarding Personal Data Protection',
  description: 'Please read more about how we process your personal data',
  action: { 'not-now': 'Not now', 'read-more': { button: 'Read more', link } },
});

const withOwnAddresses = (market: 'ae' | 'in'): TextTable => ({
  error: nameHotline(hotlines[market]),
  pages: {
    'pre-login': { 'privacy-notice': privacyNotice(privacyNotices[market]) },
    login: { desktop: { carousel } },
  },
});

export const aeEn = withOwnAddresses('ae');

export const inEn = withOwnAddresses('in');

export const hkEn: TextTable = { error: nameHotline(hotlines.hk) };

const fkLogin = { 'welcome-title': 'Welcome,', register: 'No login credentials', desktop: { carousel } };

export const fkEn: TextTable = { pages: { login: fkLogin } };

export const vnEn: TextTable = {
  error: nameHotline(hotlines.vn),
  pages: {
    'pre-login': {
      'secondary-navigation-name': 'Open a bank account',
      'welcome-back': 'Welcome back',
      'privacy-notice': privacyNotice(privacyNotices.vn),
      'language-selector': {
        language: 'vi',
        dialog: { title: 'Choose your <br />preferred language<br />', en: 'English', vi: 'Tiếng Việt' },
      },
    },
    login: {
      ...fkLogin,
      'welcome-back': 'Welcome back,',
      'not-you': 'Not You?',
      passcode: 'Enter your passcode',
      'forgot-passcode': 'Forgot Passcode',
    },
    logout: { subtitle: { sessionInvalid: 'Your session is expired. To continue, please login again.' } },
  },
};
