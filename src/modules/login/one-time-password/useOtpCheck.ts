import { useLatestRequest } from '@/services/session/latestRequest';
import type { SendOtpRequest, ValidateOtpRequest } from '../otp-calls/otpRecords';
import { useDxaOtp } from '../otp-calls/useDxaOtp';
import { useCredentialModeStore } from '../stores/useCredentialModeStore';
import { findOtpFailure, readOtpErrorCode } from './otpFailure';
import { useOtpPage } from './useOtpPage';

interface OtpCheckOptions {
  /** How the code was asked for. */
  request: SendOtpRequest;
  /** Goes over what the back end said when it sent the code. */
  overrides?: Partial<ValidateOtpRequest>;
  /** What follows a right code. `isWanted` turns false when the client leaves the page or his session ends. */
  onAccepted: (isWanted: () => boolean) => unknown;
  /** Shows a refusal in another way than the pages do as a rule; true when it has. */
  onRefused?: (code: string | undefined) => boolean;
}

/** Has the code that the client types checked, or another one sent, and keeps what his page shows meanwhile. */
export function useOtpCheck({ request, overrides, onAccepted, onRefused }: OtpCheckOptions) {
  const page = useOtpPage();
  const { executeSendOtp, executeOtpValidation, executeResendOtp, isValidatingOtp } = useDxaOtp();
  const check = useLatestRequest();

  const checkCode = async (otpToken: string): Promise<void> => {
    const { otpId, keepSession, tmxValidation } = useCredentialModeStore.getState().getOtpDetails();
    if (!otpId || keepSession == null || tmxValidation == null) {
      console.warn('Missing OTP details; validation skipped');
      page.showFailure(findOtpFailure());
      return;
    }
    const isWanted = check.begin();

    page.clearFailure();
    try {
      await executeOtpValidation({
        ...request,
        otpToken,
        otpId,
        keepSession,
        tmxValidation,
        ...overrides,
      });
    } catch (failure) {
      const code = readOtpErrorCode(failure);
      if (isWanted() && !onRefused?.(code)) page.showFailure(findOtpFailure(code));
      return;
    }
    if (isWanted()) await onAccepted(isWanted);
  };

  /** A page has one new code sent; an attempt that fails does not count. */
  const resendCode = async (): Promise<void> => {
    const { otpId } = useCredentialModeStore.getState().getOtpDetails();
    page.clearFailure();
    page.emptyBoxes();
    page.setCanResend(false);
    try {
      // What was lost or refused the first time is no code that could be sent again.
      await (otpId ? executeResendOtp({ ...request, otpId }) : executeSendOtp(request));
    } catch (failure) {
      page.showFailure(findOtpFailure(readOtpErrorCode(failure)), { keepsDigits: true });
      page.setCanResend(true);
    }
  };

  return { page, isValidatingOtp, checkCode, resendCode };
}
