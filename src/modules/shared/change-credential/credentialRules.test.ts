import { expect, it } from 'vitest';
import {
  findFault,
  isSequential,
  newPasswordChecks,
  taiwanCurrentPasswordChecks,
  taiwanNewPasswordChecks,
  taiwanNewUserNameChecks,
} from './credentialRules';

it.each([
  ['abc', 4, false],
  ['xxabcd', 4, true],
  ['4321', 4, true],
  ['abdc', 4, false],
  ['aBcD', 4, false],
  ['789:', 4, true],
  ['abcba', 4, false],
  ['cba', 3, true],
])('finds a run of neighbours: %s, %i', (text, run, expected) => {
  expect(isSequential(text, run)).toBe(expected);
});

it.each([
  ['', 'no-content'],
  ['aaa', 'min-content'],
  ['Ab1!xyz', 'min-content'],
  ['abcd1xz!', 'special-uppercase-lowercase'],
  ['Passw0rds', 'special-uppercase-lowercase'],
  ['Ab1 !xyzq', 'space-forbiddenSpecial'],
  ['Ab1(xyzqq', 'space-forbiddenSpecial'],
  ['Aaaa1!1234', 'sequences-character'],
  ['Kb1!4321', 'continuation-character'],
  ['Kb1!7890', undefined],
  ['Sunny-Day7', undefined],
])('judges a new password: %s', (value, fault) => {
  expect(findFault(newPasswordChecks, value, { min: 8 })).toBe(fault);
});

const userId = 'A12345678b';

it.each([
  ['', 'no-content'],
  ['Ab1!x', 'min-max'],
  ['Ab1!xAb1!xAb1', 'min-max'],
  [userId, 'no-same-as-cust-id'],
  ['Ab1 xyw', 'only-alpha-num-symbol'],
  ['Ａb1xyw', 'only-alpha-num-symbol'],
  ['Abwxyt', 'alpha-num'],
  ['abwx12', 'uppercase-lowercase'],
  ['Ab7890', 'continuation-character'],
  ['Xy0987', 'continuation-character'],
  ['Rootaaa1', 'no-keywords'],
  ['Mbaaa1', 'sequences-character'],
  ['Abc1xyz', undefined],
])('judges a new password in Taiwan: %s', (value, fault) => {
  expect(findFault(taiwanNewPasswordChecks, value, { userId })).toBe(fault);
});

it.each([
  ['mei-lin7', 'only-alpha-num'],
  ['meilin', 'alpha-num'],
  ['meilin123', 'continuation-character'],
  ['meilin777', 'sequences-character'],
  ['myadmin7', 'no-keywords'],
  [userId.toLowerCase(), 'continuation-character'],
  ['meilin7', undefined],
])('judges a new user name: %s', (value, fault) => {
  expect(findFault(taiwanNewUserNameChecks, value, { userId })).toBe(fault);
});

it('leaves the strength of a password in use alone', () => {
  expect(findFault(taiwanCurrentPasswordChecks, 'aaaaaa')).toBeUndefined();
});
