import { useWcEncryptionStore } from '@/modules/shared/change-credential/useWcEncryptionStore';
import { useRsaEncryptionConfigStore } from '@/services/crypto/useRsaEncryptionConfig';
import { useLoginStore } from './useLoginStore';

/** Forgets the keys of the last log-in and puts the pages back to their start. A remembered user stays remembered. */
export function clearLoginCache(): void {
  useRsaEncryptionConfigStore.getState().resetRsaEncryptionConfig();
  useLoginStore.getState().resetLoginStore();
  useWcEncryptionStore.getState().resetWcEncryptionStore();
}

const operations = { clearLoginCache };

export const useClearLoginCache = () => operations;
