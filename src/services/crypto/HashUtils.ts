/*
 * Digests a text, one byte for each character, to lower-case hexadecimal SHA-256.
 */
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex } from '@noble/hashes/utils.js';
import { textToSingleBytes } from './bytes';

export const HashUtils = {
  sha256: (text: string): string => bytesToHex(sha256(textToSingleBytes(text))),
};
