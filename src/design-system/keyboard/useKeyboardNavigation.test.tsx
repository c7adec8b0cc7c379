/*
 * Tests the key handler directly with synthetic events, then the hook in a rendered toolbar. The
 * direct tests record callbacks as short texts and also check whether the default action was
 * prevented, since claiming a key and acting on it are separate results. The hook tests look at
 * the real focus.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { describe, expect, it, vi } from 'vitest';
import {
  createKeyboardNavigationHandler,
  type NavigationKeyOptions,
} from './createKeyboardNavigationHandler';
import type { NavigationItem } from './navigationItem';
import { type KeyboardNavigationOptions, useKeyboardNavigation } from './useKeyboardNavigation';

/**
 * The disabled item in the middle makes each move between a and c prove that it is skipped; c has
 * index 2, and 3 lies past the end.
 */
const ITEMS: NavigationItem[] = [{ id: 'a' }, { id: 'b', disabled: true }, { id: 'c' }];

/**
 * The toolbar has buttons for a and c only, and the hook starts at a unless a test overrides it.
 */
function Row(options: Partial<KeyboardNavigationOptions>) {
  const { handleKeyDown } = useKeyboardNavigation({ items: ITEMS, currentIndex: 0, ...options });
  return (
    <div role="toolbar" onKeyDown={handleKeyDown}>
      <button type="button" id="a" />
      <button type="button" id="c" />
    </div>
  );
}

/**
 * Passing `onFocusChange` replaces real focusing, so these cases need no elements in the page.
 */
function press(key: string, currentIndex: number, options: NavigationKeyOptions<NavigationItem>) {
  const calls: string[] = [];
  // Without `cancelable`, `preventDefault` would have no effect and `prevented` would be false in
  // each case.
  const event = new KeyboardEvent('keydown', { key, cancelable: true });
  createKeyboardNavigationHandler(ITEMS, currentIndex, options, {
    onActivate: (item) => calls.push(`activate ${item.id}`),
    onFocusChange: (item) => calls.push(`focus ${item.id}`),
    onUnhandledKey: (unhandled, item) => calls.push(`unhandled ${unhandled} on ${item.id}`),
  })(event);
  return { call: calls.join(), prevented: event.defaultPrevented };
}

describe('key handling', () => {
  // Shared by both tests below. The table presses only Tab with it, so the Escape mock holds just
  // the two calls of the second test.
  const custom = { enabledKeys: ['Enter', ' ', 'Escape'], customKeys: { Escape: vi.fn() } };

  // The columns are key, current index, options, expected call and whether the default is
  // prevented. In the second row nothing is called but the key is still claimed; with index 3 or
  // with Enter at -1 it is neither acted on nor claimed.
  it.each<[string, number, NavigationKeyOptions<NavigationItem>, string, boolean]>([
    ['ArrowRight', 0, {}, 'focus c', true],
    ['ArrowRight', 2, {}, '', true],
    ['ArrowRight', 2, { wrap: true }, 'focus a', true],
    ['ArrowLeft', 0, { wrap: true }, 'focus c', true],
    ['ArrowDown', 0, {}, 'unhandled ArrowDown on a', false],
    ['ArrowDown', 0, { direction: 'vertical' }, 'focus c', true],
    ['ArrowUp', 2, { direction: 'both' }, 'focus a', true],
    ['Home', 2, { direction: 'vertical' }, 'focus a', true],
    ['End', 0, {}, 'focus c', true],
    ['Enter', 0, {}, 'activate a', true],
    ['Backspace', 0, {}, 'activate a', true],
    ['Enter', 0, { preventDefault: false }, 'activate a', false],
    ['Enter', 3, {}, '', false],
    ['Tab', 0, custom, 'unhandled Tab on a', false],
    ['ArrowUp', -1, {}, 'focus c', true],
    ['ArrowRight', -1, { direction: 'vertical' }, 'focus a', true],
    ['Enter', -1, {}, '', false],
  ])('%s on item %i with %j: "%s"', (key, index, options, call, prevented) => {
    expect(press(key, index, options)).toEqual({ call, prevented });
  });

  it("hands custom keys to the component's own handler, with the first item when none is current", () => {
    press('Escape', 2, custom);
    // An index of -1 stands for no current item, so the handler gets the first navigable one, a at
    // index 0.
    press('Escape', -1, custom);
    expect(custom.customKeys.Escape.mock.calls).toEqual([
      [ITEMS[2], 2],
      [ITEMS[0], 0],
    ]);
  });
});

describe('useKeyboardNavigation', () => {
  // An empty expected id means that the focus is still on the body, which has none.
  it.each<[string, Partial<KeyboardNavigationOptions>, string]>([
    ['moves the focus', { enableKeyboardNavigation: true }, 'c'],
    ['stays out while it is off', {}, ''],
    [
      "stops when the component's own handler took the key",
      { enableKeyboardNavigation: true, originalOnKeyDown: (event) => event.preventDefault() },
      '',
    ],
    [
      'leaves the focus when the item is not in the page',
      { enableKeyboardNavigation: true, items: [{}, { id: 'x' }] },
      '',
    ],
  ])('%s', (_, options, focused) => {
    render(<Row {...options} />);
    // ArrowRight from a should land on c, so c is focused only if the hook really acted. In the
    // last case the next item's id, x, matches no element and the focus does not move.
    fireEvent.keyDown(screen.getByRole('toolbar'), { key: 'ArrowRight' });
    expect(document.activeElement?.id).toBe(focused);
  });
});
