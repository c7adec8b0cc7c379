/*
 * Runs the whole payment hub against a fake back end that is given its answers in order. The order
 * is therefore part of each test: the actions normally come first, then the list of the active
 * tab. Late answers are held back and released by hand to show what happens when the store has
 * moved on meanwhile. Many checks read the requests sent as well as the screen, since a needless
 * request would use up an answer meant for another.
 */
import { fakeBackEnd, getPaths, lateAnswer, restAccepted } from '@kit/fakeBackEnd';
import { getAddress, logOut, press } from '@kit/renderInModule';
import {
  chooseTab,
  getBodies,
  letArrive,
  payments,
  refusal,
  renderInPaymentHub,
} from '@kit/renderInPaymentHub';
import { act, fireEvent, screen } from '@testing-library/react';
import { describe, expect, it, vi } from 'vitest';
import { NOT_ASKED } from '../stores/requestState';
import { resetPaymentHistoryStore } from '../stores/useClearPaymentCache';
import { usePaymentDataStore } from '../stores/usePaymentDataStore';
import { usePaymentHistoryStore } from '../stores/usePaymentHistoryStore';

const getTabs = () => screen.getAllByRole('tab').map((tab) => tab.textContent);
const getActiveTab = () => screen.getByRole('tab', { selected: true }).textContent;
/**
 * Changes the store directly, within act so that React has redrawn before the next step.
 */
const setLifted = (isLifted: boolean) => act(() => usePaymentDataStore.getState().setIsFullScreen(isLifted));

/**
 * Plays a pull with the mouse: press, move to 80 down the page, release. More than one release
 * follows the same single press and move.
 */
function pull(times = 1) {
  const area = screen.getByRole('tablist');
  fireEvent.mouseDown(area);
  // A MouseEvent cannot be given pageY when it is made, so the property is defined on the event
  // afterwards.
  const move = new MouseEvent('mousemove', { bubbles: true });
  fireEvent(area, Object.defineProperty(move, 'pageY', { value: 80 }));
  // Released on the pull area's wrapper if there is one, otherwise on the tab list itself.
  const pulled = area.closest('.ptr__children') ?? area;
  for (let count = 0; count < times; count += 1) fireEvent.mouseUp(pulled);
}

describe('the tabs', () => {
  it.each([
    ['keep their own order', { tabs: ['manage', 'scheduled'] }, '', ['Scheduled', 'Manage'], 'Scheduled'],
    [
      'are the usual three when none are named',
      {},
      '',
      ['Transactions', 'Scheduled', 'Manage'],
      'Transactions',
    ],
    ['follow the address', {}, '?tab=scheduled', ['Transactions', 'Scheduled', 'Manage'], 'Scheduled'],
    ['ignore an unknown key in it', { tabs: ['scheduled'] }, '?tab=none', ['Scheduled'], 'Scheduled'],
  ])('%s', async (_, actions, query, shown, active) => {
    const history = payments('Rent');
    fakeBackEnd(restAccepted(actions), history);
    renderInPaymentHub({ path: `/landing/payment${query}` });
    await screen.findByText('Rent');
    // Compares both at once, so a failure shows the tabs and the active one together.
    expect([getTabs(), getActiveTab()]).toEqual([shown, active]);
  });

  it('ignore an unknown key also when they were loaded while the client was away', async () => {
    fakeBackEnd(payments('Rent'));
    renderInPaymentHub({
      path: '/landing/payment?tab=none',
      // The store is filled before the first render and marked as loaded, so the actions are not
      // requested and the single answer goes to the history.
      prepare: () => usePaymentDataStore.setState({ tabs: ['transactions'], actionsDataLoaded: true }),
    });
    await screen.findByText('Rent');
  });

  it('stand without cards when the actions fail, and the log carries no headers', async () => {
    const log = vi.spyOn(console, 'log');
    // The refusal answers the actions and the payments answer the history.
    const sent = fakeBackEnd(refusal('Closed for the night'), payments('Rent'));
    renderInPaymentHub();
    await screen.findByText('Rent');
    await chooseTab('Manage');
    screen.getByText('Closed for the night');
    // Opening Manage sends nothing new: it shows the failure that the actions request already has.
    expect(sent).toHaveLength(2);
    // Log arguments may be of any type, so each is turned into text before the search.
    const line = log.mock.calls
      .flat()
      .find((text) => `${text}`.includes('Request Actions - onError response'));
    expect(line).toContain('/payment/actions');
    expect(line).not.toContain('headers');
  });
});

