import { useEffect, useReducer } from 'react';
import { advanceLoading, NOT_LOADED } from './videoLoading';

const REST_MS = 1500;

/** Where the loading of one video stands, with the clock and the connection that move it on. */
export function useVideoLoading() {
  const [loading, dispatch] = useReducer(advanceLoading, NOT_LOADED);

  useEffect(() => {
    if (loading.phase !== 'resting') return;
    const rest = setTimeout(() => dispatch({ type: 'rested' }), REST_MS);
    return () => clearTimeout(rest);
  }, [loading.phase]);

  useEffect(() => {
    const listening = new AbortController();
    for (const type of ['online', 'offline'] as const) {
      window.addEventListener(type, () => dispatch({ type }), { signal: listening.signal });
    }
    return () => listening.abort();
  }, []);

  return [loading, dispatch] as const;
}
