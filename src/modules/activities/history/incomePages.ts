const PAGE_SIZE = 50;

/** The rows of a page, both counted from 1. */
export const toTxnRange = (page: number) => `${(page - 1) * PAGE_SIZE + 1}-${page * PAGE_SIZE}`;

export const hasPageAfter = (page: number, totalCount: number) => page * PAGE_SIZE < totalCount;

export const FIRST_PAGE = toTxnRange(1);
