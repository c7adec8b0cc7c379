import { renderHookInRetailLogin } from '@kit/renderInRetailLogin';
import { expect, it } from 'vitest';
import type { Market } from '@/services/environment/environment';
import { formValidation } from './formValidation';
import { useFormConfiguration } from './useFormConfiguration';

const { validateFormItem } = formValidation();
const configure = (market: Market) =>
  renderHookInRetailLogin(() => useFormConfiguration(market), { market }).result.current;

it.each([
  ['A123456789', ''],
  ['a123456789X', ''],
  ['AB123456', ''],
  ['12345678', ''],
  ['12345678ABC', ''],
  ['19800101AB', ''],
  ['A123456788', 'Check error, please enter again!'],
  ['AB1234567', 'Check error, please enter again!'],
  ['A12', "Length doesn't match!"],
  ['', 'Please Enter National ID'],
])('says of the Taiwanese user name "%s": "%s"', (value, message) => {
  expect(validateFormItem(value, configure('tw').getUsernameInputRules())).toBe(message);
});

it.each<[Market, string, string]>([
  ['ae', '', 'This field is required'],
  ['ae', 'pass word', 'Invalid Format'],
  ['in', 'a'.repeat(25), 'Maximum length is 20 characters'],
  ['fk', 'short', 'Minimum length is 8 characters'],
  ['fk', 'long enough!', ''],
  ['cn', 'a*1', ''],
  ['tw', 'ａｂｃdef', 'Check error, please enter again!'],
])('says in %s of the password "%s": "%s"', (market, value, message) => {
  expect(validateFormItem(value, configure(market).getPasswordInputRules())).toBe(message);
});

it('knows an exact length and numbers', () => {
  expect(validateFormItem('123', [{ len: 4 }])).toBe('Please enter exactly 4 characters');
  expect(validateFormItem('12a', [{ type: 'number' }])).toBe('Please enter exactly a valid number');
});

it.each<[Market, string]>([
  ['ae', 'annlee1234567890'],
  ['cn', 'ann-lee12345678901'],
])('keeps in %s of a pasted user name "%s"', (market, kept) => {
  expect(configure(market).transformUsernameInput('ann -lee12345678901')).toBe(kept);
});
