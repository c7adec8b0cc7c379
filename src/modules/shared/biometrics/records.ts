/** Why a biometric journey ended. The phone's own service reports its failures as these texts too. */
export const BiometricError = {
  INACTIVE: 'inactive',
  UNSUPPORTED: 'unsupported',
  LOCK: 'lock',
  CANCEL: 'cancel',
  NETWORK: 'network',
  NOT_ENROLL: 'notEnrolled',
  ENROLLMENT_CHANGE: 'enrollmentChange',
  DISABLE_FAIL: 'disableFail',
  IDENTIFY_FAIL: 'identifyFail',
  AUTHORIZE_CANCEL: 'authorizeCancel',
  LOGIN_FAIL: 'loginFail',
  REGISTER_FAIL: 'registerFail',
  TNC_DISAGREE: 'tncDisagree',
  TNC_TIMEOUT: 'tncTimeout',
  MAX_LIMIT: 'maxLimit',
  CANCEL_DETACH_ALL: 'cancelDetachAll',
  UNKNOWN: 'unknown',
} as const;
export type BiometricError = (typeof BiometricError)[keyof typeof BiometricError];

export const BiometricRegisterStatus = { ENABLE: 'enable', DISABLE: 'disable' } as const;
export type BiometricRegisterStatus = (typeof BiometricRegisterStatus)[keyof typeof BiometricRegisterStatus];

/** Has the back end remove the client's registrations on all devices. */
export const BiometricDisableType = { RESET: 'reset' } as const;
export type BiometricDisableType = (typeof BiometricDisableType)[keyof typeof BiometricDisableType];

export const BIOMETRIC_API_ERROR_CODE = {
  ERR_PRE_LOGIN_NOT_CONFIG: 'ERR_PRE_LOGIN_NOT_CONFIG',
  ERR_PRE_LOGIN_EXCEED_DEVICE_LIMIT: 'ERR_PRE_LOGIN_EXCEED_DEVICE_LIMIT',
} as const;
