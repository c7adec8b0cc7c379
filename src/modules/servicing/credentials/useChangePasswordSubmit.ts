import { RsaEncryptUtils } from '@/services/crypto/RsaEncryptUtils';
import { useRsaEncryptionConfig } from '@/services/crypto/useRsaEncryptionConfig';
import { useDxaRequestHeaderStore } from '@/services/private-bank/useDxaRequestHeaderStore';
import { untilSessionEnds } from '@/services/session/untilSessionEnds';
import { SERVICING_API_PATHS, SERVICING_BASE_PATH } from '../api';
import { useServicingCall } from '../common/useServicingCall';

/** The key and the nonce of one attempt. */
export interface EncryptionKey {
  e2eRsaModulus?: string;
  e2eRsaExponent?: string;
  securityNonce?: string;
}

interface ChangePasswordRequest {
  originalPassword: string;
  newPassword: string;
  verifyPassword: string;
  securityNonce: string;
}

export function useChangePasswordSubmit() {
  const { SECURITY } = SERVICING_BASE_PATH;
  const init = useServicingCall<EncryptionKey>(SECURITY, SERVICING_API_PATHS.INIT_E2E);
  const change = useServicingCall<unknown, ChangePasswordRequest>(
    SECURITY,
    SERVICING_API_PATHS.UPDATE_CREDENTIAL,
  );
  const { setRsaEncryptionConfig } = useRsaEncryptionConfig();

  /** Fails with the back end's answer, or with whatever kept the change from being sent. */
  const changePassword = async (oldPassword: string, newPassword: string): Promise<void> => {
    const key = await init.call();
    if (!key.isAccepted) throw key.error;
    const {
      e2eRsaModulus: modulus = '',
      e2eRsaExponent: exponent = '',
      securityNonce: nonce = '',
    } = key.body ?? {};
    setRsaEncryptionConfig({ exponent, modulus, nonce, flag: '', encodePublicKey: '' });
    if (!modulus || !exponent || !nonce) throw new Error('GENERAL_EXCEPTION');

    const encrypt = (password: string) =>
      RsaEncryptUtils.rsaEncryptWithModAndExp(password, modulus, exponent, nonce);
    const [originalPassword, encrypted] = await untilSessionEnds(
      Promise.all([encrypt(oldPassword), encrypt(newPassword)]),
    );
    const answer = await change.call({
      originalPassword,
      newPassword: encrypted,
      verifyPassword: encrypted,
      securityNonce: nonce,
    });
    if (!answer.isAccepted) throw answer.error;
    useDxaRequestHeaderStore.getState().setKopaRestartRequested(true);
  };

  return { isLoading: init.isLoading || change.isLoading, changePassword };
}
