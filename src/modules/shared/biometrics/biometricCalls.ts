import type { BiometricType } from '@/services/bridge/records';
import { restAdapter } from '@/services/http/RestAdapter';
import { useApiPath } from '@/services/http/useApiPath';
import type { RestMutationOptions } from '@/services/http/useRestMutation';
import { useRestPost } from '@/services/http/useRestPost';
import { BASE_PATH, SHARED_API_PATHS } from '../api';
import type { BiometricDisableType } from './records';

/** Fails with the back end's error record, or with no value when the client cancelled the second factor. */
function usePreLoginPost<Data, Body>(operationPath: string, options?: RestMutationOptions<Data, Body>) {
  const { getPath } = useApiPath();
  const { mutateAsync } = useRestPost<Data, Body>(
    { endpoint: getPath(BASE_PATH.SECURITY, operationPath) },
    options,
  );
  return async (body: Body): Promise<Data> => {
    try {
      return (await mutateAsync(body)).data.data;
    } catch (failure) {
      throw failure && restAdapter.extractError(failure);
    }
  };
}

export interface ConfigureRequest {
  userId: string;
  identifier: string;
  encryptFlag: 'Y';
  securityNonce?: string;
  biometricType: BiometricType;
}

interface ConfigureAnswer {
  /** The user under whom the device is registered, and the log-in token. */
  preLogin?: { userId?: string; key?: string };
}

const callerShowsFailure = { onError: () => {} };

/** Registers the device for biometric log-in. */
export const useConfigurePreLogin = () =>
  usePreLoginPost<ConfigureAnswer | undefined, ConfigureRequest>(
    SHARED_API_PATHS.BIOMETRIC_REGISTER,
    callerShowsFailure,
  );

export interface DisableRequest {
  userId: string;
  identifier: string;
  type?: BiometricDisableType;
}

export interface DisableAnswer {
  preLogin?: { userId?: string; identifier?: string; status?: string };
}

/** Removes the registration of a device, or of all. */
export const useDisablePreLogin = () =>
  usePreLoginPost<DisableAnswer | undefined, DisableRequest>(SHARED_API_PATHS.BIOMETRIC_DISABLE);
