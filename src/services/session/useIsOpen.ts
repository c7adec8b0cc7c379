import { useCallback, useEffect, useRef } from 'react';

/** Tells whether the page is still open: whoever has left it is not led on from it. The test stays the same. */
export function useIsOpen(): () => boolean {
  // Effects of the page's parts run before its own, and may already ask.
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return useCallback(() => isOpen.current, []);
}
