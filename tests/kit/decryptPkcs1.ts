import { constants, type KeyObject, privateDecrypt } from 'node:crypto';

/** As the back end reads a password. Node no longer takes this padding off: 0, 2, random bytes without a 0, 0. */
export function decryptPkcs1(key: KeyObject, cipher: string, encoding: 'hex' | 'base64' = 'hex'): string {
  const padded = privateDecrypt({ key, padding: constants.RSA_NO_PADDING }, Buffer.from(cipher, encoding));
  return padded.subarray(padded.indexOf(0, 2) + 1).toString();
}
