/*
 * Drives the field and its dialog together as a user would, and checks what reaches the caller:
 * the confirmed date, a blur, or nothing. Opening, closing and the return of focus may take effect
 * later, so these steps wait for their result.
 */
import { render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it, vi } from 'vitest';
import { DatePicker } from './DatePicker';

const user = userEvent.setup();
/**
 * Months count from 0, so 2 is March.
 */
const march15 = new Date(2024, 2, 15);
const getField = () => screen.getByRole('button', { name: /^Select date/ });
const expectClosed = () => waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());

it('opens by keyboard, reports the confirmed date and takes the focus back', async () => {
  const onChange = vi.fn();
  const onBlur = vi.fn();
  render(<DatePicker value={march15} onChange={onChange} onBlur={onBlur} />);
  await user.tab();
  await user.keyboard('{Enter}');
  // Day buttons are named by their full date, such as "Wednesday, March 20, 2024".
  await user.click(await screen.findByRole('button', { name: /March 20,/ }));
  await user.click(screen.getByRole('button', { name: 'OK' }));
  expect(onChange).toHaveBeenCalledExactlyOnceWith(new Date(2024, 2, 20));
  // The focus returns from a timer, after the click on OK has been handled.
  await waitFor(() => expect(document.activeElement).toBe(getField()));
  await expectClosed();
  // The field did lose the focus to the dialog, but a blur while the dialog is open is not passed
  // on.
  expect(onBlur).not.toHaveBeenCalled();
});

it('reports a blur of the field when the dialog is left without a date', async () => {
  const onBlur = vi.fn();
  const onChange = vi.fn();
  render(<DatePicker onBlur={onBlur} onChange={onChange} />);
  await user.click(getField());
  await screen.findByRole('dialog');
  await user.keyboard('{Escape}');
  // This is a plain record that the picker builds when the dialog closes, with the field as its
  // target, not the browser's own event.
  expect(onBlur).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ type: 'blur', target: getField(), relatedTarget: null }),
  );
  await expectClosed();
  expect(onChange).not.toHaveBeenCalled();
});

it('clears', async () => {
  const onChange = vi.fn();
  render(<DatePicker value={march15} onChange={onChange} dateInputProps={{ showClearIcon: true }} />);
  await user.click(screen.getByRole('button', { name: 'Clear date' }));
  // Clearing calls `onChange` without an argument, not with null or undefined.
  expect(onChange).toHaveBeenCalledExactlyOnceWith();
});

it('leaves opening to a caller who controls it, and stays shut while disabled', async () => {
  const onInputClick = vi.fn();
  // A given `isOpen` overrides the picker's own state, so the click reaches the caller but opens
  // nothing.
  const props = { dateInputProps: { onInputClick }, datePickerDialogProps: { isOpen: false } };
  const { rerender } = render(<DatePicker {...props} />);
  await user.click(getField());
  expect(onInputClick).toHaveBeenCalledOnce();
  expect(getField().ariaExpanded).toBe('false');

  rerender(<DatePicker {...props} disabled />);
  await user.click(getField());
  // Still the one call from before: the disabled field added none.
  expect(onInputClick).toHaveBeenCalledOnce();
});
