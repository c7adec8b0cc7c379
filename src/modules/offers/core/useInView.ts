import { useIntersectionObserver } from '@/services/tracking/useIntersectionObserver';

/** Calls back whenever that share of the element which gets the returned reference comes into view. */
export function useInView(onSeen: () => void, threshold = 1) {
  return useIntersectionObserver(({ isIntersecting }) => isIntersecting && onSeen(), [], threshold);
}
