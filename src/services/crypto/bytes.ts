/** One byte for each character: keys and digests are taken of texts that hold only such characters. */
export function textToSingleBytes(text: string): Uint8Array {
  return Uint8Array.from(text, (character) => character.charCodeAt(0) & 0xff);
}

export function bytesToBase64(bytes: Uint8Array): string {
  return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
}

/** Throws when the text is not base64. */
export function base64ToBytes(base64: string): Uint8Array {
  return textToSingleBytes(atob(base64));
}
