import { useLayoutEffect, useRef } from 'react';

/**
 * Asks for what is missing when the caller mounts, and not again: a store that is emptied later has lost its client.
 * A failure shows in the store and in the request's own flags.
 */
export function useRequestAtMount(isMissing: boolean, request: () => Promise<unknown>): void {
  const hasMounted = useRef(false);
  useLayoutEffect(() => {
    if (!hasMounted.current && isMissing) request().catch(() => undefined);
    hasMounted.current = true;
  });
}
