import { useState } from 'react';
import { Navigate } from 'react-router';
import { AuthStatus, hasRequiredAuthLevel, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { useDxaRedirect } from '../common/useDxaRedirect';
import { OTP_JOURNEYS } from '../otp-calls/otpJourneys';
import { DxaJourneyType, useCredentialModeStore } from '../stores/useCredentialModeStore';
import { OtpPageFrame } from './OtpPageFrame';
import { useOtpCheck } from './useOtpCheck';
import { useOtpJourneyEnd } from './useOtpJourneyEnd';

/** A log-in is confirmed only by whoever has passed its password step; after a reload of the page nobody has. */
function isPasswordMissing(): boolean {
  const isLogin = useCredentialModeStore.getState().credentialMode === DxaJourneyType.SEND_OTP;
  const { status } = useAuthStatusStore.getState();
  return isLogin && !hasRequiredAuthLevel(status, AuthStatus.PASSWORD_VERIFIED);
}

/** The one-time password of the journeys before the log-in is complete. */
export function OtpEntry() {
  const otpId = useCredentialModeStore(({ otpDetails }) => otpDetails.otpId);
  // Judged when the page opens: whoever ends the session later leads on by himself.
  const [isRefused] = useState(isPasswordMissing);
  // What follows a code may ask for another: it outlives the code's own part of the page.
  const journeyEnd = useOtpJourneyEnd();
  return isRefused ? <Navigate to="/login" replace /> : <CodeEntry key={otpId} {...journeyEnd} />;
}

function CodeEntry({ leadOn, isLeadingOn }: ReturnType<typeof useOtpJourneyEnd>) {
  const { credentialMode: journey = DxaJourneyType.REGISTER, otpDetails } = useCredentialModeStore();
  const { request, progress } = OTP_JOURNEYS[journey];
  const { handleMfaReLoginRedirect } = useDxaRedirect();
  const { page, isValidatingOtp, checkCode, resendCode } = useOtpCheck({
    request,
    overrides: { tmxValidation: true },
    onAccepted: (isWanted) => leadOn(journey, isWanted),
  });

  return (
    <OtpPageFrame
      page={page}
      sentTo={otpDetails}
      progressPercent={progress}
      isLoading={isValidatingOtp || isLeadingOn}
      onComplete={checkCode}
      onResend={resendCode}
      onClose={handleMfaReLoginRedirect}
      onGiveUp={handleMfaReLoginRedirect}
    />
  );
}
