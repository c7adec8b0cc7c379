/*
 * Checks both ways into the index bar: pointer positions that are turned into letters, and keys
 * that move the focus and press. Each test joins the reported letters into one string, which also
 * shows that nothing else was reported.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it } from 'vitest';
import { IndexBar } from './IndexBar';

function drawBar(enableKeyboardNavigation = false) {
  const selected: string[] = [];
  render(
    <IndexBar
      letters={['A', 'B', 'C']}
      onLetterSelect={(letter) => selected.push(letter)}
      enableKeyboardNavigation={enableKeyboardNavigation}
    />,
  );
  const bar = screen.getByRole('navigation');
  // The test page has no layout, so the box is set by hand: 60 px for three letters gives A 100 to
  // 119, B 120 to 139 and C 140 to 159. Thus 99 and 160 fall just outside and report nothing.
  bar.getBoundingClientRect = () => new DOMRect(0, 100, 20, 60);
  return { bar, selected };
}

it('reports the letter under the finger, or under the mouse while its button is down', () => {
  const { bar, selected } = drawBar();
  fireEvent.touchStart(bar, { touches: [{ clientY: 99 }] });
  fireEvent.touchStart(bar, { touches: [{ clientY: 100 }] });
  fireEvent.touchMove(bar, { touches: [{ clientY: 125 }] });
  fireEvent.touchMove(bar, { touches: [{ clientY: 160 }] });
  fireEvent.mouseMove(bar, { clientY: 105, buttons: 0 });
  fireEvent.mouseMove(bar, { clientY: 159, buttons: 1 });
  expect(selected.join('')).toBe('ABC');
});

it('is operated by keyboard when asked to', async () => {
  const { selected } = drawBar(true);
  await userEvent.tab();
  // Tab lands on A, ArrowUp wraps round to C, and Home goes back to A.
  await userEvent.keyboard('{ArrowUp}{Enter}{Home} ');
  expect(selected.join('')).toBe('CA');
});
