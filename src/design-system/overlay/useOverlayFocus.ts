import { type RefObject, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { useCaughtBack } from '@/services/navigation/useCaughtBack';
import { getTopOverlay } from './overlayStack';

interface OverlayFocusOptions {
  isOpen: boolean;
  isRendered: boolean;
  backdropRef: RefObject<HTMLElement | null>;
  /** The dialog element, focusable by script. */
  panelRef: RefObject<HTMLElement | null>;
  onEscape: () => void;
  /** What the browser's Back does; as Escape by default. */
  onBack?: () => void;
}

/** Who had the focus when a panel opened. */
const openers = new WeakMap<Element, Element | null>();

/** A panel that has closed stays in the page while it fades. */
const closedPanels = new WeakSet<Element>();

/**
 * Moves the focus into an overlay that opens (unless its content took it), keeps the Tab key inside while it is the top
 * one, and gives the focus back when it closes.
 */
export function useOverlayFocus({
  isOpen,
  isRendered,
  backdropRef,
  panelRef,
  onEscape,
  onBack = onEscape,
}: OverlayFocusOptions): void {
  useCaughtBack(isOpen, onBack);
  const openerRef = useRef<Element | null>(null);

  // Before the content is drawn, since that may take the focus as it mounts.
  useLayoutEffect(() => {
    const focused = document.activeElement;
    // In development effects run twice: by the second time the content may have taken the focus.
    if (isOpen && !panelRef.current?.contains(focused)) openerRef.current = focused;
  }, [isOpen, panelRef]);

  useEffect(() => {
    const backdrop = backdropRef.current;
    const panel = panelRef.current;
    if (!isOpen || !isRendered || !backdrop || !panel) return;

    closedPanels.delete(panel);
    openers.set(panel, openerRef.current);
    if (!backdrop.contains(document.activeElement)) panel.focus({ preventScroll: true });

    return () => {
      closedPanels.add(panel);
      if (!hasFreeFocus() && !backdrop.contains(document.activeElement)) return;
      findPresentOpener(panel)?.focus({ preventScroll: true });
    };
  }, [isOpen, isRendered, backdropRef, panelRef]);

  const handleKey = useEffectEvent((event: KeyboardEvent) => {
    const backdrop = backdropRef.current;
    if (event.defaultPrevented || !backdrop || (getTopOverlay() ?? backdrop) !== backdrop) return;
    if (event.key === 'Tab') keepTabInside(event, backdrop);
    if (event.key === 'Escape') {
      event.preventDefault();
      onEscape();
    }
  });

  const handleFocus = useEffectEvent((event: FocusEvent) => {
    const backdrop = backdropRef.current;
    if (isOpen && backdrop && getTopOverlay() === backdrop) returnFromFrame(event, backdrop);
  });

  useEffect(() => {
    if (!isOpen) return;
    const keyListener = (event: KeyboardEvent) => handleKey(event);
    const focusListener = (event: FocusEvent) => handleFocus(event);
    document.addEventListener('keydown', keyListener);
    document.addEventListener('focusin', focusListener);
    return () => {
      document.removeEventListener('keydown', keyListener);
      document.removeEventListener('focusin', focusListener);
    };
  }, [isOpen]);
}

function hasFreeFocus(): boolean {
  return document.activeElement === null || document.activeElement === document.body;
}

/** An overlay opened from another one that has closed by now gives the focus back to whoever opened that one. */
function findPresentOpener(panel: Element, asked = new Set<Element>()): HTMLElement | undefined {
  // Two overlays may each have been opened from the other.
  if (asked.has(panel)) return undefined;
  const opener = openers.get(panel);
  if (!(opener instanceof HTMLElement)) return undefined;
  const overlay = opener.closest('[role="dialog"]');
  if (opener.isConnected && !(overlay && closedPanels.has(overlay))) return opener;
  return overlay ? findPresentOpener(overlay, asked.add(panel)) : undefined;
}

const TAB_STOPS = 'a[href], button, input, select, textarea, iframe, [tabindex]';

/** The Tab key goes round within the overlay; a focus that stands on no stop starts at the near end. */
function keepTabInside(event: KeyboardEvent, backdrop: HTMLElement): void {
  const focused = document.activeElement;
  if (!hasFreeFocus() && !backdrop.contains(focused)) return;

  const stops = findTabStops(backdrop);
  if (event.shiftKey) stops.reverse();
  if (stops.some((stop) => stop === focused) && stops.at(-1) !== focused) return;

  event.preventDefault();
  stops[0]?.focus();
}

const isFrame = (element: unknown) => element instanceof HTMLIFrameElement;

/**
 * A frame keeps its keys to itself: that Tab has left it shows only when the page behind the overlay gets the focus, from
 * the frame or from nowhere. It was the overlay's last stop or its first one, so the way round leads to the other end.
 */
function returnFromFrame({ target, relatedTarget }: FocusEvent, backdrop: HTMLElement): void {
  const isMovedWithinPage = relatedTarget !== null && !isFrame(relatedTarget);
  if (isMovedWithinPage || !(target instanceof HTMLElement) || backdrop.contains(target)) return;
  // What opens above this overlay takes the focus: with its panel, which Tab never reaches, or before that with its content.
  const panel = target.closest('[role="dialog"]');
  if (target.tabIndex < 0 || (panel && !openers.has(panel))) return;
  const stops = findTabStops(backdrop);
  if (isFrame(stops.at(-1))) stops[0]?.focus();
  else if (isFrame(stops[0])) stops.at(-1)?.focus();
}

function findTabStops(backdrop: HTMLElement): HTMLElement[] {
  return [...backdrop.querySelectorAll<HTMLElement>(TAB_STOPS)].filter(
    (element) => element.tabIndex >= 0 && !element.matches(':disabled') && isVisible(element),
  );
}

function isVisible(element: HTMLElement): boolean {
  return element.checkVisibility?.({ visibilityProperty: true }) ?? true;
}
