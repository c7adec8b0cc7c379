/*
 * Checks decryptRijndael with fixed hexadecimal vectors for four key sizes, and checks that wrong
 * lengths are refused. The vectors of the standard sizes share one plain text of two blocks, so
 * the second block also tests the chaining to the cipher text before it.
 */
import { bytesToHex, hexToBytes } from '@noble/ciphers/utils.js';
import { expect, it } from 'vitest';
import { decryptRijndael } from './decryptRijndael';

const NO_IV = '00000000000000000000000000000000';
const IV = '000102030405060708090a0b0c0d0e0f';
const PLAIN = '6bc1bee22e409f96e93d7e117393172aae2d8a571e03ac9c9eb76fac45af8e51';

const decrypt = (cipherText: string, key: string, iv: string) =>
  bytesToHex(decryptRijndael(hexToBytes(cipherText), hexToBytes(key), hexToBytes(iv)));

it.each([
  // The standard key sizes: NIST SP 800-38A, F.2, the first two blocks.
  [
    128,
    '2b7e151628aed2a6abf7158809cf4f3c',
    IV,
    '7649abac8119b246cee98e9b12e9197d5086cb9b507219ee95db113a917678b2',
    PLAIN,
  ],
  [
    192,
    '8e73b0f7da0e6452c810f32b809079e562f8ead2522c6b7b',
    IV,
    '4f021db243bc633d7178183a9fa071e8b4d9ada9ad7dedf4e5e738763f69145a',
    PLAIN,
  ],
  [
    256,
    '603deb1015ca71be2b73aef0857d77811f352c073b6108d72d9810a30914dff4',
    IV,
    'f58c4c04d6e5f1ba779eabfb5f7bfbd69cfc4e967edb808d679f777bc6702c7d',
    PLAIN,
  ],
  // The earlier app's.
  [
    160,
    '2b7e151628aed2a6abf7158809cf4f3c762e7160',
    NO_IV,
    '231d844639b31b412211cfe93712b880',
    '3243f6a8885a308d313198a2e0370734',
  ],
])('decrypts with a key of %i bits', (_, key, iv, cipherText, plain) => {
  expect(decrypt(cipherText, key, iv)).toBe(plain);
});

it('refuses broken blocks and keys of other lengths', () => {
  // Three bytes are no whole block, which is noticed before the key is looked at. In the next line
  // the block is whole, but a key of two bytes is below the minimum of 16.
  expect(() => decrypt('231d84', IV, NO_IV)).toThrow('whole blocks');
  expect(() => decrypt(NO_IV, '2b7e', NO_IV)).toThrow('length');
});
