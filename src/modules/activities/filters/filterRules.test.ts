/*
 * Checks the filter rules as plain function calls, without rendering: date messages, chip
 * toggling, multi-select labels and option lists. The expected messages are translation keys,
 * because String is passed as the translate function and hands each key back.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { buildCifOptions, buildPortfolioOptions, sortOptionsBySelectedCif } from './accountOptions';
import { validateFromDate, validateToDate } from './dateRules';
import { toggleChips, toMultiSelectLabel } from './multiSelect';

// Also undoes setSystemTime, so the fixed day does not reach the next test.
afterEach(() => vi.useRealTimers());

function toParts(text: string) {
  const [day = '', month = '', year = ''] = text.split('/');
  return { day, month, year };
}

// With 36 months kept, 20 March 2023 is the earliest start allowed. In the third row the start
// lies after today, so the end is not compared with it and gets no message.
test.each([
  ['20/03/2023', '20/03/2026', '', ''],
  ['19/03/2023', '18/03/2023', '36Months', 'toDateBetweenFromDate'],
  ['21/03/2026', '20/03/2026', 'fromDate', ''],
  ['31/04/2025', '21/03/2026', 'dateFormat', 'toDate'],
  ['01/01/202', '01/01/202', '36Months', 'toDate'],
  ['1/01/2026', '/01/202', '', ''],
])('on 20 March 2026 the range %s to %s gets "%s" and "%s"', (from, to, fromKey, toKey) => {
  vi.setSystemTime(new Date(2026, 2, 20, 15));
  expect(validateFromDate(toParts(from), String)).toBe(fromKey);
  expect(validateToDate(toParts(to), String, toParts(from))).toBe(toKey);
});

const OPTIONS = ['ALL', 'A', 'B', 'C'].map((value) => ({ value, label: `Label ${value}` }));

// A, B and C are all the options besides ALL, so choosing the three collapses to ALL.
test.each([
  ['ALL', 'ALL,A', 'A'],
  ['A', 'A,B', 'A,B'],
  ['A,B', 'A,B,C', 'ALL'],
  ['A', 'A,ALL', 'ALL'],
  ['ALL', '', ''],
])('chips %s, tapped into "%s", become "%s"', (before, toggled, after) => {
  // Splitting '' gives [''], and filter(Boolean) turns that into the empty choice of the last row.
  expect(toggleChips(before.split(','), toggled.split(',').filter(Boolean), OPTIONS).join()).toBe(after);
});

test.each([
  [['ALL', 'A', 'B', 'C'], 'Label ALL'],
  [['B'], 'Label B'],
  [['A', 'B'], 'Title'],
])('the values %j are called "%s"', (values, label) => {
  expect(toMultiSelectLabel(values, OPTIONS, 'Title')).toBe(label);
});

// The portfolio without a value and the CIFs without a key or a value are left out.
test('options are built from the account maps as far as these are complete, and the selected CIF comes first', () => {
  const portfolio = (value: string) => [{ key: '1', value }];
  expect(
    buildPortfolioOptions({ 3: portfolio('JE1011065971-2'), 2: [...portfolio('ABC'), { key: '2' }] }),
  ).toEqual([
    { label: 'ABC', value: '2_ABC' },
    { label: '1011065971-2 (JE)', value: '3_JE_1011065971_2' },
  ]);
  const cifs = buildCifOptions({
    1: { key: 'SN', value: 'XY' },
    2: { key: 'HK', value: 'HK356980' },
    3: { key: 'HK' },
    4: { value: 'HK356981' },
  });
  expect(sortOptionsBySelectedCif(cifs, '2-1')).toEqual([
    { label: '356980 (HK)', value: '2_356980_HK' },
    { label: 'XY (SN)', value: '1_XY_SN' },
  ]);
});
