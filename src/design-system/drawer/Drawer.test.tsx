/*
 * Renders the real drawer in a DOM and checks what a user can reach by role and name: the
 * selection across closing and reopening, and the footer height handed to the style sheet.
 */
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it, vi } from 'vitest';
import { Drawer } from './Drawer';

it('starts from the initial choice at every opening and confirms the current one', async () => {
  const confirm = vi.fn();
  const choose = vi.fn();
  const drawer = (show: boolean) => (
    <Drawer
      show={show}
      items={['Hong Kong', <b key="sg">Singapore</b>, <hr key="line" />]}
      initialSelectedIndex={1}
      showSelectedEffect
      confirmBtnLabel="Done"
      onItemClick={choose}
      onConfirm={confirm}
    />
  );
  const { rerender } = render(drawer(true));
  // Entry 1 starts pressed, so entries 0 and 2 remain. The confirm button has no pressed state and
  // does not match. The `hr` holds no text, so its name falls back to its place, index 2 plus 1.
  const names = screen.getAllByRole('button', { pressed: false }).map((item) => item.ariaLabel);
  expect(names).toEqual(['Select Hong Kong', 'Select option 3']);

  await userEvent.click(screen.getByRole('button', { name: 'Select Hong Kong' }));
  await userEvent.click(screen.getByRole('button', { name: 'Done' }));
  expect(choose).toHaveBeenCalledExactlyOnceWith(0);
  expect(confirm).toHaveBeenCalledExactlyOnceWith(0);

  rerender(drawer(false));
  // Real time passes inside `act`, so updates made by timers after the closing are applied before
  // the next opening.
  await act(() => new Promise((resolve) => setTimeout(resolve, 250)));
  rerender(drawer(true));
  expect(screen.getByRole('button', { pressed: true }).ariaLabel).toBe('Select Singapore');
});

it.each([
  [17, '17px'],
  ['17', '17px'],
  ['3rem', '3rem'],
])('reserves %s for a custom footer as %s', (customFooterHeight, length) => {
  render(<Drawer show customFooterHeight={customFooterHeight} />);
  const backdrop = screen.getByTestId('drawer-wrapper').parentElement;
  expect(backdrop?.style.getPropertyValue('--custom-footer-height')).toBe(length);
});
