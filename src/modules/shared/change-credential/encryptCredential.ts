import { RsaEncryptUtils } from '@/services/crypto/RsaEncryptUtils';
import type { RsaEncryptionConfig } from '@/services/crypto/useRsaEncryptionConfig';
import { GENERAL_EXCEPTION } from './records';

/** Encrypts with the public key when there is one, else with modulus and exponent; fails when there is neither. */
export async function encryptCredential(
  text: string,
  { encodePublicKey, exponent, modulus, nonce }: RsaEncryptionConfig,
  forIdentityProvider: boolean,
): Promise<string> {
  if (encodePublicKey && nonce) {
    return RsaEncryptUtils.rsaEncryptWithPubKey(text, encodePublicKey, nonce, false, forIdentityProvider);
  }
  if (exponent && modulus && nonce) {
    return RsaEncryptUtils.rsaEncryptWithModAndExp(text, modulus, exponent, nonce);
  }
  throw new Error(GENERAL_EXCEPTION);
}
