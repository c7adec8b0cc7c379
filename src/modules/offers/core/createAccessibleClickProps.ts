import type { MouseEvent } from 'react';
import { clickWithKey } from '@/design-system/keyboard/clickWithKey';

/** Makes a button of a card, whose markup may not stand in a native one. A link inside the markup keeps its own click. */
export function createAccessibleClickProps(action: () => void) {
  return {
    role: 'button',
    tabIndex: 0,
    onClick: ({ defaultPrevented }: MouseEvent) => {
      if (!defaultPrevented) action();
    },
    onKeyDown: clickWithKey,
  };
}
