/*
 * Checks in one table that a field's name and value lead to the expected type, and that this type
 * leads to the expected empty value.
 */
import { expect, it } from 'vitest';
import { getDefaultValue, inferFieldType } from './fieldType';

// A value's type beats the name: "email" holding true is a checkbox.
it.each([
  ['newPass', undefined, 'pass', ''],
  ['userEmailDate', undefined, 'email', ''],
  ['message', undefined, 'number', undefined],
  ['dob', null, 'date', undefined],
  ['agreeToTerms', undefined, 'checkbox', false],
  ['email', true, 'checkbox', true],
  ['remark', 5, 'number', 5],
  ['remark', undefined, 'text', ''],
] as const)('takes %s with %o for a %s field', (name, value, type, shown) => {
  expect(inferFieldType(name, value)).toBe(type);
  expect(getDefaultValue(value, type)).toBe(shown);
});
