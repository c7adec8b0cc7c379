import { describeFailure } from '@/services/logging/describeFailure';
import { useIsOpen } from '@/services/session/useIsOpen';
import { useOneAtATime } from '@/services/session/useOneAtATime';
import { useDxaRedirect } from '../common/useDxaRedirect';
import { useDxaTmx } from '../native/useDxaTmx';
import { type DxaOtpServiceId, DxaOtpType } from '../otp-calls/otpRecords';
import { useDxaOtp } from '../otp-calls/useDxaOtp';

/**
 * The first step of a journey: the back end checks who the client is, sends him a code, and he goes on to type it.
 * Every failure is shown where it happens, and the client stays with what he has entered.
 */
export function useIdentityCheck(serviceId: DxaOtpServiceId) {
  const { configAndProfileSessionId } = useDxaTmx();
  const { executeSendOtp } = useDxaOtp();
  const { handleOtpDirect } = useDxaRedirect();
  const { isRunning: isChecking, run } = useOneAtATime();
  const isOpen = useIsOpen();

  return {
    isChecking,
    /** `check` receives the id of the device's profile and tells whether the client may go on. */
    checkIdentity: (check: (tmxSessionId: string) => Promise<boolean>): Promise<void> =>
      run(async () => {
        try {
          // Who came by a link, or has loaded the page again, has no profiler set up.
          const isAccepted = await check(await configAndProfileSessionId());
          if (!isAccepted || !isOpen()) return undefined;
          await executeSendOtp({ otpType: DxaOtpType.RG, serviceId });
          return isOpen() ? handleOtpDirect : undefined;
        } catch (error) {
          console.error('Identity not checked:', describeFailure(error).message);
        }
      }),
  };
}
