import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import type { BiometricType } from '@/services/bridge/records';
import { useDxaBiometricLogin } from '../biometrics/useDxaBiometricLogin';
import { useDxaInitLogin } from '../log-in/useDxaInitLogin';
import { useDxaInitRmLogin } from '../log-in/useDxaInitRmLogin';
import { useDxaLoginParams } from '../log-in/useDxaLoginParams';
import { usePostPasswordFlow } from '../log-in/usePostPasswordFlow';
import type { LoginAttempt } from './useLoginAttempt';

/** Logs the owner of a registered phone in. */
export function useBiometricAttempt(attempt: LoginAttempt, biometricType: BiometricType) {
  const { begin, whileOpen, resetAttempt, getProfile } = attempt;
  const { runPostPasswordFlow } = usePostPasswordFlow(attempt);
  const { executeInitLogin } = useDxaInitLogin({});
  const { executeInitRMLogin } = useDxaInitRmLogin({});
  const { getBiometricLoginParams } = useDxaLoginParams({});
  const { login } = useDxaBiometricLogin();

  /** False when he is not in. If he is still there, he has been told why, and can go on with his password. */
  const logInByBiometrics = async (): Promise<boolean> => {
    try {
      begin();
      const executeInit = useDxaLoginStore.getState().isRMUser ? executeInitRMLogin : executeInitLogin;
      const [tmxSessionId, { data }] = await whileOpen(Promise.all([getProfile(), executeInit()]));
      const nonce = data.data.responseBody?.securityNonce ?? '';
      const response = await login(getBiometricLoginParams(biometricType, tmxSessionId, nonce));
      if (response) {
        await runPostPasswordFlow(response);
        return true;
      }
    } catch {
      // The failed call has shown its dialog.
    }
    resetAttempt();
    return false;
  };

  return { logInByBiometrics };
}
