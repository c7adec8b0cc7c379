import { useRsaEncryptionConfig } from '@/services/crypto/useRsaEncryptionConfig';
import { DXA_API_PATHS, type InitLoginResponse } from '../api';
import type { LoginFormProps } from './LoginForm';
import { useAttemptCall } from './useAttemptCall';
import { useDxaLoginErrors } from './useDxaLoginErrors';

/** Begins a relationship manager's attempt. */
export function useDxaInitRmLogin({ loginForm }: LoginFormProps) {
  const { setRsaEncryptionConfig } = useRsaEncryptionConfig();
  const { showRmSsoLoginError } = useDxaLoginErrors({ loginForm });
  const { call, isLoading } = useAttemptCall<InitLoginResponse | undefined, object>(
    DXA_API_PATHS.INIT_RM_LOGIN,
    { loginForm, onRefused: () => showRmSsoLoginError() },
  );

  const executeInitRMLogin = async (body: object = {}) => {
    const response = await call(body);
    const { responseBody: key } = response.data.data;
    if (key) {
      setRsaEncryptionConfig({
        flag: '',
        modulus: '',
        exponent: '',
        encodePublicKey: key.e2eRsaModulus,
        nonce: key.securityNonce,
      });
    }
    return response;
  };

  return { executeInitRMLogin, initRMLoginLoading: isLoading };
}
