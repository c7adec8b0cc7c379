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
  CUSTOMER_PROFILE: '/customer-profile/fetch',
  MODULAR_MAINTENANCE: '/modular-maintenance/fetch',
  APPLE_WALLET_CRYPTO: '/apple-wallet/crypto',
  APPLE_WALLET_PROVISION: '/apple-wallet/provision',
  LOGGER_CONTEXT: '/logging/logevent',
} as const;

export const DXA_BASE_PATH = { SEE: '/see' } as const;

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

export interface UnreadNotificationCount {
  notificationCount: number;
}

interface MapEntry {
  key: string;
  value: string;
}

/** The client's relationships with the bank and their portfolios, both by CIF index. */
export interface CifPortfolioAccountMap {
  cifMap: Record<string, MapEntry>;
  portfolioMap: Record<string, MapEntry[]>;
  accountMap: Record<string, unknown>;
  portfolioRefCCYMap: Record<string, unknown>;
  masked: boolean;
}
