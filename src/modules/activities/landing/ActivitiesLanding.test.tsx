/*
 * Draws the landing against a fake back end that answers the requests in the order its steps are
 * given, then checks the drawn text, the requests that were sent and what the stores hold. The
 * requests matter as much as the screen: a path too many betrays a second load, and a body tells
 * which portfolio, CIF and type were asked for. Where timing counts, an answer is held back and
 * let go by hand, after the selection has changed or the client has logged out.
 */
import { accepted, fakeBackEnd, getPaths, lateAnswer, refused } from '@kit/fakeBackEnd';
import { chooseFilter, getBodies, getPill, renderInActivities, toAccountMap } from '@kit/renderInActivities';
import { getAddress, logOut, press } from '@kit/renderInModule';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useActivitiesDataStore } from '../stores/useActivitiesDataStore';
import { useActivitiesHistoryStore } from '../stores/useActivitiesHistoryStore';

// The swipe test replaces the window's width, which must not outlast it.
afterEach(() => vi.unstubAllGlobals());

/**
 * A list of one statement. The given name is the text by which a test recognises whose answer is
 * on the screen.
 */
const statements = (fromSourceDisplay: string) =>
  accepted({ statementsList: [{ fromSourceDisplay, stmtGenDate: '5 Mar 2025' }] });

// The gate raises showOtpScreen before it leaves for the code page. Coming back finds the flag
// still up and the password still missing, which counts as closing that page.
test('a client without his one-time password is sent to type it, and going back from there leads home', async () => {
  const sent = fakeBackEnd();
  renderInActivities({ otpValidated: false });
  await waitFor(() => expect(getAddress()).toBe('/post-otp-entry'));
  await press('Step back');
  await waitFor(() => expect(getAddress()).toBe('/landing/holdings'));
  // The flag has to be down again, or a later return to the documents by Back would lead home
  // without the code page having been shown.
  expect(useDxaLoginStore.getState().commonJourneyContext.showOtpScreen).toBe(false);
  // Neither the accounts nor a list may be asked for while the password is missing.
  expect(sent).toEqual([]);
});

// The income tab is not among this client's tabs and "nonsense" is no tab, so both addresses fall
// back to the statements.
test.each([
  ['?tab=eAdvices', 'eAdvices', '/advice/viewCIFAdvice'],
  ['?tab=incomeExpense', 'eStatements', '/statement/viewPortfolioStatements'],
  ['?tab=nonsense', 'eStatements', '/statement/viewPortfolioStatements'],
])('%s opens %s for a client without the income tab, whichever he saw last', async (path, name, call) => {
  const sent = fakeBackEnd(accepted());
  // Leaves the advices as the tab of an earlier visit, which must win over neither the address nor
  // the fallback.
  const prepare = () => useActivitiesDataStore.getState().setActiveTab('eAdvices');
  renderInActivities({ path, enableIncomeExpense: false, prepare });
  await screen.findByText(/^There is no/);
  expect(screen.getByRole('button', { pressed: true }).textContent).toBe(name);
  expect(screen.queryByText('Inflows & Outflows')).toBeNull();
  // Exactly one call: had the stored tab been drawn first, its header would have sent a request of
  // its own ahead of this one.
  expect(getPaths(sent)).toEqual([`/exp${call}`]);
});

// Only the first body names the home's portfolio with type A. The second follows the choice of
// type, the third the choice of portfolio, and the third still carries the chosen type.
test("statements begin with the home's portfolio, and a chosen type stays when Jersey's types come", async () => {
  const sent = fakeBackEnd(accepted(), accepted(), accepted());
  renderInActivities({ prepare: () => useDxaLoginStore.getState().setSelectedPortfolioId('2-1') });
  await chooseFilter('Type', 'Interim Statement');
  await chooseFilter('Portfolio', '1011065971-1 (JE)');
  await press(/^Filter by Type /);
  expect(await screen.findByRole('option', { name: 'RND Statement' })).toBeDefined();
  // Arrays must agree in length here, so a fourth request would fail the test as well.
  expect(getBodies(sent)).toMatchObject([
    { cifId: '2', portfolioNo: '1', statementType: 'A' },
    { cifId: '2', statementType: 'INTERIMSTATEMENTS' },
    { cifId: '3', statementType: 'INTERIMSTATEMENTS' },
  ]);
});

// The first request stays open while a second one, for another portfolio, is answered. Its outcome
// then arrives last, once as a list and once as a refusal.
test.each([
  ['answer', statements('Old')],
  ['failure', refused()],
])('an %s for an earlier selection changes nothing', async (_, answer) => {
  const late = lateAnswer();
  fakeBackEnd(late.step, statements('New'));
  renderInActivities();
  await chooseFilter('Portfolio', '356980-1 (HK)');
  await screen.findByText('New');
  const before = useActivitiesHistoryStore.getState();
  await act(async () => late.arrive(answer));
  // Compared by identity: a store makes a new state object with each change, so even writing equal
  // values would be noticed.
  expect(useActivitiesHistoryStore.getState()).toBe(before);
});

test('an answer after the log-out is not kept', async () => {
  const late = lateAnswer();
  const sent = fakeBackEnd(late.step);
  renderInActivities();
  // The request has to be under way before the log-out, otherwise there would be no late answer to
  // drop.
  await waitFor(() => expect(sent).toHaveLength(1));
  logOut();
  await act(async () => late.arrive(statements('Old')));
  expect(useActivitiesHistoryStore.getState()).toEqual(useActivitiesHistoryStore.getInitialState());
});

