import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { I18nextProvider } from 'react-i18next';
import { useNavigate } from 'react-router';
import { useIsDesktop } from '@/design-system/responsive/useIsDesktop';
import { useInitI18n } from '@/modules/shared/frame/useInitI18n';
import { dxaLoginTexts } from '../locales/dxaLoginTexts';
import { useDxaRedirect } from '../log-in/useDxaRedirect';
import { DxaJourneyType, useCredentialModeStore } from '../stores/useCredentialModeStore';
import { useDxaLoginStore } from '../stores/useDxaLoginStore';
import { OtpPageFrame } from './OtpPageFrame';
import { DXA_OTP_ERROR_CODE, findOtpFailure } from './otpFailure';
import { OTP_JOURNEYS } from './otpJourneys';
import { useDxaOtp } from './useDxaOtp';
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
  const otpId = useCredentialModeStore(({ otpDetails }) => otpDetails.otpId);
  const navigate = useNavigate();
  const { executeSendOtp } = useDxaOtp();
  const { confirmOtp } = useOtpValidated();

  const begin = useEffectEvent(() => {
    if (isManager) {
      void confirmOtp();
      navigate(-1);
    } else {
      // A failure has shown its dialog.
      executeSendOtp(request).catch(() => {});
    }
  });
  const hasBegun = useRef(false);
  useEffect(() => {
    if (hasBegun.current) return;
    hasBegun.current = true;
    begin();
  }, []);

  return isManager ? null : <CodeEntry key={otpId} />;
}

function CodeEntry() {
  const navigate = useNavigate();
  const isDesktop = useIsDesktop();
  const otpDetails = useCredentialModeStore((store) => store.otpDetails);
  const { handleUnauthenticatedRedirect } = useDxaRedirect();
  const { confirmOtp } = useOtpValidated();
  const [isRefreshing, setRefreshing] = useState(false);

  const { page, isValidatingOtp, checkCode, resendCode } = useOtpCheck({
    request,
    onAccepted: async (isWanted) => {
      setRefreshing(true);
      await confirmOtp();
      setRefreshing(false);
      if (isWanted()) navigate(-1);
    },
    onRefused: (code) => {
      if (code !== DXA_OTP_ERROR_CODE.MAX_ATTEMPTS) return false;
      page.showFailure({ dialog: findOtpFailure(code).dialog }, { keepsDigits: true });
      return true;
    },
  });

  const close = () => {
    const { commonJourneyContext, setCommonJourneyContext } = useDxaLoginStore.getState();
    setCommonJourneyContext({ showOtpScreen: false });
    navigate(commonJourneyContext.otpRedirectedFrom || '/landing/holdings');
  };

  return (
    <OtpPageFrame
      page={page}
      sentTo={otpDetails}
      progressPercent={isDesktop ? progress : 0}
      isLoading={isValidatingOtp || isRefreshing}
      onComplete={checkCode}
      onResend={resendCode}
      onClose={close}
      onGiveUp={handleUnauthenticatedRedirect}
    />
  );
}
