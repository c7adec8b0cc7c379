/** What the page knows of the one-time password that a change waits for. */
export interface ServicingOtpDetails {
  /** Empty when none was sent. */
  otpId: string;
  /** The digits; empty until the client has typed them. */
  otpToken: string;
  /** Of the answer that asked for it. */
  nonce?: string;
  maskedMobileNumber?: string;
  maskedEmailId?: string;
}

export const servicingOtpRequest = { otpType: 'SEC', serviceId: 'sendOtp' } as const;

/** The refusals that have a text of their own. */
const ServicingOtpErrorCode = {
  ERR_SEC_OTP_INVALID: 'ERR_SEC_OTP_INVALID',
  ERR_SEC_OTP_EXPIRED: 'ERR_SEC_OTP_EXPIRED',
  ERR_SEC_OTP_MAX_ATTEMPTS: 'ERR_SEC_OTP_MAX_ATTEMPTS',
  ERR_SEC_OTP_INVALID_TOKEN: 'ERR_SEC_OTP_INVALID_TOKEN',
  ERR_SEC_OTP_INVALID_TOKEN_TITLE: 'ERR_SEC_OTP_INVALID_TOKEN_TITLE',
  ERR_SEC_OTP_INVALID_REQUEST: 'ERR_SEC_OTP_INVALID_REQUEST',
} as const;

export const GENERAL_EXCEPTION = 'GENERAL_EXCEPTION';

/** The key of a refusal's text below "pages.error.common". */
export function getOtpErrorCode(code = 'UNKNOWN_ERROR'): string {
  return Object.hasOwn(ServicingOtpErrorCode, code) ? code : GENERAL_EXCEPTION;
}

/** The refusals after which the client has to log in again, with the keys of their texts below "pages.otp". */
export const otpErrorDialogConfig = new Map<string, { title: string; content: string; button: string }>([
  [
    ServicingOtpErrorCode.ERR_SEC_OTP_MAX_ATTEMPTS,
    { title: 'maxAttemptsTitle', content: 'maxAttemptsContent', button: 'maxAttemptsButton' },
  ],
  [
    ServicingOtpErrorCode.ERR_SEC_OTP_EXPIRED,
    { title: 'expiredOtpTitle', content: 'expiredOtpContent', button: 'expiredOtpButton' },
  ],
]);
