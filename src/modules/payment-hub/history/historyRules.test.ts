/*
 * Checks how payments are grouped by day and how account numbers are turned into plain form,
 * including each fallback to the number as received.
 */
import { expect, it } from 'vitest';
import { formatHistoryItem, getGroupedPaymentHistory } from './historyRules';

it('groups by day in the order received, after what is pending', () => {
  // Each title is the payment's place in the input, so the result shows which payment went where:
  // 0 and 2 share a day.
  const transactions = ['2026-03-01', '2026-03-02', '2026-03-01', undefined].map((transferDate, index) => ({
    transferDate,
    title: `${index}`,
  }));
  const groups = getGroupedPaymentHistory(() => 'Pending', transactions, [
    { title: 'p', transferDate: '2026-03-02' },
  ]);
  expect(groups.map(({ title, historyList }) => [title, ...historyList.map((item) => item.title)])).toEqual([
    ['Pending', 'p'],
    ['01 Mar 2026', '0', '2'],
    ['02 Mar 2026', '1'],
    ['', '3'],
  ]);
});

// In the first row one character is cut from each end of "xabx", and the remaining "ab" is mapped
// to "42". Cutting two from each end leaves nothing, so the number stays as received.
it.each([
  ['its plain form', btoa('{"pre":1,"post":1,"a":"4","b":"2"}'), '42'],
  ['the number as received without a table', '', 'xabx'],
  ['… with a table that cannot be read', '?', 'xabx'],
  ['… with one that leaves nothing of it', btoa('{"pre":2,"post":2}'), 'xabx'],
])('gives an account number %s', (_, table, plain) => {
  expect(formatHistoryItem({ fromAccountNumber: 'xabx', toAccountNumber: 'xabx' }, table)).toEqual({
    fromAccountNumber: plain,
    toAccountNumber: plain,
  });
});
