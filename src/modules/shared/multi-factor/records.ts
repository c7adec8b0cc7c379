import type { RestError } from '@/services/http/records';
import { isFields } from '@/services/unknownValues';

/** What the open form asks for, and so what becomes of the code. */
export const MfaFormType = {
  NONE: 'none',
  GET_MFA_CODE: 'get-mfa-code',
  VERIFY_OTP: 'verify-otp',
  IDP_AUTH: 'idp-auth',
  VERIFY_IDENTITY: 'verify-identity',
} as const;
export type MfaFormType = (typeof MfaFormType)[keyof typeof MfaFormType];

/** The codes with which the back end refuses a call for want of a second factor. */
export const MfaCodeType = {
  NONE: 'NONE',
  CSL_ST_REQUIRED: 'CSL-ST-REQUIRED',
  EAPI_OTP_REQUIRED: 'EAPI-OTP-REQUIRED',
  EAPI_OTP_TOKEN_INVALID: 'EAPI-OTP-TOKEN-INVALID',
  EAPI_OTP_EXPIRED: 'EAPI-OTP-EXPIRED',
} as const;
export type MfaCodeType = (typeof MfaCodeType)[keyof typeof MfaCodeType];

/** The header that carries the answer when the refused call is repeated. */
export const MfaCodeField: Readonly<Record<MfaCodeType, string>> = {
  [MfaCodeType.NONE]: '',
  [MfaCodeType.CSL_ST_REQUIRED]: 'ST_HEADER',
  [MfaCodeType.EAPI_OTP_REQUIRED]: 'OTP',
  [MfaCodeType.EAPI_OTP_TOKEN_INVALID]: 'OTP',
  [MfaCodeType.EAPI_OTP_EXPIRED]: 'OTP',
};

export const OtpType = {
  COMMON: 'Common',
  IDP_SMS: 'IDPSMS',
  APPLE_WALLET: 'AppleWallet',
  CSL: 'CSL',
} as const;
export type OtpType = (typeof OtpType)[keyof typeof OtpType];

export const OtpErrorCode = {
  ERR_SEC_OTP_EXPIRED: 'ERR_SEC_OTP_EXPIRED',
  ERR_SEC_OTP_AUTHZ_COUNTER_EXCEEDED: 'ERR_SEC_OTP_AUTHZ_COUNTER_EXCEEDED',
  ERR_SEC_INVALID_OTP_PIN: 'ERR_SEC_INVALID_OTP_PIN',
  EAPI_OTP_TOKEN_INVALID: 'EAPI-OTP-TOKEN-INVALID',
  EAPI_OTP_EXPIRED: 'EAPI-OTP-EXPIRED',
  EAPI_OTP_COUNTER_EXCEEDED: 'EAPI-OTP-COUNTER-EXCEEDED',
} as const;
export type OtpErrorCode = (typeof OtpErrorCode)[keyof typeof OtpErrorCode];

export const IDErrorCode = {
  ERR_SEC_INVALID_ID_PIN: 'ERR_SEC_INVALID_ID_PIN',
  ERR_SEC_MAX_ID_VALIDATE_FAIL: 'ERR_SEC_MAX_ID_VALIDATE_FAIL',
} as const;
export type IDErrorCode = (typeof IDErrorCode)[keyof typeof IDErrorCode];

/** Named values as the back end sends them: `readText` reads one. */
type Fields = Readonly<Record<string, unknown>>;

/**
 * What the back end says about a one-time password: its `type`, an `otpPrefix` to show before the boxes, an
 * `additionalField` record, and how to encrypt the code: `modulus`, `exponent`, `base64Challenge`, `otpSn`, `purpose`
 * and `keyIndex`.
 */
export type MfaMeta = Fields;

export interface VerificationConfig {
  /** An `OtpType`. */
  type?: string;
  /** Its `title`, `description`, `phoneNum` and `webId` are shown; all of it goes along with the code. */
  additionalField?: Fields;
}

/** A value from the back end as text; empty when it is none. */
export function readText(value: unknown): string {
  return typeof value === 'string' || typeof value === 'number' ? String(value) : '';
}

export function readVerificationConfig(meta: MfaMeta | undefined): VerificationConfig {
  return {
    type: readText(meta?.type) || OtpType.COMMON,
    additionalField: isFields(meta?.additionalField) ? meta.additionalField : undefined,
  };
}

/** The error record in the answer to a refused call; an empty one when there was no such answer. */
export function readErrorRecord(failure: unknown): RestError {
  const answer = isFields(failure) && isFields(failure.response) ? failure.response : failure;
  const body = isFields(answer) ? answer.data : undefined;
  const error = isFields(body) && isFields(body.error) ? body.error : {};
  return { code: readText(error.code), description: readText(error.description) };
}
