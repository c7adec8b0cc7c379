import type { pki } from 'node-forge';

/** The library could not be fetched: a fault of the connection, not of the key or the back end. */
export class RsaNotFetchedError extends Error {
  override readonly name = 'RsaNotFetchedError';
}

// The browser's own cryptography has no PKCS#1 v1.5 encryption, so a library does it, loaded when first needed.
export const loadRsa = () =>
  import('./rsaLibrary').then(
    ({ forge }) => forge,
    () => Promise.reject(new RsaNotFetchedError('RSA library not fetched')),
  );

type RsaScheme = 'RSAES-PKCS1-V1_5' | 'RSA-OAEP';

async function encryptWith(
  publicKey: pki.rsa.PublicKey,
  plainText: string,
  scheme: RsaScheme,
  base64: boolean,
): Promise<string> {
  const { util } = await loadRsa();
  // With OAEP the library takes SHA-1 for the digest and for the mask, which the back end expects.
  const block = publicKey.encrypt(util.encodeUtf8(plainText), scheme);
  return base64 ? util.encode64(block) : util.bytesToHex(block);
}

/** Upper-case digits without leading zeros, but of an even count. */
function bigintToHex(value: bigint | number): string {
  const digits = value.toString(16).toUpperCase();
  return digits.length % 2 === 0 ? digits : `0${digits}`;
}

async function createRsaPublicKey(modulus: string, exponent: string): Promise<pki.rsa.PublicKey> {
  const { jsbn, pki } = await loadRsa();
  const toBigInteger = (hex: string) => new jsbn.BigInteger(bigintToHex(BigInt(`0x${hex}`)), 16);
  return pki.setRsaPublicKey(toBigInteger(modulus), toBigInteger(exponent));
}

/** The prefix is the server's nonce. Answers lower-case hexadecimal text, or base64 when asked. */
export const RsaEncryptUtils = {
  bigintToHex,
  createRsaPublicKey,

  async rsaEncryptWithModAndExp(
    text: string,
    modulus: string,
    exponent: string,
    prefix = '',
    base64 = false,
  ): Promise<string> {
    const publicKey = await createRsaPublicKey(modulus, exponent);
    return encryptWith(publicKey, prefix + text, 'RSAES-PKCS1-V1_5', base64);
  },

  /** The public key is base64 of its DER form. With OAEP a vertical bar parts prefix and text. */
  async rsaEncryptWithPubKey(
    text: string,
    publicKey: string,
    prefix = '',
    base64 = false,
    oaep = false,
  ): Promise<string> {
    const { asn1, pki, util } = await loadRsa();
    const key = pki.publicKeyFromAsn1(asn1.fromDer(util.decode64(publicKey)));
    return oaep
      ? encryptWith(key, `${prefix}|${text}`, 'RSA-OAEP', base64)
      : encryptWith(key, prefix + text, 'RSAES-PKCS1-V1_5', base64);
  },
};
