import { clearPhoneRegistration } from '@/modules/shared/biometrics/phoneRegistration';
import { BiometricError } from '@/modules/shared/biometrics/records';
import type { DxaResponse } from '@/services/private-bank/envelope';
import { DXA_API_PATHS } from '../api';
import { useLoginCall } from '../log-in/useLoginCall';

interface DeactivationRequest {
  /** The device identifier of the registration. */
  deviceId: string;
}

/** Switches biometric log-in off: on the phone first, so that it ends there even when the back end cannot be reached. */
export function useDxaBiometricDisable() {
  const { mutateAsync } = useLoginCall<unknown, DeactivationRequest>(DXA_API_PATHS.DEACTIVATE_TOUCH_ID, {
    isCleanUp: true,
  });

  /** Fails when the back end does, or with "disableFail" when something of the registration is left on the phone. */
  const disable = async (request: DeactivationRequest): Promise<DxaResponse> => {
    const isPhoneDone = await clearPhoneRegistration();
    const answer = await mutateAsync(request);
    if (!isPhoneDone) throw BiometricError.DISABLE_FAIL;
    return answer;
  };

  return { disable };
}
