import type { TextTable } from './TextTable';

/** What the United Arab Emirates add in simplified Chinese; numbers and links are those of their English texts. */
export const aeZhCn: TextTable = {
  'shared-modules': {
    'useful-link-drawer': {
      'about-drawer': {
        'important-information': {
          title: '重要信息',
          tnc: { title: '条款及细则' },
          'privacy-notice': { title: '隐私声明' },
        },
        'need-help': {
          'contact-us': {
            title: '联系我们',
            description: '请致电我们的电话银行热线，获取即时协助',
            local: '电话银行',
            oversea: '海外致电',
          },
          faq: { title: '常见问题', description: '自助查阅常见问题。' },
        },
      },
    },
  },
};
