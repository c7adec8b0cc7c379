/*
 * Decides where the client goes once his code is accepted. The SEND_OTP journey reports the
 * success and then finishes the log-in, with a possible stop at the password expiry dialog; the
 * others note the time first and go on to biometric registration or the account redirect.
 */
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { describeFailure } from '@/services/logging/describeFailure';
import { useDxaBiometricRegistration } from '../biometrics/useDxaBiometricRegistration';
import { useDxaRedirect } from '../common/useDxaRedirect';
import { usePasswordExpiryCheck } from '../log-in/usePasswordExpiryCheck';
import { useDxaOtp } from '../otp-calls/useDxaOtp';
import { DxaJourneyType, useCredentialModeStore } from '../stores/useCredentialModeStore';

/** Leads on from a right code, by the journey that asked for it. */
export function useOtpJourneyEnd() {
  const { executeOtpFeedback, isSendingFeedback } = useDxaOtp();
  const { checkPasswordExpiry } = usePasswordExpiryCheck();
  const { registerAndLeadOn, isRegistering } = useDxaBiometricRegistration();
  const { handleAccountCreatedRedirect, handleMfaVerifiedRedirect } = useDxaRedirect();

  const finishLogin = async (isWanted: () => boolean): Promise<void> => {
    try {
      await executeOtpFeedback({ otpStatus: 'LOGIN_SUCCESS' });
    } catch (error) {
      // The feedback is not essential: its failure is logged and the log-in goes on.
      console.error('OTP Feedback failed:', describeFailure(error));
    }
    // The client may have left, or his session ended, during the call above; redirecting him then
    // would be wrong.
    if (!isWanted()) return;

    const { passwordExpiryInfo: expiry, clearPasswordExpiryInfo } = useDxaLoginStore.getState();
    // The dialog's buttons lead on from here, still with the record.
    if (expiry && checkPasswordExpiry(expiry.showPwordResetWarning, expiry.daysRemToResetPword)) return;
    // Reached only when no dialog took over, so the record is no longer needed.
    clearPasswordExpiryInfo();
    handleMfaVerifiedRedirect();
  };

  return {
    isLeadingOn: isSendingFeedback || isRegistering,
    leadOn: async (journey: DxaJourneyType, isWanted: () => boolean): Promise<void> => {
      if (journey === DxaJourneyType.SEND_OTP) return finishLogin(isWanted);
      // Milliseconds since the epoch, stored before either path below leads on.
      useCredentialModeStore.getState().setOtpDetails({ passedAt: Date.now() });
      if (journey === DxaJourneyType.BIOMETRIC_REGISTER) await registerAndLeadOn(isWanted);
      else handleAccountCreatedRedirect();
    },
  };
}
