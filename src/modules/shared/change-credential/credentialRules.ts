/** What is wrong with a value: the key of the text that says so. */
export type CredentialFault =
  | 'no-content'
  | 'min-content'
  | 'min-max'
  | 'only-alpha-num'
  | 'only-alpha-num-symbol'
  | 'alpha-num'
  | 'uppercase-lowercase'
  | 'special-uppercase-lowercase'
  | 'space-forbiddenSpecial'
  | 'continuation-character'
  | 'sequences-character'
  | 'no-keywords'
  | 'no-same-as-cust-id';

interface Limits {
  /** The least length, where the market sets it. */
  min?: number;
  userId?: string;
}

type Check = readonly [fault: CredentialFault, fails: (value: string, limits: Limits) => boolean];

/** The first fault of the list that the value has. */
export function findFault(
  checks: readonly Check[],
  value: string,
  limits: Limits = {},
): CredentialFault | undefined {
  return checks.find(([, fails]) => fails(value, limits))?.[0];
}

/** Whether `run` neighbouring characters rise or fall by one each, as in "abcd" or "4321". */
export function isSequential(text: string, run = 4): boolean {
  const codes = Array.from(text, (character) => character.codePointAt(0) ?? 0);
  const hasRun = (step: number) => {
    let length = 1;
    return codes.some((code, index) => {
      length = index > 0 && code - (codes[index - 1] ?? 0) === step ? length + 1 : 1;
      return length >= run;
    });
  };
  return hasRun(1) || hasRun(-1);
}

/** Whether a character stands three times in a row. */
export function hasRepeats(text: string): boolean {
  return /(.)\1\1/su.test(text);
}

const lacks = (pattern: RegExp) => (value: string) => !pattern.test(value);
const isEmpty = (value: string) => value === '';

const noContent: Check = ['no-content', isEmpty];
const minContent: Check = ['min-content', (value, { min = 0 }) => value.length < min];

export const currentPasswordChecks: readonly Check[] = [noContent, minContent];

export const newPasswordChecks: readonly Check[] = [
  noContent,
  minContent,
  [
    'special-uppercase-lowercase',
    (value) => [/\d/, /[a-z]/, /[A-Z]/, /[^A-Za-z\d]/].some((kind) => !kind.test(value)),
  ],
  ['space-forbiddenSpecial', (value) => /[\s*=(?)<>]/.test(value)],
  ['sequences-character', hasRepeats],
  ['continuation-character', (value) => isSequential(value)],
];

const KEYWORDS = ['ADMIN', 'ADMINISTRATOR', 'PASSWORD', 'KESTROVA', 'ROOT'];

const minMax: Check = ['min-max', (value) => value.length < 6 || value.length > 12];
const isPrintable: Check = ['only-alpha-num-symbol', lacks(/^[!-~]+$/)];
const isAlphanumeric: Check = ['only-alpha-num', lacks(/^[A-Za-z\d]+$/)];
const hasBoth: Check = ['alpha-num', (value) => !/[A-Za-z]/.test(value) || !/\d/.test(value)];
const noKeywords: Check = [
  'no-keywords',
  (value) => KEYWORDS.some((keyword) => value.toUpperCase().includes(keyword)),
];
const noRepeats: Check = ['sequences-character', hasRepeats];
const isNotUserId: Check = ['no-same-as-cust-id', (value, { userId }) => value === userId];

export const taiwanConfirmationChecks: readonly Check[] = [noContent];
export const taiwanCurrentPasswordChecks: readonly Check[] = [noContent, minMax, isPrintable];
export const taiwanCurrentUserNameChecks: readonly Check[] = [noContent, minMax, isAlphanumeric];

export const taiwanNewPasswordChecks: readonly Check[] = [
  noContent,
  minMax,
  isNotUserId,
  isPrintable,
  hasBoth,
  ['uppercase-lowercase', (value) => !/[a-z]/.test(value) || !/[A-Z]/.test(value)],
  // On a keyboard the zero follows the nine.
  ['continuation-character', (value) => /7890|0987/.test(value) || isSequential(value)],
  noKeywords,
  noRepeats,
];

export const taiwanNewUserNameChecks: readonly Check[] = [
  noContent,
  minMax,
  isAlphanumeric,
  hasBoth,
  ['continuation-character', (value) => isSequential(value, 3)],
  noRepeats,
  noKeywords,
  isNotUserId,
];
