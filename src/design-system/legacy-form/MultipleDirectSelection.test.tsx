/*
 * Checks a list of chips whose selection is kept either by the caller or by the list itself.
 * Clicks and keys go to chips found by their role, and the selection is read back from what is
 * drawn. The folded height is worked out from plain objects, so that test needs no layout.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it, vi } from 'vitest';
import { findFoldedHeight } from './foldedHeight';
import { MultipleDirectSelection } from './MultipleDirectSelection';

const user = userEvent.setup();
const options = [
  { label: 'SGD', value: 'sgd' },
  { label: 'USD', value: 'usd' },
];
const getChip = (name: string) => screen.getByRole('option', { name });
const getSelected = () => screen.queryAllByRole('option', { selected: true }).map((chip) => chip.textContent);

it('leaves the selection to a caller who gives one', async () => {
  const onChange = vi.fn();
  render(<MultipleDirectSelection options={options} value={['sgd']} onChange={onChange} />);
  await user.click(getChip('USD'));
  expect(onChange).toHaveBeenLastCalledWith({ target: { value: ['sgd', 'usd'] } });
  // The prop still says ['sgd'], so the click on USD left nothing behind and removing SGD gives an
  // empty list.
  await user.click(getChip('SGD'));
  expect(onChange).toHaveBeenLastCalledWith({ target: { value: [] } });
  expect(getSelected()).toEqual(['SGD']);
});

it('keeps its own selection otherwise, by mouse and keyboard', async () => {
  const { rerender } = render(<MultipleDirectSelection options={options} />);
  await user.click(getChip('USD'));
  getChip('SGD').focus();
  await user.keyboard('{Enter}');
  expect(getSelected()).toEqual(['SGD', 'USD']);
  // Were both keys to toggle, SGD would end up selected again; so only one of them may.
  await user.keyboard(' {Delete}');
  expect(getSelected()).toEqual(['USD']);

  rerender(<MultipleDirectSelection options={options} enableKeyboardNavigation />);
  await user.keyboard('{Delete}');
  expect(getSelected()).toEqual(['SGD', 'USD']);

  rerender(<MultipleDirectSelection options={options} disabled />);
  await user.click(getChip('USD'));
  expect(getSelected()).toEqual(['SGD', 'USD']);
});

it('folds below the last row that it keeps', () => {
  const chips = [0, 0, 50, 100, 150].map((offsetTop, index) => ({ offsetTop, offsetHeight: 40 + index }));
  // The rows start at 0, 50 and 100; the fourth chip, 43 high, is the one in the third row.
  expect(findFoldedHeight(chips, 3)).toBe(100 + 43 + 2);
  expect(findFoldedHeight([], 3)).toBeUndefined();
});
