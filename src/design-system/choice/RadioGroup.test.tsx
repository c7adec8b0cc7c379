/*
 * Checks which radio button the Tab key reaches, how the arrow keys choose, and how buttons behave
 * without a group. The shared group starts with a disabled button, so that first on the page and
 * first usable differ.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it, vi } from 'vitest';
import { Radio } from './Radio';
import { RadioGroup, type RadioGroupProps } from './RadioGroup';

const radio = (name: string) => screen.getByRole<HTMLInputElement>('radio', { name });

function drawGroup(props: RadioGroupProps) {
  render(
    <RadioGroup {...props}>
      <Radio value="a" disabled>
        A
      </Radio>
      <Radio value="b">B</Radio>
      <Radio value="c">C</Radio>
    </RadioGroup>,
  );
}

// The enabled buttons are "b" and "c". The values undefined, "a" and "x" match neither, so the tab
// stop falls back to "b".
it.each([
  ['the chosen radio button', 'c', 'C'],
  ['the first usable one without a choice', undefined, 'B'],
  ['the first usable one when the choice is disabled', 'a', 'B'],
  ['the first usable one when the value matches none', 'x', 'B'],
])('the Tab key reaches %s', async (_, value, reached) => {
  drawGroup({ value });
  await userEvent.tab();
  expect(document.activeElement).toBe(radio(reached));
});

it('chooses while the arrow keys move', async () => {
  const onChange = vi.fn();
  // No `value` is given, so the group keeps the choice itself and "C" can become checked.
  drawGroup({ defaultValue: 'b', onChange, enableKeyboardNavigation: true });
  await userEvent.tab();
  await userEvent.keyboard('{ArrowDown}');
  expect(onChange).toHaveBeenLastCalledWith('c');
  expect(radio('C').checked).toBe(true);
  // "C" is the last button, so this press wraps round to "B", past the disabled "A".
  await userEvent.keyboard('{ArrowDown}');
  expect(document.activeElement).toBe(radio('B'));
});

it('radio buttons of one name clear each other without a group', async () => {
  render(
    <>
      <Radio name="n" defaultChecked>
        One
      </Radio>
      <Radio name="n">Two</Radio>
    </>,
  );
  // The browser unchecks "One" without firing a change event on it, so its drawn state has to
  // follow by another way. The test ids show that state, not just the input's.
  await userEvent.click(radio('Two'));
  expect(radio('One').dataset.testid).toBe('radio-variant-circular');
  expect(radio('Two').dataset.testid).toBe('radio-variant-circular__checked');
});
