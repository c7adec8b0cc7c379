/*
 * Checks the crypto helpers against fixed values and, for AES and RSA, against Node's own crypto
 * module, so that a mistake made alike in both directions would still show. One side encrypts and
 * the other decrypts with the same key. The password tests install the browser component on window
 * before each test and delete it afterwards, since one of them removes it halfway.
 */
import {
  constants,
  createCipheriv,
  createDecipheriv,
  createHash,
  generateKeyPairSync,
  privateDecrypt,
} from 'node:crypto';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { installBrowserVendors } from '@/platform/browserVendors';
import { AesEncryptUtils, EncryptionAlgorithm } from './AesEncryptUtils';
import { createUuid } from './createUuid';
import {
  checkE2eeSuccess,
  encryptOldNewPwd,
  encryptSinglePwd,
  stringToAsciiCharCodeArray,
} from './e2ePassword';
import { HashUtils } from './HashUtils';
import { PasswordTableUtils } from './PasswordTableUtils';
import { RsaEncryptUtils } from './RsaEncryptUtils';

const { encrypt, decrypt } = AesEncryptUtils;
const ECB = EncryptionAlgorithm['AES-ECB'];
const GCM = EncryptionAlgorithm['AES-GCM'];
const seed = 'seed-1';
/**
 * Equals what createKey derives from the seed: the seed is plain ASCII, so one byte for each
 * character and UTF-8 give the same bytes.
 */
const key = createHash('sha256').update(seed).digest();
/**
 * Holds characters of one, three and four bytes in UTF-8, so a cipher that encoded one byte for
 * each character would fail.
 */
const text = 'Welcome 陳大文 😀';

describe('AES', () => {
  it('writes what another implementation reads', () => {
    const ecb = createDecipheriv('aes-256-ecb', key, null);
    const block = encrypt(ECB, { data: text, seed });
    expect(ecb.update(block, 'base64', 'utf8') + ecb.final('utf8')).toBe(text);

    const bytes = Buffer.from(encrypt(GCM, { data: text, seed }), 'hex');
    // Splits the output by its layout: 12 bytes of vector, the cipher text, 16 bytes of tag. Node
    // needs the tag before final, which throws if it does not match.
    const gcm = createDecipheriv('aes-256-gcm', key, bytes.subarray(0, 12)).setAuthTag(bytes.subarray(-16));
    expect(gcm.update(bytes.subarray(12, -16), undefined, 'utf8') + gcm.final('utf8')).toBe(text);
  });

  it('reads what another implementation writes, with a base64 key too', () => {
    const ecb = createCipheriv('aes-256-ecb', key, null);
    const data = ecb.update(text, 'utf8', 'base64') + ecb.final('base64');
    expect(decrypt(ECB, { data, key: key.toString('base64') })).toBe(text);
    // The seed takes precedence, so the unusable key beside it is not even decoded.
    expect(decrypt(ECB, { data, seed, key: 'ignored' })).toBe(text);
  });

  it('draws a new vector each time and notices a changed tag', () => {
    const [first, second] = [encrypt(GCM, { data: text, seed }), encrypt(GCM, { data: text, seed })];
    expect(first).not.toBe(second);
    expect(decrypt(GCM, { data: second, seed })).toBe(text);
    // Replaces the last hexadecimal digit, which belongs to the tag, by one that surely differs: 0
    // becomes 1, and every other digit becomes 0.
    const changed = first.slice(0, -1) + (first.endsWith('0') ? '1' : '0');
    expect(() => decrypt(GCM, { data: changed, seed })).toThrow('Error decrypting data');
  });

  it('says nothing but that it failed', () => {
    // With neither seed nor key, createKey throws inside the try block, so only the general
    // message comes out.
    expect(() => encrypt(GCM, { data: text })).toThrow('Error encrypting data');
    expect(() => decrypt(ECB, { data: 'not a block', seed })).toThrow('Error decrypting data');
    // The cast lets through a number that the type forbids. The cipher is looked up before the try
    // block, so this message survives.
    expect(() => encrypt(7 as never, { data: text, seed })).toThrow('Algorithm not supported');
  });
});

