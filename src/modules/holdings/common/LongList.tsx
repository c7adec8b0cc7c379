import { type ReactElement, useDeferredValue } from 'react';

const BLOCK_SIZE = 25;

interface LongListProps<Row> {
  rows: readonly Row[];
  /** About how high a row is, in px: the room that it keeps until it has been seen. */
  estimateHeight: (row: Row) => number;
  /** Draws one row, with a key. */
  children: (row: Row, place: number) => ReactElement;
}

/**
 * Thousands of rows without a stutter: the first block is drawn at once, the others without holding up the page, and
 * the browser skips those out of view. All stay in the page, for its search and for screen readers.
 */
export function LongList<Row>({ rows, estimateHeight, children }: LongListProps<Row>) {
  const blockCount = Math.ceil(rows.length / BLOCK_SIZE);
  const drawnCount = Math.min(blockCount, Math.max(1, useDeferredValue(blockCount, 1)));

  return Array.from({ length: drawnCount }, (_, index) => {
    const start = index * BLOCK_SIZE;
    const block = rows.slice(start, start + BLOCK_SIZE);
    const height = block.reduce((sum, row) => sum + estimateHeight(row), 0);
    const skippable = { contentVisibility: 'auto', containIntrinsicBlockSize: `auto ${height}px` } as const;
    return (
      <div key={start} style={blockCount > 1 ? skippable : undefined}>
        {block.map((row, place) => children(row, start + place))}
      </div>
    );
  });
}
