/*
 * Renders the field and checks its text, its accessible name and when its callbacks run. Elements
 * are found by role and name, so a change of the labelling breaks these tests too.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it, vi } from 'vitest';
import { DateInput } from './DateInput';

/**
 * Matches only the start, since the shown date parts follow in the name.
 */
const getField = () => screen.getByRole('button', { name: /^Open date picker/ });

it.each([
  { props: { value: '2024-03-05' }, parts: ['05', 'Mar', '2024'] },
  { props: { value: '2024-03-05', mode: 'PICKER' }, parts: ['Mar', '2024'] },
  { props: {}, parts: ['DD', 'MM', 'YYYY'] },
  { props: { value: '' }, parts: ['DD', 'MM', 'YYYY'] },
  { props: { value: null, mode: 'PICKER' }, parts: ['MM', 'YYYY'] },
])('shows $parts', ({ props, parts }) => {
  render(<DateInput {...props} />);
  expect(Array.from(getField().querySelectorAll('p'), (part) => part.textContent)).toEqual(parts);
  // `aria-labelledby` joins the field's own label and its parts, here into one name such as "Open
  // date picker 05 Mar 2024".
  expect(screen.getByRole('button', { name: `Open date picker ${parts.join(' ')}` })).toBeTruthy();
});

it('opens by a press, Enter and the space bar, once each', async () => {
  const onInputClick = vi.fn();
  render(<DateInput onInputClick={onInputClick} />);
  await userEvent.click(getField());
  // The blank between the braces is the space bar. With the click that makes three calls, as
  // Backspace opens only with `enableKeyboardNavigation`.
  await userEvent.keyboard('{Enter} {Backspace}');
  expect(onInputClick).toHaveBeenCalledTimes(3);
});

it('clears without opening', async () => {
  const onInputClick = vi.fn();
  const onClear = vi.fn();
  render(<DateInput value="2024-03-05" showClearIcon onClear={onClear} onInputClick={onInputClick} />);
  await userEvent.click(screen.getByRole('button', { name: 'Clear date' }));
  expect(onClear).toHaveBeenCalledOnce();
  expect(onInputClick).not.toHaveBeenCalled();
});

it('neither opens nor clears while disabled', async () => {
  // One spy serves both callbacks, so a single check covers opening and clearing.
  const act = vi.fn();
  render(<DateInput value="2024-03-05" disabled showClearIcon onClear={act} onInputClick={act} />);
  await userEvent.click(getField());
  // The clear button is natively disabled, whereas the field is a `div` that ignores presses
  // because it gets no handlers.
  await userEvent.click(screen.getByRole('button', { name: 'Clear date' }));
  expect(getField().tabIndex).toBe(-1);
  expect(act).not.toHaveBeenCalled();
});
