import type { TextTable } from './TextTable';

/** The shared texts that every market has in traditional Chinese, as Hong Kong writes it. */
export const zhHk: TextTable = {
  'shared-modules': {
    failure: {
      message: '抱歉，未能載入此內容。',
      'page-title': '頁面未能開啟',
      'page-message': '請檢查您的網絡連線，然後再試一次。',
      retry: '再試一次',
      back: '返回',
    },
    'useful-link-drawer': {
      title: { none: '', about: '幫助與關於', faq: '常見問題' },
      'about-drawer': {
        about: { 'app-version': '應用程式版本' },
        'module-versions': { title: '已安裝模組版本' },
        'visit-us': { title: '親臨分行', branch: { title: '自動櫃員機及分行位置' } },
        'need-help': { title: '需要協助？' },
      },
      'faq-drawer': {
        'contact-us': { title: '電話理財號碼', description: '請致電我們的電話理財熱線，獲取即時協助' },
        tnc: { title: '條款及細則' },
      },
      copyright: { icon: '©', owner: 'Kestrova銀行', 'right-reserved': '版權所有。' },
    },
    error: { common: { GENERAL_EXCEPTION: '我們無法處理您的請求。' } },
  },
};
