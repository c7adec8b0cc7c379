import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { forgotPasswordFormSchema, signupFormSchema } from './identitySchemas';

const messages = {
  requiredField: 'required',
  cifNumberInvalid: 'digits only',
  documentIdMinLength: 'document too short',
  dateFormat: 'no date',
  dateOfBirthFuture: 'not born yet',
  dateOfBirthOutOfRange: 'too old',
  usernameLengthError: 'name length',
};
const signup = signupFormSchema(messages);
const forgotPassword = forgotPasswordFormSchema(messages);

const PERSON = {
  investment: 'SN',
  cif: '123456',
  documentId: 'S1234',
  lastName: 'Li',
  dateOfBirth: '05-Jan-1990',
  countryOfBirth: 'Singapore',
};
const CLIENT = { username: 'client', cif: '123456', investment: 'HK' };

/** The message that the form shows: the first. */
const findFault = (schema: typeof signup | typeof forgotPassword, values: object) =>
  schema.safeParse(values).error?.issues[0]?.message;

beforeEach(() => vi.useFakeTimers({ now: new Date(2024, 1, 29, 15) }));
afterEach(() => vi.useRealTimers());

describe('who signs up', () => {
  it.each([
    [{}, undefined],
    [{ investment: '' }, 'required'],
    [{ cif: '' }, 'required'],
    [{ cif: '12a' }, 'digits only'],
    [{ cif: '1'.repeat(15) }, undefined],
    [{ cif: '1'.repeat(16) }, 'CIF must not exceed 15 characters'],
    [{ documentId: 'S123' }, 'document too short'],
    [{ lastName: 'L' }, 'Last Name must be at least 2 characters'],
    [{ dateOfBirth: '' }, 'no date'],
    [{ dateOfBirth: undefined }, 'no date'],
    [{ dateOfBirth: '29-Feb-2024' }, undefined],
    [{ dateOfBirth: '01-Mar-2024' }, 'not born yet'],
    [{ dateOfBirth: '01-Jan-1900' }, undefined],
    [{ dateOfBirth: '31-Dec-1899' }, 'too old'],
    [{ countryOfBirth: '' }, 'required'],
  ])('with %o is told: %s', (values, fault) => {
    expect(findFault(signup, { ...PERSON, ...values })).toBe(fault);
  });
});

describe('who has forgotten his password', () => {
  it.each([
    [{}, undefined],
    [{ username: '' }, 'required'],
    [{ username: 'abcde' }, 'name length'],
    [{ username: 'a'.repeat(17) }, 'name length'],
    [{ cif: 'x' }, 'digits only'],
    [{ investment: '' }, 'required'],
  ])('with %o is told: %s', (values, fault) => {
    expect(findFault(forgotPassword, { ...CLIENT, ...values })).toBe(fault);
  });
});
