/*
 * Turns a list of items and a current index into a key-down handler. A key is tried first as a
 * custom key, then against the enabled keys, and after that it activates the item or moves the
 * focus; with no current item a shorter path picks an end to enter at. The handler keeps no state:
 * list and index are fixed when it is created, so a new one is needed after either changes.
 * Disabled and hidden items are skipped when moving.
 */
import type { KeyboardEvent as ReactKeyboardEvent } from 'react';
import { focusUtils } from './focusUtils';
import { isNavigable, type NavigationItem } from './navigationItem';

type NavigationDirection = 'horizontal' | 'vertical' | 'both';
export type NavigationKeyEvent = KeyboardEvent | ReactKeyboardEvent;
type NavigationItemHandler<Item extends NavigationItem> = (item: Item, index: number) => void;

export interface NavigationKeyOptions<Item extends NavigationItem> {
  /** Which arrow keys move; "horizontal" unless given. */
  direction?: NavigationDirection;
  /** Whether moving past an end continues at the other end. */
  wrap?: boolean;
  /** Whether handled keys lose their default action; true unless given. */
  preventDefault?: boolean;
  /** Keys that the component handles itself. */
  customKeys?: Partial<Record<string, NavigationItemHandler<Item>>>;
  /** The keys the engine acts on; by direction unless given. */
  enabledKeys?: readonly string[];
}

export interface NavigationCallbacks<Item extends NavigationItem> {
  /**
   * Called for Enter, Space, Backspace and Delete alike, without the key, so a component that must
   * tell them apart needs `customKeys`.
   */
  onActivate?: NavigationItemHandler<Item>;
  /** Replaces the engine's own focusing. */
  onFocusChange?: NavigationItemHandler<Item>;
  /**
   * The key keeps its default action here, and without a current item this is not called.
   */
  onUnhandledKey?: (key: string, item: Item, index: number) => void;
}

const ACTIVATION_KEYS = new Set(['Enter', ' ', 'Backspace', 'Delete']);
const HORIZONTAL_STEPS: Partial<Record<string, number>> = { ArrowRight: 1, ArrowLeft: -1 };
const VERTICAL_STEPS: Partial<Record<string, number>> = { ArrowDown: 1, ArrowUp: -1 };

function getDefaultEnabledKeys(direction: NavigationDirection): string[] {
  // Arrows of the other axis are left out, so a horizontal row hands ArrowDown to `onUnhandledKey`
  // and the page can still scroll.
  return [...ACTIVATION_KEYS, 'Home', 'End', ...Object.keys(getSteps(direction))];
}

/** A key-down handler that moves the focus through the items, activates the current one or hands keys on. */
export function createKeyboardNavigationHandler<Item extends NavigationItem>(
  items: readonly Item[],
  currentIndex: number,
  options: NavigationKeyOptions<Item> = {},
  callbacks: NavigationCallbacks<Item> = {},
): (event: NavigationKeyEvent) => void {
  const { direction = 'horizontal', wrap = false, preventDefault = true, customKeys = {} } = options;
  // A given list replaces the default one entirely; arrows, Home and End must be listed again if
  // they should still work.
  const enabledKeys = options.enabledKeys ?? getDefaultEnabledKeys(direction);

  const claim = (event: NavigationKeyEvent) => {
    if (preventDefault) event.preventDefault();
  };
  // Searches that find nothing pass -1, for which there is no item, so the focus stays where it
  // is.
  const moveTo = (index: number) => {
    const item = items[index];
    if (!item) return;
    if (callbacks.onFocusChange) callbacks.onFocusChange(item, index);
    else focusItem(item);
  };

  // Arrows of both axes work here, whatever `direction` and `enabledKeys` say: forward ones enter
  // at the first navigable item, backward ones at the last. Other keys are ignored unless they are
  // custom.
  const handleWithoutCurrentItem = (event: NavigationKeyEvent) => {
    const first = items.findIndex(isNavigable);
    const customKey = customKeys[event.key];
    if (customKey) {
      // The key is claimed even when no item is navigable and the custom handler is therefore not
      // called.
      claim(event);
      const item = items[first];
      if (item) customKey(item, first);
      return;
    }
    const step = HORIZONTAL_STEPS[event.key] ?? VERTICAL_STEPS[event.key];
    if (step === undefined || first < 0) return;
    claim(event);
    moveTo(step > 0 ? first : items.findLastIndex(isNavigable));
  };

  return (event) => {
    if (currentIndex < 0) {
      handleWithoutCurrentItem(event);
      return;
    }
    const item = items[currentIndex];
    // An index past the end of the list leaves the key untouched.
    if (!item) return;

    const { key } = event;
    // Custom keys come before the enabled ones, so they need not be listed there and can override
    // Enter or an arrow.
    const customKey = customKeys[key];
    if (customKey) {
      claim(event);
      customKey(item, currentIndex);
      return;
    }
    if (!enabledKeys.includes(key)) {
      callbacks.onUnhandledKey?.(key, item, currentIndex);
      return;
    }

    // Claimed before it is known whether there is anywhere to go: ArrowRight on the last item
    // moves nothing, yet does not scroll the page either.
    claim(event);
    const step = getSteps(direction)[key];
    if (ACTIVATION_KEYS.has(key)) callbacks.onActivate?.(item, currentIndex);
    else if (key === 'Home') moveTo(items.findIndex(isNavigable));
    else if (key === 'End') moveTo(items.findLastIndex(isNavigable));
    else if (step !== undefined) moveTo(findNext(items, currentIndex, step, wrap));
  };
}

/**
 * The id takes precedence, and an id that is not in the page gives false without trying `element`.
 */
export function focusItem(item: NavigationItem): boolean {
  return item.id ? focusUtils.focusById(item.id) : focusUtils.focusElement(item.element);
}

function getSteps(direction: NavigationDirection): Partial<Record<string, number>> {
  if (direction === 'both') return { ...HORIZONTAL_STEPS, ...VERTICAL_STEPS };
  if (direction === 'vertical') return VERTICAL_STEPS;
  return direction === 'horizontal' ? HORIZONTAL_STEPS : {};
}

/**
 * With items a, b (disabled) and c, going right from 0 skips 1 and returns 2. Going right from 2
 * reaches 3, which is -1 without wrapping and 0 with it.
 */
function findNext(items: readonly NavigationItem[], start: number, step: number, wrap: boolean): number {
  let index = start;
  // One try fewer than there are items visits each of the others at most once, so the search ends
  // and never returns the start.
  for (let tries = 1; tries < items.length; tries++) {
    index += step;
    if (index < 0 || index >= items.length) {
      if (!wrap) return -1;
      index = step > 0 ? 0 : items.length - 1;
    }
    if (isNavigable(items[index])) return index;
  }
  return -1;
}
