/*
 * Tests the store without React, above all what happens when a value, a field or a reset comes in
 * during or after a validation. Some tests step in while a run still waits for its rules. They
 * then compare the status once the run has settled.
 */
import { expect, it, vi } from 'vitest';
import { FormLegacyStore } from './FormLegacyStore';

const required = [{ required: true }];

it('validates again what changes while it validates', async () => {
  const form = new FormLegacyStore().getForm();
  // Each validator call puts its own resolve here, so `answer` ends the newest one.
  let answer = () => {};
  const validator = vi.fn(() => new Promise<void>((resolve) => (answer = resolve)));
  form.registerField('user', required);
  form.registerField('code', [{ validator }]);

  const first = form.setFieldValue('user', 'Ann');
  await vi.waitFor(() => expect(validator).toHaveBeenCalledOnce());
  // By now `user` has passed as 'Ann'; emptying it raises the revision, so a second pass must
  // follow and find the error.
  const second = form.setFieldValue('user', '');
  answer();
  await vi.waitFor(() => expect(validator).toHaveBeenCalledTimes(2));
  expect(form.getStatus()).toMatchObject({ validated: false, validating: true });
  answer();
  await Promise.all([first, second]);

  expect(form.getStatus()).toMatchObject({ valid: false, validated: true, validating: false });
  expect(form.getFieldError('user')).toEqual(['This field is required']);
});

it('forgets the error of a field that was mended or that left, but keeps its value', async () => {
  const form = new FormLegacyStore({ code: '' }).getForm();
  form.registerField('user', required);
  const removeCode = form.registerField('code', required);
  // An unset value and an empty string both miss the required rule.
  await form.validateFields();
  expect(Object.keys(form.getStatus().errors)).toEqual(['user', 'code']);

  await form.setFieldValue('user', 'Ann');
  expect(form.getStatus()).toMatchObject({ valid: false, errors: { code: ['This field is required'] } });
  removeCode();
  expect(form.getStatus()).toMatchObject({ valid: true, errors: {} });
  expect(form.getFieldsValue()).toEqual({ user: 'Ann', code: '' });
});

it('checks a field that joins a validated form', async () => {
  // Without fields nothing can fail, so the form counts as valid until `user` joins with no value.
  const form = new FormLegacyStore().getForm();
  await form.validateFields();
  form.registerField('user', required);
  await vi.waitFor(() => expect(form.getStatus()).toMatchObject({ validated: true, valid: false }));
});

it('keeps the rules when it is emptied, and drops the validation that was running', async () => {
  const form = new FormLegacyStore({ user: 'Ann' }).getForm();
  form.registerField('user', required);
  const running = form.validateFields();
  // The run is still waiting; its promise must settle all the same, but without writing a result.
  form.resetFields();
  await running;
  expect(form.getStatus()).toMatchObject({ valid: true, validated: false, validating: false, touched: {} });
  expect(form.getFieldsValue()).toEqual({});
  await form.validateFields();
  expect(form.getStatus().valid).toBe(false);
});