describe('RSA', () => {
  const { privateKey, publicKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
  const der = publicKey.export({ type: 'spki', format: 'der' }).toString('base64');
  const jwk = publicKey.export({ format: 'jwk' });
  const toHex = (base64url = '') => Buffer.from(base64url, 'base64url').toString('hex');
  const read = (block: Buffer, padding: number) => privateDecrypt({ key: privateKey, padding }, block);
  // Node's default digest for OAEP is SHA-1, the same as the library's, so none is named here.
  const readOaep = (block: Buffer) => read(block, constants.RSA_PKCS1_OAEP_PADDING).toString('utf8');
  /** The runtime no longer removes this padding itself: 0, 2, random bytes without a 0, 0. */
  const readPkcs1 = (block: Buffer) => {
    const padded = read(block, constants.RSA_NO_PADDING);
    expect([...padded.subarray(0, 2)]).toEqual([0, 2]);
    // The search for the closing 0 starts at index 2, as the block itself begins with a 0.
    return padded.subarray(padded.indexOf(0, 2) + 1).toString('utf8');
  };

  it('joins nonce and password as the back end expects', async () => {
    const withPublicKey = await RsaEncryptUtils.rsaEncryptWithPubKey('pässword', der, 'nonce');
    expect(readPkcs1(Buffer.from(withPublicKey, 'hex'))).toBe('noncepässword');

    const withOaep = await RsaEncryptUtils.rsaEncryptWithPubKey('pässword', der, 'nonce', true, true);
    expect(readOaep(Buffer.from(withOaep, 'base64'))).toBe('nonce|pässword');

    // Three zeros in front make the count of digits odd; the modulus must still be read as the
    // same number.
    const modulus = `000${toHex(jwk.n)}`;
    const withModulus = await RsaEncryptUtils.rsaEncryptWithModAndExp(
      'pässword',
      modulus,
      toHex(jwk.e),
      'nonce',
      true,
    );
    expect(readPkcs1(Buffer.from(withModulus, 'base64'))).toBe('noncepässword');
  });

  it('refuses a malformed key', async () => {
    // AAAA is valid base64 but decodes to three zero bytes, which are no key in DER form. In the
    // next line xyz is not hexadecimal, so BigInt throws, and the async function turns that into a
    // rejection.
    await expect(RsaEncryptUtils.rsaEncryptWithPubKey('x', 'AAAA')).rejects.toThrow();
    await expect(RsaEncryptUtils.rsaEncryptWithModAndExp('x', 'xyz', '10001')).rejects.toThrow();
  });

  it.each([
    [255, 'FF'],
    [4095, '0FFF'],
    [0, '00'],
  ])('writes %i as %s', (value, hex) => expect(RsaEncryptUtils.bigintToHex(value)).toBe(hex));
});

it('digests a text', () => {
  expect(HashUtils.sha256('abc')).toBe('ba7816bf8f01cfea414140de5dae2223b00361a396177a9cb410ff61f20015ad');
});

it('makes random UUIDs', () => {
  // The fixed 4 is the version of a random UUID, and 8, 9, a or b is what the two variant bits
  // allow.
  expect(createUuid()).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  expect(createUuid()).not.toBe(createUuid());
});

// In the first row two characters go at the front and one at the end, leaving a1b2. Then a becomes
// 7, b becomes 9, 1 stays because its replacement is empty, and 2 stays because the table lacks
// it: 7192. Counts beyond the length give an empty text, while an unreadable table gives back the
// value.
it.each([
  ['xxa1b2y', btoa('{"pre":"2","post":1,"a":"7","b":"9","1":""}'), '7192'],
  ['a1', btoa('{"pre":5,"post":5}'), ''],
  ['a1', 'no table', 'a1'],
  ['a1', btoa('null'), 'a1'],
  ['a1', '', 'a1'],
  [undefined, undefined, ''],
])('unmasks %j with the table %j as %j', (value, table, plain) => {
  expect(PasswordTableUtils.decrypt(value, table)).toBe(plain);
});

describe('end-to-end password encryption', () => {
  const pubKey = {
    avkPubExp: '',
    avkPubMod: '',
    avkType: '',
    keyEncMech: '2',
    pwdEncMech: '07',
    srkIdent: 'K1',
    srkPubExp: '010001',
    srkPubMod: 'c0ffee',
    srkSigByAvk: '',
  };

  beforeEach(() => installBrowserVendors());
  afterEach(() => Reflect.deleteProperty(window, 'E2EE'));

  it('gives the component the key and the code points of each password', () => {
    const component = vi
      .spyOn(window.E2EE?.asee ?? ({} as never), 'encOldNewPcode')
      .mockReturnValue([0, 'block']);
    expect(encryptOldNewPwd('a😀', 'b', pubKey)).toBe('block');
    // The arguments after the version, in the component's order: empty avk fields arrive as null,
    // '07' and '2' as numbers, and K1 as its length and codes.
    const key = [100, [0xc0, 0xff, 0xee], [1, 0, 1], null, null, null, null, 7, 2, 2, [75, 49]];
    expect(component).toHaveBeenCalledWith(0x1a, ...key, 2, [97, 128512], 1, [98]);
  });

  it('answers a block, or null and a line without the password', () => {
    expect(encryptSinglePwd('secret', pubKey)).toMatch(/^[\da-f]+$/);
    const error = vi.spyOn(console, 'error').mockReturnValue();
    // The mocked failure carries the password in its second place, to prove that the console gets
    // the code alone.
    vi.spyOn(window.E2EE?.asee ?? ({} as never), 'encSinglePcode').mockReturnValue([1, 'secret']);
    expect(encryptSinglePwd('secret', pubKey)).toBeNull();
    Reflect.deleteProperty(window, 'E2EE');
    expect(encryptSinglePwd('secret', pubKey)).toBeNull();
    expect(error).toHaveBeenCalledWith('encryptPwd error:', expect.anything());
    expect(JSON.stringify(error.mock.calls)).not.toContain('secret');
  });

  it('accepts only a code of 0 with a block', () => {
    vi.spyOn(console, 'error').mockReturnValue();
    expect(() => checkE2eeSuccess([0])).toThrow('E2EE encryption failed: ');
    expect(() => checkE2eeSuccess([0, 'block'])).not.toThrow();
    expect(stringToAsciiCharCodeArray('a😀')).toEqual([97, 128512]);
  });
});
