/*
 * Checks the two places where a row's markup depends on the kind of content it gets: the arrow
 * slot and the left slot.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it, vi } from 'vitest';
import { ListItem } from './ListItem';

it('keeps a button in the arrow slot apart from the row', async () => {
  const onRow = vi.fn();
  const onInfo = vi.fn();
  const info = (
    <button type="button" onClick={onInfo}>
      Info
    </button>
  );
  render(<ListItem title="Limit" onClick={onRow} arrowIcon={info} />);
  await userEvent.click(screen.getByRole('button', { name: 'Info' }));
  // The counts are compared after each click, so a press on Info that also reached the row would
  // show at once.
  expect([onRow.mock.calls.length, onInfo.mock.calls.length]).toEqual([0, 1]);
  await userEvent.click(screen.getByRole('button', { name: 'Limit' }));
  expect([onRow.mock.calls.length, onInfo.mock.calls.length]).toEqual([1, 1]);
});

it.each([
  ['a step, also the one numbered 0', { leftIndicator: 0 }, 'stepNumber'],
  ['an empty place', { leftIndicator: null }, 'leftIcon'],
  ['the hero icon alone', { leftIndicator: 1, heroIcon: <i /> }, 'heroIcon'],
])('draws %s on the left', (_, props, slot) => {
  const { container } = render(<ListItem title="Row" {...props} />);
  // Takes whatever stands directly in the left slot, so an indicator drawn beside the hero icon
  // would make the list too long.
  const slots = container.querySelectorAll('[class*="leftContent"] > *');
  // Compares the full class name and therefore depends on the naming pattern of the CSS modules.
  expect([...slots].map((element) => element.className)).toEqual([`nalvo-ui__ListItem-module__${slot}`]);
});