describe('a list', () => {
  it('shows its own failure only, and loads again on return', async () => {
    // In order: the actions, the transactions, a scheduled answer that is accepted but has null
    // for its list, and the scheduled list asked for on return.
    fakeBackEnd(
      restAccepted({}),
      payments('Rent'),
      restAccepted({ transactions: null }),
      payments('Tuition'),
    );
    renderInPaymentHub();
    await screen.findByText('Rent');
    await chooseTab('Scheduled');
    await screen.findByText(/could not load/);
    // Rent stands without a new request. Had there been one, it would have taken the answer with
    // Tuition, which the last step waits for.
    await chooseTab('Transactions');
    screen.getByText('Rent');
    await chooseTab('Scheduled');
    await screen.findByText('Tuition');
  });

  it.each([
    ['the list alone', restAccepted({}), [payments('Rent')], ['history']],
    [
      'the cards too, if they failed',
      refusal(),
      [restAccepted({}), payments('Rent')],
      ['actions', 'history'],
    ],
  ])('that failed offers to try again, which asks for %s', async (_, actions, answers, paths) => {
    // The second answer refuses the history in both cases; the first decides whether the cards
    // failed too.
    const sent = fakeBackEnd(actions, refusal(), ...answers);
    renderInPaymentHub();
    await press('Try again');
    await screen.findByText('Rent');
    // The first two requests belong to the opening load, so only those after the press are
    // compared.
    expect(getPaths(sent.slice(2))).toEqual(paths.map((path) => `/exp/payment/${path}`));
  });

  // The same course is run for both filtered lists. The filters are those sent by the successive
  // list requests, from the first load, which has none, to the whole list at the end.
  const FILTERED = [
    {
      tab: 'scheduled',
      // Each answer names the tabs again, so the sub-tabs stay in place whichever list arrives.
      list: (title: string) => payments(title, { tabs: ['ONE_OFF', 'RECURRING'] }),
      labels: ['One-off', 'Recurring'],
      filters: [undefined, 'ONE_OFF', 'RECURRING', 'RECURRING', 'ALL'],
    },
    {
      tab: 'payees',
      // The keys are in small letters here, and so is the one for the whole list: 'all', where the
      // scheduled list sends 'ALL'.
      list: (title: string) => restAccepted({ payees: [{ title }], tabs: ['local', 'billers'] }),
      labels: ['Local', 'Billers'],
      filters: [undefined, 'local', 'billers', 'billers', 'all'],
    },
  ];

  it.each(FILTERED)(
    'of $tab holds the rows of the chosen filter alone',
    async ({ tab, list, labels, filters }) => {
      // Answers the first filter, but only after the second has its rows.
      const slow = lateAnswer();
      const sent = fakeBackEnd(
        restAccepted({ tabs: [tab] }),
        list('First'),
        slow.step,
        refusal(),
        list('Chosen'),
        list('Whole'),
      );
      renderInPaymentHub();
      await screen.findByText('First');
      setLifted(true);
      // The second filter is refused at first and asked for again without another press, which is
      // why it stands twice in the filters.
      for (const label of labels) await chooseTab(label);
      await screen.findByText('Chosen');
      // The rows of the first filter arrive now, and the chosen ones must stay.
      await letArrive(() => slow.arrive(list('Late')));
      screen.getByText('Chosen');

      // Lowering the tabs drops the filter and loads the whole list again.
      setLifted(false);
      await screen.findByText('Whole');
      expect(getBodies(sent.slice(1)).map(({ filterType }) => filterType)).toEqual(filters);
    },
  );

  it('is asked for anew when a web view closes while it is on its way', async () => {
    const slow = lateAnswer();
    // The history's first answer is held back; New is for the request that follows the reset.
    const sent = fakeBackEnd(restAccepted({}), slow.step, payments('New'));
    renderInPaymentHub();
    // Waits until the history has been requested, so that the reset falls while it is on its way.
    await vi.waitFor(() => expect(sent).toHaveLength(2));
    act(resetPaymentHistoryStore);
    await screen.findByText('New');
    // The answer to the request from before the reset must not replace the newer rows.
    await letArrive(() => slow.arrive(payments('Old')));
    screen.getByText('New');
  });

  // Run with a late success and a late refusal, since either could write to a store that has been
  // emptied.
  it.each([payments('Rent'), refusal()])('keeps nothing of an ended session', async (late) => {
    const slow = lateAnswer();
    const sent = fakeBackEnd(restAccepted({}), slow.step);
    renderInPaymentHub();
    await vi.waitFor(() => expect(sent).toHaveLength(2));
    logOut();
    await letArrive(() => slow.arrive(late));
    // Neither rows nor a failure may be left: the request's state is back to not asked.
    expect(usePaymentHistoryStore.getState()).toMatchObject({
      paymentHistory: [],
      historyRequest: NOT_ASKED,
    });
    expect(usePaymentDataStore.getState().tabs).toEqual([]);
    // Logging out must not set off a new load either.
    expect(sent).toHaveLength(2);
  });
});

