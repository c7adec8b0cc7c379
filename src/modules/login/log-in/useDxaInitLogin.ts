import { useRsaEncryptionConfig } from '@/services/crypto/useRsaEncryptionConfig';
import { DXA_API_PATHS, type InitLoginResponse } from '../api';
import type { LoginFormProps } from './LoginForm';
import { useAttemptCall } from './useAttemptCall';
import { useDxaLoginErrors } from './useDxaLoginErrors';

interface InitLoginOptions extends LoginFormProps {
  /** Shows why the back end refused, where it is no log-in that begins. */
  onRefused?: (code: string | undefined) => void;
}

/** Begins a client's attempt: the answer's key and nonce encrypt his password, once. */
export function useDxaInitLogin({ loginForm, onRefused }: InitLoginOptions) {
  const { setRsaEncryptionConfig } = useRsaEncryptionConfig();
  const { showLoginError } = useDxaLoginErrors({ loginForm });
  const { call, isLoading } = useAttemptCall<InitLoginResponse | undefined, object>(
    DXA_API_PATHS.INIT_LOGIN,
    { loginForm, onRefused: onRefused ?? (() => showLoginError()) },
  );

  const executeInitLogin = async (body: object = {}) => {
    const response = await call(body);
    const { responseBody: key } = response.data.data;
    if (key) {
      setRsaEncryptionConfig({
        flag: '',
        modulus: key.e2eRsaModulus,
        exponent: key.e2eRsaExponent ?? '',
        encodePublicKey: '',
        nonce: key.securityNonce,
      });
    }
    return response;
  };

  return { executeInitLogin, initLoginLoading: isLoading };
}
