import {
  clearPhoneRegistration,
  clearRecordAndToken,
  savePhoneRegistration,
} from '@/modules/shared/biometrics/phoneRegistration';
import { BiometricError } from '@/modules/shared/biometrics/records';
import { useAccessSeedStore } from '@/modules/shared/biometrics/useAccessSeedStore';
import { useBiometricDisable } from '@/modules/shared/biometrics/useBiometricDisable';
import { useBiometricError } from '@/modules/shared/biometrics/useBiometricError';
import { useBiometricMigration } from '@/modules/shared/biometrics/useBiometricMigration';
import { useBiometricToken } from '@/modules/shared/biometrics/useBiometricToken';
import { restAdapter } from '@/services/http/RestAdapter';
import { describeFailure } from '@/services/logging/describeFailure';
import { getSessionNumber, isCurrentSession } from '@/services/session/sessionNumber';
import { type BiometricLoginRequest, LOGIN_API_PATHS, type LoginData, type LoginRequestBase } from '../api';
import type { WithLoginForm } from '../form/useFormInstance';
import { blocked } from '../log-in/records';
import { type LoginResponse, readLoginData, useLogin } from '../log-in/useLogin';
import { useLoginErrors } from '../log-in/useLoginErrors';
import { isAbandoned, useOpeningPost } from '../log-in/useLoginPost';
import { isBiometricError } from './isBiometricError';
import { useBiometricRequest } from './useBiometricRequest';

/** The refusals that end the registration: at the back end too, or on the phone, since the back end knows none. */
const LOGIN_BIOMETRIC_API_ERROR_CODE: Readonly<Record<string, 'disable' | 'forget'>> = {
  ERR_PRE_LOGIN_DISABLED: 'disable',
  ERR_SEC_LOGIN_FAILED: 'disable',
  ERR_SEC_RAE_ACC_LOCKED: 'disable',
  ERR_SEC_IBANK_LOGIN_SUSPEND_USER: 'disable',
  ERR_SEC_INVALID_CREDENTIALS: 'forget',
  ERR_SEC_USER_ROLE_NOT_FOUND: 'forget',
  ERR_TOUCH_ID_HAD_DISABLED: 'forget',
};

/** Posts a biometric log-in, and leaves the key for the next one on the phone. */
export function useBiometricLogin({ loginForm }: WithLoginForm = {}) {
  const post = useOpeningPost<LoginData, BiometricLoginRequest>(LOGIN_API_PATHS.LOGIN);
  const { fromRegistration, fromEarlierApp } = useBiometricRequest();
  const { isMigrationRequired, closeMigration } = useBiometricMigration();
  const { save } = useBiometricToken();
  const { disable } = useBiometricDisable();
  const { handleBiometricError } = useBiometricError();
  const { persistLoginResponse } = useLogin();
  const { showLoginError } = useLoginErrors({ loginForm });

  const stopWith = async (error: BiometricError, description?: string): Promise<never> => {
    await handleBiometricError(error, { description });
    throw blocked();
  };

  const handleFailure = async (
    failure: unknown,
    request: BiometricLoginRequest | undefined,
  ): Promise<false> => {
    if (isAbandoned(failure) || failure === BiometricError.CANCEL) return false;
    if (isBiometricError(failure)) {
      if (failure === BiometricError.UNKNOWN) void clearPhoneRegistration();
      // The dialog says that it is off; and a phone that counts as registered could never register again.
      if (failure === BiometricError.ENROLLMENT_CHANGE) await clearRecordAndToken();
      return stopWith(failure);
    }
    const { code = '', description } = restAdapter.extractError(failure);
    const consequence = LOGIN_BIOMETRIC_API_ERROR_CODE[code];
    if (consequence === 'forget') {
      void clearRecordAndToken();
      showLoginError(code, description);
      return false;
    }
    if (consequence === 'disable' && request?.userId) {
      await disable({ userId: request.userId, identifier: request.deviceId ?? '' }).catch(() => {});
    }
    return stopWith(BiometricError.NETWORK, description);
  };

  /** The earlier app's registration goes last: until the new one is whole, it is the one that can log in. */
  const takeOverRegistration = async (userId: string, deviceIdentifier: string, token: string) => {
    const { getAccessSeed, clearAccessSeed } = useAccessSeedStore.getState();
    await savePhoneRegistration({ userId, deviceIdentifier, token }, getAccessSeed());
    clearAccessSeed();
    await closeMigration();
  };

  /** False when there is nothing more to tell; rejects after a dialog of its own. */
  const login = async (parameters: LoginRequestBase): Promise<LoginResponse | false> => {
    const isMigrating = await isMigrationRequired();
    let request: BiometricLoginRequest | undefined;
    let response: LoginResponse;
    try {
      request = await (isMigrating ? fromEarlierApp : fromRegistration)(parameters);
      response = await post(request);
    } catch (failure) {
      return handleFailure(failure, request);
    }
    persistLoginResponse(response);

    const session = getSessionNumber();
    const { key, userId = '' } = readLoginData(response);
    if (!key) return stopWith(BiometricError.NETWORK);
    try {
      await (isMigrating ? takeOverRegistration(userId, request.preLoginIdentifier ?? '', key) : save(key));
    } catch (error) {
      console.error('[SDK Error] Biometric SDK Error', describeFailure(error));
      return stopWith(BiometricError.UNKNOWN);
    }
    return isCurrentSession(session) && response;
  };

  return { login };
}
