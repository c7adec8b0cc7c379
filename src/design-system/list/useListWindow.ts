import { useVirtualizer } from '@tanstack/react-virtual';
import { type Key, useCallback } from 'react';

interface ListWindowOptions {
  /** Up to so many entries are all drawn; of a longer list only those near the view. */
  mostWithoutWindow: number;
  /** Taken for an entry that has not been drawn yet. */
  usualHeight: number;
  getScroller: () => Element | null;
  /** Such a list is measured while it is short too, so that nothing moves when a further page makes it long. */
  growsByPages?: boolean;
}

/**
 * What to draw of a list of any length. The element around the entries takes `listStyle`; each entry takes `measure` as
 * its reference, and its place in the whole list, counted on from `first`, as `data-index`.
 */
export function useListWindow<Entry extends object>(
  entries: readonly Entry[],
  getKey: (entry: Entry) => Key | null,
  { mostWithoutWindow, usualHeight, getScroller, growsByPages = false }: ListWindowOptions,
) {
  const isLong = entries.length > mostWithoutWindow;
  const isMeasured = isLong || growsByPages;
  const virtualizer = useVirtualizer({
    count: isMeasured ? entries.length : 0,
    getScrollElement: getScroller,
    getItemKey: useCallback(
      (place: number) => (entries[place] && getKey(entries[place])) ?? place,
      [entries, getKey],
    ),
    estimateSize: () => usualHeight,
    overscan: 8,
    useFlushSync: false,
  });

  const near = virtualizer.getVirtualItems();
  const { index: first = 0, start = 0 } = (isLong && near[0]) || {};
  return {
    isLong,
    first,
    drawn: isLong ? entries.slice(first, first + near.length) : entries,
    listStyle: isLong ? { height: virtualizer.getTotalSize(), paddingTop: start } : undefined,
    measure: isMeasured ? virtualizer.measureElement : undefined,
  };
}
