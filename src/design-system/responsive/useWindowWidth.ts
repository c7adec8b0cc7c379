import { useSyncExternalStore } from 'react';

const DESIGN_WIDTH = 402;

/** The window's inner width in px, kept up to date. */
export function useWindowWidth(): number {
  return useSyncExternalStore(subscribe, () => window.innerWidth || DESIGN_WIDTH);
}

function subscribe(onChange: () => void): () => void {
  window.addEventListener('resize', onChange);
  return () => window.removeEventListener('resize', onChange);
}
