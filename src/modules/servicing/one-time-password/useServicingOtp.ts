/*
 * Offers the calls that send, check and resend a one-time password. Sending and resending boil the
 * answer down to details or a yes or no, while checking hands on the whole result, so that its
 * caller can read the code of a refusal. The id that sending yields is the one to pass to
 * resending.
 */
import { SERVICING_API_PATHS, SERVICING_BASE_PATH } from '../api';
import { useServicingCall } from '../common/useServicingCall';
import { type ServicingOtpDetails, servicingOtpRequest } from './otpRules';

const { SECURITY } = SERVICING_BASE_PATH;

/** The calls around a one-time password that guards a single change. None rejects. */
export function useServicingOtp() {
  const send = useServicingCall<Partial<ServicingOtpDetails>>(
    SECURITY,
    SERVICING_API_PATHS.SEND_OTP,
    'Error sending OTP:',
  );
  const validate = useServicingCall(SECURITY, SERVICING_API_PATHS.VALIDATE_OTP, 'Error validating OTP:');
  const resend = useServicingCall(SECURITY, SERVICING_API_PATHS.RESEND_OTP, 'Error resending OTP:');
  return {
    /** Null when none was sent. */
    executeSendOtp: async (): Promise<Partial<ServicingOtpDetails> | null> => {
      const answer = await send.call(servicingOtpRequest);
      // An accepted answer without a body also counts as none sent.
      return answer.isAccepted ? (answer.body ?? null) : null;
    },
    executeValidateOtp: validate.call,
    // The later key wins, so this serviceId replaces the "sendOtp" of the shared request.
    executeResendOtp: async (otpId: string): Promise<boolean> =>
      (await resend.call({ ...servicingOtpRequest, serviceId: 'changePersonalDetail', otpId })).isAccepted,
  };
}
