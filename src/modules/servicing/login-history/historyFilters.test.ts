/*
 * Checks the request, the chip text and the option toggling of the login history filters, handing
 * in `now` where dates matter so that the results do not depend on the day of the run.
 */
import { expect, it } from 'vitest';
import { buildHistoryRequest, describeRange, NO_FILTERS, toggleOption } from './historyFilters';

/**
 * Months count from 0, so this is 31 May at noon. Three months back there is no 31 February, and
 * dayjs settles on the 28th.
 */
const now = new Date(2025, 4, 31, 12);
const week = { id: 'Last Week', from: new Date(2025, 4, 24), to: now };

it.each([
  [
    NO_FILTERS,
    0,
    {
      devices: null,
      events: null,
      dates: ['Last 3 Months'],
      fromDate: '28/02/2025',
      toDate: '31/05/2025',
      txnRange: '1-50',
    },
  ],
  [
    { event: ['all'], device: ['iOS', 'Android'], datePeriod: week },
    1,
    { events: null, devices: ['iOS', 'Android'], dates: ['Last Week'], txnRange: '51-100', txnIndex: 1 },
  ],
  [
    { ...NO_FILTERS, datePeriod: { from: now, to: week.from } },
    0,
    { dates: null, fromDate: '31/05/2025', toDate: '24/05/2025' },
  ],
])('asks for %j', (filters, page, request) => {
  // Compares just the fields that a case lists; the others may differ unnoticed.
  expect(buildHistoryRequest(filters, '', page, now)).toMatchObject(request);
});

it.each([
  [{}, { key: '3m' }],
  [week, { key: '1w' }],
  [{ ...week, id: undefined }, { text: '24 May 2025 - 31 May 2025' }],
  [
    { ...week, from: new Date(2025, 4, 23), to: new Date(2025, 4, 30) },
    { text: '23 May 2025 - 30 May 2025' },
  ],
])('names the range %j', (range, description) => {
  expect(describeRange(range, now)).toEqual(description);
});

it.each([
  [['all'], 'a', ['a']],
  [['a', 'b'], 'a', ['b']],
  [['a', 'b'], 'all', ['all']],
  [['all'], 'all', []],
])('toggles in %j the option %s', (ids, id, result) => {
  expect(toggleOption(ids, id)).toEqual(result);
});
