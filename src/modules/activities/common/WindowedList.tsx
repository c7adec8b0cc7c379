import { useVirtualizer } from '@tanstack/react-virtual';
import { type ReactElement, useCallback, useState } from 'react';
import styles from './WindowedList.module.css';

/** Up to so many entries are all drawn; of a longer list only those near the view. */
const MOST_WITHOUT_WINDOW = 80;

interface WindowedListProps {
  /** Headings and rows, each with a key of its own. */
  entries: readonly ReactElement[];
  /** Taken for an entry that has not been drawn yet. */
  usualHeight: number;
}

/** A list of any length in the tab's panel, which does the scrolling. */
export function WindowedList({ entries, usualHeight }: WindowedListProps) {
  const [list, setList] = useState<HTMLElement | null>(null);
  // A short list is measured too, so that nothing moves when a further page makes it long.
  const virtualizer = useVirtualizer({
    count: entries.length,
    getScrollElement: () => list?.closest('[role="tabpanel"]') ?? null,
    getItemKey: useCallback((index: number) => entries[index]?.key ?? index, [entries]),
    estimateSize: () => usualHeight,
    overscan: 8,
    useFlushSync: false,
  });

  const isLong = entries.length > MOST_WITHOUT_WINDOW;
  const near = virtualizer.getVirtualItems();
  const { index: first = 0, start = 0 } = (isLong && near[0]) || {};
  const drawn = isLong ? entries.slice(first, first + near.length) : entries;

  return (
    <div ref={setList} style={isLong ? { height: virtualizer.getTotalSize(), paddingTop: start } : undefined}>
      {drawn.map((entry, offset) => (
        <div
          key={entry.key}
          ref={virtualizer.measureElement}
          data-index={first + offset}
          className={styles.entry}
        >
          {entry}
        </div>
      ))}
    </div>
  );
}
