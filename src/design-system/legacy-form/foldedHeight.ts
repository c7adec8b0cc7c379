/** Where a chip stands in its list, in pixels. */
export interface ChipBox {
  offsetTop: number;
  offsetHeight: number;
}

/** Room for the outline of the last row. */
const EDGE = 2;

/** The height that shows the first rows of chips; nothing while no chip is laid out. */
export function findFoldedHeight(chips: readonly ChipBox[], maxRows: number): number | undefined {
  const rows = [...new Set(chips.map(({ offsetTop }) => offsetTop))].slice(0, maxRows);
  const shown = chips.filter(({ offsetTop }) => rows.includes(offsetTop));
  if (shown.length === 0) return undefined;
  return Math.max(...shown.map(({ offsetTop, offsetHeight }) => offsetTop + offsetHeight)) + EDGE;
}
