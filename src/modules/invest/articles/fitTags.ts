interface Row {
  width: number;
  lines: number;
  markerWidth: number;
}

/** How many tags of these outer widths the row shows. When some are left out, the marker follows, and has room. */
export function fitTags(widths: readonly number[], { width, lines, markerWidth }: Row): number {
  let line = 1;
  let used = 0;
  for (const [index, tagWidth] of widths.entries()) {
    if (used + tagWidth > width) {
      line += 1;
      used = 0;
    }
    if (line > lines) return markerWidth <= width ? index : Math.max(index - 1, 0);
    const isLast = index === widths.length - 1;
    if (line === lines && !isLast && used + tagWidth + markerWidth > width) return index;
    used += tagWidth;
  }
  return widths.length;
}
