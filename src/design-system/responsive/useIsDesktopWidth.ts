import { breakpoints } from './breakpoints';
import { useMediaQuery } from './useMediaQuery';

/** True from desktop width on, also inside the phone app, where `useIsDesktop` is always false. */
export function useIsDesktopWidth(): boolean {
  return useMediaQuery({ minWidth: breakpoints.desktop });
}
