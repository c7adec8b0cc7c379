import { useState } from 'react';
import { Navigate } from 'react-router';
import { LANDING_PATH_PREFIX } from '@/services/navigation/navigationTarget';
import { AuthStatus, isSessionOpen, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { useDxaRedirect } from '../common/useDxaRedirect';
import { OTP_JOURNEYS } from '../otp-calls/otpJourneys';
import { DxaJourneyType, useCredentialModeStore } from '../stores/useCredentialModeStore';
import { OtpPageFrame } from './OtpPageFrame';
import { useOtpCheck } from './useOtpCheck';
import { useOtpJourneyEnd } from './useOtpJourneyEnd';

/** Where somebody goes on who has typed his code already, or for whom none was sent; nowhere when it is asked for. */
function findWayOn(): string | undefined {
  const { credentialMode: journey, otpDetails } = useCredentialModeStore.getState();
  if (useAuthStatusStore.getState().status === AuthStatus.MFA_VERIFIED) return LANDING_PATH_PREFIX;
  // A log-in is confirmed only by whoever has passed its password step; after a reload of the page nobody has.
  if (journey === DxaJourneyType.SEND_OTP) return isSessionOpen() ? undefined : '/login';
  if (!otpDetails.passedAt) return otpDetails.otpId ? undefined : '/login';
  return journey === DxaJourneyType.BIOMETRIC_REGISTER ? '/login' : '/create-credentials';
}

/** The one-time password of the journeys before the log-in is complete. */
export function OtpEntry() {
  const otpId = useCredentialModeStore(({ otpDetails }) => otpDetails.otpId);
  // Judged when the page opens: what ends the session or accepts the code leads on by itself.
  const [wayOn] = useState(findWayOn);
  // What follows a code may ask for another: it outlives the code's own part of the page.
  const journeyEnd = useOtpJourneyEnd();
  return wayOn ? <Navigate to={wayOn} replace /> : <CodeEntry key={otpId} {...journeyEnd} />;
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
