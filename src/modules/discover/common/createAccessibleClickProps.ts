import type { KeyboardEvent, MouseEvent } from 'react';

/** Makes an element act as a button. A link inside it keeps its own click and key. */
export function createAccessibleClickProps(handler: () => void) {
  return {
    role: 'button',
    tabIndex: 0,
    onClick: (event: MouseEvent) => {
      if (!event.defaultPrevented) handler();
    },
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== 'Enter' || event.target !== event.currentTarget) return;
      event.preventDefault();
      handler();
    },
  };
}
