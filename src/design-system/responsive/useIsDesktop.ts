import { breakpoints } from './breakpoints';
import { useMediaQuery } from './useMediaQuery';

/** True in a browser of desktop width; inside the phone app it is false at any width. */
export function useIsDesktop(): boolean {
  const isWide = useMediaQuery({ minWidth: breakpoints.desktop });
  return isWide && !window.zvBridge?.deviceInfo;
}
