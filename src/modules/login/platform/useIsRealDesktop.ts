import { useIsDesktop } from '@/design-system/responsive/useIsDesktop';
import { useMediaQuery } from '@/design-system/responsive/useMediaQuery';

/** Tells a desktop with a pointer from a touch screen of the same width. */
export function useIsRealDesktop() {
  const isDesktop = useIsDesktop();
  const isTouchOnlyDevice = useMediaQuery({ query: '(pointer: coarse) and (hover: none)' });
  return { isDesktop, isTouchOnlyDevice, isRealDesktop: isDesktop && !isTouchOnlyDevice };
}
