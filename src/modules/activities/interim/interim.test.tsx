/*
 * Follows the request for an interim statement through its outcomes: the result page, the notice
 * of a repeated request, and the dialog for a client who has already left. Some tests open the
 * request page directly with a prepared store, others start at the landing and enter from there.
 * They check the bodies sent, the address and the status left in the store.
 */
import { accepted, fakeBackEnd, lateAnswer, refused } from '@kit/fakeBackEnd';
import { chooseFilter, getBodies, renderInActivities } from '@kit/renderInActivities';
import { getAddress, press } from '@kit/renderInModule';
import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test } from 'vitest';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useActivitiesHistoryStore } from '../stores/useActivitiesHistoryStore';

/**
 * The first value leads to a request with cifId '1' and portfolioNo '1'. The second has fewer
 * parts, and no request can be made from it.
 */
const PORTFOLIOS = [
  { label: '118091-1 (SN)', value: '1_SN_118091_1' },
  { label: 'ABC', value: '2_ABC' },
];

/** An earlier request has left its success in the store. */
function openRequestPage(portfolioList = PORTFOLIOS) {
  // The old success is there to be overwritten. If a failed request left it standing, the result
  // page would announce a success.
  const prepare = () => useActivitiesHistoryStore.setState({ portfolioList, interimStatementStatus: 'S' });
  renderInActivities({ path: '/interimstatement', prepare });
}

/** The form has one footer for phones and one for desktops. */
const request = () => act(async () => screen.getAllByRole('button', { name: 'Request' })[0]?.click());

test.each([
  ['Okay all set!', accepted({ interimStatus: 'S' })],
  ['Service Unavailable', accepted({ interimStatus: 'F' })],
  ['Service Unavailable', accepted()],
  ['Service Unavailable', refused()],
])('one request is sent for two presses, and "%s" follows %j', async (heading, answer) => {
  // The answer is held back so that both presses fall into the time of the open request.
  const late = lateAnswer();
  const sent = fakeBackEnd(late.step);
  openRequestPage();
  await request();
  await request();
  late.arrive(answer);
  await screen.findByText(heading);
  // Comparing the whole list proves that the second press sent nothing.
  expect(getBodies(sent)).toEqual([{ cifId: '1', portfolioNo: '1', statementType: 'INTERIMSTATEMENTS' }]);
  // Escape closes the dialog or drawer, which must lead to the landing just as the button does.
  await userEvent.keyboard('{Escape}');
  await waitFor(() => expect(getAddress()).toBe('/landing/payment'));
});

// Without a filter the portfolio selected at home counts, here '2-1' with cifId '2'. Once the
// list's filter names another, that one goes first, with cifId '3'.
test.each([
  ["the home's", [], '2'],
  ["the one that the list's filter names", ['1011065971-1 (JE)'], '3'],
])('the request begins with the portfolio in view: %s', async (_, filters, cifId) => {
  const sent = fakeBackEnd(accepted(), accepted(), accepted());
  renderInActivities({ prepare: () => useDxaLoginStore.getState().setSelectedPortfolioId('2-1') });
  for (const label of filters) await chooseFilter('Portfolio', label);
  await press(/^Request for Interim Statements/);
  await request();
  // The landing's own requests come before this one, so the last body is the one to check.
  expect(getBodies(sent).at(-1)).toEqual({ cifId, portfolioNo: '1', statementType: 'INTERIMSTATEMENTS' });
});

test('a portfolio that cannot be asked for ends in the failure page', async () => {
  const sent = fakeBackEnd();
  openRequestPage();
  await press('Select a Portfolio 118091-1 SN');
  await act(async () => screen.getByRole('option', { name: 'ABC' }).click());
  await request();
  await screen.findByText('Service Unavailable');
  // The failure is decided before anything goes out, since this portfolio's value gives no
  // request.
  expect(sent).toEqual([]);
});

// An empty list leaves nothing chosen, so the press is ignored and there is no failure page
// either.
test('without a portfolio the page stays', async () => {
  openRequestPage([]);
  await request();
  expect(getAddress()).toBe('/landing/payment/interimstatement');
});

test.each([
  ['button', () => press('OK')],
  ['Escape key', () => userEvent.keyboard('{Escape}')],
])('a second request of the day shows the notice, whose %s empties the status', async (_, close) => {
  // 'D' opens the notice. The second answer is for the landing, which loads its statements after
  // the notice is closed.
  fakeBackEnd(accepted({ interimStatus: 'D' }), accepted());
  openRequestPage();
  await request();
  await screen.findByText('Interim Statement already requested');
  await close();
  await screen.findByText(/^There is no eStatement/);
  expect(useActivitiesHistoryStore.getState().interimStatementStatus).toBe('');
});

test.each([
  ['Okay all set!', accepted({ interimStatus: 'S' })],
  ['Interim Statement already requested', accepted({ interimStatus: 'D' })],
  ['Service Unavailable', accepted({ interimStatus: 'F' })],
  ['Service Unavailable', refused()],
])('after the page was left, a dialog tells "%s", and no page opens', async (title, answer) => {
  const late = lateAnswer();
  const statementsList = [{ stmtGenDate: '05 Mar 2025' }];
  // The answers in turn: the landing's first load, the held request, the load on return, and the
  // reload after a success. The statement of March comes in the last one, so it appears only if
  // the list is fetched again.
  fakeBackEnd(accepted(), late.step, accepted(), accepted({ statementsList }));
  renderInActivities();
  await press(/^Request for Interim Statements/);
  await request();
  await press('Back');
  await screen.findByText(/^There is no eStatement/);
  // The request outlives its page. Its result has to show as a dialog over the landing, while the
  // stored status stays empty.
  await act(async () => late.arrive(answer));
  await screen.findByRole('dialog', { name: title });
  if (title === 'Okay all set!') await screen.findByText('Mar 2025');
  expect(getAddress()).toBe('/landing/payment');
  expect(useActivitiesHistoryStore.getState().interimStatementStatus).toBe('');
});

// Neither may stay: managers don't order statements, and the result page has no result to show.
test.each([
  ['a manager on the request page', { path: '/interimstatement', isManager: true }],
  ['a client on the result page without a request', { path: '/interimstatement/interim-acknowledgement' }],
])('%s is led to the landing', async (_, options) => {
  fakeBackEnd();
  renderInActivities(options);
  await waitFor(() => expect(getAddress()).toBe('/landing/payment'));
  // With no answers queued the landing shows an alert, and waiting for it lets the page settle
  // before the test ends.
  await screen.findByRole('alert');
});
