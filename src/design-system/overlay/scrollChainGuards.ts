/*
 * Routes the document's touch and wheel events through the top overlay for as long as somebody
 * holds the guards. The first hold adds three capturing listeners and the last release takes them
 * away. A touchstart leaves the finger's position in module state, and each touchmove works out
 * its delta from that. Both movement handlers ask for the top overlay anew at every event, then
 * either scroll an element by script and cancel the event, or leave it to the browser.
 */
import { getTopOverlay } from './overlayStack';
import { shouldSkipGlobalGuardsInSafariIframe } from './safariFrame';
import { applyDelta, findScrollerBehind, findScrollerInside, isBlocked, movesSideways } from './scrollRules';

let holders = 0;
let removeListeners: (() => void) | undefined;
let touchStart = { clientX: 0, clientY: 0 };
let lastTouchY = 0;

/**
 * Takes over touch and wheel scrolling while an overlay is open: a finger moves only the overlay's own content, and
 * neither the page behind nor the whole web view. What scrolls sideways in it is left to the browser. Each hold needs
 * its own release.
 */
export function attachScrollChainGuards(): void {
  holders++;
  // The hold counts even when no listener is added, so that its release still balances.
  if (holders > 1 || shouldSkipGlobalGuardsInSafariIframe()) return;

  const listeners = new AbortController();
  const { signal } = listeners;
  document.addEventListener('touchstart', rememberTouch, { capture: true, passive: true, signal });
  // Must not be passive: the browser ignores preventDefault in a passive listener, and takes
  // touchmove and wheel on the document for passive unless told otherwise.
  document.addEventListener('touchmove', guardTouch, { capture: true, passive: false, signal });
  document.addEventListener('wheel', guardWheel, { capture: true, passive: false, signal });
  removeListeners = () => listeners.abort();
}

export function detachScrollChainGuards(): void {
  if (holders === 0) return;
  holders--;
  if (holders > 0) return;
  removeListeners?.();
  removeListeners = undefined;
}

function rememberTouch(event: TouchEvent): void {
  const touch = event.touches[0];
  if (!touch) return;
  touchStart = { clientX: touch.clientX, clientY: touch.clientY };
  lastTouchY = touch.clientY;
}

function guardTouch(event: TouchEvent): void {
  const overlay = getTopOverlay();
  if (!overlay) return;
  if (!event.target) {
    cancel(event);
    return;
  }
  const element = toElement(event.target);
  const touch = event.touches[0];
  if (!element || !touch || !overlay.contains(element)) return;

  // A finger going up from 300 to 280 gives 20, which moves the content towards its end. The
  // sideways test below measures from the touchstart instead, so one crooked step does not change
  // the direction.
  const delta = lastTouchY - touch.clientY;
  lastTouchY = touch.clientY;
  const { clientX, clientY } = touchStart;
  if (movesSideways(overlay, element, clientX - touch.clientX, clientY - touch.clientY)) return;
  const scroller = findScrollerInside(overlay, element);
  if (!scroller || isBlocked(scroller, delta) || applyDelta(scroller, delta)) cancel(event);
}

function guardWheel(event: WheelEvent): void {
  const overlay = getTopOverlay();
  if (!overlay) return;
  if (!event.target) {
    cancel(event);
    return;
  }
  const element = toElement(event.target);
  if (!element || !overlay.contains(element)) return;

  if (element === overlay) {
    if (applyDelta(findScrollerBehind(overlay), event.deltaY)) cancel(event);
    return;
  }
  if (movesSideways(overlay, element, event.deltaX, event.deltaY)) return;
  const scroller = findScrollerInside(overlay, element);
  // Content at its end hands the wheel on to what lies behind: with scrollTop 300, clientHeight
  // 200 and scrollHeight 500, a deltaY of 40 is blocked here.
  if (!scroller || isBlocked(scroller, event.deltaY)) {
    applyDelta(findScrollerBehind(overlay), event.deltaY);
    cancel(event);
  } else if (applyDelta(scroller, event.deltaY)) {
    cancel(event);
  }
}

function cancel(event: Event): void {
  if (event.cancelable) event.preventDefault();
}

function toElement(target: EventTarget): Element | null {
  if (target instanceof Element) return target;
  return target instanceof Node ? target.parentElement : null;
}
