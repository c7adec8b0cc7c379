/*
 * Drives whole forms through typing, tabbing and clicking, and checks what the user sees, what
 * assistive attributes say and what the handlers receive. Most tests share one small screen, whose
 * single item they vary through `setUp`; the others render a form of their own, because they need
 * another schema, a context around it or a form-wide property. Validation runs asynchronously, so
 * messages are awaited before anything is concluded from them.
 */
import { render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { createRef } from 'react';
import { expect, it, vi } from 'vitest';
import { z } from 'zod';
import { DatePicker } from '../date-picker/DatePicker';
import { PINInput, type PINInputHandle } from '../pin-input/PINInput';
import { BasicInput } from '../text-input/BasicInput';
import { Form } from './Form';
import { FormItem, type FormItemProps } from './FormItem';
import { TranslationContext } from './TranslationContext';
import { type FormInstance, useForm } from './useForm';

/**
 * The coercion lets `age` enter as text or number and leave as a number, which is why the input
 * and output types below differ.
 */
const schema = z.object({
  name: z.string().min(3, 'At least 3 letters'),
  age: z.coerce.number<string | number>().min(18, 'Adults only'),
});
type Values = z.input<typeof schema>;
type Valid = z.output<typeof schema>;

interface ScreenProps {
  item?: Partial<FormItemProps>;
  onSubmit?: (values: Valid) => void;
  onError?: (errors: unknown) => void;
  /** Receives the form's record. */
  current: { form?: FormInstance<Values, Valid> };
}

function Screen({ item, onSubmit, onError, current }: ScreenProps) {
  // No item is drawn for `age`, so its default must satisfy the schema or no submission would
  // succeed. `name` has no default.
  const form = useForm({ schema, defaultValues: { age: 30 } });
  // Handed out during rendering, so a test can call the form's methods from outside the component.
  current.form = form;
  return (
    <Form form={form} onSubmit={onSubmit} onError={onError}>
      <FormItem name="name" label="Name" {...item}>
        {item?.children ?? <BasicInput />}
      </FormItem>
      <button type="submit">Send</button>
      <output>{String(form.hasErrors)}</output>
    </Form>
  );
}

function setUp(item?: Partial<FormItemProps>) {
  const onSubmit = vi.fn();
  const onError = vi.fn();
  const current: ScreenProps['current'] = {};
  render(<Screen item={item} onSubmit={onSubmit} onError={onError} current={current} />);
  // Finding the field by its label makes each use of this helper depend on the label being tied to
  // the input, also when a test brings its own children.
  return { onSubmit, onError, current, field: screen.getByLabelText<HTMLInputElement>('Name') };
}

it('submits valid values only, and says what is wrong with others', async () => {
  const { onSubmit, onError, current, field } = setUp({ subLabel: 'As in your passport' });
  // Enter submits the form from within the field; two letters are one short of the minimum.
  await userEvent.type(field, 'Li{Enter}');
  const alert = await screen.findByRole('alert');
  expect(alert.textContent).toBe('At least 3 letters');
  // The order matters: the description's id comes first, then that of the error.
  expect(field.getAttribute('aria-describedby')).toBe(`${field.id}-description ${alert.id}`);
  expect(field.getAttribute('aria-invalid')).toBe('true');
  expect(screen.getByRole('status').textContent).toBe('true');
  expect(onError.mock.calls[0]?.[0].name.message).toBe('At least 3 letters');
  expect(onSubmit).not.toHaveBeenCalled();

  // Completes 'Li' to 'Lin', the shortest name that passes.
  await userEvent.type(field, 'n');
  await userEvent.click(screen.getByRole('button', { name: 'Send' }));
  // `age` arrives from the defaults although the screen has no field for it.
  await waitFor(() => expect(onSubmit.mock.calls[0]?.[0]).toEqual({ name: 'Lin', age: 30 }));
  expect(screen.queryByRole('alert')).toBeNull();

  await waitFor(() => current.form?.resetForm());
  expect(field.value).toBe('');
});

it('validates a field of its own mode once it has been left, then on every change', async () => {
  const { field } = setUp({ mode: 'onTouched' });
  await userEvent.type(field, 'L');
  // Item validation is scheduled with a timer of 0 ms. Waiting 5 ms gives a wrongly scheduled one
  // time to show its message; without the pause the next check would pass too early.
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect(screen.queryByRole('alert')).toBeNull();
  await userEvent.tab();
  expect(await screen.findByRole('alert')).toBeTruthy();
  // The field has been left once, so each letter now schedules a validation: 'Li' still fails,
  // 'Lin' removes the message.
  await userEvent.type(field, 'in');
  await waitFor(() => expect(screen.queryByRole('alert')).toBeNull());
});

it('hands its messages to the input on request', async () => {
  setUp({ delegateError: true });
  await userEvent.click(screen.getByRole('button', { name: 'Send' }));
  const alert = await screen.findByRole('alert');
  // With `delegateError` the item draws no messages itself, so this alert has to come from the
  // input.
  expect(alert.className).toContain('errorContainer');
  // There is no description here, so the error's id stands alone.
  expect(screen.getByLabelText('Name').getAttribute('aria-describedby')).toBe(alert.id);
});

it('binds plain elements, and runs their own handlers too', async () => {
  const onChange = vi.fn();
  const { field, current } = setUp({ children: <input className="mine" onChange={onChange} /> });
  await userEvent.type(field, 'Lin');
  expect(field.className).toBe('mine');
  // One call per typed letter, which shows that the item's handler runs beside the element's own
  // and does not replace it.
  expect(onChange).toHaveBeenCalledTimes(3);
  expect(current.form?.getValues('name')).toBe('Lin');
});

it('lets the screen keep its reference to the input', async () => {
  const ref = createRef<PINInputHandle>();
  const { current } = setUp({ children: <PINInput ref={ref} allowAutoFocus={false} /> });
  // The binding and the screen both want the input's reference; the value shows that the first
  // still works, the handle below that the second was filled.
  await userEvent.type(screen.getByLabelText('PIN digit 1 of 6'), '12');
  expect(current.form?.getValues('name')).toBe('12');
  expect(ref.current?.clear).toBeTypeOf('function');
});

it('gives a date picker without a date today', async () => {
  render(
    <Form>
      <FormItem name="from" ariaLabel="From">
        <DatePicker />
      </FormItem>
    </Form>,
  );
  await userEvent.click(screen.getByRole('button', { name: /^From/ }));
  // Only month and year are compared, as the open calendar shows them in a button.
  const today = new Date().toLocaleDateString('en', { month: 'long', year: 'numeric' });
  expect(await screen.findByRole('button', { name: today })).toBeTruthy();
});

it('translates the messages with the translator of its host', async () => {
  // The message has a dot and no blank; otherwise it would count as finished text and never reach
  // the translator.
  const texts = z.object({ name: z.string().min(3, 'errors.short') });
  render(
    <TranslationContext value={(key) => (key === 'errors.short' ? 'Zu kurz' : key)}>
      <Form schema={texts}>
        <FormItem name="name" label="Name">
          <BasicInput />
        </FormItem>
      </Form>
    </TranslationContext>,
  );
  await userEvent.type(screen.getByLabelText('Name'), 'Li{Enter}');
  expect((await screen.findByRole('alert')).textContent).toBe('Zu kurz');
});

it('needs an input', () => {
  // React reports errors thrown while rendering to the console, which would clutter the test
  // output.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(() =>
    render(
      <Form>
        <FormItem name="name" />
      </Form>,
    ),
  ).toThrow('FormItem requires either children or render prop');
});

it('freezes its fields while disabled, and marks required ones', () => {
  render(
    <Form schema={schema} disabled>
      <FormItem name="name" label="Name" required showRequiredMark>
        <BasicInput />
      </FormItem>
    </Form>,
  );
  const field = screen.getByRole('textbox', { name: 'Name' });
  // The field is disabled through the fieldset around it, which the selector takes into account;
  // the element's own `disabled` property would not show it.
  expect(field.matches(':disabled')).toBe(true);
  expect(field.getAttribute('aria-required')).toBe('true');
  // The star is hidden from assistive technology: the role query above finds plain 'Name', while
  // the text content includes the star.
  expect(screen.getByText('Name').textContent).toBe('Name *');
});
