import { reportPoorInternet } from '@/services/http/reportPoorInternet';
import { readErrorCode } from '@/services/private-bank/envelope';

export const DXA_OTP_ERROR_CODE = {
  EXPIRED: 'ERR_SEC_OTP_EXPIRED',
  MAX_ATTEMPTS: 'ERR_SEC_OTP_MAX_ATTEMPTS',
  INVALID_TOKEN: 'ERR_SEC_OTP_INVALID_TOKEN',
} as const;

/** In place of the back end's code, for a call that was lost on its way. */
export const LOST_CONNECTION = 'LOST_CONNECTION';

export const readOtpErrorCode = (failure: unknown): string | undefined =>
  reportPoorInternet(failure, () => {}) ? LOST_CONNECTION : readErrorCode(failure);

/** Texts below "error.common". */
const DXA_OTP_ERROR_KEY = {
  INVALID_REQUEST: 'ERR_SEC_OTP_INVALID_REQUEST',
  EXPIRED_TITLE: 'ERR_SEC_OTP_EXPIRED_TITLE',
  OTP_EXPIRED: 'ERR_SEC_OTP_EXPIRED',
  MAX_ATTEMPTS_TITLE: 'ERR_SEC_OTP_MAX_ATTEMPTS_TITLE',
  MAX_ATTEMPTS: 'ERR_SEC_OTP_MAX_ATTEMPTS',
  INVALID_TOKEN_TITLE: 'ERR_SEC_OTP_INVALID_TOKEN_TITLE',
} as const;
type ErrorKey = (typeof DXA_OTP_ERROR_KEY)[keyof typeof DXA_OTP_ERROR_KEY];

/** How a code page tells that a code was refused. */
export interface OtpFailure {
  /** Stands below the boxes. */
  message?: ErrorKey;
  /** For a code that no other attempt can save: the client has to begin again. */
  dialog?: { title: ErrorKey; content: ErrorKey };
}

export function findOtpFailure(code?: string): OtpFailure {
  const { INVALID_REQUEST, ...key } = DXA_OTP_ERROR_KEY;
  switch (code) {
    case DXA_OTP_ERROR_CODE.EXPIRED:
      return { message: INVALID_REQUEST, dialog: { title: key.EXPIRED_TITLE, content: key.OTP_EXPIRED } };
    case DXA_OTP_ERROR_CODE.MAX_ATTEMPTS:
      return {
        message: INVALID_REQUEST,
        dialog: { title: key.MAX_ATTEMPTS_TITLE, content: key.MAX_ATTEMPTS },
      };
    case DXA_OTP_ERROR_CODE.INVALID_TOKEN:
      return { message: key.INVALID_TOKEN_TITLE };
    case LOST_CONNECTION:
      // A dialog tells of it, and the code still holds.
      return {};
    default:
      return { message: INVALID_REQUEST };
  }
}
