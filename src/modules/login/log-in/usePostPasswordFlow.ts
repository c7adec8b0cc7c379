import { startTransition } from 'react';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useModularMaintenance } from '@/modules/shared/log-in/useModularMaintenance';
import { describeFailure } from '@/services/logging/describeFailure';
import type { DxaResponse } from '@/services/private-bank/envelope';
import { getSessionNumber, isCurrentSession } from '@/services/session/sessionNumber';
import { isSessionOpen } from '@/services/session/useAuthStatusStore';
import { useIsOpen } from '@/services/session/useIsOpen';
import { useUserContext } from '@/services/session/useUserContext';
import type { DxaLoginResponse } from '../api';
import { useDxaRedirect } from '../common/useDxaRedirect';
import { useDxaOtp } from '../otp-calls/useDxaOtp';
import { useCredentialMode } from '../stores/useCredentialMode';
import { DxaJourneyType } from '../stores/useCredentialModeStore';
import { endEarlierSession } from './endEarlierSession';
import type { LoginFormProps } from './LoginForm';
import { createPasswordExpiryInfo } from './passwordExpiry';
import { useDxaCustomerProfile } from './useDxaCustomerProfile';
import { useDxaLoginErrors } from './useDxaLoginErrors';
import { useDxaUnreadNotificationCount } from './useDxaUnreadNotificationCount';
import { usePasswordExpiryCheck } from './usePasswordExpiryCheck';

interface PostPasswordFlowProps extends LoginFormProps {
  setLoading: (isLoading: boolean) => void;
  /** Makes the page ready for the next attempt: its loading flag, request headers and device profile. */
  resetAttempt: () => void;
}

/** What follows on an accepted password: the judgement of the device, then that of the password, then the landing. */
export function usePostPasswordFlow({ loginForm, setLoading, resetAttempt }: PostPasswordFlowProps) {
  const { getUserCommonContext } = useUserContext();
  const { setMode } = useCredentialMode();
  const isOpen = useIsOpen();
  const { executeSendOtp } = useDxaOtp();
  const { showTmxStatusHighError } = useDxaLoginErrors({ loginForm });
  const { checkPasswordExpiry } = usePasswordExpiryCheck({ loginForm });
  const { handleOtpDirect, handleMfaVerifiedRedirect } = useDxaRedirect();
  const { fetchModularMaintenanceList } = useModularMaintenance();
  const { fetchCustomerProfile } = useDxaCustomerProfile();
  const { fetchUnreadNotificationCount } = useDxaUnreadNotificationCount();
  const { setPasswordExpiryInfo, clearPasswordExpiryInfo } = useDxaLoginStore.getState();

  /** The password was right, but nobody gets in by it. */
  const endAttempt = (): void => {
    // What the page still asks must not go out with a session that nobody keeps.
    endEarlierSession();
    clearPasswordExpiryInfo();
    loginForm?.resetFields();
    resetAttempt();
  };

  const askForOneTimePassword = async (): Promise<void> => {
    const session = getSessionNumber();
    try {
      await executeSendOtp({ otpType: 'SN', serviceId: 'sendOtp' });
    } catch (error) {
      console.error('Error sending OTP for TMX validation:', describeFailure(error));
      if (isCurrentSession(session)) endAttempt();
      return;
    }
    if (!isOpen()) return;
    setMode(DxaJourneyType.SEND_OTP);
    // Drawn together: until the next page's code has come, nobody logs in once more.
    startTransition(() => {
      setLoading(false);
      handleOtpDirect();
    });
  };

  const completeLogin = async (): Promise<void> => {
    const session = getSessionNumber();
    await Promise.all([
      fetchModularMaintenanceList(),
      fetchCustomerProfile(),
      fetchUnreadNotificationCount(),
    ]);
    setLoading(false);
    // The client may have left meanwhile, and another log-in be under way that has more to prove.
    if (isOpen() && isCurrentSession(session)) handleMfaVerifiedRedirect();
  };

  /** `userId` and `cifNumber`: what the page knows of the client beside the answer. */
  const runPostPasswordFlow = async (
    response: DxaResponse<DxaLoginResponse>,
    userId = '',
    cifNumber = '',
  ): Promise<void> => {
    // The client may have been asked something since the answer, and his session be over, or another one have begun.
    if (!isOpen() || !isSessionOpen()) return resetAttempt();

    const answer = response.data.data.responseBody;
    const risk = answer.tmxStatus?.toUpperCase();
    if (risk === 'HIGH') {
      showTmxStatusHighError();
      endAttempt();
      return;
    }

    const client = userId || getUserCommonContext().userId || '';
    const expiry = createPasswordExpiryInfo(answer, client, cifNumber);
    setPasswordExpiryInfo(expiry);
    if (risk === 'MEDIUM') {
      await askForOneTimePassword();
    } else if (checkPasswordExpiry(expiry.showPwordResetWarning, answer.daysRemToResetPword ?? '')) {
      setLoading(false);
    } else {
      clearPasswordExpiryInfo();
      await completeLogin();
    }
  };

  return { runPostPasswordFlow, checkPasswordExpiry, completeLogin };
}
