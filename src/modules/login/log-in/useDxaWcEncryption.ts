import { encryptSinglePwd } from '@/services/crypto/e2ePassword';
import { useDxaWcEncryptionStore } from '../stores/useDxaWcEncryptionStore';

const operations = {
  processWcEncryption: (password: string): string | null => {
    const key = useDxaWcEncryptionStore.getState().getWCEncryptionConfig();
    return key ? encryptSinglePwd(password, key) : '';
  },
};

/** End-to-end encryption of a password. Without a key the result is empty, after a failure null: send neither. */
export function useDxaWcEncryption() {
  return operations;
}
