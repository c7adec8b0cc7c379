import { useLoading } from '@/modules/shared/dialogs/useLoading';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { describeFailure } from '@/services/logging/describeFailure';
import { getSessionNumber, isCurrentSession } from '@/services/session/sessionNumber';
import { useIsOpen } from '@/services/session/useIsOpen';
import { useLegacyContext } from '@/services/session/useLegacyContext';
import { useUserContext } from '@/services/session/useUserContext';
import { asText } from '@/services/unknownValues';
import { useDxaRedirect } from '../common/useDxaRedirect';
import { useDxaOtp } from '../otp-calls/useDxaOtp';
import { useCredentialMode } from '../stores/useCredentialMode';
import { DxaJourneyType } from '../stores/useCredentialModeStore';
import { useDxaUserNameCheck } from './useDxaUserNameCheck';
import { useForgottenPassword } from './useForgottenPassword';

/** For a client who has logged in with a password that ends. */
export function useChangePassword() {
  const loading = useLoading();
  const { getLegacyContext } = useLegacyContext();
  const { getUserCommonContext } = useUserContext();
  const { executeUserNameCheck } = useDxaUserNameCheck();
  const { executeSendOtp } = useDxaOtp();
  const { setMode } = useCredentialMode();
  const { hasOwnJourney, openOutsidePage } = useForgottenPassword();
  const { handleOtpDirect, handleUnauthenticatedRedirect } = useDxaRedirect();
  const isOpen = useIsOpen();

  /** Who has just passed the password step. */
  const getIdentity = () => {
    const expiry = useDxaLoginStore.getState().getPasswordExpiryInfo();
    const answer = getLegacyContext();
    return {
      userId: expiry?.userId || getUserCommonContext().userId || asText(answer.userId),
      cifNumber: expiry?.cifNumber || asText(answer.cifNumber),
      invCntrNm: expiry?.invCntrNm || asText(answer.invCntrNm) || useConfigStore.getState().getMarket(),
    };
  };

  const startJourney = async (): Promise<void> => {
    const session = getSessionNumber();
    loading.show();
    try {
      await executeUserNameCheck({ ...getIdentity(), userType: 'CUSTOMER', tmxSessionId: '' });
      if (!isOpen()) return;
      useDxaLoginStore.getState().clearPasswordExpiryInfo();
      await executeSendOtp({ otpType: 'RG', serviceId: 'FORGOT_PASSWORD' });
      if (!isOpen()) return;
      setMode(DxaJourneyType.FORGET_PASSKEY);
      handleOtpDirect();
    } catch (error) {
      // The failed call has shown its dialog. What lies behind it, a used code perhaps, leads nowhere.
      console.error('Error during change password flow:', describeFailure(error));
      if (isOpen() && isCurrentSession(session)) handleUnauthenticatedRedirect();
    } finally {
      loading.hide();
    }
  };

  return {
    changePassword: (): void => void (hasOwnJourney() ? startJourney() : openOutsidePage()),
  };
}