// The three steps are a refusal of the statements, a network failure of the advices, and the
// advices' second attempt.
test('a failed list says so and can be tried again; the other tabs stay, without its error', async () => {
  const closed = { body: { ...refused().body, description: 'Closed for the night' } };
  const sent = fakeBackEnd(
    closed,
    'ERR_NETWORK',
    accepted({ adviceList: [{ fromSourceDisplay: 'eAdvices' }] }),
  );
  renderInActivities();
  await screen.findByText('Closed for the night');
  await press('eAdvices');
  // The advices show the general text for their own failure, not the sentence that came with the
  // refused statements.
  await screen.findByText('An unexpected error occurred');
  await press('Try again');
  await screen.findByText('Consolidated Advice');
  expect(getBodies(sent)[1]).toMatchObject({ cifId: '1', adviceType: 'A' });
  // Trying again repeats the same selection, field for field.
  expect(getBodies(sent)[2]).toEqual(getBodies(sent)[1]);
});

test('a list that cannot be drawn gives way to the notice, and trying again loads it anew', async () => {
  // React logs an error that a boundary catches; this keeps the expected one out of the test's
  // output.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // The number 7 stands where the list needs a text, so the request succeeds and only the drawing
  // fails. The second answer serves the load that starts when the tabs are mounted again.
  fakeBackEnd(accepted({ statementsList: [{ fromSourceDisplay: 7 }] }), statements('Sound'));
  renderInActivities();
  await screen.findByText(/^Sorry, we are experiencing system issues/);
  await press('Try again');
  await screen.findByText('Sound');
});

test('a portfolio that cannot be asked for shows no rows of the last one', async () => {
  const sent = fakeBackEnd(statements('Old'));
  renderInActivities({ cifs: ['SN118091', 'odd'] });
  await screen.findByText('Old');
  await chooseFilter('Portfolio', 'odd-1');
  await screen.findByText(/^There is no eStatement/);
  // The choice sends nothing, so the count stays at the one request for the first portfolio, and
  // the old row has to go without an answer to replace it.
  expect(sent).toHaveLength(1);
});

test('a missing account map is asked for once, and after a failure again on request', async () => {
  const late = lateAnswer();
  const sent = fakeBackEnd(late.step, accepted(toAccountMap('HK356980')), statements('Found'));
  renderInActivities({ cifs: null });
  expect((await screen.findByRole('status')).textContent).toBe('Loading');
  late.arrive(refused());
  await screen.findByText(/^Sorry, we are experiencing system issues/);
  // A failure must not set off another request by itself; the second one comes from the button.
  expect(sent).toHaveLength(1);
  // The way to an interim statement needs a portfolio, so it appears only after the accounts have
  // come.
  expect(screen.queryByText('Request for Interim Statements')).toBeNull();
  await press('Try again');
  await screen.findByText('Found');
  expect(screen.getByText('Request for Interim Statements')).toBeTruthy();
  expect(getPill('Portfolio').textContent).toBe('356980-1 (HK)');
});

// The address asks for the advices, but a manager begins with the income all the same.
test('a manager gets the income of the Asian CIFs alone, from holdings that come late', async () => {
  const holdings = {
    ...toAccountMap('UK500931', 'HK356980'),
    cifsVOList: [{ cifId: 1, primaryCif: true, portfolioVOList: [{ portfolioNo: '1' }] }],
  };
  const sent = fakeBackEnd(accepted(), accepted(holdings), accepted());
  renderInActivities({ path: '?tab=eAdvices', isManager: true });
  await screen.findByText('No transactions found');
  // CIF 1 is the primary one but belongs to the UK, so the request names CIF 2 in HK.
  expect(getBodies(sent)[2]).toMatchObject({ cifId: '2', investmentCenter: 'HK' });
  await press('eStatements');
  await screen.findByText('This feature is only applicable for client.');
  expect(screen.queryByText('Request for Interim Statements')).toBeNull();
  // The press opened a notice and left the active tab alone, hence no further request.
  expect(sent).toHaveLength(3);
});

test('on a phone a swipe up lifts the tab, and one down lowers it only from the top of the list', async () => {
  vi.stubGlobal('innerWidth', 390);
  fakeBackEnd(statements('Row'));
  renderInActivities();
  await screen.findByText('Row');
  const panel = screen.getByRole('tabpanel');
  // The finger starts at 400 and ends at 400 plus the distance, so a negative distance is a swipe
  // up.
  const swipe = (distance: number, scrollTop = 0) => {
    fireEvent.scroll(panel, { target: { scrollTop } });
    fireEvent.touchStart(panel, { changedTouches: [{ clientY: 400 }] });
    fireEvent.touchEnd(panel, { changedTouches: [{ clientY: 400 + distance }] });
    return useActivitiesDataStore.getState().isFullScreen;
  };
  // In turn: no movement does nothing, one pixel up lifts, 50 down with the list scrolled by 20
  // leaves it lifted, and the same swipe at 19 lowers it. Each swipe builds on the state the last
  // one left.
  expect([swipe(0), swipe(-1), swipe(50, 20), swipe(50, 19)]).toEqual([false, true, true, false]);
  await press(/^Filter by Type /);
  // With a filter open the swipes are switched off, so even one upwards leaves the tab down.
  expect(swipe(-50)).toBe(false);
});
