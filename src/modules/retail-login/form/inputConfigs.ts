import type { Market } from '@/services/environment/environment';

export interface InputConfig {
  min: number;
  max?: number;
  /** What the whole value must match. */
  pattern: RegExp;
  /** What is removed from an entry. */
  replace: RegExp;
  /** Answers a message, or the empty text. */
  validator?: (value: string) => string;
}

const only = (characters: string) => ({
  pattern: new RegExp(`^[${characters}]*$`),
  replace: new RegExp(`[^${characters}]`, 'g'),
});

const allBut = (characters: string) => ({
  pattern: new RegExp(`^[^${characters}]*$`),
  replace: new RegExp(`[${characters}]`, 'g'),
});

const LETTERS_AND_DIGITS = only('a-zA-Z0-9');
const PRINTABLE_ASCII = only(' -~');

type ByMarket = Partial<Record<Market, InputConfig>> & { other: InputConfig };

export const USER_CODE_INPUT: InputConfig = { min: 6, max: 12, ...LETTERS_AND_DIGITS };

export const USERNAME_INPUTS: ByMarket = {
  ae: { min: 8, max: 16, ...LETTERS_AND_DIGITS },
  cn: { min: 1, ...allBut('\\s') },
  in: { min: 8, max: 16, ...LETTERS_AND_DIGITS },
  tw: { min: 8, max: 11, ...LETTERS_AND_DIGITS },
  other: { min: 6, max: 16, ...LETTERS_AND_DIGITS },
};

export const PASSWORD_INPUTS: ByMarket = {
  cn: { min: 1, ...only('a-zA-Z0-9*') },
  in: { min: 8, max: 20, ...PRINTABLE_ASCII },
  // No full-width forms: they look like the characters that the client meant, and are others.
  tw: { min: 6, max: 12, ...allBut('\\s\\uff01-\\uff60\\uffe0-\\uffe6') },
  fk: { min: 8, max: 20, ...PRINTABLE_ASCII },
  other: { min: 1, ...LETTERS_AND_DIGITS },
};

/** A user name is no word: the keyboard must not improve it. */
export const USERNAME_ATTRIBUTES = {
  autoComplete: 'off',
  autoCapitalize: 'none',
  autoCorrect: 'off',
  spellCheck: false,
};
