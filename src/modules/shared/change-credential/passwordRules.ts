import { hasRepeats, isSequential } from './credentialRules';
import { PASSWORD_LIMITS } from './passwordLimits';
import { restrictedTokens } from './restrictedTokens';

const { min, max, specialCharacters } = PASSWORD_LIMITS;

const commonPasswords = new Set(restrictedTokens.language.en.data.passwordRestrict);

function hasPasswordSpecialChar(text: string): boolean {
  return Array.from(text).some((character) => specialCharacters.includes(character));
}

/** Blanks pass here: a rule of its own refuses them. */
function isPasswordCharsetAllowed(text: string): boolean {
  return (
    text !== '' &&
    Array.from(text).every(
      (character) => /[A-Za-z\d ]/.test(character) || specialCharacters.includes(character),
    )
  );
}

/** The rules of a new password in the order in which they are shown; each with the key of its text. */
const rules = [
  ['lowercaseRule', (password: string) => /[a-z]/.test(password)],
  ['uppercaseRule', (password: string) => /[A-Z]/.test(password)],
  ['numericRule', (password: string) => /\d/.test(password)],
  [
    'specialCharRule',
    (password: string) => hasPasswordSpecialChar(password) && isPasswordCharsetAllowed(password),
  ],
  ['lengthRule', ({ length }: string) => length >= min && length <= max],
  [
    'noWhitespaceRule',
    (password: string) => !/\s/.test(password) && !commonPasswords.has(password.toLowerCase()),
  ],
  ['noConsecutiveRule', (password: string) => !hasRepeats(password) && !isSequential(password)],
] as const;

export interface PasswordRuleResult {
  /** Names the rule, and its text below "pages.create-password.validation". */
  rule: (typeof rules)[number][0];
  isSatisfied: boolean;
}

export function getPasswordRuleResults(password: string): PasswordRuleResult[] {
  return rules.map(([rule, isSatisfiedBy]) => ({ rule, isSatisfied: isSatisfiedBy(password) }));
}
