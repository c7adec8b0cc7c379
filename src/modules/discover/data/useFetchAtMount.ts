import { useEffectEvent, useLayoutEffect } from 'react';

/** Asks once for each visit of a screen; before the first paint, so that the screen opens on its placeholders. */
export function useFetchAtMount(fetch: () => Promise<void>, isLoaded = false): void {
  const fetchUnlessLoaded = useEffectEvent(() => {
    if (!isLoaded) void fetch();
  });
  useLayoutEffect(() => fetchUnlessLoaded(), []);
}
