import { type RefObject, useLayoutEffect, useRef } from 'react';
import { prefersReducedMotion } from '@/design-system/responsive/reducedMotion';
import { findFoldedHeight } from './foldedHeight';

const DURATION = 100;

/** Cuts a list of chips off after its first rows, or shows it whole without `maxRows`. */
export function useFolding(listRef: RefObject<HTMLElement | null>, maxRows: number | undefined): void {
  const isDrawn = useRef(false);

  // After every drawing, since texts and widths move the rows.
  useLayoutEffect(() => {
    const list = listRef.current;
    if (!list) return;
    const chips = [...list.children].filter((chip) => chip instanceof HTMLElement);
    const foldedHeight = maxRows === undefined ? undefined : findFoldedHeight(chips, maxRows);

    const oldHeight = list.offsetHeight;
    list.style.height = foldedHeight === undefined ? 'auto' : `${foldedHeight}px`;
    list.style.overflow = foldedHeight === undefined ? '' : 'hidden';
    // What is cut off can't take the focus.
    for (const chip of chips) chip.inert = foldedHeight !== undefined && chip.offsetTop >= foldedHeight;

    if (isDrawn.current && oldHeight !== list.offsetHeight && !prefersReducedMotion()) {
      const frames = [oldHeight, list.offsetHeight].map((height) => ({
        height: `${height}px`,
        overflow: 'hidden',
      }));
      list.animate(frames, DURATION);
    }
    isDrawn.current = true;
  });
}
