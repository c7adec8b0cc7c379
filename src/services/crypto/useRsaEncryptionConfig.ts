/*
 * Holds one set of RSA log-in parameters in a zustand store and hands out functions that read,
 * replace and reset it.
 */
import { create } from 'zustand';

/** The RSA parameters of the current log-in. */
export interface RsaEncryptionConfig {
  flag: string;
  /** Hexadecimal, as is the exponent. */
  modulus: string;
  exponent: string;
  /** Base64 of a DER-encoded public key. */
  encodePublicKey: string;
  /** The server's security nonce. */
  nonce: string;
}

interface RsaEncryptionConfigState {
  rsaEncryptionConfig: RsaEncryptionConfig;
  getRsaEncryptionConfig: () => RsaEncryptionConfig;
  setRsaEncryptionConfig: (config: RsaEncryptionConfig) => void;
  resetRsaEncryptionConfig: () => void;
}

/**
 * Readers get these empty texts until a config is set, and a reset puts this same object back.
 */
const INITIAL_CONFIG: RsaEncryptionConfig = {
  flag: 'Y',
  modulus: '',
  exponent: '',
  encodePublicKey: '',
  nonce: '',
};

export const useRsaEncryptionConfigStore = create<RsaEncryptionConfigState>()((set, get) => ({
  rsaEncryptionConfig: INITIAL_CONFIG,
  getRsaEncryptionConfig: () => get().rsaEncryptionConfig,
  // The config is replaced whole, not merged with the one before.
  setRsaEncryptionConfig: (rsaEncryptionConfig) => set({ rsaEncryptionConfig }),
  resetRsaEncryptionConfig: () => set({ rsaEncryptionConfig: INITIAL_CONFIG }),
}));

/**
 * Nothing here subscribes, so a component that calls this isn't redrawn when the config changes;
 * call the getter at the moment of use.
 */
export function useRsaEncryptionConfig() {
  const { getRsaEncryptionConfig, setRsaEncryptionConfig, resetRsaEncryptionConfig } =
    useRsaEncryptionConfigStore.getState();
  return { getRsaEncryptionConfig, setRsaEncryptionConfig, resetRsaEncryptionConfig };
}
