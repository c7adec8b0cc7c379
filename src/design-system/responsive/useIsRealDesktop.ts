import { useIsDesktop } from './useIsDesktop';
import { useMediaQuery } from './useMediaQuery';

/** Tells a desktop with a pointer from a touch screen of the same width. */
export function useIsRealDesktop() {
  const isDesktop = useIsDesktop();
  const isTouchOnlyDevice = useMediaQuery({ query: '(pointer: coarse) and (hover: none)' });
  return { isDesktop, isTouchOnlyDevice, isRealDesktop: isDesktop && !isTouchOnlyDevice };
}
