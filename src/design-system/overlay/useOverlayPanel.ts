import { type ReactNode, type ReactPortal, useLayoutEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { getPageRoot } from './pageRoot';
import { useOverlayEffect } from './useOverlayEffect';
import { useOverlayFocus } from './useOverlayFocus';
import { useOverlayRegistration } from './useOverlayRegistration';

interface OverlayPanelOptions {
  isOpen: boolean;
  /** Whether to draw at the end of the page's root instead of in place, where a module's layout could clip it. */
  appendToRoot: boolean;
  /** Classes of the container at the root: the scope of the caller's own style sheet. */
  prefixClassName: string;
  onEscape: () => void;
}

const SHOW_DELAY = 50;
const HIDE_DURATION = 200;

/** What a dialog and a drawer share: a backdrop over the page with a panel that slides in, takes the focus and leaves. */
export function useOverlayPanel({ isOpen, appendToRoot, prefixClassName, onEscape }: OverlayPanelOptions) {
  const backdropRef = useRef<HTMLDivElement>(null);
  const panelRef = useRef<HTMLDivElement>(null);
  const container = useRootContainer(isOpen, appendToRoot, prefixClassName);
  const phase = useSlidePhase(isOpen);
  const isRendered = phase !== 'gone';

  useOverlayEffect(isOpen);
  useOverlayRegistration(isRendered, backdropRef);
  useOverlayFocus({ isOpen, isRendered, backdropRef, panelRef, onEscape });

  return {
    backdropRef,
    panelRef,
    isRendered,
    isShown: phase === 'shown',
    /** Draws the overlay where it belongs. */
    place: (overlay: ReactNode): ReactNode | ReactPortal =>
      appendToRoot ? createPortal(overlay, container) : overlay,
  };
}

/** The container at the page's root. It moves to the end at each opening, so that what opened last lies on top. */
function useRootContainer(isOpen: boolean, appendToRoot: boolean, className: string): HTMLElement {
  const [container] = useState(() => document.createElement('div'));

  useLayoutEffect(() => {
    container.className = className;
  }, [container, className]);

  useLayoutEffect(() => {
    if (!appendToRoot) return;
    getPageRoot().append(container);
    return () => container.remove();
  }, [container, appendToRoot]);

  useLayoutEffect(() => {
    if (isOpen && appendToRoot && container.nextSibling) container.parentNode?.append(container);
  }, [container, isOpen, appendToRoot]);

  return container;
}

/**
 * The overlay is drawn in its hidden place first, so that it can slide in, and stays drawn until it has slid out. Its
 * content is never drawn in the same step in which it opens: by then the container stands in its place.
 */
function useSlidePhase(isOpen: boolean): 'gone' | 'hidden' | 'shown' {
  const [phase, setPhase] = useState<'gone' | 'hidden' | 'shown'>('gone');

  useLayoutEffect(() => {
    setPhase((current) => (isOpen || current !== 'gone' ? 'hidden' : 'gone'));
    const timer = setTimeout(() => setPhase(isOpen ? 'shown' : 'gone'), isOpen ? SHOW_DELAY : HIDE_DURATION);
    return () => clearTimeout(timer);
  }, [isOpen]);

  return phase;
}
