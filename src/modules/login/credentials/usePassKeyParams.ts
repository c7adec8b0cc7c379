/*
 * Encrypts the new password and pairs it with the nonce, giving the request that
 * useDxaUpdatePassword posts.
 */
import { describeFailure } from '@/services/logging/describeFailure';
import type { UpdatePasswordRequest } from '../api';
import { useDxaCredentialErrorDialog } from '../common/useDxaCredentialErrorDialog';
import { useDxaRsaEncryption } from '../log-in/useDxaRsaEncryption';
import { useEncryptionFailure } from '../log-in/useEncryptionFailure';
import type { CredentialValues } from './credentialForm';

/** Builds what replaces a forgotten password. Without a cipher there is nothing to post: it fails, and says so. */
export function usePassKeyParams() {
  const { processRsaEncryption } = useDxaRsaEncryption();
  const { showUpdateError } = useDxaCredentialErrorDialog();
  const showEncryptionFailure = useEncryptionFailure(showUpdateError);

  return {
    getPassKeyParams: async (
      { passkey }: CredentialValues,
      securityNonce: string,
    ): Promise<UpdatePasswordRequest> => {
      try {
        // Awaited inside the try, so that a failed encryption reaches the catch below.
        return { password: await processRsaEncryption(passkey), securityNonce };
      } catch (error) {
        console.error('The new password could not be encrypted:', describeFailure(error).message);
        showEncryptionFailure(error);
        // Thrown again so that the caller gets no request to post. It has to catch this, but the
        // dialog has been asked for already.
        throw error;
      }
    },
  };
}
