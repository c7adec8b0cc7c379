import { type ReactElement, useState } from 'react';
import { useListWindow } from '@/design-system/list/useListWindow';
import styles from './WindowedList.module.css';

const getKey = ({ key }: ReactElement) => key;

interface WindowedListProps {
  /** Headings and rows, each with a key of its own. */
  entries: readonly ReactElement[];
  /** Taken for an entry that has not been drawn yet. */
  usualHeight: number;
}

/** A list of any length in the tab's panel, which does the scrolling. */
export function WindowedList({ entries, usualHeight }: WindowedListProps) {
  const [list, setList] = useState<HTMLElement | null>(null);
  const { drawn, first, listStyle, measure } = useListWindow(entries, getKey, {
    mostWithoutWindow: 80,
    usualHeight,
    growsByPages: true,
    getScroller: () => list?.closest('[role="tabpanel"]') ?? null,
  });

  return (
    <div ref={setList} style={listStyle}>
      {drawn.map((entry, offset) => (
        <div key={entry.key} ref={measure} data-index={first + offset} className={styles.entry}>
          {entry}
        </div>
      ))}
    </div>
  );
}
