import { useEffectEvent, useLayoutEffect, useMemo } from 'react';

/** What lies over the page: the higher its number, the higher it lies. */
const layers = new Map<number, () => void>();
let lastNumber = 0;

/** Where the application stands among the entries of the history, as the router counts them. */
let place = 0;
let isOwnStep = false;
let isReturning = false;
let wayBack: ReturnType<typeof setTimeout>;
/** The last entry that came before any press. */
let unasked = -1;

/**
 * What the browser's Back does in place of leaving the page beneath. The step is caught: the client is led forward again,
 * the top layer hears of it, and the router of nothing. A layer that can't be closed now just stays.
 */
export function useCaughtBack(isOpen: boolean, onBack: () => void): void {
  const goBack = useEffectEvent(onBack);
  // Counted while drawing, since the effects of what lies within a layer run before its own.
  const number = useMemo(() => (isOpen ? ++lastNumber : 0), [isOpen]);
  useLayoutEffect(() => {
    if (!number) return;
    // Safari's Back passes over such an entry, and the layer would hear nothing: it gets a twin.
    if (window.history.state?.idx === unasked && layers.size === 0 && navigator.userActivation?.isActive)
      window.history.pushState({ ...window.history.state, idx: ++place }, '');
    layers.set(number, () => goBack());
    return () => void layers.delete(number);
  }, [number]);
}

/** For the shell, on every change of location. */
export function notePlace(): void {
  place = window.history.state?.idx ?? place;
  if (!navigator.userActivation?.hasBeenActive) unasked = place;
  isReturning = false;
  // A step may have led nowhere: on the history's first entry there is no way back.
  isOwnStep = false;
}

/** Before a step that the application takes by itself. */
export function passNextStep(): void {
  isOwnStep = true;
}

function catchBack(event: PopStateEvent): void {
  // The router gives no number to an address that was typed.
  if (typeof window.history.state?.idx !== 'number') window.history.replaceState({ idx: place + 1 }, '');
  const reached: number = window.history.state.idx;
  const hasReturned = isReturning && reached === place;
  isReturning = reached < place && (isReturning || (layers.size > 0 && !isOwnStep));
  isOwnStep = false;
  if (!isReturning && !hasReturned) {
    place = reached;
    return;
  }

  event.stopImmediatePropagation();
  clearTimeout(wayBack);
  if (isReturning) wayBack = setTimeout(() => window.history.forward());
  else layers.get(Math.max(...layers.keys()))?.();
}

// The router hears of a step after this, since it listens only once it is drawn.
window.addEventListener('popstate', catchBack);
