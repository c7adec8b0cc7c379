/*
 * Plays a client filling a row of PIN boxes by typing, pasting, tabbing and clicking, and checks
 * the code, the focused box and the calls to onChange, onComplete and onBlur. The helpers sum the
 * row up: getCode joins the boxes with "_" for an empty one, so "12____" is two digits of six.
 * Tests that type or paste straight away rely on the row focusing itself when it is mounted.
 */
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { createRef, StrictMode } from 'react';
import { expect, it, vi } from 'vitest';
import { PINInput, type PINInputHandle, type PINInputProps } from './PINInput';
import { PIN_INPUT_PATTERN } from './pinCode';

const getBoxes = () => screen.getAllByRole<HTMLInputElement>('textbox');
const getCode = () =>
  getBoxes()
    .map((box) => box.value || '_')
    .join('');
/**
 * Counts boxes from 1; 0 means that no box has the focus, since indexOf then gives -1.
 */
const getFocused = () => getBoxes().indexOf(document.activeElement as HTMLInputElement) + 1;

function setUp(props: PINInputProps = {}) {
  const codes: string[] = [];
  const onComplete = vi.fn();
  const all = {
    onComplete,
    onChange: ({ target }: { target: { value: string } }) => codes.push(target.value),
    ...props,
  };
  const view = render(<PINInput {...all} />);
  return {
    codes,
    onComplete,
    // Merges into the props given to setUp, not into those of an earlier rerender.
    rerender: (more: PINInputProps) => view.rerender(<PINInput {...all} {...more} />),
  };
}

it('moves on as digits are typed, and back as they are deleted', async () => {
  const { codes } = setUp();
  expect(getFocused()).toBe(1);
  // The "x" leaves the code as it was, so it causes no onChange and the focus stays on box 2.
  await userEvent.keyboard('1x23');
  expect(codes).toEqual(['1', '12', '123']);
  expect(getFocused()).toBe(4);
  await userEvent.keyboard('{Backspace}');
  expect(getCode()).toBe('12____');
  expect(getFocused()).toBe(3);
});

it('is one stop for the Tab key', async () => {
  render(
    <>
      <button type="button">Back</button>
      <PINInput value="12" allowAutoFocus={false} />
      <button type="button">Next</button>
    </>,
  );
  // The first Tab reaches Back, which is why the row must not focus itself here. Only the next box
  // to fill has a tabIndex of 0, so with "12" the second Tab lands on box 3 and the third leaves
  // the row.
  await userEvent.tab();
  await userEvent.tab();
  expect(getFocused()).toBe(3);
  await userEvent.tab();
  expect(document.activeElement?.textContent).toBe('Next');
  await userEvent.tab({ shift: true });
  expect(getFocused()).toBe(3);
});

it('keeps the focus on the first empty box, and on the last one of a full row', async () => {
  const { onComplete } = setUp({ value: '123' });
  await userEvent.click(getBoxes()[4] as HTMLElement);
  expect(getFocused()).toBe(4);
  // The digit that fills the row also blurs its box, so no box has the focus. A click on box 2 is
  // then passed to the last box, where "7" replaces the "6".
  await userEvent.keyboard('456');
  expect(getFocused()).toBe(0);
  await userEvent.click(getBoxes()[1] as HTMLElement);
  expect(getFocused()).toBe(6);
  await userEvent.keyboard('7');
  expect(onComplete.mock.calls).toEqual([['123456'], ['123457']]);
});

// A paste is taken or refused as a whole: one letter among digits leaves every box empty. Surplus
// characters are cut off, and a code pasted after "6" replaces it instead of following it.
it.each([
  { pasted: '654321', code: '654321' },
  { pasted: '65432198', code: '654321' },
  { pasted: '6543', code: '6543__' },
  { pasted: '65a321', code: '______' },
  { pasted: '65a321', code: '65a321', pattern: PIN_INPUT_PATTERN.ALPHANUMERIC },
  { pasted: '654321', code: '______', autofill: false },
  { pasted: '654321', code: '654321', value: '6' },
])('spreads a pasted $pasted as $code', async ({ pasted, code, ...props }) => {
  const { codes, onComplete } = setUp(props);
  await userEvent.paste(pasted);
  expect(getCode()).toBe(code);
  // However many boxes a paste fills, onChange is called once.
  expect(codes).toHaveLength(code.startsWith('_') ? 0 : 1);
  expect(onComplete).toHaveBeenCalledTimes(code.includes('_') ? 0 : 1);
});

it('reports a complete code once, whatever is redrawn, and again after it was cleared', async () => {
  const onComplete = vi.fn();
  const ref = createRef<PINInputHandle>();
  const draw = (pinVisibility: boolean) => (
    <StrictMode>
      <PINInput ref={ref} value="123456" pinVisibility={pinVisibility} onComplete={onComplete} />
    </StrictMode>
  );
  const { rerender } = render(draw(false));
  rerender(draw(true));
  rerender(draw(false));
  expect(onComplete).toHaveBeenCalledOnce();

  // Emptying the row also forgets the reported code, so the same digits count as new afterwards.
  act(() => ref.current?.clear());
  expect(getCode()).toBe('______');
  // A separate act, because the handle is rebuilt on each drawing: before the cleared row is
  // drawn, focus would still aim at the last box.
  act(() => ref.current?.focus());
  await userEvent.keyboard('123456');
  expect(onComplete).toHaveBeenCalledTimes(2);
});

it('tells of its blur only when the whole row is left', async () => {
  const onBlur = vi.fn();
  setUp({ onBlur, length: 4 });
  // The focus moves from box to box here, but each time to another element inside the group, which
  // doesn't count as leaving.
  await userEvent.keyboard('12');
  expect(onBlur).not.toHaveBeenCalled();
  await userEvent.click(document.body);
  expect(onBlur.mock.calls[0]?.[0].target.value).toBe('12');
});

it('follows its value and masks it', () => {
  const { rerender } = setUp({ value: '1234', type: 'CircleSolid' });
  const countDots = () => document.querySelectorAll('.nalvo-ui__PinInput-module__circleSolid').length;
  expect(countDots()).toBe(4);
  rerender({ value: '1234', pinVisibility: true });
  expect(countDots()).toBe(0);
  // Visibility is back to hidden here, but an empty box gets no glyph either way.
  rerender({ value: '' });
  expect(getCode()).toBe('______');
});
