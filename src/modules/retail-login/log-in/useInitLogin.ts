import { useWcEncryptionStore } from '@/modules/shared/change-credential/useWcEncryptionStore';
import { getSystemPreferences } from '@/modules/shared/system-preferences/systemPreferences';
import { useRsaEncryptionConfig } from '@/services/crypto/useRsaEncryptionConfig';
import { useRestContext } from '@/services/session/useRestContext';
import { type InitLoginData, LOGIN_API_PATHS } from '../api';
import type { WithLoginForm } from '../form/useFormInstance';
import { useLoginErrors } from './useLoginErrors';
import { useOpeningPost } from './useLoginPost';
import { useRequestFailure } from './useRequestFailure';

/** Fetches the keys and the nonce of one attempt. */
export function useInitLogin({ loginForm }: WithLoginForm = {}) {
  const post = useOpeningPost<InitLoginData, { maintCode: string }>(LOGIN_API_PATHS.INIT_LOGIN);
  const { setRsaEncryptionConfig } = useRsaEncryptionConfig();
  const { updateRestContext } = useRestContext();
  const { showSystemBlockingError } = useLoginErrors({ loginForm });
  const tellFailure = useRequestFailure({ loginForm });

  const executeInitLogin = async () => {
    const response = await post({ maintCode: getSystemPreferences().maintenancePassCode ?? '' }).catch(
      (failure) => {
        tellFailure(LOGIN_API_PATHS.INIT_LOGIN, failure, ({ code, title, description }) => {
          loginForm?.resetForm();
          showSystemBlockingError(code, title, description);
        });
        throw failure;
      },
    );

    const keys = response.data.data ?? {};
    setRsaEncryptionConfig({
      flag: keys.e2eFlag ?? 'Y',
      exponent: keys.e2eRsaExponent ?? '',
      modulus: keys.e2eRsaModulus ?? '',
      encodePublicKey: keys.publicKey ?? '',
      nonce: keys.securityNonce ?? '',
    });
    if (keys.wcE2EEInfo) useWcEncryptionStore.getState().setWCEncryptionConfig(keys.wcE2EEInfo);
    updateRestContext({ kopaCookie: response.headers['kopa-cookie'] ?? '' });
    return response;
  };

  return { executeInitLogin };
}
