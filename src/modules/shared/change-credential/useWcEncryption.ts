import { encryptOldNewPwd, encryptSinglePwd } from '@/services/crypto/e2ePassword';
import { useWcEncryptionStore } from './useWcEncryptionStore';

const { getWCEncryptionConfig } = useWcEncryptionStore.getState();

const operations = {
  processWcEncryption: (password: string): string | null => {
    const key = getWCEncryptionConfig();
    return key ? encryptSinglePwd(password, key) : '';
  },
  /** One block that holds both passwords. */
  processWcOldNewPwdEncryption: (oldPassword: string, newPassword: string): string | null => {
    const key = getWCEncryptionConfig();
    return key ? encryptOldNewPwd(oldPassword, newPassword, key) : '';
  },
};

/** End-to-end encryption of passwords. Without a key the result is empty, after a failure null: send neither. */
export function useWcEncryption() {
  return operations;
}
