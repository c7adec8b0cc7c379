import { useDeferredValue } from 'react';

const FIRST_ROWS = 30;

/** The rows to draw now: a long list shows its beginning at once, and its rest without holding up the page. */
export function useFirstScreenFirst<Row>(rows: readonly Row[]): readonly Row[] {
  const drawn = useDeferredValue(rows, []);
  return drawn === rows || rows.length <= FIRST_ROWS ? rows : rows.slice(0, FIRST_ROWS);
}
