import { renderInLogin } from '@kit/renderInLogin';
import { expect, it } from 'vitest';
import { PASSWORD_LIMITS } from '@/modules/shared/change-credential/passwordLimits';
import { getPasswordRuleResults } from '@/modules/shared/change-credential/passwordRules';
import { createBiometricRegistrationSchema } from '../biometrics/biometricRegistrationSchema';
import { useDxaFormConfiguration } from './useDxaFormConfiguration';

it('treats a user code like a user name', () => {
  const { app } = renderInLogin(useDxaFormConfiguration).current;
  expect(app.transformUserCodeInput('lin wu-1_23456789012345')).toBe('linwu1_234567890');
  expect(app.getUserCodeInputRules()).toContainEqual(expect.objectContaining({ min: 6 }));
});

it('takes the longest password that may be set, with every special character', () => {
  const { app } = renderInLogin(useDxaFormConfiguration).current;
  const schema = createBiometricRegistrationSchema('', '', false);
  const { max, specialCharacters } = PASSWORD_LIMITS;
  for (let place = 0; place < specialCharacters.length; place += 5) {
    const password = `Ab1${specialCharacters.slice(place, place + 5)}`.padEnd(max, 'xy');
    expect(getPasswordRuleResults(password).filter(({ isSatisfied }) => !isSatisfied)).toEqual([]);
    expect(app.transformPasswordInput(password)).toBe(password);
    expect(app.validatePasswordByValidator(password)).toBe(true);
    expect(schema.safeParse({ username: 'client_1', password }).success).toBe(true);
  }
});
