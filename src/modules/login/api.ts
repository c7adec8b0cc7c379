/** The operations of the private-bank back end that the log-in calls. */
export const DXA_API_PATHS = {
  INIT_LOGIN: '/security/initE2E',
  INIT_RM_LOGIN: '/security/initRME2E',
  SSO_RESPONSE: '/security/ssoResponse',
  LOGIN: '/security/login',
  RM_LOGIN: '/security/login-rm',
  RM_SSO_LOGIN: '/security/rm/SSOlogin',
  LOGOUT: '/security/logout',
  RATING: '/security/userRatings',
  CONNECT: '/security/connect',
  SEND_OTP: '/security/sendOtp',
  RESEND_OTP: '/security/resendOtp',
  VALIDATE_OTP: '/security/validateOtp',
  FEEDBACK_OTP: '/security/otpFeedback',
  REGISTER_TOUCH_ID: '/security/registerTouchId',
  DEACTIVATE_TOUCH_ID: '/security/deactivateTouchId',
  USER_NAME_CHECK: '/security/userNameCheck',
  MOXTRA_OTP: '/security/moxtraOTP',
  MOXTRA_AUDIT: '/security/mxAudit',
  REGISTER_CHECK: '/register/registerCheck',
  CREATE_CREDENTIAL: '/register/createCredential',
  UPDATE_PASSWORD: '/register/updatePassword',
  IMPORTANT_SYSTEM_NOTICE: '/uimetadata/getmetadatdetails/importantNotice',
  MARKET_INSIGHTS: '/mce/cmsCommentaries',
  UNSUBSCRIBE_MCE: '/mce/unsubscribeMce',
  NOTIFICATION_COUNT: '/notification/notificationUnreadCount',
  /** Below `DXA_BASE_PATH.SEE`. */
  CIF_PORTFOLIO_ACCOUNT_MAP: '/cifPortfolioAccountMap',
  /** Below `DXA_BASE_PATH.SECURITY`, of the experience back end. */
  CUSTOMER_PROFILE: '/customer-profile/fetch',
} as const;

export const DXA_BASE_PATH = { SEE: '/see', SECURITY: '/security' } as const;

export interface DxaLogoutResponse {
  /** ISO 8601, like `logoutDate`. */
  loginDate: string;
  logoutDate: string;
  sessionId: string;
  userId: string;
}

export interface UserRatingRequest {
  /** From the log-out answer, like `userId`; empty when there was none. */
  sessionId: string;
  userId: string;
  /** 1 to 5, or 0 for none. */
  rating: number;
  comments?: string;
}

/** The key and the nonce of one log-in attempt. */
export interface InitLoginResponse {
  /** Hexadecimal; for relationship managers a whole public key, base64 of its DER form. */
  e2eRsaModulus: string;
  /** Hexadecimal. */
  e2eRsaExponent?: string;
  securityNonce: string;
}

interface LoginRequestBase {
  newUI: true;
  /** From the answer that began the attempt. */
  securityNonce: string;
  /** Names the device's profile; "-" when it has none. */
  tmxSessionId: string;
  userId: string;
}

export interface DxaClientLoginRequest extends LoginRequestBase {
  userType: 'CUSTOMER';
  /** Empty in a browser. */
  deviceId: string;
  /** Encrypted. */
  password: string;
}

export interface DxaManagerLoginRequest extends LoginRequestBase {
  userType: 'RM';
  /** Encrypted. */
  password: string;
}

/** A relationship manager whom the bank's directory has signed in. */
export interface DxaManagerSsoLoginRequest extends LoginRequestBase {
  userType: 'SSO';
  password: '';
}

/** What every biometric log-in starts from; who logs in is known after the phone's prompt. */
export type DxaBiometricLoginParams = Omit<LoginRequestBase, 'userId'> & { userType: 'CUSTOMER' };

/** A log-in that only asks for a device token, to register the phone for biometric log-in. */
export interface DxaRegistrationLoginRequest extends LoginRequestBase {
  userType: 'CUSTOMER' | 'RM';
  deviceId: string;
  /** Encrypted. */
  password: string;
  registrationFlag: true;
}

/** The answer to every log-in. Other modules find the fields that are not listed here in the legacy context. */
export interface DxaLoginResponse {
  /** Opens the session: every later request carries it. */
  sessionNonce?: string | null;
  /** Opens the chat with the relationship manager. */
  accessToken?: string | null;
  /** Logs this device in by biometrics. */
  deviceToken?: string | null;
  /** ISO 8601. */
  lastLoginTime?: string | null;
  sorvikDisabled?: boolean | null;
  enableEquityTrade?: boolean | null;
  enableIncomeExpense?: boolean | null;
  enableWhiteListUser?: boolean | null;
  postHighlightsFlag?: boolean | null;
  /** The device's risk: "LOW", "MEDIUM" or "HIGH". */
  tmxStatus?: string | null;
  showPwordResetWarning?: boolean | null;
  /** A whole number as text; "-1" without a warning. */
  daysRemToResetPword?: string | null;
  /** The booking centre. */
  invCntrNm?: string | null;
  cifNumber?: string | null;
  userId?: string | null;
  language?: string | null;
  [field: string]: unknown;
}

export interface CustomerProfileResponse {
  /** The client's number in analytics. */
  icmProfileId?: string | null;
}

/** Who wants a new password. */
export interface UserNameCheckRequest {
  userId: string;
  userType: 'CUSTOMER';
  cifNumber: string;
  /** The booking centre. */
  invCntrNm: string;
  tmxSessionId: string;
}

/** Replaces a forgotten password. */
export interface UpdatePasswordRequest {
  /** Encrypted. */
  password: string;
  securityNonce: string;
}

export interface CreateCredentialRequest extends UpdatePasswordRequest {
  username: string;
  /** The same cipher as `password`. */
  confirmPassword: string;
}

/** Who signs up or has forgotten his user name. */
export interface RegisterCheckRequest {
  registerType: 'RNC';
  tmxSessionId: string;
  cif: string;
  documentId: string;
  lastName: string;
  /** As in "05-Jan-1990". */
  dateOfBirth: string;
  /** In English. */
  countryOfBirth: string;
  /** The booking centre. */
  investment: string;
}

export interface RegisterCheckResponse {
  /** The device's risk, such as "LOW" or "HIGH". */
  tmxStatus?: string | null;
}

/** The answer to a client who wants no more market insights. */
export interface UnsubscribeResponse {
  /** "SUCCESS" when he gets none. */
  status?: string | null;
}
