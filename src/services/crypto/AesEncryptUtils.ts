/*
 * Encrypts and decrypts text with AES in ECB or GCM mode. Each operation first picks the cipher,
 * then derives the key and runs the cipher inside a try block. An unknown algorithm therefore
 * keeps its own message, while faults of key, encoding or cipher end in one general message
 * without the cause.
 */
import { ecb, gcm } from '@noble/ciphers/aes.js';
import {
  bytesToHex,
  bytesToUtf8,
  concatBytes,
  hexToBytes,
  randomBytes,
  utf8ToBytes,
} from '@noble/ciphers/utils.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { base64ToBytes, bytesToBase64, textToSingleBytes } from './bytes';

export const EncryptionAlgorithm = { 'AES-ECB': 0, 'AES-GCM': 1 } as const;
export type EncryptionAlgorithm = (typeof EncryptionAlgorithm)[keyof typeof EncryptionAlgorithm];

/** The key comes from the seed, or, without one, is the given base64 key. */
interface AesKeySource {
  seed?: string;
  key?: string;
}

export interface AesRequest extends AesKeySource {
  data: string;
}

interface TextCipher {
  encrypt(text: string, key: Uint8Array): string;
  decrypt(cipherText: string, key: Uint8Array): string;
}

const IV_LENGTH = 12;

const CIPHERS: Readonly<Record<number, TextCipher>> = {
  [EncryptionAlgorithm['AES-ECB']]: {
    encrypt: (text, key) => bytesToBase64(ecb(key).encrypt(utf8ToBytes(text))),
    decrypt: (cipherText, key) => bytesToUtf8(ecb(key).decrypt(base64ToBytes(cipherText))),
  },
  [EncryptionAlgorithm['AES-GCM']]: {
    encrypt(text, key) {
      const iv = randomBytes(IV_LENGTH);
      // The fresh vector goes in front, because decrypt needs the same one and cuts it off again
      // as the first 12 bytes. The tag stays at the end of the cipher text.
      return bytesToHex(concatBytes(iv, gcm(key, iv).encrypt(utf8ToBytes(text))));
    },
    decrypt(cipherText, key) {
      const bytes = hexToBytes(cipherText);
      return bytesToUtf8(gcm(key, bytes.subarray(0, IV_LENGTH)).decrypt(bytes.subarray(IV_LENGTH)));
    },
  },
};

function cipherFor(algorithm: EncryptionAlgorithm): TextCipher {
  const cipher = CIPHERS[algorithm];
  if (!cipher) throw new Error('Algorithm not supported');
  return cipher;
}

function createKey({ seed, key }: AesKeySource): Uint8Array {
  // The seed wins when both are given, and its digest always has 32 bytes, which selects AES-256.
  // An empty seed counts as absent and falls through to the key.
  if (seed) return sha256(textToSingleBytes(seed));
  if (key) return base64ToBytes(key);
  throw new Error('Seed or Key NOT found');
}

/** AES-ECB gives base64; AES-GCM gives hexadecimal text of initialisation vector, cipher and tag. */
export const AesEncryptUtils = {
  createKey,

  encrypt(algorithm: EncryptionAlgorithm, request: AesRequest): string {
    const cipher = cipherFor(algorithm);
    try {
      return cipher.encrypt(request.data, createKey(request));
    } catch {
      throw new Error('Error encrypting data');
    }
  },

  decrypt(algorithm: EncryptionAlgorithm, request: AesRequest): string {
    const cipher = cipherFor(algorithm);
    try {
      return cipher.decrypt(request.data, createKey(request));
    } catch {
      throw new Error('Error decrypting data');
    }
  },
};