it('draws nothing, and says so in the log, when an answer cannot be drawn', async () => {
  // Keeps React's own report of the caught error out of the test output.
  vi.spyOn(console, 'error').mockReturnValue();
  const log = vi.spyOn(console, 'log');
  // The navigation list is text where an array is expected, so the request succeeds and the
  // drawing fails.
  fakeBackEnd(restAccepted({ tabs: [], navigationList: 'none' }));
  renderInPaymentHub();
  await vi.waitFor(() => expect(log).toHaveBeenCalledWith(expect.stringContaining('ErrorBoundary: ')));
  // The tab list is gone as well, not just the cards.
  expect(screen.queryByRole('tablist')).toBeNull();
});

describe('a pull', () => {
  it('that fails is repeated once, lowers the tabs, and the payees tab gives way to the first one left', async () => {
    const slow = lateAnswer();
    // The first two answers fill the page. After the pull come a refusal of the actions, a payees
    // answer that never arrives, a second refusal and, for the tab that takes over, the history.
    const sent = fakeBackEnd(
      restAccepted({ tabs: ['payees'], navigationList: [{ title: 'Send' }] }),
      restAccepted({ payees: [{ title: 'Amira' }] }),
      refusal(),
      slow.step,
      refusal(),
      payments('Rent'),
    );
    renderInPaymentHub();
    await screen.findByText('Amira');
    pull(2);
    // Lifted after the pull, so that the check at the end shows the reload has lowered it.
    setLifted(true);
    await screen.findByText('Rent');
    // With the actions refused, the tabs are the usual three, which do not include payees. The
    // first of them becomes active.
    expect(getActiveTab()).toBe('Transactions');
    expect(screen.queryByText('Send')).toBeNull();
    expect(usePaymentDataStore.getState().isFullScreen).toBe(false);
    // The actions were asked for twice, the payees once.
    expect(getPaths(sent.slice(2))).toEqual(
      ['actions', 'my-payee/fetch', 'actions', 'history'].map((path) => `/exp/payment/${path}`),
    );
  });
});

describe('a card', () => {
  it('opens its sub-menu before its link, with folded terms', async () => {
    // Four notes, of which three show while the terms are folded. The fourth and the small print
    // stay hidden until Show more.
    const terms = { title: 'Note', notes: ['a', 'b', 'c', 'd'], info: 'Small print' };
    const subMenu = { title: 'Bills', list: [{ title: 'Power', link: '/landing/power' }], terms };
    // The card has a link and a sub-menu; with no tabs named, no list is requested and one answer
    // is enough.
    fakeBackEnd(
      restAccepted({ tabs: [], navigationList: [{ title: 'Pay bills', link: '/landing/bills', subMenu }] }),
    );
    const { reported } = renderInPaymentHub();
    await press('Pay bills');
    await screen.findByText('c');
    // Opening the sub-menu is reported once, under its own title and not the card's.
    expect(reported).toEqual([{ eventName: 'popupViewed', popupName: 'Bills' }]);
    expect([screen.queryByText('d'), screen.queryByText('Small print')]).toEqual([null, null]);
    await press('Show more');
    screen.getByText('d');
    screen.getByText('Small print');
    await press('Power');
    expect(getAddress()).toBe('/landing/power');
    // Following a link also closes the sub-menu, so it does not stand open on return.
    expect(usePaymentDataStore.getState().activeSubMenu).toEqual({});
  });
});
