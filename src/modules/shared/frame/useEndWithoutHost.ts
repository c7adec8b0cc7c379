import { useEffect } from 'react';

const hosts = new Map<() => void, number>();

/**
 * Ends what only the calling component can show when that is no longer mounted anywhere: nobody could finish it. While
 * screens change, two may hold the component. `end` must be the same function for all of them.
 */
export function useEndWithoutHost(end: () => void): void {
  useEffect(() => {
    const change = (by: number) => hosts.set(end, (hosts.get(end) ?? 0) + by);
    change(1);
    return () => {
      change(-1);
      queueMicrotask(() => {
        if (!hosts.get(end)) end();
      });
    };
  }, [end]);
}
