/** Where the tiles of a last, shorter row stand. */
export const LastRowAlignment = { LEFT: 'left', CENTER: 'center', RIGHT: 'right' } as const;
export type LastRowAlignment = (typeof LastRowAlignment)[keyof typeof LastRowAlignment];

export interface TileGrid<Tile> {
  tiles: readonly Tile[];
  columns: number;
  /** The column, from 1, in which the first tile stands. */
  firstColumn: number;
}

/** All full rows as one grid, then the last row as a grid of its own. */
export function arrangeTiles<Tile>(
  tiles: readonly Tile[],
  columns = chooseColumns(tiles.length),
  alignment: LastRowAlignment = LastRowAlignment.LEFT,
): TileGrid<Tile>[] {
  if (tiles.length === 0) return [];
  if (tiles.length <= columns) return [{ tiles, columns: tiles.length, firstColumn: 1 }];

  const inLastRow = tiles.length % columns || columns;
  const lastRow = tiles.slice(-inLastRow);
  return [
    { tiles: tiles.slice(0, -inLastRow), columns, firstColumn: 1 },
    {
      tiles: lastRow,
      columns: alignment === LastRowAlignment.CENTER ? inLastRow : columns,
      firstColumn: alignment === LastRowAlignment.RIGHT ? columns - inLastRow + 1 : 1,
    },
  ];
}

function chooseColumns(count: number): number {
  if (count <= 4) return count;
  return count <= 6 ? 3 : 4;
}
