import { renderInLogin } from '@kit/renderInLogin';
import { expect, it } from 'vitest';
import { useDxaFormConfiguration } from './useDxaFormConfiguration';

it('treats a user code like a user name', () => {
  const { app } = renderInLogin(useDxaFormConfiguration).current;
  expect(app.transformUserCodeInput('lin wu-1_23456789012345')).toBe('linwu1_234567890');
  expect(app.getUserCodeInputRules()).toContainEqual(expect.objectContaining({ min: 6 }));
});
