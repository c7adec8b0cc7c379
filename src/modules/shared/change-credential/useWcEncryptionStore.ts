/*
 * Keeps the server's key in memory only, undefined until a log-in sets it and again after a
 * session ends, so that a later session does not start with the former one's key.
 */
import { create } from 'zustand';
import type { E2EEPubKey } from '@/services/crypto/e2ePassword';
import { onSessionEnd } from '@/services/session/sessionNumber';

interface WcEncryptionState {
  wcEncryptionConfig: E2EEPubKey | undefined;
  getWCEncryptionConfig: () => E2EEPubKey | undefined;
  setWCEncryptionConfig: (config: E2EEPubKey) => void;
  resetWcEncryptionStore: () => void;
}

/** The server's key for end-to-end encrypted passwords. A log-in that receives one puts it here. */
export const useWcEncryptionStore = create<WcEncryptionState>()((set, get) => ({
  wcEncryptionConfig: undefined,
  // Reads the state at call time, so a caller that took this function out once still gets the
  // current key.
  getWCEncryptionConfig: () => get().wcEncryptionConfig,
  setWCEncryptionConfig: (wcEncryptionConfig) => set({ wcEncryptionConfig }),
  resetWcEncryptionStore: () => set({ wcEncryptionConfig: undefined }),
}));

onSessionEnd(() => useWcEncryptionStore.getState().resetWcEncryptionStore());
