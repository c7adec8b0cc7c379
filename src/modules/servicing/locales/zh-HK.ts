/*
 * Joins the Hong Kong Chinese settings and communication texts into one pages object and adds the
 * shared labels, error messages and component texts. ServicingTexts checks the result. Later
 * spreads win, and they replace a top-level section as a whole, without merging its keys.
 */
import { chineseDates } from './chineseDates';
import { communicationHkZh } from './communication.zh-HK';
import type { ServicingTexts } from './en';
import { settingsHkZh } from './settings.zh-HK';

const WRONG_CODE = '請確認一次性密碼是否正確';
const INVALID_REQUEST = '無效要求';

/**
 * Weekdays count from Sunday at 0, so 6 is 週六. Error texts are keyed by error code, and codes with
 * the same meaning for the user share a constant.
 */
export const servicingHkZh: ServicingTexts = {
  pages: {
    ...settingsHkZh,
    ...communicationHkZh,
    common: {
      ...chineseDates,
      back: '返回',
      weekdaysShort: { 0: '週日', 1: '週一', 2: '週二', 3: '週三', 4: '週四', 5: '週五', 6: '週六' },
    },
    error: {
      common: {
        GENERAL_EXCEPTION: '抱歉，系統出現問題。請稍後再試。',
        ERR_SEC_OTP_EXPIRED: '一次性密碼已過期，請點按重新傳送以獲取新的一次性密碼',
        ERR_SEC_OTP_MAX_ATTEMPTS: '您已達到重新傳送驗證碼的次數上限',
        ERR_SEC_OTP_INVALID_TOKEN: WRONG_CODE,
        ERR_SEC_OTP_INVALID_TOKEN_TITLE: WRONG_CODE,
        ERR_SEC_OTP_INVALID: INVALID_REQUEST,
        ERR_SEC_OTP_INVALID_REQUEST: INVALID_REQUEST,
      },
      invalidCredentials: { title: '抱歉，系統出現問題。', content: '請稍後再試。' },
      ERR_SEC_VALIDATE_USER_FAILED: { title: '您輸入的用戶名稱或密碼可能不正確。', content: '請再試一次。' },
      ok: '確定',
    },
  },
  components: {
    'dxa-form-layout': { close: '關閉' },
    'generic-loader': { messages: { processing: '正在處理您的要求' } },
    rmErrorDialog: { title: '此功能僅適用於相關客戶。', button: '完成' },
    'fx-rate': {
      fxrates: '外匯',
      exchangeRateAsOfDate: '匯率截至',
      footerText: '所示匯率為所述日期的參考匯率。如需更多詳情，請聯絡您的私人銀行家。',
    },
  },
};
