/*
 * Tests SearchBar through what a user sees and does: which buttons it offers, which placeholder
 * shows, and what the owner hears when the text is cleared. Tests that type use the Search
 * wrapper, which keeps the text in state. The others pass a fixed value.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { createRef, useState } from 'react';
import { expect, it, vi } from 'vitest';
import { SearchBar, type SearchBarProps } from './SearchBar';

/**
 * Gives the button labels in page order, so one comparison proves both which buttons are there and
 * that no others are.
 */
const getButtons = () => screen.queryAllByRole('button').map((button) => button.getAttribute('aria-label'));

/**
 * SearchBar shows just the value it is given, so without an owner that stores the text nothing
 * typed would stay.
 */
function Search({ onChange, ...others }: Partial<SearchBarProps>) {
  const [text, setText] = useState('');
  return (
    <SearchBar
      {...others}
      value={text}
      onChange={(event) => {
        setText(event.target.value);
        onChange?.(event);
      }}
    />
  );
}

it('swaps the search button for a clear button while it holds a text', async () => {
  const calls: string[] = [];
  const ref = createRef<HTMLInputElement>();
  render(
    <Search
      ref={ref}
      onChange={(event) => calls.push(`change ${event.currentTarget.value}`)}
      onClear={() => calls.push('clear')}
    />,
  );
  expect(getButtons()).toEqual(['Search']);
  await userEvent.type(screen.getByRole('textbox', { name: 'Search...' }), 'a');
  expect(getButtons()).toEqual(['Clear search']);

  await userEvent.click(screen.getByRole('button', { name: 'Clear search' }));
  // Clearing reaches the owner as a change to an empty text first, and onClear follows.
  expect(calls).toEqual(['change a', 'change ', 'clear']);
  expect(getButtons()).toEqual(['Search']);
  // The click moved the focus to a button that is now gone; the input must have it back.
  expect(document.activeElement).toBe(ref.current);
});

// A null icon removes its button. Without a clear icon, a text no longer drives out the search
// button.
it.each([
  { props: { variant: 'header', value: 'a' }, buttons: ['Go back', 'Clear search'] },
  { props: { variant: 'header', value: '', backIcon: null }, buttons: [] },
  { props: { value: 'a', clearIcon: null }, buttons: ['Search'] },
  { props: { value: '', searchIcon: null }, buttons: [] },
] as const)('offers $buttons', ({ props, buttons }) => {
  render(<SearchBar {...props} />);
  expect(getButtons()).toEqual(buttons);
});

it('shows a rich placeholder until the field has the focus or a text', async () => {
  render(<Search customPlaceholder={<b>My portfolio</b>} placeholder="Search" />);
  const field = screen.getByRole<HTMLInputElement>('textbox');
  expect(screen.getByText('My portfolio')).toBeTruthy();
  // The native placeholder is emptied meanwhile, or both would show on top of each other.
  expect(field.placeholder).toBe('');

  await userEvent.click(field);
  expect(screen.queryByText('My portfolio')).toBeNull();
  expect(field.placeholder).toBe('Search');

  await userEvent.type(field, 'a');
  // This takes the focus away, so that the text alone keeps the rich placeholder hidden.
  await userEvent.click(document.body);
  expect(screen.queryByText('My portfolio')).toBeNull();
});

it('clears for an owner that only listens to clearing', async () => {
  const onClear = vi.fn();
  // No onChange is given and the value stays "a", yet onClear and the focus must still follow.
  render(<SearchBar value="a" onClear={onClear} />);
  await userEvent.click(screen.getByRole('button', { name: 'Clear search' }));
  expect(onClear).toHaveBeenCalledOnce();
  expect(document.activeElement).toBe(screen.getByRole('textbox'));
});
