import { DxaJourneyType } from '../stores/useCredentialModeStore';
import { DxaOtpServiceId, DxaOtpType, type SendOtpRequest } from './otpRecords';

interface OtpJourney {
  /** How the code was asked for; it must be checked and sent again the same way. */
  request: SendOtpRequest;
  /** How far the client is when he types it, in percent. */
  progress: number;
}

const toCredentials = (serviceId: DxaOtpServiceId): OtpJourney => ({
  request: { otpType: DxaOtpType.RG, serviceId },
  progress: 66,
});

const CONFIRMATION: OtpJourney = {
  request: { otpType: DxaOtpType.SN, serviceId: DxaOtpServiceId.SEND_OTP },
  progress: 26,
};

/** The journeys that ask for a one-time password before the client is logged in. */
export const OTP_JOURNEYS: Readonly<Record<DxaJourneyType, OtpJourney>> = {
  [DxaJourneyType.REGISTER]: toCredentials(DxaOtpServiceId.SIGNUP),
  [DxaJourneyType.FORGET_PASSKEY]: toCredentials(DxaOtpServiceId.FORGOT_PASS),
  [DxaJourneyType.FORGET_USERNAME]: toCredentials(DxaOtpServiceId.FORGOT_USERNAME),
  [DxaJourneyType.SEND_OTP]: CONFIRMATION,
  [DxaJourneyType.BIOMETRIC_REGISTER]: CONFIRMATION,
};
