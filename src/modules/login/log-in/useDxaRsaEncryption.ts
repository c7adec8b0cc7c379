import { encryptCredential } from '@/modules/shared/change-credential/encryptCredential';
import { RsaEncryptUtils } from '@/services/crypto/RsaEncryptUtils';
import { useRsaEncryptionConfigStore } from '@/services/crypto/useRsaEncryptionConfig';

const { getRsaEncryptionConfig } = useRsaEncryptionConfigStore.getState();

const operations = {
  /** For clients: the nonce stands before the text. */
  processRsaEncryption: (text: string): Promise<string> =>
    encryptCredential(text, getRsaEncryptionConfig(), false),

  /** For relationship managers: the text alone, in base64. */
  async processRmRsaEncryption(text: string): Promise<string> {
    const { encodePublicKey } = getRsaEncryptionConfig();
    if (!encodePublicKey) throw new Error('GENERAL_EXCEPTION');
    return RsaEncryptUtils.rsaEncryptWithPubKey(text, encodePublicKey, '', true);
  },
};

/** Encrypts with the key that the present attempt was given; fails when there is none. */
export function useDxaRsaEncryption() {
  return operations;
}
