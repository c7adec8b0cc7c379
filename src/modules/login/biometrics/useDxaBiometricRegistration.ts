import { useState } from 'react';
import { BiometricError } from '@/modules/shared/biometrics/records';
import { isMember } from '@/services/environment/environment';
import { describeFailure } from '@/services/logging/describeFailure';
import { useOneAtATime } from '@/services/session/useOneAtATime';
import { useDxaRedirect } from '../common/useDxaRedirect';
import { useDxaBiometricLoginStore } from '../stores/useDxaBiometricLoginStore';
import { useDxaBiometricError } from './useDxaBiometricError';
import { useDxaBiometricRegister } from './useDxaBiometricRegister';

/** The client has cancelled a locked prompt as much as an open one. */
function toShownError(failure: unknown): BiometricError {
  if (failure === BiometricError.LOCK) return BiometricError.CANCEL;
  return isMember(BiometricError, failure) ? failure : BiometricError.NETWORK;
}

/** The last step of a biometric registration, for the pages that lead to it. */
export function useDxaBiometricRegistration() {
  const [isRegistering, setRegistering] = useState(false);
  const { register } = useDxaBiometricRegister();
  const { handleBiometricError } = useDxaBiometricError();
  const { handlePreLoginRedirect, handleProcessResultRedirect } = useDxaRedirect();
  const { isRunning: isLeadingOn, run } = useOneAtATime();

  const registerOnce = async (): Promise<void> => {
    const { deviceToken, resetBiometricLoginInfo } = useDxaBiometricLoginStore.getState();
    setRegistering(true);
    try {
      await register();
    } finally {
      // The token of the registration's log-in has served, or is of no use any more. By now there may be another's.
      if (useDxaBiometricLoginStore.getState().deviceToken === deviceToken) resetBiometricLoginInfo();
      setRegistering(false);
    }
  };

  /** True when the phone can now log in by biometrics, false when the client has been told why not. Never fails. */
  const doBiometricRegistration = async (): Promise<boolean> => {
    try {
      await registerOnce();
      return true;
    } catch (failure) {
      if (failure !== undefined) {
        console.warn('[Biometric Register] stopped:', describeFailure(failure).message);
        await handleBiometricError(toShownError(failure));
      }
      return false;
    }
  };

  /** Registers the phone and leads on, to the result or the first page, unless the client has left meanwhile. */
  const registerAndLeadOn = async (isWanted: () => boolean): Promise<void> => {
    const isRegistered = await doBiometricRegistration();
    if (!isWanted()) return;
    if (isRegistered) await run(async () => handleProcessResultRedirect);
    else handlePreLoginRedirect();
  };

  return { doBiometricRegistration, registerAndLeadOn, isRegistering: isRegistering || isLeadingOn };
}
