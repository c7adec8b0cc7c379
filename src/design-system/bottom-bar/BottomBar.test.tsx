/*
 * Renders the bar with bare titles and reads the active tab back from `aria-current`. The cases
 * cover clamping, clicks with and without own movement, and the arrow keys.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it, vi } from 'vitest';
import { BottomBar } from './BottomBar';

const TABS = ['Home', 'Pay', 'Invest', 'Services'].map((title) => ({ title }));
/**
 * `getByRole` throws on none or several, so each reading also proves that exactly one tab is
 * current.
 */
const active = () => screen.getByRole('button', { current: 'page' }).textContent;

it('keeps the active tab inside the list', () => {
  const { rerender } = render(<BottomBar barItems={TABS} defaultActiveIndex={7} />);
  expect(active()).toBe('Services');
  // The index stays 7 while the list shrinks to two: min(7, 1) gives 1, "Pay".
  rerender(<BottomBar barItems={TABS.slice(0, 2)} defaultActiveIndex={7} />);
  expect(active()).toBe('Pay');
  rerender(<BottomBar barItems={TABS} defaultActiveIndex={-1} />);
  expect(active()).toBe('Home');
  rerender(<BottomBar />);
  expect(screen.queryAllByRole('button')).toEqual([]);
});

it('reports a chosen tab and moves to it unless the caller does', async () => {
  const choose = vi.fn();
  const { rerender } = render(<BottomBar barItems={TABS} onMenuClick={choose} disableClickActiveIndex />);
  await userEvent.click(screen.getByRole('button', { name: 'Navigate to Invest' }));
  expect(choose).toHaveBeenCalledExactlyOnceWith(TABS[2], 2);
  expect(active()).toBe('Home');

  // Keyboard navigation is off here, so Space presses the focused button natively and arrives as a
  // click.
  rerender(<BottomBar barItems={TABS} onMenuClick={choose} />);
  screen.getByRole('button', { name: 'Navigate to Pay' }).focus();
  await userEvent.keyboard(' ');
  expect(choose).toHaveBeenCalledTimes(2);
  expect(active()).toBe('Pay');
});

it('moves round with the arrow keys when they are on, and chooses with Enter', async () => {
  const choose = vi.fn();
  render(<BottomBar barItems={TABS} defaultActiveIndex={3} enableKeyboardNavigation onMenuClick={choose} />);
  screen.getByRole('button', { current: 'page' }).focus();
  // From index 3 of four, one step right wraps to 0 and reports nothing until Enter.
  await userEvent.keyboard('{ArrowRight}');
  expect(active()).toBe('Home');
  expect(choose).not.toHaveBeenCalled();
  await userEvent.keyboard('{Enter}');
  expect(choose).toHaveBeenCalledExactlyOnceWith(TABS[0], 0);
});
