import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, randomBytes, utf8ToBytes } from '@noble/hashes/utils.js';
import { createBrowserChat } from './browserChat';

/** Key values that stand before the passwords in a call of the encryption component. */
const KEY_VALUES = 12;
const PROFILING_TIME_MS = 300;

/** A block that nothing can turn back into the passwords; [1] when a password's length is wrong. */
function encryptPasswords(...values: unknown[]): unknown {
  const passwords = values.slice(KEY_VALUES);
  const isComplete = passwords.every(
    (value, index) => index % 2 === 1 || (passwords[index + 1] as unknown[] | undefined)?.length === value,
  );
  if (!isComplete || passwords.length === 0) return [1];
  const salt = randomBytes(16);
  return [0, bytesToHex(salt) + bytesToHex(sha256(utf8ToBytes(bytesToHex(salt) + JSON.stringify(values))))];
}

/** Stands in for the vendors' scripts of the page: password encryption, device profiling and the chat. */
export function installBrowserVendors(): void {
  window.Mep = createBrowserChat();
  window.E2EE = {
    asee: {
      getVersionInfo: () => ['E2EE', 'Password encryption 1A'],
      encSinglePcode: encryptPasswords,
      encOldNewPcode: encryptPasswords,
    },
    asee_public: {
      ct_hexbyte: (hex) => hex.match(/../g)?.map((digits) => Number.parseInt(digits, 16)) ?? [],
    },
  };
  window.threatmetrix = {
    profile(_server, organisationId, sessionId) {
      if (organisationId.length !== 8) throw new Error('The organisation id must have 8 characters');
      if (sessionId.includes(':')) throw new Error('The session id must not contain ":"');
      setTimeout(() => window.tmx_profiling_complete?.(sessionId), PROFILING_TIME_MS);
    },
  };
}
