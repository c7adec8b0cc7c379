import { expect, it } from 'vitest';
import { getPasswordRuleResults } from '@/modules/shared/change-credential/passwordRules';
import { findUserNameFault } from './userNameRules';

const RESTRICTED = 'pages.account-modification.usernameRestrictedValidation';
const LENGTH = 'pages.account-modification.usernameLengthValidation';
const CHARACTERS = 'pages.account-modification.usernameAlphanumericValidation';

it.each([
  ['admin', RESTRICTED],
  ['administrator', RESTRICTED],
  ['Administrator', undefined],
  ['', 'pages.validationMessage.requiredField'],
  ['jo-hn90', LENGTH],
  ['a'.repeat(17), LENGTH],
  ['john.dough', CHARACTERS],
  ['john dough', CHARACTERS],
  ['jöhndough', CHARACTERS],
  ['john_d90', undefined],
])('of the new user name "%s" tells one fault at most', (userName, fault) => {
  expect(findUserNameFault(userName)).toBe(fault);
});

it.each([
  ['Better!Pass27', []],
  ['Aa1!'.repeat(5), []],
  ['Aa1!'.repeat(5).concat('b'), ['lengthRule']],
  ['Better!Pas2', ['lengthRule']],
  ['BETTER!PASS27', ['lowercaseRule']],
  ['better!pass27', ['uppercaseRule']],
  ['Better!Passwd', ['numericRule']],
  ['BetterPass2729', ['specialCharRule']],
  ['Better-Pass27', ['specialCharRule']],
  ['Better!Pass_27', ['specialCharRule']],
  ['Better!€Pass27', ['specialCharRule']],
  ['Better! Pass27', ['noWhitespaceRule']],
  ['QwertyUiop123', ['specialCharRule', 'noWhitespaceRule']],
  ['qwertyuiop123!A', []],
  ['Better!Passss27', ['noConsecutiveRule']],
  ['Better!abcdE27', ['noConsecutiveRule']],
  ['Better!abcD27', []],
  ['Better!9876xY', ['noConsecutiveRule']],
  ['Better!789:xY', ['noConsecutiveRule']],
  ['', 'every rule'],
])('the new password "%s" breaks %j', (password, broken) => {
  const results = getPasswordRuleResults(password);
  const failed = results.filter(({ isSatisfied }) => !isSatisfied).map(({ rule }) => rule);
  if (broken === 'every rule') expect(failed).toHaveLength(5);
  else expect(failed).toEqual(broken);
});
