/*
 * Checks `arrangeTiles` by writing its grids as short strings, one table row per case of count,
 * columns and alignment.
 */
import { expect, it } from 'vitest';
import { arrangeTiles, LastRowAlignment } from './tileRows';

const { LEFT, CENTER, RIGHT } = LastRowAlignment;

// Each grid: number of tiles / columns, and @ the column of the first tile.
it.each([
  [0, undefined, LEFT, ''],
  [4, undefined, LEFT, '4/4@1'],
  [5, undefined, LEFT, '3/3@1 2/3@1'],
  [5, undefined, RIGHT, '3/3@1 2/3@2'],
  [5, undefined, CENTER, '3/3@1 2/2@1'],
  [6, undefined, RIGHT, '3/3@1 3/3@1'],
  [7, undefined, LEFT, '4/4@1 3/4@1'],
  [7, 2, CENTER, '6/2@1 1/1@1'],
  [2, 4, RIGHT, '2/2@1'],
])('lays out %i tiles (columns %s, %s) as "%s"', (count, columns, alignment, expected) => {
  // The tiles are their own numbers, so the last check also shows that none is lost, doubled or
  // moved.
  const tiles = Array.from({ length: count }, (_, index) => index);
  const grids = arrangeTiles(tiles, columns, alignment);
  // Five tiles take three columns and leave two; aligned right, these start in column 3 - 2 + 1 =
  // 2, written "2/3@2".
  expect(grids.map((grid) => `${grid.tiles.length}/${grid.columns}@${grid.firstColumn}`).join(' ')).toBe(
    expected,
  );
  expect(grids.flatMap((grid) => grid.tiles)).toEqual(tiles);
});
