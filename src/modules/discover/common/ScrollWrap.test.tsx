import { act, fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import { ScrollWrap } from './ScrollWrap';

function renderPanel({ contentHeight = 900, disabled = false } = {}) {
  const onClick = vi.fn();
  render(
    <div>
      <button type="button">Tile</button>
      <ScrollWrap topY={-200} disabled={disabled}>
        <button type="button" onClick={onClick}>
          Card
        </button>
      </ScrollWrap>
    </div>,
  );
  const panel = screen.getByRole('none');
  vi.spyOn(HTMLElement.prototype, 'offsetHeight', 'get').mockImplementation(function (this: HTMLElement) {
    return this === panel ? 700 : contentHeight;
  });
  return {
    panel,
    card: screen.getByText('Card'),
    onClick,
    getOffset: () => Number(/-?\d+/.exec(panel.style.transform)),
  };
}

test.each([
  ['past the middle', -101, {}, -101, -200],
  ['to the very middle', -100, {}, -100, 0],
  ['beyond the top', -300, {}, -200, -200],
  ['downwards', 50, {}, 0, 0],
  ['with content that is seen whole', -150, { contentHeight: 499 }, 0, 0],
  ['while disabled', -150, { disabled: true }, 0, 0],
])('dragged %s and released outside', (_, distance, options, whileHeld, atRest) => {
  const { panel, getOffset } = renderPanel(options);
  fireEvent.mouseDown(panel, { clientY: 400 });
  fireEvent.mouseMove(window, { clientY: 400 + distance });
  expect(getOffset()).toBe(whileHeld);
  fireEvent.mouseUp(window);
  fireEvent.mouseMove(window, { clientY: 330 });
  expect(getOffset()).toBe(atRest);
  expect(panel.style.overflowY).toBe(atRest ? 'auto' : 'hidden');
});

test('a cancelled touch ends the drag, and a finger leaves scrolled content to scroll', () => {
  const { panel, getOffset } = renderPanel();
  const swipe = (from: number, to: number) => {
    fireEvent.touchStart(panel, { touches: [{ clientY: from }] });
    fireEvent.touchMove(panel, { touches: [{ clientY: to }] });
    fireEvent.touchCancel(panel);
  };
  swipe(400, 250);
  expect(getOffset()).toBe(-200);
  panel.scrollTop = 30;
  swipe(250, 450);
  expect(getOffset()).toBe(-200);
});

test('a flick counts that ends before its last move is drawn', () => {
  const { panel, getOffset } = renderPanel();
  fireEvent.touchStart(panel, { touches: [{ clientY: 400 }] });
  act(() => {
    fireEvent.touchMove(panel, { touches: [{ clientY: 200 }] });
    fireEvent.touchEnd(panel);
  });
  expect(getOffset()).toBe(-200);
});

test.each([
  [40, 0],
  [3, 1],
])('a press that moves %i px clicks %i times', (distance, clicks) => {
  const { card, onClick } = renderPanel();
  fireEvent.mouseDown(card, { clientY: 400 });
  fireEvent.mouseMove(card, { clientY: 400 - distance });
  fireEvent.mouseUp(card);
  fireEvent.click(card);
  expect(onClick).toHaveBeenCalledTimes(clicks);
});

test('it rises for the keyboard, and sinks when that returns to the tiles', async () => {
  const { card, getOffset } = renderPanel();
  // The simulated browser guesses this from the events of earlier tests.
  vi.spyOn(card, 'matches').mockImplementation(
    (selector) => selector === ':focus-visible' || Element.prototype.matches.call(card, selector),
  );
  await userEvent.tab();
  await userEvent.tab();
  expect(getOffset()).toBe(-200);
  await userEvent.tab({ shift: true });
  expect(getOffset()).toBe(0);
});
