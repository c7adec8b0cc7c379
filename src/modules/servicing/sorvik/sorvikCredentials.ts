import { sha1 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { RsaEncryptUtils } from '@/services/crypto/RsaEncryptUtils';
import { SorvikFlag, type SorvikInitResult } from './sorvikRecords';

/** The name is hashed only where the password is encrypted. */
export function encodeSorvikUsername(
  e2EEEnabled: string | undefined,
  userIdHash: string | undefined,
  username: string,
): string {
  const isHashed = e2EEEnabled === SorvikFlag.Yes && userIdHash === SorvikFlag.Yes;
  return isHashed ? bytesToHex(sha1(utf8ToBytes(username))) : username;
}

/** Fails where the market asks for encryption and gives no key for it. */
export async function encryptSorvikPassword(initResult: SorvikInitResult, password: string): Promise<string> {
  const { e2EEEnabled, e2eRsaModulus, e2eRsaExponent, securityNonce } = initResult;
  if (e2EEEnabled !== SorvikFlag.Yes) return password;
  if (!e2eRsaModulus || !e2eRsaExponent) throw new Error('The market gave no key for the password');
  return RsaEncryptUtils.rsaEncryptWithModAndExp(password, e2eRsaModulus, e2eRsaExponent, securityNonce);
}
