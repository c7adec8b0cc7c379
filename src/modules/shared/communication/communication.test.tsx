/*
 * Runs the communication hooks and the frame of a page below the tabs against a faked back end,
 * with a real router and the real stores. Each test starts with a logged-in client on the holdings
 * page, and the stores that hold the client's data are emptied afterwards because all tests share
 * them. The faked back end gives its answers in the order of the requests and returns the list of
 * what was sent, so the tests check both the outcome and which calls were made.
 */
import { fakeBackEnd, lateAnswer, restAccepted } from '@kit/fakeBackEnd';
import { TestProviders } from '@kit/TestApplication';
import { act, render, renderHook, screen, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { HashRouter, Route, Routes, useLocation } from 'react-router';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { AppEvent } from '@/services/events/AppEvent';
import { EventBus } from '@/services/events/EventBus';
import { RouteRegistrar } from '@/services/navigation/RouteRegistrar';
import { useSystemPreferenceStore } from '@/services/navigation/useSystemPreferenceStore';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { useUserContextStore } from '@/services/session/useUserContext';
import { L2PageWithHeader, type L2PageWithHeaderProps } from './L2PageWithHeader';
import { useCustomerPreference } from './useCustomerPreference';
import { readChannels, useEligibleCommType } from './useEligibleCommType';
import { useGetRelvoToken } from './useGetRelvoToken';
import { useGetUnreadMessageCount } from './useGetUnreadMessageCount';
import { useRelvoAndC2ChatContext } from './useRelvoAndC2ChatContext';
import { useUnreadMessageStore } from './useUnreadMessageStore';

/**
 * Writes path, query and transition direction as text, so that a test can read where a press has
 * led. An `output` element has the role `status`, by which the tests find it.
 */
function Location() {
  const { pathname, search, state } = useLocation();
  return <output>{`${pathname}${search} ${state?.transitionDirection ?? ''}`}</output>;
}

/**
 * The routes draw nothing, as only the address matters here. `Location` stands outside them and so
 * shows at every path.
 */
const Application = ({ children }: { children: ReactNode }) => (
  <TestProviders>
    <HashRouter>
      <RouteRegistrar module={ModuleName.CORE}>
        <Routes>
          <Route path="/landing/servicing/*" element={null} />
          <Route path="*" element={null} />
        </Routes>
      </RouteRegistrar>
      <Location />
      {children}
    </HashRouter>
  </TestProviders>
);

/**
 * Joins the hooks into one result, so that they share one rendering and one client. Of two members
 * with the same name the later one would win.
 */
const useCommunication = () => ({
  ...useEligibleCommType(),
  ...useRelvoAndC2ChatContext(),
  ...useGetRelvoToken(),
  ...useGetUnreadMessageCount(),
  ...useCustomerPreference(),
});

/**
 * The channels go into the store before the hooks are first drawn. By default the client has both
 * chats. Read `hook.current` anew after each `act`, because a new rendering replaces it.
 */
const start = (communicationType = 'CHAT|C2RM') => {
  useUserContextStore.getState().setUserCommonContext({ communicationType });
  return renderHook(useCommunication, { wrapper: Application }).result;
};
const counts = () => useUnreadMessageStore.getState().unreadMessages;
const COUNT = '/exp/wealth/communication/unread-message-count';

beforeEach(() => {
  window.location.hash = '/landing/holdings';
  useAuthStatusStore.getState().setAuthStatus(AuthStatus.MFA_VERIFIED);
  // Later expectations rest on these values: with contact support off, the page has no chat button
  // unless a test asks for one, and the configured domain fills in when a token comes with an
  // empty one.
  useConfigStore.getState().setConfig(ModuleName.SERVICING, {
    moxtraDomain: { value: 'configured' },
    enableContactSupport: { value: 'N' },
    enableInboxNotification: { value: 'Y' },
    notificationDataSource: { value: 'SERVICE' },
  });
});

afterEach(() => {
  // Emptying the stores can redraw components that are still mounted, hence the `act`.
  act(() => {
    useAuthStatusStore.getState().resetAuthStatus();
    useUnreadMessageStore.getState().resetUnreadMessageStore();
    useUserContextStore.setState({ commonContext: {}, additionalContext: {} });
  });
});

// Names have to match exactly: in the second row " CHAT" with its space and "chat" in small
// letters count for nothing, and only VIDEO is left. S and PRI in the first row open no channel,
// and an absent list opens none.
it.each([
  ['S|CHAT|CALL|MAIL|PRI|C2RM', ['showRelvo', 'showC2Chat', 'showMail', 'showC2Call']],
  [' CHAT|chat|VIDEO', ['showC2Video']],
  [undefined, []],
])('reads the channels of "%s"', (list, channels) => {
  // Collects the names of the flags that are true, so a channel too many fails the test just as a
  // missing one does.
  expect(Object.entries(readChannels(list)).flatMap(([name, shows]) => (shows ? [name] : []))).toEqual(
    channels,
  );
});

it('offers a client his own channels, and everybody else the public ones', () => {
  const communicationHub = { prelogin: { communicationType: 'CALL' } };
  useSystemPreferenceStore.getState().setSystemPreference({ communicationHub });
  const hook = start('CHAT');
  expect(hook.current).toMatchObject({ showC2Chat: true, showC2Call: false, shouldQueryUnreadMsg: true });
  // The same hook has to switch over at the log-out, from the client's own CHAT to the public
  // CALL, and the unread count is no longer to be asked for.
  act(() => useAuthStatusStore.getState().resetAuthStatus());
  expect(hook.current).toMatchObject({ showC2Chat: false, showC2Call: true, shouldQueryUnreadMsg: false });
});

describe('the unread count', () => {
  it('asks for the chat token once and keeps it with the client', async () => {
    const token = { accessToken: 'token', moxtraDomain: '', moxtraApi: 'api' };
    const sent = fakeBackEnd(restAccepted(token), restAccepted({ relvo: 2 }), restAccepted({}));
    const hook = start();
    await act(() => hook.current.getUnreadMessageInfo());
    expect(counts()).toEqual({ relvo: 2, c2Chat: 0 });
    expect(hook.current.hasUnreadMessages).toBe(true);
    // The second round needs no token request, which makes three requests for two rounds. Its
    // answer names no chat, and that sets both counts to 0 instead of leaving the 2.
    await act(() => hook.current.getUnreadMessageInfo());
    expect(counts()).toEqual({ relvo: 0, c2Chat: 0 });
    expect(sent.map(({ url, body }) => [url, body])).toEqual([
      ['/exp/security/moxtra-token/fetch', undefined],
      [COUNT, '{"token":"token"}'],
      [COUNT, '{"token":"token"}'],
    ]);
    // The empty domain of the token gives way to the configured one, and the absent `moxtraMep`
    // becomes an empty string.
    expect(hook.current.getRelvoContext()).toEqual({
      accessToken: 'token',
      moxtraDomain: 'configured',
      moxtraApi: 'api',
      moxtraMep: '',
    });
  });

  it('does without the token of a chat that the client has not, and keeps the last count on failure', async () => {
    // Silences the console and records what is logged for the two checks at the end.
    const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
    const sent = fakeBackEnd(restAccepted({ c2Chat: 3 }), 'ERR_NETWORK');
    // Without C2RM in the list no token is requested, so the first request is already the count,
    // sent with an empty token. The first round brings 3, and the network error of the second must
    // leave it at 3.
    const hook = start('CHAT');
    await act(() => hook.current.getUnreadMessageInfo());
    await act(() => hook.current.getUnreadMessageInfo());
    expect(sent[0]).toMatchObject({ url: COUNT, body: '{"token":""}' });
    expect(counts()).toEqual({ relvo: 0, c2Chat: 3 });
    expect(logged).toHaveBeenCalledWith('query Relvo token error:', { message: 'Relvo is not enabled' });
    expect(logged).toHaveBeenLastCalledWith('unread message error:', expect.anything());
  });

  it('is not asked for in the name of the next client', async () => {
    const late = lateAnswer();
    const sent = fakeBackEnd(late.step);
    const hook = start();
    // Not awaited yet, because the session has to change while the token request is still under
    // way.
    const waiting = hook.current.getUnreadMessageInfo();
    await waitFor(() => expect(sent).toHaveLength(1));
    act(() => useAuthStatusStore.getState().resetAuthStatus());
    act(() => useAuthStatusStore.getState().setAuthStatus(AuthStatus.MFA_VERIFIED));
    // The former client's token arrives in the next client's session. It must be neither kept nor
    // used, so no count request follows and the number of requests stays at 1.
    late.arrive(restAccepted({ accessToken: 'former' }));
    await act(() => waiting);
    expect(sent).toHaveLength(1);
    expect(hook.current.getRelvoContext().accessToken).toBe('');
  });
});

it('reads what the bank remembers of the client', async () => {
  const sent = fakeBackEnd(
    restAccepted({ customerPreferences: [{ id: 'terms', value: '2' }] }),
    restAccepted(),
  );
  const hook = start();
  const request = { id: 'terms', value: '', operation: 'FETCH' } as const;
  expect(await act(() => hook.current.queryCustomerPreferences(request))).toEqual([
    { id: 'terms', value: '2' },
  ]);
  // The second answer carries no preferences, and the caller gets an empty list rather than
  // undefined.
  expect(await act(() => hook.current.queryCustomerPreferences(request))).toEqual([]);
  expect(sent[0]).toMatchObject({ url: '/exp/security/preferences/manage', body: JSON.stringify(request) });
});

describe('a page below the tabs', () => {
  const open = async (props: L2PageWithHeaderProps = {}) => {
    render(<L2PageWithHeader {...props}>Content</L2PageWithHeader>, { wrapper: Application });
    // Lets the fetch that the page's effect has started settle before anything is checked.
    await act(async () => {});
  };
  const press = (name: RegExp) => act(async () => screen.getByRole('button', { name }).click());

  it('fetches the notifications for its bell, which leads to them', async () => {
    const sent = fakeBackEnd(restAccepted({ notificationMessageList: [{ 'notification-id': '1' }] }));
    await open();
    expect(sent).toMatchObject([{ url: '/exp/common-preference/notification/messages' }]);
    // Contact support is set to N before each test, and this page does not ask for the chat button
    // itself.
    expect(screen.queryByRole('button', { name: /chat/i })).toBeNull();
    await press(/bell/i);
    expect(screen.getByRole('status').textContent).toBe('/landing/servicing/communication-hub/1 slideDown');
  });

  // The address names a chat only when exactly one of the two has unread messages: 2 and 0 lead to
  // relvo, 0 and 3 to click2chat. With messages in both or in neither the action stays empty.
  it.each([
    [{ relvo: 2, c2Chat: 0 }, 'relvo'],
    [{ relvo: 0, c2Chat: 3 }, 'click2chat'],
    [{ relvo: 2, c2Chat: 3 }, ''],
    [{}, ''],
  ])('leads with the counts %o to the chat "%s"', async (unread, action) => {
    // No answer is prepared, since a page without a bell must not fetch notifications.
    const sent = fakeBackEnd();
    useUnreadMessageStore.getState().setUnreadMessages(unread);
    await open({ showBell: false, showChat: true });
    expect(sent).toEqual([]);
    expect(screen.queryByRole('button', { name: /bell/i })).toBeNull();
    await press(/^ChatSmiley/);
    expect(screen.getByRole('status').textContent).toBe(
      `/landing/servicing/communication-hub/2?action=${action} slideDown`,
    );
  });

  it('counts the chat messages again when the phone app says so', async () => {
    useUserContextStore.getState().setUserCommonContext({ communicationType: 'C2RM' });
    // With a token already kept for the client, the count is the only request, so one answer is
    // enough.
    useUserContextStore.getState().setUserAdditionalContext({ relvoToken: 'token' });
    fakeBackEnd(restAccepted({ relvo: 1 }));
    await open({ showBell: false });
    // Stands for the phone app's signal. The page has to be open by now, because it is the page
    // that makes the count follow the event.
    act(() => void EventBus.getInstance().emit(AppEvent.TriggerUnreadMessage));
    await waitFor(() => expect(counts().relvo).toBe(1));
  });
});
