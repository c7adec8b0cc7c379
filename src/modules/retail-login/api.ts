import type { E2EEPubKey } from '@/services/crypto/e2ePassword';

/** The log-in's own operations, all below `BASE_PATH.SECURITY`. */
export const LOGIN_API_PATHS = {
  INIT_LOGIN: '/init/login',
  LOGIN: '/login',
  LOGOUT: '/logout',
  DUPLICATE_LOGIN: '/duplicate-login',
  CUSTOMER_PROFILE: '/customer-profile/fetch',
} as const;

/** The keys and the nonce of one attempt. */
export interface InitLoginData {
  /** "N" when the password is to be sent as it is. */
  e2eFlag?: string | null;
  /** Hexadecimal, like the modulus. */
  e2eRsaExponent?: string | null;
  e2eRsaModulus?: string | null;
  /** Base64 of its DER form. */
  publicKey?: string | null;
  securityNonce?: string | null;
  wcE2EEInfo?: E2EEPubKey | null;
}

/** What every log-in says of itself. */
export interface LoginRequestBase {
  captcha: 'IsNewProcess';
  language: string;
  typeOfAuth: string;
  appVersion: string;
  encryptFlag: string;
}

export interface ManualLoginRequest extends LoginRequestBase {
  userCode: string;
  userId: string;
  deviceId: string;
  securityNonce: string;
  password: string;
}

export interface BiometricLoginRequest extends LoginRequestBase {
  deviceId: string | undefined;
  preLoginIdentifier: string | undefined;
  userId: string;
  password: string;
  /** What the last log-in, or the registration, left on the phone. */
  key: string;
  securityNonce?: string;
}

/** The answer to a log-in. Others find the fields that are not listed here in the legacy context. */
export interface LoginData {
  sessionId?: string;
  userId?: string;
  customerId?: string;
  customerIdType?: string;
  customerEBID?: string;
  nickName?: string;
  customerName1?: string;
  customerName2?: string;
  /** The client's contact channels, joined by "|". */
  communicationType?: string;
  lastLoginDate?: string;
  segmentType?: string;
  securityConfig?: string;
  /** "true" while the back end runs in business-continuity mode. */
  bcpMode?: string;
  preferredLogin?: string;
  /** The client still has a session elsewhere. */
  isDuplicateLogin?: boolean;
  isOTPRequired?: boolean;
  otpTitle?: string;
  pageCheckId?: string;
  webId?: string;
  phoneNum?: string;
  /** For the next biometric log-in. */
  key?: string;
  [field: string]: unknown;
}

export interface CustomerProfile {
  /** The client's number in analytics. */
  icmProfileId?: string;
  communicationType?: string;
  nickName?: string;
  lastLoginDate?: string;
  /** Present when the password must, or should, be changed. */
  typeOfChangePWD?: string;
  [field: string]: unknown;
}

export interface SessionSummary {
  /** ISO 8601 with an offset, like `logoutDate`. */
  loginDate?: string | null;
  logoutDate?: string | null;
  /** Seconds. */
  duration?: number | string | null;
}
