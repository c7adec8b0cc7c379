import { accepted, fakeBackEnd, getPaths, lateAnswer, refused } from '@kit/fakeBackEnd';
import { holdings } from '@kit/renderHoldingsHook';
import { getAddress, logOut, press, renderInModule } from '@kit/renderInModule';
import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, describe, expect, it, vi } from 'vitest';
import { useGlobalComponentsStore } from '@/modules/shared/dialogs/useGlobalComponentsStore';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useLegacyContextStore } from '@/services/session/useLegacyContext';
import { ClientManagement } from './ClientManagement';
import { ClientManagementPage, ClientManagementRoute } from './ClientManagementRoute';
import { RegistrationSuccessToast } from './RegistrationSuccessToast';

const list = (name: string, count: number, accountStatus?: string) =>
  accepted({
    registeredCount: 12,
    unRegisteredCount: 2,
    partyCifList: Array.from({ length: count }, (_, place) => ({
      partyName: `${name} ${place + 1}`,
      partyID: `P${place + 1}`,
      customerGUID: `G${place + 1}`,
      cifList: [{ cifNumber: '1', cifEligibility: true }],
      accountStatus,
    })),
  });
const registered = (count = 12) => list('Greta', count, 'REGISTERED');
const unregistered = list('Hiro', 2);

const open = () => renderInModule(holdings, <ClientManagement />);
const search = (text: string) => userEvent.type(screen.getByRole('textbox'), text);
const getActiveTab = () => screen.getByRole('button', { pressed: true }).textContent;
const getAsOf = () => screen.getByText(/^As of/).textContent;

/** Failed calls are logged. */
const expectFailureLog = () => vi.spyOn(console, 'error').mockReturnValue();
afterEach(() => vi.useRealTimers());

it.each([
  ['a client', false, ''],
  ['a manager of type IA', true, 'IA'],
])('leads %s home before any call', async (_, isRMUser, userType) => {
  const sent = fakeBackEnd();
  const prepare = () => {
    useDxaLoginStore.setState({ isRMUser });
    useLegacyContextStore.getState().setLegacyContext({ userType });
  };
  renderInModule(holdings, <ClientManagementRoute />, { prepare });
  await waitFor(() => expect(getAddress()).toBe('/landing/holdings'));
  expect(sent).toEqual([]);
});

it('leaves the way of a manager whose session ends to the log-out', async () => {
  fakeBackEnd(registered());
  const prepare = () => useDxaLoginStore.setState({ isRMUser: true });
  await ClientManagementPage.fetch();
  renderInModule(holdings, <ClientManagementRoute />, { prepare });
  await screen.findByText('Greta 1');
  logOut();
  act(() => useDxaLoginStore.setState({ isRMUser: false }));
  expect([getAddress(), screen.queryByText('Greta 1')]).toEqual(['/start', null]);
});

it('fetches each list once, remembers its page, and follows a search to the other tab and back', async () => {
  const sent = fakeBackEnd(registered(), unregistered);
  open();
  await press('Last page');
  expect(screen.getByText('11 - 12 of 12 items')).toBeTruthy();
  await press('Unregistered Clients (2)');
  await screen.findByText('Hiro 1');
  await press('Registered Clients (12)');
  expect(screen.getByText('Greta 12')).toBeTruthy();

  await search('hiro 2');
  await screen.findByText('Hiro 2');
  expect(getActiveTab()).toBe('Unregistered Clients (2)');
  await search('x');
  await screen.findByText('No matching client.');
  await press('Clear search');
  expect(screen.getByText('1 - 5 of 12 items')).toBeTruthy();
  expect(getPaths(sent)).toEqual(['/exp/see/rmDashboard', '/exp/see/rmDashboardUnregistered']);
});

it('lets a search share the first load, and lose to a later choice of tab', async () => {
  const [first, second] = [lateAnswer(), lateAnswer()];
  const sent = fakeBackEnd(first.step, second.step);
  open();
  await search('hiro');
  await press('Clear search');
  await search('hiro');
  await act(async () => first.arrive(registered()));
  await waitFor(() => expect(sent).toHaveLength(2));
  await press(/^Registered/);
  await act(async () => second.arrive(unregistered));
  expect(getActiveTab()).toBe('Registered Clients (12)');
  expect(sent).toHaveLength(2);
});

