import { isFields } from '@/services/unknownValues';
import { type DisableAnswer, type DisableRequest, useDisablePreLogin } from './biometricCalls';
import { clearPhoneRegistration } from './phoneRegistration';
import { BIOMETRIC_API_ERROR_CODE, BiometricDisableType, BiometricError } from './records';

/** Switches biometric log-in off: on the phone first, so that it ends there even when the back end cannot be reached. */
export function useBiometricDisable() {
  const disablePreLogin = useDisablePreLogin();

  const removeAtBackEnd = async (request: DisableRequest): Promise<DisableAnswer | undefined> => {
    try {
      return await disablePreLogin(request);
    } catch (failure) {
      const isUnknownThere =
        isFields(failure) && failure.code === BIOMETRIC_API_ERROR_CODE.ERR_PRE_LOGIN_NOT_CONFIG;
      if (isUnknownThere) return undefined;
      throw failure;
    }
  };

  /** Fails with the back end's error record, or with "disableFail" when something of the registration is left here. */
  const disable = async (request: DisableRequest): Promise<DisableAnswer | undefined> => {
    const isPhoneDone = request.type === BiometricDisableType.RESET || (await clearPhoneRegistration());
    const answer = await removeAtBackEnd(request);
    if (!isPhoneDone) throw BiometricError.DISABLE_FAIL;
    return answer;
  };

  return { disable };
}
