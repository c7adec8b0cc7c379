/*
 * Takes one panel through opening, growing and closing, with a fake `ResizeObserver` through which
 * the test itself reports growth.
 */
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { CollapsiblePanel } from './CollapsiblePanel';

afterEach(() => vi.unstubAllGlobals());

it('opens by keyboard, follows its growing body, and shuts its links away when closed', async () => {
  // Will hold the callback that the panel gives its observer, so that the test can report a resize
  // by hand.
  let grow = () => {};
  vi.stubGlobal(
    'ResizeObserver',
    class {
      constructor(report: () => void) {
        grow = report;
      }
      observe() {}
      disconnect() {}
    },
  );
  render(<CollapsiblePanel title="Phone" className="body" expandElement={<a href="tel:1">Call</a>} />);
  const body = document.querySelector('.body');
  const area = screen.getByTestId('expandable-content');
  // `configurable` lets the later definition replace 40 by 90; without it the second call would
  // throw.
  Object.defineProperty(body, 'offsetHeight', { value: 40, configurable: true });
  expect([area.style.height, area.hasAttribute('inert')]).toEqual(['0px', true]);

  await userEvent.tab();
  await userEvent.keyboard('{Enter}');
  expect(screen.getByRole('button', { name: 'Phone' }).getAttribute('aria-expanded')).toBe('true');
  expect([area.style.height, area.hasAttribute('inert')]).toEqual(['40px', false]);

  Object.defineProperty(body, 'offsetHeight', { value: 90 });
  // The panel reads the new height only when its observer reports; `act` applies the state change
  // before the check.
  act(() => grow());
  expect(area.style.height).toBe('90px');
  await userEvent.keyboard(' ');
  expect(area.style.height).toBe('0px');
});
