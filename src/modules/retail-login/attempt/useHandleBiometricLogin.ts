/*
 * Takes the biometric key from the registration status to the landing. A phone whose status is
 * DISABLE gets the biometric entry and no log-in; otherwise preparation, log-in and the shared
 * steps after it run in turn. One catch covers them all, deals with the biometric failures and
 * passes every failure on to the caller.
 */
import { clearRecordAndToken } from '@/modules/shared/biometrics/phoneRegistration';
import { BiometricError, BiometricRegisterStatus } from '@/modules/shared/biometrics/records';
import { useBiometricError } from '@/modules/shared/biometrics/useBiometricError';
import { useBiometricStatus } from '@/modules/shared/biometrics/useBiometricStatus';
import { useBiometricSdk } from '@/services/bridge/useBiometricSdk';
import { useRedirectPrerequisite } from '../after-password/useRedirectPrerequisite';
import { isBiometricError } from '../biometrics/isBiometricError';
import { useBiometricEntry } from '../biometrics/useBiometricEntry';
import { useBiometricLogin } from '../biometrics/useBiometricLogin';
import { useBiometricLoginParams } from '../biometrics/useBiometricLoginParams';
import type { WithLoginForm } from '../form/useFormInstance';
import { blocked, LoginType } from '../log-in/records';
import { useLoginPreparation } from '../log-in/useLoginPreparation';

/** What the biometric key does: it logs in, or on a phone that is not registered it offers that. */
export function useHandleBiometricLogin({ loginForm }: WithLoginForm = {}) {
  const biometricStatus = useBiometricStatus();
  const { getType } = useBiometricSdk();
  const { handleBiometricError } = useBiometricError();
  const { showBiometricEntry } = useBiometricEntry();
  const prepare = useLoginPreparation({ loginForm });
  const { getBiometricLoginParams } = useBiometricLoginParams();
  const { login } = useBiometricLogin({ loginForm });
  const { handleRedirectPrerequisite } = useRedirectPrerequisite();

  const handleBiometricLogin = async (profiling: Promise<void>): Promise<void> => {
    try {
      if ((await biometricStatus.get()) === BiometricRegisterStatus.DISABLE) {
        await showBiometricEntry();
        // Ends normally, before the preparation, so the caller sees no failure although nobody was
        // logged in.
        return;
      }
      await prepare(profiling);
      const response = await login(getBiometricLoginParams(await getType()));
      // A log-in that resolves without a response must not reach the later steps, which read the
      // response.
      if (!response) throw blocked();
      await handleRedirectPrerequisite(response, LoginType.BIOMETRIC);
    } catch (failure) {
      // After a change of enrolment the phone's registration is cleared first, and only then is
      // the error handled.
      if (failure === BiometricError.ENROLLMENT_CHANGE) await clearRecordAndToken();
      if (isBiometricError(failure)) await handleBiometricError(failure);
      // Rethrown even when it has been handled, so that the caller does not take the attempt for a
      // success.
      throw failure;
    }
  };

  return { handleBiometricLogin };
}
