import { getBridge } from '@/services/bridge/bridge';
import type { BiometricPromptTexts } from '@/services/bridge/records';
import { AesEncryptUtils, EncryptionAlgorithm } from '@/services/crypto/AesEncryptUtils';

/** Leaves the log-in token on the phone, encrypted under the seed. Fails without a seed. */
export async function keepLoginToken(token: string, seed: string | undefined): Promise<void> {
  const cipherText = AesEncryptUtils.encrypt(EncryptionAlgorithm['AES-GCM'], { data: token, seed });
  await getBridge().biometric.saveLoginToken(cipherText);
}

/** Has the phone prompt for the biometric, tells the seed that it releases, and reads the log-in token with it. */
export async function unlockLoginToken(
  texts: BiometricPromptTexts,
  onSeed: (seed: string) => void,
): Promise<string> {
  const { biometric } = getBridge();
  const seed = await biometric.getAccessSeed(texts);
  onSeed(seed);
  const data = await biometric.loadLoginToken();
  try {
    return AesEncryptUtils.decrypt(EncryptionAlgorithm['AES-GCM'], { data, seed });
  } catch {
    // Earlier versions left it in this form.
    return AesEncryptUtils.decrypt(EncryptionAlgorithm['AES-ECB'], { data, seed });
  }
}
