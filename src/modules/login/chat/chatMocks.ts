import type { MockConfig } from '@/services/mock/records';
import { DXA_API_PATHS } from '../api';

const WRONG_CODE = '000000';

function readCode(requestBody: string): string {
  return JSON.parse(requestBody || '{}').requestHeader?.otpToken ?? '';
}

/** Every transaction of the chat needs a code, and every code but six zeros is right. */
export const chatMocks: MockConfig = {
  [DXA_API_PATHS.MOXTRA_OTP]: (_store, { requestBody }) => {
    const code = readCode(requestBody);
    if (code === WRONG_CODE) {
      return { responseHeader: { status: 0, errorCode: 'ERR_SEC_OTP_INVALID_TOKEN' }, responseBody: {} };
    }
    if (code) return { responseHeader: { status: 1 }, responseBody: { type: 'SUCCESS' } };
    return {
      responseHeader: {
        status: 0,
        errorCode: 'ERR_SEC_OTP_REQUIRED',
        otpId: `chat-${Date.now()}`,
        maskedMobileNumber: '9999',
        maskedEmailId: 'cl***@example',
      },
      responseBody: {},
    };
  },
  [DXA_API_PATHS.MOXTRA_AUDIT]: () => ({ responseHeader: { status: 1 }, responseBody: {} }),
};
