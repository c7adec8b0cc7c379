import { type KeyboardEvent as ReactKeyboardEvent, useLayoutEffect, useRef, useState } from 'react';
import {
  createKeyboardNavigationHandler,
  focusItem,
  type NavigationCallbacks,
  type NavigationKeyOptions,
} from './createKeyboardNavigationHandler';
import { focusUtils } from './focusUtils';
import { isNavigable, type NavigationItem } from './navigationItem';

export interface KeyboardNavigationOptions<Item extends NavigationItem = NavigationItem>
  extends NavigationKeyOptions<Item>,
    NavigationCallbacks<Item> {
  items: readonly Item[];
  /** Negative while no item is the current one. */
  currentIndex: number;
  /** The engine runs only when true. */
  enableKeyboardNavigation?: boolean;
  /** The component's own handler: runs first, and stops the engine by preventing the default. */
  originalOnKeyDown?: (event: ReactKeyboardEvent<never>) => void;
}

export interface KeyboardNavigation<Item extends NavigationItem = NavigationItem> {
  handleKeyDown: (event: ReactKeyboardEvent) => void;
  focusItem: (index: number) => boolean;
  getNavigableItems: () => Item[];
  getItemIndex: (id: string) => number;
  utils: typeof focusUtils;
}

/** Gives a component its keys. The members keep their identity and always act on the newest options. */
export function useKeyboardNavigation<Item extends NavigationItem>(
  options: KeyboardNavigationOptions<Item>,
): KeyboardNavigation<Item> {
  const newest = useRef(options);
  useLayoutEffect(() => {
    newest.current = options;
  });

  const [navigation] = useState<KeyboardNavigation<Item>>(() => ({
    handleKeyDown(event) {
      const { items, currentIndex, enableKeyboardNavigation, originalOnKeyDown, ...rest } = newest.current;
      originalOnKeyDown?.(event as ReactKeyboardEvent<never>);
      if (event.defaultPrevented || !enableKeyboardNavigation) return;
      createKeyboardNavigationHandler(items, currentIndex, rest, rest)(event);
    },
    focusItem(index) {
      const item = newest.current.items[index];
      return item ? focusItem(item) : false;
    },
    getNavigableItems: () => newest.current.items.filter(isNavigable),
    getItemIndex: (id) => newest.current.items.findIndex((item) => item.id === id),
    utils: focusUtils,
  }));
  return navigation;
}
