/*
 * Tests Select through the keyboard, the mouse and its ref, with the drawer really opening. The
 * tests separate two moments that a form depends on: when onChange reports a choice, and when
 * onBlur says that choosing is over. They also pin that unconfirmed ticks are forgotten, and when
 * the field stays closed.
 */
import { act, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { createRef } from 'react';
import { expect, it, vi } from 'vitest';
import { Select, type SelectHandle } from './Select';
import type { SelectOption } from './selectOptions';

const options: SelectOption[] = [
  { id: 'sg', label: 'Singapore' },
  { id: 'hk', label: 'Hong Kong' },
  { id: 'ae', label: 'Dubai', disabled: true },
];
const field = () => screen.getByRole('combobox');
/**
 * Waits for the drawer to go, so it may leave the page some time after the click.
 */
const isClosed = () => waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());

it('opens by keyboard, reports one choice and the end of it, and closes', async () => {
  const user = userEvent.setup();
  const onChange = vi.fn();
  const onBlur = vi.fn();
  render(<Select options={options} onChange={onChange} onBlur={onBlur} />);

  await user.tab();
  await user.keyboard('{Enter}');
  // The field names its list while it is open, and the named element must exist.
  expect(document.getElementById(field().getAttribute('aria-controls') ?? '')).not.toBeNull();
  expect(onBlur).not.toHaveBeenCalled();
  // Dubai is disabled, so this click must report nothing; the single call checked below proves it.
  await user.click(screen.getByRole('option', { name: 'Dubai' }));
  await user.click(screen.getByRole('option', { name: 'Hong Kong' }));
  expect(onChange).toHaveBeenCalledExactlyOnceWith('hk', [options[1]]);
  // This event is built by Select itself when the choice is made, with the field as its target.
  expect(onBlur.mock.lastCall?.[0].target).toBe(field());
  await isClosed();
  expect(field().textContent).toBe('Hong Kong');

  await user.click(field());
  await user.click(screen.getByRole('option', { name: 'Hong Kong' }));
  // Picking the current choice again is no change, but it still ends the choosing, hence the
  // second blur.
  expect(onChange).toHaveBeenCalledOnce();
  expect(onBlur).toHaveBeenCalledTimes(2);
});

it('reports several choices when they are confirmed, in the order of the options', async () => {
  const user = userEvent.setup();
  const onChange = vi.fn();
  const onOptionCheckChange = vi.fn();
  render(
    <Select
      mode="multiple"
      options={options}
      onChange={onChange}
      onOptionCheckChange={onOptionCheckChange}
    />,
  );
  await user.click(field());
  await user.click(screen.getByRole('checkbox', { name: 'Hong Kong' }));
  await user.click(screen.getByRole('checkbox', { name: 'Singapore' }));
  // The ids keep the order of the ticks, while the options come in the order of the list.
  expect(onOptionCheckChange).toHaveBeenLastCalledWith({
    option: options[0],
    checked: true,
    checkedValues: ['hk', 'sg'],
    checkedOptions: [options[0], options[1]],
  });
  // Ticks go to onOptionCheckChange at once; onChange waits for the confirm button.
  expect(onChange).not.toHaveBeenCalled();
  await user.click(screen.getByRole('button', { name: 'Done' }));
  expect(onChange).toHaveBeenCalledExactlyOnceWith(['hk', 'sg'], [options[0], options[1]]);
  await isClosed();

  // The chips follow the order of the options, so the first one belongs to Singapore although it
  // was ticked last.
  await user.click(screen.getAllByRole('button', { name: 'Remove' })[0] as HTMLElement);
  // Removing a chip is reported at once, without a confirmation.
  expect(onChange).toHaveBeenLastCalledWith(['hk'], [options[1]]);
  // The chip lies inside the field, whose click opens the drawer, so its removal must not count as
  // one.
  expect(screen.queryByRole('dialog')).toBeNull();
});

it('starts from the value of its owner each time it opens, also by reference', async () => {
  const user = userEvent.setup();
  const ref = createRef<SelectHandle>();
  render(<Select ref={ref} mode="multiple" options={options} value={['sg']} />);
  const box = () => screen.getByRole<HTMLInputElement>('checkbox', { name: 'Singapore' });

  act(() => ref.current?.open());
  expect(box().checked).toBe(true);
  // Takes the tick away without confirming; after Escape and a new start the owner's "sg" must be
  // ticked again.
  await user.click(box());
  await user.keyboard('{Escape}');
  await isClosed();
  expect(ref.current?.isOpen()).toBe(false);
  act(() => ref.current?.open());
  expect(box().checked).toBe(true);
});

it.each([
  ['without options', {}],
  ['while disabled', { options, disabled: true }],
])('stays closed %s', async (_, props) => {
  render(<Select {...props} />);
  await userEvent.click(field());
  expect(screen.queryByRole('dialog')).toBeNull();
});

it('is described by its errors', () => {
  render(<Select options={options} value="" status="error" errMessage="Choose one" />);
  // An empty value fits no option, so the placeholder shows.
  expect(field().textContent).toBe('Select');
  expect(document.getElementById(field().getAttribute('aria-describedby') ?? '')?.textContent).toBe(
    'Choose one',
  );
});
