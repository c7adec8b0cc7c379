/*
 * Keeps one key in memory, undefined until it is set and again after a reset, so a reader must be
 * ready to find none. The getter reads the state at the moment of the call.
 */
import { create } from 'zustand';
import type { E2EEPubKey } from '@/services/crypto/e2ePassword';

interface DxaWcEncryptionState {
  wcEncryptionConfig?: E2EEPubKey;
  getWCEncryptionConfig: () => E2EEPubKey | undefined;
  setWCEncryptionConfig: (wcEncryptionConfig: E2EEPubKey) => void;
  resetWcEncryptionStore: () => void;
}

/** The key for the end-to-end encryption of log-in passwords. */
export const useDxaWcEncryptionStore = create<DxaWcEncryptionState>()((set, get) => ({
  wcEncryptionConfig: undefined,
  getWCEncryptionConfig: () => get().wcEncryptionConfig,
  setWCEncryptionConfig: (wcEncryptionConfig) => set({ wcEncryptionConfig }),
  resetWcEncryptionStore: () => set({ wcEncryptionConfig: undefined }),
}));
