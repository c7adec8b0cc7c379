import { bytesToUtf8 } from '@noble/ciphers/utils.js';
import { base64ToBytes } from './bytes';

/** Characters to drop at both ends, and a replacement for each masked character. */
interface SubstitutionTable {
  pre: number;
  post: number;
  replacements: ReadonlyMap<string, string>;
}

function readTable(table: string): SubstitutionTable {
  const { pre, post, ...replacements } = JSON.parse(bytesToUtf8(base64ToBytes(table))) as Record<
    string,
    unknown
  >;
  return {
    pre: readCount(pre),
    post: readCount(post),
    replacements: new Map(
      Object.entries(replacements).map(([masked, plain]) => [masked, String(plain ?? '')]),
    ),
  };
}

function readCount(value: unknown = 0): number {
  const count = Number(value);
  if (!Number.isInteger(count) || count < 0) throw new Error('The table has no valid count');
  return count;
}

export const PasswordTableUtils = {
  /** Unmasks an account number with the table sent along; without a readable table the value stays as it is. */
  decrypt(value = '', table = ''): string {
    if (!value || !table) return value;
    try {
      const { pre, post, replacements } = readTable(table);
      const masked = value.slice(pre, Math.max(pre, value.length - post));
      return Array.from(masked, (character) => replacements.get(character) || character).join('');
    } catch {
      return value;
    }
  },
};
