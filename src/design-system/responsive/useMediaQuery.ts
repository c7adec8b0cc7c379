/*
 * Turns a media description into query text, subscribes to the browser's answer for it, and lets a
 * width from context overrule that answer for width conditions.
 */
import { createContext, use, useCallback, useSyncExternalStore } from 'react';

export type MediaQuery = { query: string } | { minWidth?: number | string; maxWidth?: number | string };

/** Inside it, `minWidth` and `maxWidth` are answered as for a screen of that many pixels. Style sheets know nothing of it. */
export const FixedWidthContext = createContext<number | undefined>(undefined);

/** True while the media query matches. */
export function useMediaQuery(media: MediaQuery): boolean {
  const fixedWidth = use(FixedWidthContext);
  const query = toQueryText(media);
  // Keeps its identity while the text is the same; a new function on each render would make React
  // subscribe anew each time.
  const subscribe = useCallback(
    (onChange: () => void) => {
      const list = window.matchMedia(query);
      list.addEventListener('change', onChange);
      return () => list.removeEventListener('change', onChange);
    },
    [query],
  );
  const matches = useSyncExternalStore(subscribe, () => window.matchMedia(query).matches);
  // Stands after the hooks, which have to run on every render. Raw queries keep the browser's
  // answer even under a fixed width.
  if (fixedWidth === undefined || 'query' in media) return matches;
  // A missing bound gets a default that passes: with 800 fixed and only a minimum of '768px', the
  // test is 768 <= 800 <= 800.
  const { minWidth = 0, maxWidth = fixedWidth } = media;
  return toPixels(minWidth) <= fixedWidth && fixedWidth <= toPixels(maxWidth);
}

/**
 * Drops the unit without converting it, so '768px' gives 768 and '48em' would give 48.
 */
const toPixels = (width: number | string) => Number.parseFloat(String(width));

function toQueryText(media: MediaQuery): string {
  if ('query' in media) return media.query;
  const conditions = [
    ['min-width', media.minWidth],
    ['max-width', media.maxWidth],
  ].flatMap(([feature, width]) =>
    width === undefined ? [] : [`(${feature}: ${typeof width === 'number' ? `${width}px` : width})`],
  );
  // Without any bound the text would be empty; 'all' matches every screen.
  return conditions.join(' and ') || 'all';
}
