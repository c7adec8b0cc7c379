import { type DependencyList, useLayoutEffect, useRef } from 'react';
import type { StoreApi } from 'zustand';

/**
 * Calls the newest `listener` after every write to a store, also one that changes nothing, while the caller
 * is mounted. It subscribes afresh when a dependency changes.
 */
export function useStoreListener<State>(
  store: Pick<StoreApi<State>, 'subscribe'>,
  listener: (state: State, previous: State) => void,
  dependencies: DependencyList,
): void {
  const newest = useRef(listener);
  useLayoutEffect(() => {
    newest.current = listener;
  });
  // Layout effects run before ordinary ones, so a write that a child makes when it mounts is heard.
  useLayoutEffect(
    () => store.subscribe((state, previous) => newest.current(state, previous)),
    [store, ...dependencies],
  );
}
