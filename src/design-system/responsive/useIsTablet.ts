import { breakpoints } from './breakpoints';
import { useMediaQuery } from './useMediaQuery';

/** True from tablet width on, desktops included. */
export function useIsTablet(): boolean {
  return useMediaQuery({ minWidth: breakpoints.tablet });
}

/** True from tablet width up to where desktops begin. */
export function useIsTabletOnly(): boolean {
  return useMediaQuery({
    minWidth: breakpoints.tablet,
    maxWidth: Number.parseInt(breakpoints.desktop, 10) - 1,
  });
}
