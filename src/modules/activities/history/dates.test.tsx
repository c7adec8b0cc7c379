/*
 * Checks how dates are read, worded and turned into group titles. The table runs the hook inside
 * the rendered module under a time zone behind UTC; the other tests pass bare rows straight to the
 * grouping functions.
 */
import { activitiesModule } from '@kit/renderInActivities';
import { renderHookInModule } from '@kit/renderInModule';
import { afterEach, expect, test, vi } from 'vitest';
import { addPayments, groupAdvicesByDate, groupStatementsByMonth } from './historyGroups';
import { useDateFormat } from './useDateFormat';

afterEach(() => vi.unstubAllEnvs());

// Timestamps are converted to UTC: 02:00 at +08:00 is 18:00 the day before, hence 14 Jan. Other
// forms are matched strictly, so a lower-case "mar", 31 Feb and slashes fit none and come back
// unchanged.
test.each([
  ['2025-01-15T23:30:00+08:00', 'DDMMMYYYY', '15 Jan 2025'],
  ['2025-01-15T02:00:00.000+0800', 'DDMMMYYYY', '14 Jan 2025'],
  ['2025-01-15T08:05:00Z', 'DDMMMYYYYhhmmA', '15 Jan 2025, 08:05 AM'],
  ['2025-01-15', 'MMMMDDYYYY', 'January 15, 2025'],
  ['5 Mar 2025', 'DDMMMYYYY', '05 Mar 2025'],
  ['05Mar2025', 'DDMMYYYY', '05 03 2025'],
  ['05 Mar 2025, 04:10 PM', 'DDMMMYYYYhhmmA', '05 Mar 2025, 04:10 PM'],
  ['Mar 2025', 'MMMYYYY', 'Mar 2025'],
  ['05 mar 2025', 'DDMMMYYYY', '05 mar 2025'],
  ['31 Feb 2025', 'DDMMMYYYY', '31 Feb 2025'],
  ['15/01/2025', 'DDMMMYYYY', '15/01/2025'],
  [null, 'DDMMMYYYY', ''],
] as const)('%s as %s reads "%s", also behind UTC', (value, template, text) => {
  // Midnight UTC on 15 January is still the evening of the 14th in New York, so formatting in
  // local time would show the wrong day.
  vi.stubEnv('TZ', 'America/New_York');
  const { result } = renderHookInModule(activitiesModule, useDateFormat);
  expect(result.current.formatDate(value, template)).toBe(text);
});

const summarise = (groups: { title: string; historyList: unknown[] }[]) =>
  groups.map(({ title, historyList }) => `${title}: ${historyList.length}`);

test('statements are grouped by month, in the order in which they came', () => {
  // "soon" has no month and year to take out, so the whole text is its title.
  const rows = ['5 Mar 2025', '1 Apr 2025', '28 Mar 2025', 'soon'].map((stmtGenDate) => ({ stmtGenDate }));
  expect(summarise(groupStatementsByMonth(rows))).toEqual(['Mar 2025: 2', 'Apr 2025: 1', 'soon: 1']);
});

test('a day group names the day that its rows show', () => {
  // A row without a date is kept, under an empty title.
  const rows = ['2025-01-15T02:00:00+08:00', '14 Jan 2025', null].map((adviceGenDate) => ({ adviceGenDate }));
  expect(summarise(groupAdvicesByDate(rows))).toEqual(['14 Jan 2025: 2', ': 1']);
});

test('a page joins the days shown, and equal payments stand once', () => {
  const payment = (reference: string) => ({ payDate: '2025-01-15', reference });
  const shown = addPayments([], [payment('a'), payment('a')]);
  expect(addPayments(shown, [payment('a'), payment('b')])).toEqual([
    { title: '15 Jan 2025', historyList: [payment('a'), payment('b')] },
  ]);
});
