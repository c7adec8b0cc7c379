/*
 * Drives the password field as a client would, by keys, pointer and clipboard, and compares the
 * input's type and value, the number of glyphs and the texts reported through onChange. Most tests
 * start from setUp, which collects those texts. The value prop is not fed back after a change, so
 * typing on from a given value also shows that the field keeps its own text.
 */
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it, vi } from 'vitest';
import { PasswordInput, type PasswordInputProps } from './PasswordInput';

const getField = () => screen.getByLabelText<HTMLInputElement>('Password', { selector: 'input' });
const getEye = () => screen.getByRole('button');
const countGlyphs = () =>
  document.querySelectorAll('.nalvo-ui__PasswordInput-module__passwordMaskIcon').length;

/**
 * The given props come last and can replace the defaults. The returned rerender is the library's
 * own and repeats nothing: a test that uses it passes the label again, and without an onChange the
 * list of texts stops growing.
 */
function setUp(props: PasswordInputProps = {}) {
  const texts: string[] = [];
  const view = render(
    <PasswordInput aria-label="Password" onChange={(event) => texts.push(event.target.value)} {...props} />,
  );
  return { texts, ...view };
}

it('is a real password field while hidden, and a text only while shown', async () => {
  setUp();
  await userEvent.type(getField(), 'aB3');
  expect(getField().type).toBe('password');
  expect(countGlyphs()).toBe(3);

  await userEvent.click(screen.getByRole('button', { name: 'Show password' }));
  expect(getField().type).toBe('text');
  expect(getField().value).toBe('aB3');
  expect(countGlyphs()).toBe(0);

  await userEvent.click(screen.getByRole('button', { name: 'Hide password' }));
  expect(getField().type).toBe('password');
});

// The defaults stand before the caller's props in the field, so an autoComplete from the screen
// replaces "off".
it('asks the browser not to fill, check, correct or capitalise it, unless the screen wants it to', () => {
  const { rerender } = setUp();
  const read = () =>
    ['autocomplete', 'spellcheck', 'autocorrect', 'autocapitalize'].map((name) =>
      getField().getAttribute(name),
    );
  expect(read()).toEqual(['off', 'false', 'off', 'none']);
  rerender(<PasswordInput aria-label="Password" autoComplete="new-password" />);
  expect(read()[0]).toBe('new-password');
});

it('keeps the caret at the end after presses and keys', async () => {
  const { texts } = setUp({ value: 'abcd' });
  const user = userEvent.setup();
  // The press puts the caret after "a", and the select handler sends it back to the end. ArrowLeft
  // is stopped on key down, while Home has no branch there and is left to the select handler too.
  // So "e" and "f" both land last.
  await user.pointer({ keys: '[MouseLeft]', target: getField(), offset: 1 });
  await user.keyboard('e{ArrowLeft}{Home}f');
  expect(texts).toEqual(['abcde', 'abcdef']);

  // The toggle focuses the field and moves the caret to the end itself, so "g" needs no click on
  // the field first.
  await user.click(getEye());
  await user.keyboard('g');
  expect(texts.at(-1)).toBe('abcdefg');
});

// A double click selects the single word "abcd", so the selection runs from 0 to 4 and counts as
// the whole. Backspace then leaves nothing, where the secure keyboard's branch would otherwise
// leave "abc".
it.each([
  ['a letter', () => userEvent.keyboard('x'), 'x'],
  ['what is pasted', () => userEvent.paste('xy'), 'xy'],
  ['nothing', () => userEvent.keyboard('{Backspace}'), ''],
])('gives way to %s once the whole of it is selected', async (_, enter, left) => {
  setUp({ allowPaste: true, 'data-security-keyboard': 'true' });
  await userEvent.type(getField(), 'abcd');
  await userEvent.dblClick(getField());
  await enter();
  expect(getField().value).toBe(left);
});

it('refuses pasting unless allowed, and then adds to the end', async () => {
  const { texts, rerender } = setUp({ value: 'abcd' });
  await userEvent.click(getField());
  await userEvent.paste('xy');
  expect(getField().value).toBe('abcd');

  rerender(<PasswordInput aria-label="Password" value="abcd" allowPaste maxLength={5} />);
  // Only "b" is selected, which is not the whole text, so all of "abcd" is kept. With "xy" added
  // that makes "abcdxy", of which five characters fit: "abcdx".
  getField().setSelectionRange(1, 2);
  await userEvent.paste('xy');
  expect(getField().value).toBe('abcdx');
  // The first paste was refused, and the second came after a rerender without onChange.
  expect(texts).toEqual([]);
});

it('never reveals a password without an eye', async () => {
  const onSubmit = vi.fn((event: { preventDefault: () => void }) => event.preventDefault());
  render(
    <form onSubmit={onSubmit}>
      <PasswordInput aria-label="Password" visibilityToggle={false} enableKeyboardNavigation />
    </form>,
  );
  // Without an eye no key is enabled for toggling, although keyboard navigation is on: the space
  // is typed as a character and Enter still submits the form.
  await userEvent.type(getField(), 'ab c{Enter}');
  expect(getField().type).toBe('password');
  expect(getField().value).toBe('ab c');
  expect(onSubmit).toHaveBeenCalledOnce();
  expect(screen.queryByRole('button')).toBeNull();
});

it('switches by Enter in the field where the screen asks for it, and editing keys keep editing', async () => {
  setUp({ enableKeyboardNavigation: true });
  // Enter shows the password and leaves the caret at the end. The secure keyboard is off, so
  // Backspace is the input's ordinary deletion, from "abc" to "ab".
  await userEvent.type(getField(), 'abc{Enter}{Backspace}');
  expect(getField().type).toBe('text');
  expect(getField().value).toBe('ab');
});

it('does nothing while disabled', async () => {
  setUp({ value: 'abc', disabled: true, allowPaste: true });
  await userEvent.click(getEye());
  expect(getField().type).toBe('password');
});

it('follows its value', () => {
  const { rerender } = setUp({ value: 'abc' });
  rerender(<PasswordInput aria-label="Password" value="" />);
  expect(getField().value).toBe('');
  expect(countGlyphs()).toBe(0);
});

it('starts anew each time the secure keyboard opens, but not when the eye is pressed', async () => {
  const { texts } = setUp({ value: 'abcde', 'data-security-keyboard': 'true' });
  // The toggle marks the focus it gives as its own, so the focus handler doesn't empty the field.
  await userEvent.click(getEye());
  expect(getField().value).toBe('abcde');

  // With the secure keyboard the field does the deleting itself: Backspace cuts the last
  // character, "abcde" to "abcd", and Delete the first, "abcd" to "bcd", though the caret is at
  // the end.
  await userEvent.keyboard('{Backspace}{Delete}');
  expect(texts).toEqual(['abcd', 'bcd']);

  // Once the field has lost the focus, a click brings one that the toggle didn't give, and that
  // empties the text and reports it.
  act(() => getField().blur());
  await userEvent.click(getField());
  expect(texts.at(-1)).toBe('');
  expect(getField().value).toBe('');
});
