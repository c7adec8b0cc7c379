import type { CoreTexts } from './en';

const TOO_MANY_CODES = '基於安全理由，我們必須終止您的申請。請稍後再試或聯絡您的私人銀行家。';

export const zhHK: CoreTexts = {
  error: {
    common: {
      ERR_SEC_OTP_INVALID_REQUEST: '無效請求',
      ERR_SEC_OTP_EXPIRED_TITLE: '由於您的一次性密碼已過期，我們無法處理您的要求。',
      ERR_SEC_OTP_EXPIRED: '請重新登入。',
      ERR_SEC_OTP_INVALID_TOKEN_TITLE: '請確認一次性密碼是否正確',
      ERR_SEC_OTP_MAX_ATTEMPTS: TOO_MANY_CODES,
      ERR_SEC_OTP_MAX_ATTEMPTS_TITLE: '您重新發送驗證碼的次數已達上限',
      ERR_SEC_OTP_MAX_ATTEMPTS_DIALOG: TOO_MANY_CODES,
      ERR_COOKIE_DISABLED_TITLE: '您的瀏覽器已停用 Cookie。',
      ERR_COOKIE_DISABLED:
        '我們使用 Cookie 來保障您的工作階段安全，並確保網站正常運作。\n\n' +
        '請啟用 Cookie 以繼續。\n\n' +
        '如需啟用 Cookie 的協助，請參閱「管理 Cookie」部分，見我們的',
      ERR_COOKIE_DISABLED_LINK: 'Cookie 政策。',
      'error-modal': { action: { ok: '確定' } },
    },
  },
  modules: {
    'certificate-pinning-dialog': {
      title: '此服務目前無法使用。',
      description: '請稍後再試。',
      'huawei-note': '華為裝置用戶，請',
      'click-here': '按此處。',
      ok: '確定',
      'upgrade-app': '立即升級應用程式',
    },
    'idle-warning-dialog': {
      title: '您還在嗎？',
      message: '我們重視您的安全與私隱。您已有一段時間沒有操作，系統將於 {{seconds}} 秒後自動登出。',
      logout: '登出',
      stay: '保持登入',
    },
  },
  pages: {
    header: { notification: '通知', chatbot: '聊天機械人', logout: '登出' },
    product: { logout: '登出' },
    relvo: {
      window: { name: '聊天', minimize: '最小化聊天視窗' },
      'generic-error': {
        title: '服務暫停',
        content: '抱歉，聊天服務目前無法使用。請稍後再試。',
        label: '確定',
      },
      otp: { 'common-error': { title: '無效請求', content: '無效請求。', label: '確定' } },
    },
    otp: {
      title: '驗證',
      subTitle: '請輸入發送至以下聯絡方式的一次性密碼：',
      mobileNumber: '手機號碼 ',
      maskedMobilePlaceholder: '****',
      emailAddress: '電郵地址 ',
      resendCode: '重新發送一次性密碼',
      otpIsRequired: '必須填寫',
    },
  },
  landing: {
    'page-title': { home: '', pay: '報告', invest: '投資與財富', services: '服務與設定', clients: '客戶' },
    'tab-title': { home: '首頁', pay: '報告', invest: '投資', services: '服務', clients: '客戶' },
    'communication-hub': { 'chat-new-message': '有新訊息！' },
  },
  'nps-title': '您對我們的服務滿意嗎？',
};
