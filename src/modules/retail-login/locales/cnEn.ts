import type { TextTable } from '@/modules/shared/locales/TextTable';
import { retailLoginSettings } from '@/services/settings';
import { carousel, nameHotline } from './marketsEn';

const askToAccept = (document: string) =>
  `Please review and accept the latest ${document} before using Kestrova (China) Online Banking or Mobile Banking Service.`;

export const cnEn: TextTable = {
  error: nameHotline(retailLoginSettings.hotlines.cn),
  pages: {
    'pre-login': {
      'language-selector': {
        language: 'EN',
        dialog: {
          title: 'Choose your <br />preferred language<br />请选择您的首选语言',
          en: 'English',
          'zh-CN': '简体中文',
        },
      },
    },
    login: {
      desktop: { carousel },
      'ipv6-and-insurance': { title: 'IPV6 Available', url: retailLoginSettings.chinaDepositInsurance },
    },
    biometric: {
      entry: {
        subtitle: {
          biometric: 'Speed up log-in by enabling login with your Biometrics.',
          face: 'Speed up log-in by enabling login with your Face ID.',
          touch: 'Speed up log-in by enabling login with your touch ID.',
        },
      },
    },
    logout: {
      'time-info': {
        'login-time': 'Login time',
        'logout-time': 'Logout time',
        duration: 'Duration',
        hour: 'hour',
        minute: 'minutes',
        seconds: 'seconds',
      },
    },
  },
  'app-filling': {
    title: 'Terms & Conditions',
    reject: 'Reject',
    accept: 'Accept',
    rejectConfirmContent: {
      SENSITIVE: `${askToAccept('Consent Letter for Personal Sensitive Information')} `,
      TPD: `${askToAccept('Consent Letter for Disclosure of Personal Information to Third Parties')} `,
      CBT: askToAccept('Consent Letter for Cross-border Transfer of Personal Information'),
      MPP: askToAccept('Mobile Banking Privacy Policy'),
      CFCA: askToAccept('Soft Token Terms and Conditions'),
      MTNC: `${askToAccept('Online Banking Terms and Conditions')} `,
    },
  },
};
