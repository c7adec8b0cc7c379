import { base64ToBytes } from '@/services/crypto/bytes';
import { decryptRijndael } from '@/services/crypto/decryptRijndael';

/** Takes the padding off: as many bytes as each of them says. */
function removePadding(padded: Uint8Array): Uint8Array {
  const count = padded.at(-1) ?? 0;
  const padding = padded.subarray(-count);
  if (count < 1 || count > 16 || !padding.every((byte) => byte === count)) {
    throw new Error('The text was enciphered with another key');
  }
  return padded.subarray(0, -count);
}

/** Reads a text that the earlier app enciphered: one character, the cipher text in base64, two more characters. */
export function decryptEarlierText(stored: string, { key, iv }: { key: string; iv: string }): string {
  const encoder = new TextEncoder();
  const cipherText = base64ToBytes(stored.slice(1, -2));
  const padded = decryptRijndael(cipherText, encoder.encode(key), encoder.encode(iv));
  return new TextDecoder('utf-8', { fatal: true }).decode(removePadding(padded));
}
