import { useIntersectionObserver } from '@/services/tracking/useIntersectionObserver';

/** A slide may come to rest with a hundredth of a pixel cut off, and would never count as seen. */
export const WHOLLY = 0.99;

/** Calls back whenever that share of the element which gets the returned reference comes into view. */
export function useInView(onSeen: () => void, threshold = WHOLLY) {
  return useIntersectionObserver(({ isIntersecting }) => isIntersecting && onSeen(), [], threshold);
}
