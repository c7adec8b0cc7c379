import type { TextTable } from '@/modules/shared/locales/TextTable';
import { retailLoginSettings } from '@/services/settings';

const identityPicker = {
  title: '請問您的身分是？',
  'casa-title': '我已有存款帳戶',
  'credit-title': '我只有信用卡',
  action: { cancel: '取消' },
};

/** What is missing here is shown in English: the desktop page's own texts, and those that are the same in both. */
export const twZh: TextTable = {
  error: {
    common: {
      GENERAL_EXCEPTION: `很抱歉，目前無法處理您的請求，請稍後再試，或洽24小時客服專線 ${retailLoginSettings.hotlines.tw}。`,
    },
  },
  pages: {
    labels: {
      back: '返回',
      help: '說明',
      contact: '聯絡我們',
      'barrier-free': '無障礙網路銀行',
      'biometric-login': '快速登入',
      show: '顯示輸入內容',
      hide: '隱藏輸入內容',
    },
    'pre-login': {
      login: '登入',
      'login-or-register': '登入或註冊',
      'secondary-navigation-name': '信用卡開卡',
      welcome: '歡迎',
      'welcome-back': '歡迎回來',
      'not-you': '不是您嗎？',
      'location-notice': {
        title: '定位服務',
        description: '要允許「DE Dazuvi」使用您的位置嗎？',
        action: { reject: '拒絕', accept: '允許' },
      },
      'important-notice': { 'notice-label': '公告：', 'learn-more': '了解更多»', action: { OK: '確定' } },
      'language-selector': { language: 'EN' },
    },
    login: {
      'welcome-title': '歡迎使用，',
      'not-you': '不是您嗎？',
      username: '身分證字號',
      'user-code': '使用者名稱',
      passcode: '網銀密碼',
      'remember-user-id': '記住身分證字號',
      forgot: '重設使用者名稱及密碼',
      register: '註冊',
      login: '登入',
      'field-error': {
        'required-user-name': '請輸入身分證字號',
        'required-user-code': '請輸入使用者名稱',
        'required-passcode': '請輸入網銀密碼',
        length: '長度不符！',
        default: '檢核錯誤，請重新輸入！',
      },
      'error-modal': { action: { ok: '確定', 'try-again': '再試一次', forgot: '忘記密碼' } },
      'biometric-disabled-notice-modal': {
        title: '偵測到登入使用者已變更',
        content: '為確保交易安全，系統偵測到您已更換使用者登入，請重新啟用快速登入功能。',
        action: { ok: '確定' },
      },
      'duplicate-login-modal': {
        title: '提醒您',
        content: '您可能尚未登出，或已於其他裝置登入。如要繼續，請點選「確認登入」，其他裝置將被登出。',
        action: { cancel: '取消', confirm: '確認登入' },
      },
      'register-modal': {
        ...identityPicker,
        'casa-content': '以您的帳戶資料啟用網路銀行。',
        'credit-content': '以您的信用卡資料啟用網路銀行。',
      },
      'reset-pass-modal': {
        ...identityPicker,
        content1: '使用者名稱或密碼連續輸入錯誤三次，使用者名稱及密碼將同時被鎖定。',
        content2: '',
        'casa-content': '以您的帳戶資料重新設定。',
        'credit-content': '以您的信用卡資料重新設定。',
      },
    },
    biometric: {
      entry: {
        title: { biometric: '啟用快速登入', face: '啟用 Face ID', touch: '啟用 Touch ID' },
        subtitle: {
          biometric: '啟用生物辨識，登入及交易更快速。',
          face: '啟用 Face ID，登入及交易更快速。',
          touch: '啟用 Touch ID，登入及交易更快速。',
        },
        action: { 'enable-later': '稍後啟用', 'enable-now': '立即啟用' },
      },
      'login-title': '請登入以',
      'login-face-id-subTitle': '啟用 Face ID',
      'login-touch-id-subTitle': '啟用 Touch ID',
      'login-biometric-subTitle': '啟用生物辨識',
    },
    logout: {
      title: '您已登出',
      subtitle: {
        common: '謝謝您的使用',
        sessionInvalid:
          '您已經十分鐘未進行任何操作或已於其他裝置登入，為保障帳戶安全，系統將會將您導回登入畫面',
      },
      login: '重新登入',
    },
  },
};
