export const PAGE_ELLIPSIS = '...';

export type PageList = readonly (number | typeof PAGE_ELLIPSIS)[];

/** From the first to the last, both included. */
function numberRange(first: number, last: number): number[] {
  return Array.from({ length: last - first + 1 }, (_, index) => first + index);
}

/** An empty list has one page. */
export function countPages(total: number, pageSize: number): number {
  return Math.max(1, Math.ceil(total / pageSize));
}

export function slicePage<Row>(rows: readonly Row[], page: number, pageSize: number): Row[] {
  return rows.slice((page - 1) * pageSize, page * pageSize);
}

/** Moves in blocks of five. */
export function getTransactionPageList(totalPages: number, page: number): PageList {
  if (totalPages <= 7) return numberRange(1, totalPages);
  if (page <= 5) return [...numberRange(1, 5), PAGE_ELLIPSIS, totalPages];
  if (page > totalPages - 5) return [1, PAGE_ELLIPSIS, ...numberRange(totalPages - 4, totalPages)];
  const start = 5 * Math.floor((page - 1) / 5) + 1;
  return [1, PAGE_ELLIPSIS, ...numberRange(start, start + 4), PAGE_ELLIPSIS, totalPages];
}

/** Shows the page with its two neighbours. */
export function getClientPageList(totalPages: number, page: number): PageList {
  if (totalPages <= 5) return numberRange(1, totalPages);
  const gapIf = (isGap: boolean): PageList => (isGap ? [PAGE_ELLIPSIS] : []);
  const neighbours = numberRange(Math.max(2, page - 1), Math.min(totalPages - 1, page + 1));
  return [1, ...gapIf(page > 3), ...neighbours, ...gapIf(page < totalPages - 2), totalPages];
}
