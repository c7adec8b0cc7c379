/*
 * Pins the body and, if the selector finds one, the scrolling container to where they stand on the
 * screen, and cancels wheel and touch moves outside the allowed area. Each freezing step notes the
 * earlier styles and scroll positions and returns the function that puts them back. The effect's
 * cleanup calls these, so a change of any option releases the page and freezes it anew.
 */
import { useEffect } from 'react';
import { findScrollerBehind } from './scrollRules';

interface ScrollLockOptions {
  isLocked: boolean;
  /** The page's own scrolling container. */
  scrollContainerSelector?: string;
  /** Class of the area that may still scroll. */
  allowedScrollAreaClassName?: string;
}

const FROZEN = { overflow: 'hidden', 'overscroll-behavior': 'none' };

/** Freezes the page behind an overlay, where it stands: it neither scrolls nor bounces. */
export function useDxaScrollLock({
  isLocked,
  scrollContainerSelector = "[data-scroll-target='top']",
  allowedScrollAreaClassName,
}: ScrollLockOptions): void {
  useEffect(() => {
    if (!isLocked) return;
    const container = document.querySelector<HTMLElement>(scrollContainerSelector);
    // The page goes first, so the container is measured with the body already fixed.
    const restorePage = freezePage();
    const frozenContainer = container && freezeContainer(container);

    const guard = (event: Event) => {
      if (allowedScrollAreaClassName && isInsideClass(event, allowedScrollAreaClassName)) return;
      if (event.cancelable) event.preventDefault();
      // An event that cannot be cancelled may still move the container, so its place is set again.
      frozenContainer?.scrollBack();
    };
    const listeners = new AbortController();
    for (const type of ['wheel', 'touchmove']) {
      document.addEventListener(type, guard, { capture: true, passive: false, signal: listeners.signal });
    }

    return () => {
      listeners.abort();
      // The container goes before the page: its scroller may be the page itself, whose scrollTop
      // was read after the body was fixed. The page's own scrollTo has to come last to win.
      frozenContainer?.restore();
      restorePage();
    };
  }, [isLocked, scrollContainerSelector, allowedScrollAreaClassName]);
}

function isInsideClass(event: Event, className: string): boolean {
  // The path also holds the document and the window, which have no classList.
  return event.composedPath().some((node) => node instanceof Element && node.classList.contains(className));
}

function freezePage(): () => void {
  const { scrollY } = window;
  const restoreRoot = setStyles(document.documentElement, { ...FROZEN, 'touch-action': 'none' });
  // A fixed body leaves the flow and would show its top. With scrollY 120, a top of -120px keeps
  // the same part in view.
  const restoreBody = setStyles(document.body, {
    ...FROZEN,
    'touch-action': 'none',
    position: 'fixed',
    top: `${-scrollY}px`,
    left: '0',
    right: '0',
    width: '100%',
  });
  return () => {
    restoreRoot();
    restoreBody();
    // Only once the body is back in the flow is the page tall enough to scroll there.
    window.scrollTo(0, scrollY);
  };
}

function freezeContainer(container: HTMLElement) {
  const { scrollTop, scrollLeft } = container;
  // What scrolls may also stand around it, and loses its place once the container no longer fills it.
  const scroller = findScrollerBehind(container);
  const scrollerTop = scroller.scrollTop;
  const { top, left, width, height } = container.getBoundingClientRect();
  const restoreStyles = setStyles(container, {
    ...FROZEN,
    position: 'fixed',
    top: `${top}px`,
    left: `${left}px`,
    width: `${width}px`,
    height: `${height}px`,
  });
  const scrollBack = () => {
    if (container.scrollTop !== scrollTop) container.scrollTop = scrollTop;
    if (container.scrollLeft !== scrollLeft) container.scrollLeft = scrollLeft;
  };
  return {
    scrollBack,
    restore: () => {
      restoreStyles();
      scrollBack();
      scroller.scrollTop = scrollerTop;
    },
  };
}

/** Returns the way back to the element's earlier inline styles. */
function setStyles({ style }: HTMLElement, values: Record<string, string>): () => void {
  // Read before anything is written. A property that was not set reads as an empty string, and
  // setting that removes it again.
  const earlier = Object.keys(values).map((name) => [name, style.getPropertyValue(name)] as const);
  for (const [name, value] of Object.entries(values)) style.setProperty(name, value);
  return () => {
    for (const [name, value] of earlier) style.setProperty(name, value);
  };
}
