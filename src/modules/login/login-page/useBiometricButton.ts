import type { FormLegacyInstance } from '@/design-system/legacy-form/FormLegacyStore';
import { clearPhoneRegistration } from '@/modules/shared/biometrics/phoneRegistration';
import { BiometricError, BiometricRegisterStatus } from '@/modules/shared/biometrics/records';
import { useDxaBiometricStatus } from '@/modules/shared/biometrics/useDxaBiometricStatus';
import { useSystemInfo } from '@/modules/shared/system-info/useSystemInfo';
import type { BiometricType } from '@/services/bridge/records';
import { isMember } from '@/services/environment/environment';
import { useBiometricAttempt } from '../attempt/useBiometricAttempt';
import type { LoginAttempt } from '../attempt/useLoginAttempt';
import { useDxaBiometricError } from '../biometrics/useDxaBiometricError';
import { useDxaRedirect } from '../common/useDxaRedirect';

/** The button beside "Login": it logs the phone's owner in, or registers the phone. */
export function useBiometricButton(
  loginForm: FormLegacyInstance,
  attempt: LoginAttempt,
  biometricType: BiometricType,
) {
  const { isBusy, setLoading, isOpen } = attempt;
  const { get: getStatus } = useDxaBiometricStatus();
  const { handleBiometricError } = useDxaBiometricError();
  const { fetchDataAndDisplaySystemBlockers } = useSystemInfo();
  const { handleBiometricRedirect } = useDxaRedirect();
  const { logInByBiometrics } = useBiometricAttempt(attempt, biometricType);

  const explain = async (error: BiometricError): Promise<void> => {
    if (error === BiometricError.ENROLLMENT_CHANGE) await clearPhoneRegistration();
    await handleBiometricError(error === BiometricError.LOCK ? BiometricError.CANCEL : error);
  };

  const handleBiometricLogin = async (): Promise<void> => {
    if (isBusy()) return;
    setLoading(true);
    loginForm.resetFields();
    const status = await getStatus().catch((error: unknown) => error);
    if (!isOpen()) return;
    if (status === BiometricRegisterStatus.ENABLE) {
      if (await fetchDataAndDisplaySystemBlockers()) setLoading(false);
      else await logInByBiometrics();
      return;
    }
    setLoading(false);
    if (isMember(BiometricError, status)) await explain(status);
    else handleBiometricRedirect();
  };

  return { handleBiometricLogin };
}
