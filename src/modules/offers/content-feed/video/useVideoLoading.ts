import { useEffect, useReducer } from 'react';
import { advanceLoading, NOT_LOADED } from './videoLoading';

const REST_MS = 1500;
/** A host that neither sends nor refuses makes no player fail. */
const PATIENCE_MS = 15_000;

/**
 * Where the loading of one video stands, with the clock and the connection that move it on. Only a video that
 * `isAwaited` can take too long: one that is merely near has not begun to load.
 */
export function useVideoLoading(isAwaited: boolean) {
  const [loading, dispatch] = useReducer(advanceLoading, NOT_LOADED);

  useEffect(() => {
    if (loading.phase !== 'resting') return;
    const rest = setTimeout(() => dispatch({ type: 'rested' }), REST_MS);
    return () => clearTimeout(rest);
  }, [loading.phase]);

  useEffect(() => {
    if (loading.phase !== 'loading' || !isAwaited) return;
    const patience = setTimeout(() => dispatch({ type: 'failure', at: loading.failedAt }), PATIENCE_MS);
    return () => clearTimeout(patience);
  }, [loading, isAwaited]);

  useEffect(() => {
    const listening = new AbortController();
    for (const type of ['online', 'offline'] as const) {
      window.addEventListener(type, () => dispatch({ type }), { signal: listening.signal });
    }
    return () => listening.abort();
  }, []);

  return [loading, dispatch] as const;
}
