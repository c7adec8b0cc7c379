/*
 * Runs the income list against a faked back end and checks what is asked for and what is shown. A
 * test queues its answers, opens the list, acts as a user would and then reads the bodies that
 * were sent. Scrolling is simulated: a stub of IntersectionObserver collects the callbacks, and
 * scrollToEnd calls them as if the end of the list had come into view.
 */
import { accepted, fakeBackEnd, lateAnswer, refused } from '@kit/fakeBackEnd';
import { chooseFilter, getBodies, getPill, renderInActivities } from '@kit/renderInActivities';
import { press } from '@kit/renderInModule';
import { act, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { useActivitiesHistoryStore } from '../stores/useActivitiesHistoryStore';

/**
 * The callbacks of the observers now watching. observe adds one and disconnect removes it; nothing
 * else empties the set between tests.
 */
const watchers = new Set<(entries: object[]) => void>();

beforeEach(() => {
  vi.stubGlobal(
    'IntersectionObserver',
    class {
      /**
       * The parameter properties keep both arguments on the instance, where the two arrow
       * functions below read them.
       */
      constructor(
        private report: (entries: object[]) => void,
        private options?: IntersectionObserverInit,
      ) {}
      // Animations watch too, without a threshold.
      observe = () => this.options && watchers.add(this.report);
      disconnect = () => watchers.delete(this.report);
    },
  );
});
afterEach(() => vi.unstubAllGlobals());

const scrollToEnd = () =>
  act(async () => {
    // The loop runs over a copy, because a report can make the component drop its observer and
    // create another. A Set also visits entries added during iteration, so the new one would be
    // reported in the same scroll.
    for (const report of [...watchers]) report([{ isIntersecting: true }]);
  });

/**
 * A page holds one payment, told apart by its secName. It has no total unless `more` brings one.
 */
const page = (secName: string, more: object = {}) =>
  accepted({
    transactionsDetails: [{ categoryId: 'ISDD', payDate: '2026-01-15', secName }],
    asOfDate: '2026-01-31',
    ...more,
  });

const openIncome = (cifs?: string[]) => renderInActivities({ path: '?tab=incomeExpense', cifs });
const getRanges = (sent: Parameters<typeof getBodies>[0]) => getBodies(sent).map(({ txnRange }) => txnRange);

// A total of 51 is the smallest that needs a second page after '1-50'. The second answer is held
// back, so that the next scroll falls into the time of the open request.
test('pages come one at a time up to the total, and a failed one is asked for again', async () => {
  const failing = lateAnswer();
  const sent = fakeBackEnd(page('FIRST', { txnTotalCount: '51' }), failing.step, page('SECOND'));
  openIncome();
  await screen.findByText('FIRST');
  await scrollToEnd();
  // This scroll must send nothing. If it did, a further range would stand in the list checked at
  // the end of the test.
  await scrollToEnd();
  expect(screen.getByTestId('load-more-skeleton')).toBeDefined();
  expect(screen.queryByText(/^Copyright/)).toBeNull();
  failing.arrive(refused());
  await screen.findByText('Loading more...');
  expect(screen.getByText(/^Copyright/)).toBeDefined();
  expect(screen.queryByRole('alert')).toBeNull();

  // The refused page left the paging where it was, so this scroll asks for '51-100' again. The
  // page that then comes carries no total, and the list still ends there.
  await scrollToEnd();
  await screen.findByText('Data as of 31 Jan 2026');
  expect(screen.getAllByRole('article')).toHaveLength(2);
  expect(getRanges(sent)).toEqual(['1-50', '51-100', '51-100']);
});

// A total of 50 exactly fills the first page, and a missing total counts as nothing more to fetch.
test.each([['50'], [undefined]])('with the total %s there is no second page', async (txnTotalCount) => {
  const sent = fakeBackEnd(page('FIRST', { txnTotalCount }));
  openIncome();
  await screen.findByText('FIRST');
  await scrollToEnd();
  expect(screen.getByText('Data as of 31 Jan 2026')).toBeDefined();
  expect(sent).toHaveLength(1);
});

// The held answer belongs to the second page of the old CIF. It arrives after the new CIF has
// already loaded two pages, when it could both add a row and shift the paging.
test("a page that comes after a change of CIF adds no rows and doesn't move the new list's paging", async () => {
  const late = lateAnswer();
  const total = { txnTotalCount: 200 };
  const sent = fakeBackEnd(page('OLD', total), late.step, page('NEW', total), page('NEW 2'));
  openIncome();
  await screen.findByText('OLD');
  await scrollToEnd();
  await chooseFilter('Portfolio', '356980 (HK)');
  await screen.findByText('NEW');
  await scrollToEnd();
  await screen.findByText('NEW 2');
  const before = useActivitiesHistoryStore.getState();
  await act(async () => late.arrive(page('LATE')));
  // toBe compares identity, so even replacing the state with an equal copy would fail here.
  expect(useActivitiesHistoryStore.getState()).toBe(before);
  expect(getRanges(sent)).toEqual(['1-50', '51-100', '1-50', '51-100']);
});

// Both strings come down to the codes USD and HKD. The options thus stay the same when the CIF
// changes, and the reset has to come from the change of CIF itself.
test("the currencies follow the CIF, and return to all even when the next CIF's are the same", async () => {
  const answer = page('ROW', { cifCurrencyMap: { 1: 'USD, HKD,', 2: 'USD,HKD' } });
  const sent = fakeBackEnd(...Array(5).fill(answer));
  openIncome();
  // A second request follows the first without any choice by the user, now with the currencies
  // named. The test waits for it so that the order of the bodies below is fixed.
  await waitFor(() => expect(sent).toHaveLength(2));
  await chooseFilter('Currency', 'HKD');
  expect(getPill('Currency').textContent).toBe('HKD');
  await chooseFilter('Category', 'Interest from Deposits', 'Reinvested Income');
  expect(getPill('Category').textContent).toBe('Category 2');
  await chooseFilter('Portfolio', '356980 (HK)');
  await screen.findByText('ROW');

  expect(getPill('Currency').textContent).toBe('All Currencies');
  // In order: opening, the currencies becoming known, the choice of HKD, the choice of categories,
  // and the change of CIF, which sends null because HKD was chosen for the other CIF.
  expect(getBodies(sent).map(({ currencies }) => currencies)).toEqual([
    null,
    ['USD', 'HKD'],
    ['HKD'],
    ['HKD'],
    null,
  ]);
  expect(getBodies(sent)[0].categories).toEqual(['IDA', 'ID', 'ISDD', 'ISCD', 'ISSCD', 'ISSN', 'RI', 'IPL']);
  expect(getBodies(sent)[4]).toMatchObject({
    cifId: '2',
    investmentCenter: 'HK',
    categories: ['ID', 'RI'],
    transactionPeriod: '1',
  });
});

// The interest comes in a list of its own, idaTransactions, with the same pay date as the share's
// payment, so the order within one day is put to the test.
test("a failed first page can be tried again, and a day's interest on demand accounts stands first", async () => {
  const idaTransactions = [{ categoryId: 'IDA', payDate: '2026-01-15', reference: 'R1' }];
  const sent = fakeBackEnd(refused(), page('SHARE', { idaTransactions, fromDate: '2026-01-01' }));
  openIncome();
  await press('Try again');
  await screen.findByText('01 Jan 2026 - 31 Jan 2026');
  expect(screen.getAllByRole('article')[0]?.textContent).toContain('Reference Number: R1');
  // Trying again must repeat the same request, page range included.
  expect(getBodies(sent)[1]).toEqual(getBodies(sent)[0]);
});

// No answers are queued, since no CIF is left to ask for and nothing may be sent.
test('a client whose CIFs are all in Jersey gets no filters and is told why', async () => {
  const sent = fakeBackEnd();
  openIncome(['JE1011065971']);
  await screen.findByText(/^Inflows & Outflows are not available for your account/);
  expect(screen.queryByRole('button', { name: /^Filter by/ })).toBeNull();
  expect(sent).toEqual([]);
});
