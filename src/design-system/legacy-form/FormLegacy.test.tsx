/*
 * Drives the whole form as a user would, by typing and clicking, and checks the callbacks, the
 * announcements and the log. LoginForm gives the first three tests two fields with rules, while
 * FormWithStatus holds its own instance to show the validation status. Typing is what starts a
 * validation here, so each test types before it expects an outcome.
 */
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it, vi } from 'vitest';
import { BasicInput } from '../text-input/BasicInput';
import { FormLegacy, type FormLegacyProps } from './FormLegacy';

const user = userEvent.setup();

function LoginForm(props: FormLegacyProps) {
  return (
    <FormLegacy {...props}>
      {/* New lists of rules at each drawing, as screens write them. */}
      <FormLegacy.Item name="user" label="User name" rules={[{ required: true }, { min: 3 }]}>
        <BasicInput />
      </FormLegacy.Item>
      <FormLegacy.Item name="code" label="Code" rules={[{ pattern: /^\d*$/ }]}>
        <BasicInput />
      </FormLegacy.Item>
      <button type="submit">Log in</button>
    </FormLegacy>
  );
}

const submit = () => user.click(screen.getByRole('button', { name: 'Log in' }));
/**
 * Undefined when the page has no live region, which the tests take as nothing announced.
 */
const getAnnouncement = () => document.querySelector('[aria-live]')?.textContent;

it('hands the values over and announces success when they have been taken', async () => {
  // onFinish replaces this with the promise's resolve, so the test decides when the hand-over
  // ends.
  let take = () => {};
  const onFinish = vi.fn(() => new Promise<void>((resolve) => (take = resolve)));
  render(<LoginForm initialValues={{ code: '12' }} onFinish={onFinish} />);
  // Nothing has been typed, so no validation has finished and the store's submit returns without a
  // callback.
  await submit();
  expect(onFinish).not.toHaveBeenCalled();

  await user.type(screen.getByLabelText('User name'), 'Ann');
  await submit();
  expect(onFinish).toHaveBeenCalledExactlyOnceWith({ user: 'Ann', code: '12' });
  expect(getAnnouncement()).toBeUndefined();
  await act(async () => take());
  expect(getAnnouncement()).toBe('Form submitted successfully');
});

it('reports the fields that are wrong', async () => {
  const onFinish = vi.fn();
  const onFailed = vi.fn();
  render(<LoginForm onFinish={onFinish} onFailed={onFailed} />);
  // Two characters miss the minimum of 3, and `x` below isn't a digit: two errors, hence the
  // plural.
  await user.type(screen.getByLabelText('User name'), 'An');
  await user.type(screen.getByLabelText('Code'), 'x');
  await submit();
  expect(getAnnouncement()).toBe('Form submission failed with 2 errors');
  expect(onFailed).toHaveBeenCalledExactlyOnceWith({
    user: ['Minimum length is 3 characters'],
    code: ['Invalid Format'],
  });
  expect(onFinish).not.toHaveBeenCalled();
});

it('logs a failing hand-over without announcing success', async () => {
  // Keeps the expected error out of the test output.
  const log = vi.spyOn(console, 'error').mockReturnValue();
  render(<LoginForm onFinish={() => Promise.reject(new Error('offline'))} />);
  await user.type(screen.getByLabelText('User name'), 'Ann');
  await submit();
  expect(log).toHaveBeenCalledExactlyOnceWith(expect.any(String), { message: 'offline' });
  expect(getAnnouncement()).toBeUndefined();
});

function FormWithStatus({ hasCode }: { hasCode: boolean }) {
  const [form] = FormLegacy.useForm({ code: 'x' });
  const { validated, valid } = FormLegacy.useFormStatus(form);
  return (
    <FormLegacy form={form}>
      {hasCode && (
        <FormLegacy.Item name="code" rules={[{ pattern: /^\d*$/ }]}>
          <BasicInput aria-label="Code" />
        </FormLegacy.Item>
      )}
      {validated && (valid ? 'valid' : 'invalid')}
    </FormLegacy>
  );
}

it('frees the form of an item that leaves', async () => {
  const { rerender } = render(<FormWithStatus hasCode />);
  // The initial `x` has not been validated; typing starts that, and a text with letters fails the
  // pattern.
  await user.type(screen.getByLabelText('Code'), 'y');
  expect(await screen.findByText('invalid')).toBeTruthy();
  // The field takes its error along while `validated` stays true, so the text changes without a
  // new validation.
  rerender(<FormWithStatus hasCode={false} />);
  expect(await screen.findByText('valid')).toBeTruthy();
});
