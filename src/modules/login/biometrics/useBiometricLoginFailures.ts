import { BiometricError } from '@/modules/shared/biometrics/records';
import type { BiometricType } from '@/services/bridge/records';
import { useBiometricSdk } from '@/services/bridge/useBiometricSdk';
import { isMember } from '@/services/environment/environment';
import { describeFailure } from '@/services/logging/describeFailure';
import { readErrorCode } from '@/services/private-bank/envelope';
import { useIsOpen } from '@/services/session/useIsOpen';
import { DXA_ACCOUNT_ERROR_MESSAGES } from '../log-in/loginErrorTexts';
import { useDxaLoginErrors } from '../log-in/useDxaLoginErrors';
import { useDxaBiometricDisable } from './useDxaBiometricDisable';
import { useDxaBiometricError } from './useDxaBiometricError';

/** The client goes on with his password, without a word. */
const DXA_CREDENTIAL_ERRORS: ReadonlySet<string | undefined> = new Set([
  'ERR_SEC_INVALID_CREDENTIALS',
  'ERR_PRE_LOGIN_DISABLED',
]);

/** The phone's registration no longer holds. */
const DXA_BIO_CHANGE_ERRORS: ReadonlySet<string | undefined> = new Set([
  'ERR_SEC_PASSWORD_CHANGE_DETECTED',
  'ERR_SEC_TOUCHID_CHANGE_DETECTED',
]);

/**
 * What follows when a biometric log-in fails: the client is told, and a registration that no longer holds is ended.
 * Neither once he has left the page.
 */
export function useBiometricLoginFailures() {
  const { getType } = useBiometricSdk();
  const { disable } = useDxaBiometricDisable();
  const { handleBiometricError } = useDxaBiometricError();
  const { showLoginError, showLoginRefusal, showIncompleteAnswer, showBiometricLoginError } =
    useDxaLoginErrors();
  const isOpen = useIsOpen();

  const endRegistration = async (deviceId: string): Promise<void> => {
    try {
      await disable({ deviceId });
    } catch (error) {
      console.warn(
        '[useBiometricLogin] handleDeactivateAndClear: disable call failed',
        describeFailure(error),
      );
    }
  };

  const readType = async (): Promise<BiometricType | undefined> => {
    try {
      return await getType();
    } catch (error) {
      console.warn('[useBiometricLogin] handleApiError: getBiometricType failed', describeFailure(error));
      return undefined;
    }
  };

  /** For a phone that does not release its token. */
  const handlePhoneFailure = async (failure: unknown, deviceId: string): Promise<void> => {
    if (!isOpen()) return;
    if (!isMember(BiometricError, failure)) {
      console.warn('[useBiometricLogin] login: API error', describeFailure(failure));
      showLoginError();
      return;
    }
    console.warn('[useBiometricLogin] login: biometric error', describeFailure(failure));
    // The dialog says that biometric log-in is off; and a phone that counts as registered could not register again.
    if (failure === BiometricError.ENROLLMENT_CHANGE) await endRegistration(deviceId);
    if (isOpen()) await handleBiometricError(failure);
  };

  /** Says at once why the back end refused, unless the registration has to be ended first. */
  const showRefusal = (code: string | undefined): void => {
    if (DXA_CREDENTIAL_ERRORS.has(code) || DXA_BIO_CHANGE_ERRORS.has(code)) return;
    if (!code) showLoginError();
    else if (DXA_ACCOUNT_ERROR_MESSAGES.has(code)) showLoginRefusal(code, DXA_ACCOUNT_ERROR_MESSAGES);
    else showIncompleteAnswer();
  };

  /** For a log-in call that has failed. */
  const handleCallFailure = async (failure: unknown, deviceId: string): Promise<void> => {
    console.warn('[useBiometricLogin] login: API error', describeFailure(failure));
    if (!isOpen() || !DXA_BIO_CHANGE_ERRORS.has(readErrorCode(failure))) return;
    await endRegistration(deviceId);
    const type = await readType();
    if (isOpen()) showBiometricLoginError(type);
  };

  return { handlePhoneFailure, showRefusal, handleCallFailure, showIncompleteAnswer };
}
