import { useCallback, useSyncExternalStore } from 'react';

export type MediaQuery = { query: string } | { minWidth?: number | string; maxWidth?: number | string };

/** True while the media query matches. */
export function useMediaQuery(media: MediaQuery): boolean {
  const query = toQueryText(media);
  const subscribe = useCallback(
    (onChange: () => void) => {
      const list = window.matchMedia(query);
      list.addEventListener('change', onChange);
      return () => list.removeEventListener('change', onChange);
    },
    [query],
  );
  return useSyncExternalStore(subscribe, () => window.matchMedia(query).matches);
}

function toQueryText(media: MediaQuery): string {
  if ('query' in media) return media.query;
  const conditions = [
    ['min-width', media.minWidth],
    ['max-width', media.maxWidth],
  ].flatMap(([feature, width]) =>
    width === undefined ? [] : [`(${feature}: ${typeof width === 'number' ? `${width}px` : width})`],
  );
  return conditions.join(' and ') || 'all';
}
