import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { I18nextProvider } from 'react-i18next';
import { useNavigate } from 'react-router';
import { useIsDesktop } from '@/design-system/responsive/useIsDesktop';
import { useInitI18n } from '@/modules/shared/frame/useInitI18n';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useOtpDetour } from '@/modules/shared/one-time-password/useOtpDetour';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { useIsOpen } from '@/services/session/useIsOpen';
import { isLoggingOut } from '../common/isLoggingOut';
import { useDxaRedirect } from '../common/useDxaRedirect';
import { dxaLoginTexts } from '../locales/dxaLoginTexts';
import { OTP_JOURNEYS } from '../otp-calls/otpJourneys';
import { useDxaOtp } from '../otp-calls/useDxaOtp';
import { DxaJourneyType, useCredentialModeStore } from '../stores/useCredentialModeStore';
import { OtpPageFrame } from './OtpPageFrame';
import { DXA_OTP_ERROR_CODE, findOtpFailure } from './otpFailure';
import { useOtpCheck } from './useOtpCheck';
import { useOtpValidated } from './useOtpValidated';

const { request, progress } = OTP_JOURNEYS[DxaJourneyType.SEND_OTP];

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
  return isManager ? <ManagerEntry /> : <CodeEntry />;
}

function ManagerEntry() {
  const { back } = useRouterDirection(useNavigate());
  const { confirmOtp } = useOtpValidated();
  useOnArrival(() => {
    void confirmOtp();
    back();
  });
  return null;
}

function CodeEntry() {
  const { back } = useRouterDirection(useNavigate());
  const { leaveWithoutCode } = useOtpDetour();
  const isDesktop = useIsDesktop();
  const otpDetails = useCredentialModeStore((store) => store.otpDetails);
  const { executeSendOtp } = useDxaOtp();
  const { handleUnauthenticatedRedirect } = useDxaRedirect();
  const { confirmOtp } = useOtpValidated();
  const isOpen = useIsOpen();
  const [isWaiting, setWaiting] = useState(false);
  const sending = useRef<Promise<unknown>>(undefined);

  useOnArrival(() => {
    // A failure has shown its dialog.
    sending.current = executeSendOtp(request).catch(() => {});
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
      onResend={resendCode}
      onClose={leaveWithoutCode}
      onGiveUp={handleUnauthenticatedRedirect}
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
