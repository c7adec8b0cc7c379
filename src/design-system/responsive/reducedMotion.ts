import { useMediaQuery } from './useMediaQuery';

export const REDUCED_MOTION = '(prefers-reduced-motion: reduce)';

export const prefersReducedMotion = (): boolean => window.matchMedia(REDUCED_MOTION).matches;

/** Follows the client's setting while the page is open. */
export const usePrefersReducedMotion = (): boolean => useMediaQuery({ query: REDUCED_MOTION });
