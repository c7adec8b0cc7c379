/*
 * Checks the text field through what a client and the owner's handler get to see: messages and
 * their links to the field, cutting and rewriting of text, the caret, composed input and a changed
 * value. The last test covers the note itself, with HTML content and a press by keyboard.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it, vi } from 'vitest';
import { BasicInput } from './BasicInput';
import { ToolTip } from './ToolTip';

const getField = () => screen.getByRole<HTMLInputElement>('textbox');

/** Keeps what the handler could read at each change. */
function recordTexts() {
  // The text is copied at the moment of the event, because the field may hold something else by
  // the time of the check.
  const texts: string[] = [];
  const onChange = (event: { target: { value: string } }) => texts.push(event.target.value);
  return { texts, onChange };
}

it('ties its errors, its note and the caller’s description to the field', () => {
  render(
    <BasicInput
      id="amount"
      status="error"
      errMessage={['Required', 'Required']}
      hasTooltip
      tooltipContent="In dollars"
      aria-describedby="hint"
    />,
  );
  // The order counts here: errors, then the note, then the caller's own description.
  expect(getField().getAttribute('aria-describedby')).toBe('amount-error amount-tooltip hint');
  expect(getField().getAttribute('aria-invalid')).toBe('true');
  // Two equal messages both appear; neither is dropped as a duplicate.
  expect(screen.getByRole('alert').textContent).toBe('RequiredRequired');
  expect(screen.getByTestId('input-container').className).toContain('BasicInput-module__error');
});

// A message needs both the error status and a text that is not empty; each row lacks one of the
// two.
it.each([
  { status: 'error', errMessage: '' },
  { status: 'none', errMessage: 'Required' },
  { status: 'default', errMessage: ['Required'] },
])('shows no message for %o', (props) => {
  render(<BasicInput {...props} />);
  expect(screen.queryByRole('alert')).toBeNull();
  expect(getField().hasAttribute('aria-describedby')).toBe(false);
});

// The second row shows that rewriting comes before cutting. Cutting " abcdefgh" to five first
// would leave " abcd", and trimming that only four characters.
it.each([
  ['a long text', 'abcdefgh', undefined],
  ['what a rewriting leaves of it', ' abcdefgh', (text: string) => text.trim()],
])('cuts %s and counts its characters', (_, pasted, transform) => {
  const { texts, onChange } = recordTexts();
  render(<BasicInput maxLength={5} transform={transform} showCharacterCount onChange={onChange} />);
  fireEvent.change(getField(), { target: { value: pasted } });
  expect(texts).toEqual(['abcde']);
  expect(screen.getByText('5 / 5')).toBeTruthy();
});

it('rewrites what is typed and leaves the caret in its place', async () => {
  const { texts, onChange } = recordTexts();
  render(
    <BasicInput value="AC" transform={(text) => text.toUpperCase().replace(/\d/g, '')} onChange={onChange} />,
  );
  // The caret starts between A and C. The digit is rewritten away, which still reports "AC"; then
  // "b" makes "AbC", rewritten to "ABC" with the caret after the B, at 2.
  await userEvent.type(getField(), '1b', { initialSelectionStart: 1 });
  expect(texts).toEqual(['AC', 'ABC']);
  expect(getField().selectionStart).toBe(2);
});

it('leaves text alone while an input method composes it', () => {
  const { texts, onChange } = recordTexts();
  render(<BasicInput transform={(text) => text.toUpperCase()} onChange={onChange} />);
  fireEvent.compositionStart(getField());
  fireEvent.change(getField(), { target: { value: 'ni' } });
  fireEvent.compositionEnd(getField());
  // The raw "ni" is reported during composition, and the rewritten text follows once it ends.
  expect(texts).toEqual(['ni', 'NI']);
});

it('follows its value', async () => {
  const { rerender } = render(<BasicInput value="one" />);
  await userEvent.type(getField(), '!');
  // The owner's value is still "one", yet the typed text stays: the field follows the prop when it
  // changes, not at every keystroke.
  expect(getField().value).toBe('one!');
  rerender(<BasicInput value="" />);
  expect(getField().value).toBe('');
});

it('removes scripts from a note in HTML, and lets the keyboard press it', async () => {
  const onMessageClick = vi.fn();
  render(
    <ToolTip
      content="<b>Read</b> this<img src=x onerror=alert(1)><script>alert(1)</script>"
      parseTextAsHTML
      variant="error"
      onMessageClick={onMessageClick}
    />,
  );
  const message = screen.getByRole('button');
  // Waits for the text, since the parsed HTML need not be there right after the first render.
  await screen.findByText('Read');
  // The script element and the `onerror` attribute are gone, while the bold text and the image
  // itself remain.
  expect(message.innerHTML).toBe('<b>Read</b> this<img src="x">');
  expect(screen.getByRole('tooltip').getAttribute('aria-live')).toBe('assertive');
  await userEvent.tab();
  await userEvent.keyboard('{Enter}');
  expect(onMessageClick).toHaveBeenCalledOnce();
});
