import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { I18nextProvider } from 'react-i18next';
import { Navigate, useNavigate } from 'react-router';
import { useIsDesktop } from '@/design-system/responsive/useIsDesktop';
import { useInitI18n } from '@/modules/shared/frame/useInitI18n';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useOtpDetour } from '@/modules/shared/one-time-password/useOtpDetour';
import { AppEvent } from '@/services/events/AppEvent';
import { useEmitEvent } from '@/services/events/useEmitEvent';
import { isAccessGranted } from '@/services/navigation/isAccessGranted';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { readErrorCode } from '@/services/private-bank/envelope';
import { onSessionEnd } from '@/services/session/sessionNumber';
import { AuthStatus } from '@/services/session/useAuthStatusStore';
import { useIsOpen } from '@/services/session/useIsOpen';
import { isLoggingOut } from '../common/isLoggingOut';
import { dxaLoginTexts } from '../locales/dxaLoginTexts';
import { OTP_JOURNEYS } from '../otp-calls/otpJourneys';
import { useDxaOtp } from '../otp-calls/useDxaOtp';
import { DxaJourneyType, type OtpDetails, useCredentialModeStore } from '../stores/useCredentialModeStore';
import { OtpPageFrame } from './OtpPageFrame';
import { DXA_OTP_ERROR_CODE, findOtpFailure } from './otpFailure';
import { useOtpCheck } from './useOtpCheck';
import { useOtpValidated } from './useOtpValidated';

const { request, progress } = OTP_JOURNEYS[DxaJourneyType.SEND_OTP];

/** What this page had sent last in the session. While that code holds, the back end may refuse to send another. */
let lastSent: OtpDetails = {};
onSessionEnd(() => {
  lastSent = {};
});

/**
 * The one-time password that opens some pages to a client who has logged in. Afterwards the page that sent him here is
 * shown again. Relationship managers need none. Any module may mount it: it brings its texts and styles along.
 */
export function PostOtpEntry() {
  return (
    <I18nextProvider i18n={useInitI18n(dxaLoginTexts)}>
      <Entry />
    </I18nextProvider>
  );
}

function Entry() {
  const isManager = useDxaLoginStore(({ isRMUser }) => isRMUser);
  // Judged when the page opens: what ends the session or accepts the code leads on by itself.
  const [isLoggedIn] = useState(() => isAccessGranted(AuthStatus.MFA_VERIFIED));
  const [isPassed] = useState(() => useDxaLoginStore.getState().commonJourneyContext.otpValidated);
  if (!isLoggedIn) return <Navigate to="/login" replace />;
  return isManager || isPassed ? <WayBack isManager={isManager} /> : <CodeEntry />;
}

/** For whoever has no code to type. */
function WayBack({ isManager }: { isManager: boolean }) {
  const { back } = useRouterDirection(useNavigate());
  const { confirmOtp } = useOtpValidated();
  useOnArrival(() => {
    if (isManager) void confirmOtp();
    back();
  });
  return null;
}

function CodeEntry() {
  const { back } = useRouterDirection(useNavigate());
  const emit = useEmitEvent();
  const { leaveWithoutCode } = useOtpDetour();
  const isDesktop = useIsDesktop();
  const otpDetails = useCredentialModeStore((store) => store.otpDetails);
  const { executeSendOtp } = useDxaOtp();
  const { confirmOtp } = useOtpValidated();
  const isOpen = useIsOpen();
  const [isWaiting, setWaiting] = useState(false);
  const sending = useRef<Promise<unknown>>(undefined);

  const noteSent = () => {
    if (isOpen()) lastSent = useCredentialModeStore.getState().getOtpDetails();
  };
  useOnArrival(() => {
    sending.current = executeSendOtp(request).then(noteSent, (failure) => {
      // A dialog has told of it.
      if (isOpen() && readErrorCode(failure)) useCredentialModeStore.getState().setOtpDetails(lastSent);
    });
  });

  const { page, isValidatingOtp, checkCode, resendCode } = useOtpCheck({
    request,
    onAccepted: async (isWanted) => {
      setWaiting(true);
      await confirmOtp();
      setWaiting(false);
      if (isWanted() && !isLoggingOut()) back();
    },
    onRefused: (code) => {
      if (code !== DXA_OTP_ERROR_CODE.MAX_ATTEMPTS) return false;
      page.showFailure({ dialog: findOtpFailure(code).dialog }, { keepsDigits: true });
      return true;
    },
  });

  /** The client's phone may have the code before this page knows which one was sent. */
  const checkOnceSent = async (code: string) => {
    setWaiting(true);
    await sending.current;
    setWaiting(false);
    if (isOpen()) await checkCode(code);
  };

  return (
    <OtpPageFrame
      page={page}
      sentTo={otpDetails}
      progressPercent={isDesktop ? progress : 0}
      isLoading={isValidatingOtp || isWaiting}
      onComplete={checkOnceSent}
      onResend={() => {
        sending.current = resendCode().then(noteSent);
      }}
      onClose={leaveWithoutCode}
      onGiveUp={() => emit(AppEvent.ForceRedirectLogin)}
    />
  );
}

/** Once for each visit. */
function useOnArrival(begin: () => void): void {
  const hasBegun = useRef(false);
  const beginOnce = useEffectEvent(() => {
    if (!hasBegun.current) begin();
    hasBegun.current = true;
  });
  useEffect(() => beginOnce(), []);
}
