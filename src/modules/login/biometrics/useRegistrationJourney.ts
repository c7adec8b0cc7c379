import { useState } from 'react';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useIsOpen } from '@/services/session/useIsOpen';
import { useOneAtATime } from '@/services/session/useOneAtATime';
import { useDxaRedirect } from '../common/useDxaRedirect';
import { useHighRiskDialog } from '../credentials/useHighRiskDialog';
import { beginLogIn } from '../log-in/beginLogIn';
import { useDxaRegistrationLogin } from '../log-in/useDxaRegistrationLogin';
import { DxaOtpServiceId, DxaOtpType } from '../otp-calls/otpRecords';
import { useDxaOtp } from '../otp-calls/useDxaOtp';
import type { BiometricRegistrationForm } from './biometricRegistrationSchema';
import { useDxaBiometricRegistration } from './useDxaBiometricRegistration';
import { useDxaBiometricRegistrationParams } from './useDxaBiometricRegistrationParams';

/** The steps of the registration page. Failed calls have shown their own dialogs; the client may then try again. */
export function useRegistrationJourney(loginForm: { reset: () => void }) {
  const { isRunning: isBusy, run } = useOneAtATime();
  const [isConfirming, setConfirming] = useState(false);
  const isRMUser = useDxaLoginStore((state) => state.isRMUser);
  const { showHighRisk } = useHighRiskDialog();
  const { getBiometricRegistrationLoginParams } = useDxaBiometricRegistrationParams({ loginForm });
  const { executeRegistrationBiometricLogin } = useDxaRegistrationLogin({ loginForm });
  const { registerAndLeadOn, isRegistering } = useDxaBiometricRegistration();
  const { executeSendOtp } = useDxaOtp();
  const { handleBiometricOtpDirect } = useDxaRedirect();

  const isOpen = useIsOpen();

  // A failure is shown where it happens.
  const runStep = (step: () => Promise<unknown>) => run(step).catch(() => {});

  const logIn = (values: BiometricRegistrationForm) =>
    runStep(async () => {
      // Whoever cancelled the question may be logging in once more.
      beginLogIn();
      const request = await getBiometricRegistrationLoginParams(values);
      if (!request) return;
      const response = await executeRegistrationBiometricLogin(request);
      const { tmxStatus } = response.data.data.responseBody ?? {};
      if (tmxStatus?.toUpperCase() === 'HIGH') showHighRisk();
      else setConfirming(true);
    });

  const sendCode = () =>
    runStep(async () => {
      await executeSendOtp({ otpType: DxaOtpType.SN, serviceId: DxaOtpServiceId.SEND_OTP });
      return isOpen() ? handleBiometricOtpDirect : undefined;
    });

  return {
    isBusy: isBusy || isRegistering,
    logIn,
    isConfirming,
    cancel: () => setConfirming(false),
    /** A client proves by a code that he is the one who registers; a relationship manager goes straight on. */
    confirm: (): Promise<void> => {
      setConfirming(false);
      if (isRMUser) return registerAndLeadOn(isOpen);
      loginForm.reset();
      return sendCode();
    },
  };
}
