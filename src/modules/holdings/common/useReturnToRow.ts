import { useEffect, useState } from 'react';
import { getTopOverlay } from '@/design-system/overlay/overlayStack';

/** An account, or an investment class, which has no id. */
export interface RowProduct {
  productCategory?: string;
  id?: string;
}

export const toRowName = ({ productCategory, id = '' }: RowProduct) => `${productCategory}:${id}`;

/**
 * When the page over the home goes, the home stands as it was left, with the focus on the product's row. The row is
 * found by its name, since the home is drawn anew when the one-time password comes in between.
 */
export function useReturnToRow(product: RowProduct): void {
  const selector = `[data-product="${CSS.escape(toRowName(product))}"]`;
  // Read before the shell's bars go: the room that they leave scrolls a home that stands at its end.
  const [scrollTop] = useState(() => document.querySelector(selector)?.closest('main')?.scrollTop);

  useEffect(
    () => () => {
      requestAnimationFrame(() => {
        const row = document.querySelector<HTMLElement>(selector);
        if (!row || row.closest('[inert]')) return;
        const scroller = row.closest('main');
        if (scroller && scrollTop !== undefined) scroller.scrollTop = scrollTop;
        // Back may close the page beneath a dialog, which keeps the focus.
        if (!getTopOverlay()) row.focus();
      });
    },
    [selector, scrollTop],
  );
}
