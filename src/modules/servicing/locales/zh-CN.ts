/*
 * Assembles the Simplified Chinese texts of the servicing module: settings and communication texts
 * are spread side by side into pages, then common, error and the component texts are added. The
 * spreads are shallow, so a later section replaces an earlier one of the same name whole.
 */
import { chineseDates } from './chineseDates';
import { communicationCnZh } from './communication.zh-CN';
import type { ServicingTexts } from './en';
import { settingsCnZh } from './settings.zh-CN';

const WRONG_CODE = '请确认一次性密码是否正确';
const INVALID_REQUEST = '无效请求';

/**
 * In weekdaysShort, 0 is Sunday, as in JavaScript's getDay, so 1 gives 周一. Both it and back follow
 * the chineseDates spread and therefore win over equal keys in it.
 */
export const servicingCnZh: ServicingTexts = {
  pages: {
    ...settingsCnZh,
    ...communicationCnZh,
    common: {
      ...chineseDates,
      back: '返回',
      weekdaysShort: { 0: '周日', 1: '周一', 2: '周二', 3: '周三', 4: '周四', 5: '周五', 6: '周六' },
    },
    error: {
      common: {
        GENERAL_EXCEPTION: '抱歉，系统出现问题。请稍后再试。',
        ERR_SEC_OTP_EXPIRED: '一次性密码已过期，请点击重新发送以获取新的一次性密码',
        ERR_SEC_OTP_MAX_ATTEMPTS: '您已达到重新发送验证码的次数上限',
        ERR_SEC_OTP_INVALID_TOKEN: WRONG_CODE,
        ERR_SEC_OTP_INVALID_TOKEN_TITLE: WRONG_CODE,
        ERR_SEC_OTP_INVALID: INVALID_REQUEST,
        ERR_SEC_OTP_INVALID_REQUEST: INVALID_REQUEST,
      },
      invalidCredentials: { title: '抱歉，系统出现问题。', content: '请稍后再试。' },
      ERR_SEC_VALIDATE_USER_FAILED: { title: '您输入的用户名或密码可能不正确。', content: '请重试。' },
      ok: '确定',
    },
  },
  components: {
    'dxa-form-layout': { close: '关闭' },
    'generic-loader': { messages: { processing: '正在处理您的请求' } },
    rmErrorDialog: { title: '此功能仅适用于相关客户。', button: '完成' },
    'fx-rate': {
      fxrates: '外汇',
      exchangeRateAsOfDate: '汇率截至',
      footerText: '所示汇率为所述日期的参考汇率。如需更多详情，请联系您的私人银行家。',
    },
  },
};
