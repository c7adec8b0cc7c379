/*
 * Encrypts one password, or an old and a new one together, through a component that the page
 * provides on window. The version and the server's key record are turned into a fixed row of
 * arguments, the passwords follow as lengths and code points, and the answer is checked before its
 * block is handed on. Failures on this path end as null, so callers must test for it. The
 * component is looked up at each use, so it may be installed after this module loads.
 */
import { describeFailure } from '@/services/logging/describeFailure';

/** The server's key record for end-to-end password encryption. */
export interface E2EEPubKey {
  avkPubExp: string;
  avkPubMod: string;
  avkType: string;
  keyEncMech: string;
  pwdEncMech: string;
  srkIdent: string;
  srkPubExp: string;
  srkPubMod: string;
  srkSigByAvk: string;
}

interface PasswordEntry {
  arr: number[];
  len: number;
}

/** The encryption component that the page is given; [0, block] is its only good answer. */
interface E2EEComponent {
  asee: {
    getVersionInfo(): unknown[];
    encSinglePcode(...values: unknown[]): unknown;
    encOldNewPcode(...values: unknown[]): unknown;
  };
  asee_public: { ct_hexbyte(hex: string): unknown };
}

declare global {
  interface Window {
    E2EE?: E2EEComponent;
  }
}

const KEY_TYPE = 100;

function getComponent(): E2EEComponent {
  if (!window.E2EE) throw new Error('The password encryption component is missing');
  return window.E2EE;
}

/** One code point for each character, also outside the basic plane. */
export function stringToAsciiCharCodeArray(text: string): number[] {
  return Array.from(text, (character) => character.codePointAt(0) ?? 0);
}

function getVersion(): number {
  try {
    // Takes the last word of the second element as a hexadecimal number: a text ending in the word
    // 1a gives 26.
    const words = String(getComponent().asee.getVersionInfo()[1]).trim().split(/\s+/);
    const version = Number.parseInt(words.at(-1) ?? '', 16);
    if (Number.isNaN(version)) throw new Error('The version is not a hexadecimal number');
    return version;
  } catch (error) {
    console.error('Error: getVersion function', describeFailure(error));
    throw new Error('Failed to get E2EE version');
  }
}

/** Turns the server's key record into the values that the component takes. */
function processE2EEPubKey(pubKey: E2EEPubKey) {
  const { asee_public } = getComponent();
  // An empty field becomes null instead of being converted; the srk modulus and exponent have no
  // such way out and are always converted.
  const convertOptional = (hex: string) => (hex ? asee_public.ct_hexbyte(hex) : null);
  const srkIdentArray = stringToAsciiCharCodeArray(pubKey.srkIdent);
  return {
    srkType: KEY_TYPE,
    srkPubMod: asee_public.ct_hexbyte(pubKey.srkPubMod),
    srkPubExp: asee_public.ct_hexbyte(pubKey.srkPubExp),
    avkType: pubKey.avkType ? KEY_TYPE : null,
    avkPubMod: convertOptional(pubKey.avkPubMod),
    avkPubExp: convertOptional(pubKey.avkPubExp),
    srkSigByAvk: convertOptional(pubKey.srkSigByAvk),
    pwdEncMech: Number.parseInt(pubKey.pwdEncMech, 10),
    keyEncMech: Number.parseInt(pubKey.keyEncMech, 10),
    srkIdentLen: srkIdentArray.length,
    srkIdentArray,
  };
}

/** Throws unless the result is [0, block]. The message names the code alone: the rest may hold a password's block. */
export function checkE2eeSuccess(result: unknown): asserts result is [0, string] {
  if (Array.isArray(result) && result.length === 2 && result[0] === 0) return;
  // For an answer that is no array only its type is named, so a bare text never reaches the
  // console or the message.
  const code = Array.isArray(result) ? result[0] : typeof result;
  console.error('checkE2eeSuccess:', code);
  throw new Error(`E2EE encryption failed: ${JSON.stringify(code)}`);
}

/** Answers the encrypted block, or null after a console line when anything fails. */
function encryptPwd({
  pubKey,
  pwdArrays,
  method,
}: {
  pubKey: E2EEPubKey;
  pwdArrays: PasswordEntry[];
  method: 'single' | 'oldNew';
}): string | null {
  try {
    const version = getVersion();
    const key = processE2EEPubKey(pubKey);
    const { asee } = getComponent();
    // The component tells these values apart by position alone, so their order must stay as it is.
    const keyValues = [
      version,
      key.srkType,
      key.srkPubMod,
      key.srkPubExp,
      key.avkType,
      key.avkPubMod,
      key.avkPubExp,
      key.srkSigByAvk,
      key.pwdEncMech,
      key.keyEncMech,
      key.srkIdentLen,
      key.srkIdentArray,
    ];
    // flatMap removes one level only, so the code arrays stay whole: an old password of a and a
    // new one of b give 1, [97], 1, [98]. The old one must come first.
    const passwords = pwdArrays.slice(0, method === 'single' ? 1 : 2).flatMap(({ len, arr }) => [len, arr]);
    const result =
      method === 'single'
        ? asee.encSinglePcode(...keyValues, ...passwords)
        : asee.encOldNewPcode(...keyValues, ...passwords);
    checkE2eeSuccess(result);
    return result[1];
  } catch (error) {
    console.error('encryptPwd error:', describeFailure(error));
    return null;
  }
}

function toEntry(password: string): PasswordEntry {
  const arr = stringToAsciiCharCodeArray(password);
  // The length counts code points, not the units of the string's own length: a letter and an emoji
  // give 2, not 3.
  return { arr, len: arr.length };
}

export function encryptSinglePwd(password: string, pubKey: E2EEPubKey): string | null {
  return encryptPwd({ pubKey, pwdArrays: [toEntry(password)], method: 'single' });
}

export function encryptOldNewPwd(
  oldPassword: string,
  newPassword: string,
  pubKey: E2EEPubKey,
): string | null {
  return encryptPwd({ pubKey, pwdArrays: [toEntry(oldPassword), toEntry(newPassword)], method: 'oldNew' });
}