it.each([
  ['is refused', refused()],
  ['has no list', accepted({ registeredCount: 3 })],
])("fails a tab whose answer %s, without the other tab's rows, and tries again", async (_, answer) => {
  expectFailureLog();
  fakeBackEnd(registered(), answer, unregistered);
  open();
  await press('Unregistered Clients (2)');
  await screen.findByRole('alert');
  expect(screen.queryByText(/Greta|items|No clients/)).toBeNull();
  await press('Try again');
  await screen.findByText('Hiro 1');
});

it('does not say that nobody matches when the other list failed', async () => {
  expectFailureLog();
  fakeBackEnd(registered(), refused(), unregistered);
  open();
  await search('hiro');
  await press('Try again');
  await screen.findByText('Hiro 1');
});

it('keeps rows and time after a failed refresh; a good one dates its own tab and ends on its last page', async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 8, 9, 7, 21) });
  expectFailureLog();
  const sent = fakeBackEnd(registered(), refused(), registered(7), unregistered);
  open();
  await screen.findByText('Greta 1');
  vi.setSystemTime(new Date(2026, 8, 9, 15, 5));
  const refresh = screen.getByRole('button', { name: 'Refresh' });
  await act(async () => [refresh.click(), refresh.click()]);
  await screen.findByText('Your instruction could not be processed at this time.');
  await press('OK');
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  await press('Page 3');
  expect([getAsOf(), sent.length]).toEqual(['As of 9 Sep 2026, 7:21 AM', 2]);

  await press('Refresh');
  await screen.findByText('6 - 7 of 7 items');
  expect(getAsOf()).toBe('As of 9 Sep 2026, 3:05 PM');
  await press(/^Unregistered/);
  await screen.findByText('Hiro 1');
  expect(getAsOf()).toBe('As of 9 Sep 2026, 7:21 AM');
});

it('tells a manager without clients so', async () => {
  fakeBackEnd(registered(0));
  open();
  await screen.findByText(/Sorry, there is no client details/);
  expect(screen.getByText('No clients found.')).toBeTruthy();
});

it.each([
  ['an empty list', 'the page', registered(0)],
  ['a failure', 'the page', refused()],
  ['an empty list', 'the session', registered(0)],
])('opens no dialog for %s that comes after the end of %s', async (_, what, answer) => {
  const { step, arrive } = lateAnswer();
  expectFailureLog();
  const sent = fakeBackEnd(registered(), step);
  const { unmount } = open();
  await screen.findByText('Greta 1');
  await press('Refresh');
  await waitFor(() => expect(sent).toHaveLength(2));
  (what === 'the page' ? unmount : logOut)();
  await act(async () => arrive(answer));
  expect(useGlobalComponentsStore.getState().getPendingActionDialogs()).toEqual([]);
});

describe('a registration link', () => {
  it.each([
    ['is sent', accepted({ status: 'SUCCESS' }), 'Registration link has been sent successfully.'],
    [
      'fails by its status',
      accepted({ status: 'NO' }),
      'Failed to send registration link. Please try again.',
    ],
    ['fails by a refusal', refused(), 'Failed to send registration link. Please try again.'],
  ])('%s, once for two presses', async (_, answer, message) => {
    const { step, arrive } = lateAnswer();
    expectFailureLog();
    const sent = fakeBackEnd(registered(), unregistered, step);
    open();
    await press('Unregistered Clients (2)');
    await press('Send Registration: Hiro 2');
    const proceed = await screen.findByRole<HTMLButtonElement>('button', { name: 'Yes, proceed' });
    await act(async () => [proceed.click(), proceed.click()]);
    await userEvent.keyboard('{Escape}');
    expect(proceed.disabled).toBe(true);
    await act(async () => arrive(answer));
    await screen.findByText(message);
    expect(sent.slice(2).map(({ body = '' }) => JSON.parse(body).requestBody)).toEqual([
      { customerGuid: 'G2', partyId: 'P2', actionType: 'NEW_REGISTRATION' },
    ]);
  });

  it('is reported for three seconds', () => {
    vi.useFakeTimers();
    const onDismiss = vi.fn();
    renderInModule(holdings, <RegistrationSuccessToast message="Sent" onDismiss={onDismiss} />);
    vi.advanceTimersByTime(2999);
    expect(onDismiss).not.toHaveBeenCalled();
    vi.advanceTimersByTime(1);
    expect(onDismiss).toHaveBeenCalledOnce();
  });
});
