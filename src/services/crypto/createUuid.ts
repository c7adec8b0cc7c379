import { bytesToHex, randomBytes } from '@noble/ciphers/utils.js';

/** A random UUID, also on pages served over plain http, where the browser's own is missing. */
export function createUuid(): string {
  const bytes = randomBytes(16);
  bytes[6] = ((bytes[6] ?? 0) & 0x0f) | 0x40;
  bytes[8] = ((bytes[8] ?? 0) & 0x3f) | 0x80;
  return bytesToHex(bytes).replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
}
