import { chinaPage } from './cnEn';
import type { TextTable } from './TextTable';

/** What mainland China adds to the simplified-Chinese texts of every market. */
export const cnZh: TextTable = {
  'shared-modules': {
    'useful-link-drawer': {
      'about-drawer': {
        'need-help': {
          'about-kestrova': { title: '关于' },
          'contact-us': {
            title: '联系我们',
            description: '请致电我们的电话银行热线，获取即时协助',
            local: '电话银行',
            oversea: '境外致电',
          },
          feedback: { title: '意见反馈与投诉' },
          faq: { title: '常见问题' },
        },
        'financial-knowledge': { title: '金融知识', link: chinaPage('financial-knowledge') },
      },
      about: {
        title: '关于',
        description: 'Kestrova银行通过分行网点和数字服务，服务中国内地客户。',
        'important-information': {
          title: '重要信息',
          termsAndConditions: { title: '条款及细则' },
          'mobile-bankingprivacy-notice': { title: '移动银行隐私政策' },
          infoPublicity: { title: '信息公示' },
        },
      },
      icp: {
        ICPNumber_lable: 'ICP备案号：',
        dialog: {
          title: '您即将离开我们的网站',
          content:
            '此链接将前往第三方网站。\n\n本行不控制该网站，亦不为其背书。\n\n该网站所有者的条款和隐私政策将适用。\n\n您要继续吗？',
          back: '返回',
          continue: '继续',
        },
      },
    },
  },
};
