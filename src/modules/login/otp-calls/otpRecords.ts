/** What a one-time password is asked for. */
export const DxaOtpType = { RG: 'RG', SEC: 'SEC', SN: 'SN' } as const;
export type DxaOtpType = (typeof DxaOtpType)[keyof typeof DxaOtpType];

export const DxaOtpServiceId = {
  SIGNUP: 'SIGNUP',
  FORGOT_PASS: 'FORGOT_PASSWORD',
  FORGOT_USERNAME: 'FORGOT_USERNAME',
  SEND_OTP: 'sendOtp',
} as const;
export type DxaOtpServiceId = (typeof DxaOtpServiceId)[keyof typeof DxaOtpServiceId];

export interface SendOtpRequest {
  otpType: DxaOtpType;
  serviceId: DxaOtpServiceId;
}

export interface ResendOtpRequest extends SendOtpRequest {
  /** The code that is to be replaced; empty when none is known. */
  otpId: string;
}

export interface ValidateOtpRequest extends ResendOtpRequest {
  /** The digits. */
  otpToken: string;
  keepSession: boolean;
  tmxValidation: boolean;
}

export interface OtpFeedbackRequest {
  otpStatus: 'LOGIN_SUCCESS';
}
