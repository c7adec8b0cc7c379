import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { describeFailure } from '@/services/logging/describeFailure';
import type { DxaResponse } from '@/services/private-bank/envelope';
import { getLogInNumber, isLatestLogIn } from '@/services/session/logInNumber';
import { StaleSessionError } from '@/services/session/sessionNumber';
import { useIsOpen } from '@/services/session/useIsOpen';
import { DXA_API_PATHS, type DxaBiometricLoginParams, type DxaLoginResponse } from '../api';
import { useDxaUserInfo } from '../log-in/useDxaUserInfo';
import { useSessionCall } from '../log-in/useSessionCall';
import { useDxaAccessSeedStore } from '../stores/useDxaAccessSeedStore';
import { type BiometricCredentials, useBiometricCredentials } from './useBiometricCredentials';
import { useBiometricLoginFailures } from './useBiometricLoginFailures';

type DxaBiometricLoginRequest = DxaBiometricLoginParams &
  Pick<BiometricCredentials, 'userId' | 'deviceId' | 'deviceToken'> & { password: null };

/** Logs the client in by what the phone keeps behind his face or finger. */
export function useDxaBiometricLogin() {
  const isRMUser = useDxaLoginStore((state) => state.isRMUser);
  const { isConfigEnabled } = useConfig();
  const { setUserInfo } = useDxaUserInfo();
  const { findCredentials } = useBiometricCredentials();
  const { handlePhoneFailure, handleCallFailure, showRefusal, showIncompleteAnswer } =
    useBiometricLoginFailures();
  const isOpen = useIsOpen();
  const openSession = useSessionCall<DxaBiometricLoginRequest>({
    endpoint: isRMUser ? DXA_API_PATHS.RM_LOGIN : DXA_API_PATHS.LOGIN,
    onRefused: showRefusal,
    onIncomplete: showIncompleteAnswer,
  });

  const unlockCredentials = async (): Promise<BiometricCredentials | undefined> => {
    let deviceId = '';
    try {
      const credentials = await findCredentials();
      deviceId = credentials.deviceId;
      // The phone must not prompt whoever logs in next for the face of the last one.
      if (!isOpen()) throw new StaleSessionError();
      return await credentials.unlock();
    } catch (failure) {
      await handlePhoneFailure(failure, deviceId);
      return undefined;
    }
  };

  const logIn = async (
    params: DxaBiometricLoginParams,
    { renew, ...credentials }: BiometricCredentials,
  ): Promise<DxaResponse<DxaLoginResponse> | null> => {
    let response: DxaResponse<DxaLoginResponse>;
    try {
      response = await openSession({ ...params, ...credentials, password: null });
    } catch (failure) {
      await handleCallFailure(failure, credentials.deviceId);
      return null;
    }
    if (isConfigEnabled(ModuleName.LOGIN, 'enableRememberMe')) void setUserInfo();
    try {
      await renew(response.data.data.responseBody.deviceToken);
    } catch (error) {
      // He is in all the same. Should the phone's token no longer serve, the next log-in says so.
      console.warn('[useBiometricLogin] handleSuccessfulLogin: failed', describeFailure(error));
    }
    return response;
  };

  /** Gives the answer once the session that it opened is stored, or null when the client has been told why there is none. */
  const login = async (params: DxaBiometricLoginParams): Promise<DxaResponse<DxaLoginResponse> | null> => {
    const logInNumber = getLogInNumber();
    try {
      const credentials = await unlockCredentials();
      return credentials ? await logIn(params, credentials) : null;
    } finally {
      // The next log-in may have a seed of its own by now.
      if (isLatestLogIn(logInNumber)) useDxaAccessSeedStore.getState().clearAccessSeed();
    }
  };

  return { login };
}
