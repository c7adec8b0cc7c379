/*
 * Checks the generated account history against the demo client: the running balances must lead to
 * today's balance, and the rows must follow the requested account, period, range or row count.
 */
import dayjs from 'dayjs';
import { expect, it } from 'vitest';
import type { TransactionHistoryRequest } from '../api';
import { demoClient } from './demoClient';
import { getTransactionHistory } from './transactionHistory';

function list(productAccountNo: string, period: Partial<TransactionHistoryRequest>, rowCount?: number) {
  const request = { cifNo: '2', investmentCenter: 'HK', portfolioNo: '1', productAccountNo, ...period };
  return getTransactionHistory(demoClient, request, rowCount).cashAcctTxnList ?? [];
}

it.each([
  ['1', 1_284_530.42, false],
  ['6', 95_400.55, true],
])("the running balances of account %s end in today's", (account, balance, wasOverdrawn) => {
  const rows = list(account, { transactionPeriod: '200' });
  expect(rows).toHaveLength(200);
  // A row's balance already includes its own movement, so the oldest row is the opening and is
  // left out of the sum.
  const opening = Number(rows.at(-1)?.balanceAmt);
  const end = rows.slice(0, -1).reduce((sum, { creditDebit }) => sum + Number(creditDebit), opening);
  expect(end).toBeCloseTo(balance, 2);
  expect(rows.some(({ balanceAmt }) => Number(balanceAmt) < 0)).toBe(wasOverdrawn);
});

it('answers by account, period and range, unless a number of rows is wanted', () => {
  const day = dayjs().subtract(2, 'day').format('DD-MMM-YYYY');
  // Seven days including today reach six days back, which covers the movements 0, 0, 2, 2 and 5
  // days old.
  expect(list('1', { transactionPeriod: '7' })).toHaveLength(5);
  expect(list('1', { fromDate: day, toDate: day })).toHaveLength(2);
  expect(list('7', { transactionPeriod: '200' })).toEqual([]);
  expect(list('1', { transactionPeriod: '7' }, 2000)).toHaveLength(2000);
});
