import type { TextTable } from './TextTable';

/** What the United Arab Emirates add in traditional Chinese; numbers and links are those of their English texts. */
export const aeZhHk: TextTable = {
  'shared-modules': {
    'useful-link-drawer': {
      'about-drawer': {
        'important-information': {
          title: '重要資訊',
          tnc: { title: '條款及細則' },
          'privacy-notice': { title: '私隱通告' },
        },
        'need-help': {
          'contact-us': {
            title: '聯絡我們',
            description: '請致電我們的電話理財熱線，獲取即時協助',
            local: '電話理財',
            oversea: '海外致電',
          },
          faq: { title: '常見問題', description: '自助查閱常見問題。' },
        },
      },
    },
  },
};
