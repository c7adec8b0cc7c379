import { expect, it } from 'vitest';
import { getClientPageList, getTransactionPageList } from './pageLists';

it.each([
  [7, 7, '1 2 3 4 5 6 7'],
  [20, 5, '1 2 3 4 5 ... 20'],
  [20, 12, '1 ... 11 12 13 14 15 ... 20'],
  [20, 16, '1 ... 16 17 18 19 20'],
  [11, 6, '1 ... 6 7 8 9 10 ... 11'],
])('of %i pages of transactions, page %i offers %s', (total, page, list) => {
  expect(getTransactionPageList(total, page).join(' ')).toBe(list);
});

it.each([
  [5, 1, '1 2 3 4 5'],
  [6, 3, '1 2 3 4 ... 6'],
  [12, 1, '1 2 ... 12'],
  [12, 4, '1 ... 3 4 5 ... 12'],
  [12, 10, '1 ... 9 10 11 12'],
])('of %i pages of clients, page %i offers %s', (total, page, list) => {
  expect(getClientPageList(total, page).join(' ')).toBe(list);
});
