/*
 * Runs a table of values and rule lists through findRuleErrors and compares the whole list of
 * messages, so order and count matter too.
 */
import { expect, it } from 'vitest';
import { type FormLegacyRule, findRuleErrors } from './formLegacyRules';

const required = { required: true, message: 'Enter a code' };
/**
 * A global pattern remembers where its last match ended when used with test(). The row that lists
 * this rule twice would then fail on its second check.
 */
const digits = { pattern: /^\d*$/g };
/**
 * The error's own message wins over the rule's, so this text must not turn up in a result.
 */
const taken = { validator: () => Promise.reject(new Error('Taken')), message: 'Unused' };

it.each<[value: unknown, rules: FormLegacyRule[], errors: string[]]>([
  ['', [required, digits], ['Enter a code']],
  [undefined, [{ required: true }], ['This field is required']],
  [[], [{ required: true }], ['This field is required']],
  [{}, [{ required: true }], ['This field is required']],
  [false, [{ required: true }], ['This field is required']],
  [0, [{ required: true }], []],
  [new Date(), [{ required: true }], []],
  ['12a', [required, digits], ['Invalid Format']],
  ['12', [digits, digits], []],
  ['abcdef', [{ min: 3, max: 5 }], ['Maximum length is 5 characters']],
  ['ab', [{ min: 3, max: 5 }], ['Minimum length is 3 characters']],
  ['ab', [{ len: 3 }], ['Please enter exactly 3 characters']],
  ['12', [{ type: 'number' }], ['Please enter exactly a valid number']],
  ['abcd', [taken, { max: 2 }, required], ['Taken', 'Maximum length is 2 characters']],
  ['abcd', [{ validator: () => Promise.reject('no'), message: 'Refused' }], ['Refused']],
  [
    'abcd',
    [
      {
        validator: () => {
          // Throws before there is a promise, and without an error to take a message from, so only
          // the fixed fallback is left.
          throw undefined;
        },
      },
    ],
    ['Validation Failed'],
  ],
])('finds in %j by %o the errors %j', async (value, rules, errors) => {
  expect(await findRuleErrors(value, rules)).toEqual(errors);
});
