export const zhHk = {
  'shared-modules': {
    failure: {
      message: '抱歉，未能載入此內容。',
      'page-title': '頁面未能開啟',
      'page-message': '請檢查您的網絡連線，然後再試一次。',
      retry: '再試一次',
    },
    error: { common: { GENERAL_EXCEPTION: '我們無法處理您的請求。' } },
  },
};
