import { Market } from '@/services/environment/environment';
import type { MockConfig } from '@/services/mock/records';
import { BASE_PATH, SHARED_API_PATHS } from '../api';
import { succeed } from '../mockSuccess';
import { ZvKeyRegisterStep } from './records';

const TERMS = [
  '一、本服務係由憑證機構提供，透過您留存於本行的手機號碼驗證您的身分。',
  '二、您同意本行將您的手機號碼提供予憑證機構及電信業者，僅供本次驗證使用。',
  '三、驗證時請關閉WiFi並使用4G/5G行動網路，所需數據傳輸費用由您自行負擔。',
  '四、若您更換手機或門號，請重新完成裝置綁定。',
];

/** What the mock environment answers when a phone is bound to the account. */
export const zvKeyMocks: Partial<Record<Market, MockConfig>> = {
  [Market.TW]: {
    [BASE_PATH.REGISTRATION + SHARED_API_PATHS.ZV_KEY_VERIFY]: succeed(
      { pageCheckId: '995', phoneNum: '0912345678' },
      {
        title: 'OTP Required',
        description: 'Forbidden to access the resource',
        code: 'EAPI-OTP-REQUIRED',
        meta: {
          type: 'CSL',
          additionalField: { phoneNum: '091234****', webId: '5566', pageCheckId: '995' },
        },
      },
    ),
    [BASE_PATH.REGISTRATION + SHARED_API_PATHS.ZV_KEY_STATUS]: succeed({
      isZvKeyVerified: false,
      requiredSteps: [ZvKeyRegisterStep.Entry, ZvKeyRegisterStep.WiFiReminder],
    }),
    [BASE_PATH.COMMON_PREFERENCE + SHARED_API_PATHS.TERM_FETCH]: succeed({
      content: TERMS.map((paragraph) => `<p>${paragraph}</p>`).join(''),
    }),
    [BASE_PATH.REGISTRATION + SHARED_API_PATHS.ZV_KEY_CUSTOMER_PROFILE]: succeed({
      mobileNumber: '091234****',
    }),
  },
};
