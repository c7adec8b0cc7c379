import { useRef } from 'react';

/** For a way out of a page whose journey counts its steps: a second press before the page has gone does nothing. */
export function useOnce(leave: () => void): () => void {
  const hasLeft = useRef(false);
  return () => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    leave();
  };
}
