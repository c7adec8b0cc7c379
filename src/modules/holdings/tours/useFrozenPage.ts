/*
 * Holds the page still while the calling component is mounted and puts its scroll position back on
 * unmount. Only input from wheel, touch and keys is cancelled, so scrolling done by script still
 * works.
 */
import { type RefObject, useEffect } from 'react';
import { findScrollerBehind } from '@/design-system/overlay/scrollRules';

const SCROLL_KEYS = [
  'ArrowUp',
  'ArrowDown',
  'ArrowLeft',
  'ArrowRight',
  'PageUp',
  'PageDown',
  'Home',
  'End',
  ' ',
];

/** Only the tour moves the page while it is there; afterwards the page stands where it was. */
export function useFrozenPage(panelRef: RefObject<HTMLElement | null>): void {
  useEffect(() => {
    // The position is read when this effect runs, so a scroll made earlier would be taken for the
    // original one. Without a scroller nothing is put back.
    const home = document.querySelector('[data-scroll-target="top"]');
    const scroller = home && findScrollerBehind(home);
    const scrollTop = scroller?.scrollTop ?? 0;

    const cancel = (event: Event) => event.preventDefault();
    const cancelKey = (event: KeyboardEvent) => {
      // Space inside the panel must keep its default action, or it could not press a focused
      // button there.
      const isPress = event.key === ' ' && panelRef.current?.contains(event.target as Node);
      if (SCROLL_KEYS.includes(event.key) && !isPress) event.preventDefault();
    };
    const listeners = new AbortController();
    // With a passive listener preventDefault has no effect, and browsers may treat wheel and
    // touchmove on the window as passive unless told otherwise.
    const options = { passive: false, signal: listeners.signal };
    window.addEventListener('wheel', cancel, options);
    window.addEventListener('touchmove', cancel, options);
    window.addEventListener('keydown', cancelKey, options);
    return () => {
      listeners.abort();
      if (scroller) scroller.scrollTop = scrollTop;
    };
  }, [panelRef]);
}
