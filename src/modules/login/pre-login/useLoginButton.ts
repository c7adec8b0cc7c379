import { useRef } from 'react';
import { isMigrationRequired } from '@/modules/shared/biometrics/earlierRegistration';
import { clearPhoneRegistration } from '@/modules/shared/biometrics/phoneRegistration';
import { BiometricError, BiometricRegisterStatus } from '@/modules/shared/biometrics/records';
import { useDxaBiometricStatus } from '@/modules/shared/biometrics/useDxaBiometricStatus';
import { useDxaBiometricType } from '@/modules/shared/biometrics/useDxaBiometricType';
import { BiometricType } from '@/services/bridge/records';
import { useBiometricSdk } from '@/services/bridge/useBiometricSdk';
import { useIsNativeApp } from '@/services/bridge/useIsNativeApp';
import { isMember } from '@/services/environment/environment';
import { describeFailure } from '@/services/logging/describeFailure';
import { useBiometricAttempt } from '../attempt/useBiometricAttempt';
import { useLoginAttempt } from '../attempt/useLoginAttempt';
import { useDxaBiometricError } from '../biometrics/useDxaBiometricError';
import { useDxaRedirect } from '../common/useDxaRedirect';

/** A phone that knows its owner's face or finger logs him in; everybody else goes on to the log-in page. */
export function useLoginButton(openLoginPage: () => void) {
  const isNative = useIsNativeApp();
  const attempt = useLoginAttempt();
  const { biometricType } = useDxaBiometricType(BiometricType.FACE);
  const { logInByBiometrics } = useBiometricAttempt(attempt, biometricType);
  const { loadInfo } = useBiometricSdk();
  const { get: getStatus } = useDxaBiometricStatus();
  const { handleBiometricError } = useDxaBiometricError();
  const { handleBiometricRedirect } = useDxaRedirect();

  /** A phone without a registration is asked no more: what its biometrics lack concerns nobody. */
  const canUseBiometrics = async (): Promise<boolean> => {
    const { registerStatus, deviceIdentifier } = await loadInfo();
    const isRegistered = (registerStatus && deviceIdentifier) || (await isMigrationRequired());
    return Boolean(isRegistered) && (await getStatus()) === BiometricRegisterStatus.ENABLE;
  };

  /** Whoever has left the page meanwhile goes on undisturbed. */
  const tryBiometrics = async (): Promise<void> => {
    try {
      if ((await canUseBiometrics()) && (await logInByBiometrics())) return;
    } catch (failure) {
      if (!attempt.isOpen()) return;
      if (failure === BiometricError.ENROLLMENT_CHANGE) {
        await clearPhoneRegistration();
        await handleBiometricError(failure);
        if (attempt.isOpen()) handleBiometricRedirect();
        return;
      }
      if (isMember(BiometricError, failure)) {
        await handleBiometricError(failure === BiometricError.LOCK ? BiometricError.CANCEL : failure);
      } else {
        console.error('[SDK Error] Biometric SDK Error', describeFailure(failure));
      }
    }
    if (attempt.isOpen()) openLoginPage();
  };

  const isPressed = useRef(false);
  const logIn = async (): Promise<void> => {
    if (!isNative) return openLoginPage();
    if (isPressed.current) return;
    isPressed.current = true;
    await tryBiometrics();
    isPressed.current = false;
  };

  return { logIn, isLoading: attempt.isLoading };
}
