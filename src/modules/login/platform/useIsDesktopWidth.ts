import { breakpoints } from '@/design-system/responsive/breakpoints';
import { useMediaQuery } from '@/design-system/responsive/useMediaQuery';

/** True from desktop width on, also inside the phone app, where `useIsDesktop` is always false. */
export function useIsDesktopWidth(): boolean {
  return useMediaQuery({ minWidth: breakpoints.desktop });
}
