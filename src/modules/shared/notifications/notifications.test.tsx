/*
 * Runs the notification hooks together against a fake phone host and a fake back end, inside a
 * real hash router. Before each test the host, configuration and session are set up and the hooks
 * rendered; a test then changes the host's answers or queues those of the back end. Results are
 * read from the notification store, the requests sent, the address hash and local storage. The
 * groups cover the list, single messages, push settings and the invitation that can hold up a
 * log-in.
 */
import { fakeBackEnd, lateAnswer, restAccepted } from '@kit/fakeBackEnd';
import { TestProviders } from '@kit/TestApplication';
import { act, renderHook, waitFor } from '@testing-library/react';
import { type ReactNode, useEffect } from 'react';
import { HashRouter, Route, Routes, useLocation, useNavigate, useNavigationType } from 'react-router';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { HostControls } from '@/platform/hostControls';
import { installHost } from '@/platform/installHost';
import { ModuleName } from '@/services/configuration/moduleName';
import { Envs } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { AppEvent } from '@/services/events/AppEvent';
import { EventBus } from '@/services/events/EventBus';
import { RouteRegistrar } from '@/services/navigation/RouteRegistrar';
import { recordVisit } from '@/services/navigation/recordVisit';
import { useMaintenanceStore } from '@/services/navigation/useMaintenanceStore';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { useUserContextStore } from '@/services/session/useUserContext';
import { getStorageKey } from './introductionRecord';
import { useInboxService } from './useInboxService';
import { useNotificationConfigure } from './useNotificationConfigure';
import { useNotificationData } from './useNotificationData';
import { useNotificationRegistrationNavigation } from './useNotificationRegistrationNavigation';
import { useNotificationStore } from './useNotificationStore';

function Visits() {
  const location = useLocation();
  const type = useNavigationType();
  // Runs again whenever the location or the kind of navigation (push, replace or pop) changes, so
  // moves made by the tests are recorded as visits.
  useEffect(() => recordVisit(location, type), [location, type]);
  return null;
}

/**
 * The routes draw nothing; only the address matters here. The children stand beside the routes,
 * not within them, so the hook under test stays mounted on whatever page the router shows, yet can
 * still navigate.
 */
const Application = ({ children }: { children: ReactNode }) => (
  <TestProviders>
    <HashRouter>
      <Visits />
      <RouteRegistrar module={ModuleName.CORE}>
        <Routes>
          <Route path="/landing/servicing/*" element={null} />
          <Route path="*" element={null} />
        </Routes>
      </RouteRegistrar>
      {children}
    </HashRouter>
  </TestProviders>
);

/**
 * Merges the hooks into one object so that a single render serves all tests. If two of them
 * returned the same key, the later one would win.
 */
const useNotifications = () => ({
  ...useNotificationData(),
  ...useInboxService(),
  ...useNotificationConfigure(),
  ...useNotificationRegistrationNavigation(),
  navigate: useNavigate(),
});

const USER = 'client-1';
const INTRODUCTION = '#/landing/servicing/notification/registration-introduction';
const REGISTRATION = { isRegistered: true, deviceRegistrationId: 'host-device-registration', userICMID: 'i' };
const bodies = (sent: ReturnType<typeof fakeBackEnd>) => sent.map(({ url, body }) => [url, body]);
/**
 * Reads the store directly, so the ids are current even when the hook has not been drawn again.
 */
const listed = () => useNotificationStore.getState().notifications.map(({ id }) => id);
/**
 * Wraps each plain value in the shape the store takes: enableInboxNotification 'Y' becomes an
 * entry with value 'Y'.
 */
const configure = (entries: Record<string, string>) =>
  useConfigStore
    .getState()
    .setConfig(
      ModuleName.SERVICING,
      Object.fromEntries(Object.entries(entries).map(([key, value]) => [key, { value }])),
    );

let host: HostControls;
/**
 * Holds the result object of renderHook, whose current changes with each drawing. Tests read
 * hook.current afresh at each use instead of keeping functions from an earlier drawing.
 */
let hook: { current: ReturnType<typeof useNotifications> };

beforeEach(() => {
  localStorage.clear();
  // Set before the router mounts, which takes its first location from the hash. The tests of a
  // skipped invitation expect to find this address unchanged.
  window.location.hash = '/login';
  host = installHost('ios');
  useConfigStore.getState().setEnv(Envs.SIT);
  host.answers['zvSoftToken.checkRegistrationStatus'] = true;
  configure({ enableInboxNotification: 'Y' });
  useAuthStatusStore.getState().setAuthStatus(AuthStatus.MFA_VERIFIED);
  useUserContextStore.getState().setUserCommonContext({ userId: USER });
  // Rendered last, so that the first drawing already sees the host, the configuration and the
  // session.
  hook = renderHook(useNotifications, { wrapper: Application }).result;
});

afterEach(() => {
  // Wrapped in act because mounted hooks may redraw when the session state is reset.
  act(() => useAuthStatusStore.getState().resetAuthStatus());
  useMaintenanceStore.getState().resetMaintenanceList();
  for (const name of ['zvBridge', 'zvEventBus', 'device', 'appInfo', 'hostControls']) {
    // Reflect.deleteProperty returns false where the delete operator would throw in strict code,
    // so a name that cannot be removed does not stop the loop.
    Reflect.deleteProperty(window, name);
  }
});

describe('the list', () => {
  // The first message has no status and must therefore count as unread. The times rise from 1 to
  // 2, so keeping the bank's order (1, 2) can be told apart from sorting newest first (2, 1).
  const MESSAGES = [
    { 'notification-id': '1', title: 'T', 'cipher-text': 'D', timestamp: '1' },
    { 'notification-id': '2', notificationStatus: 'read', timestamp: '2' },
  ];

  it('comes from the bank in its order, and again when the phone hears of news', async () => {
    configure({ enableInboxNotification: 'Y', notificationDataSource: 'SERVICE' });
    // The second answer carries no list; the refresh set off by the event must then leave an empty
    // one.
    fakeBackEnd(restAccepted({ notificationMessageList: MESSAGES }), restAccepted());
    await act(() => hook.current.fetchNotifications());
    expect(useNotificationStore.getState().notifications).toMatchObject([
      { id: '1', status: 'unread', isRead: false, subject: 'T', description: 'D' },
      { id: '2', status: 'read', isRead: true },
    ]);
    expect(hook.current.hasUnreadNotification).toBe(true);

    // No fetch is called here: the event alone has to cause it. The void keeps act from receiving
    // what emit returns, and waitFor below gives the request time to finish.
    act(() => void EventBus.getInstance().emit(AppEvent.RemoteNotificationReceived));
    await waitFor(() => expect(listed()).toEqual([]));
    expect(hook.current).toMatchObject({ hasUnreadNotification: false, isLoading: false });
  });

  it('comes from a registered phone, newest first', async () => {
    // As text, '999' would sort above '1000'. Only a comparison as numbers puts 'new' first, since
    // 1000 - 999 is positive.
    host.answers['notificationService.getAllNotifications'] = [
      { id: 'old', timestamp: '999', status: 'read' },
      { id: 'new', timestamp: '1000', status: 'read' },
    ];
    await act(() => hook.current.fetchNotifications());
    // The phone holds two notifications, but they are not shown until it reports a registration.
    expect(listed()).toEqual([]);
    host.answers['notificationService.getRegistrationInfo'] = REGISTRATION;
    await act(() => hook.current.fetchNotifications());
    expect(listed()).toEqual(['new', 'old']);
    expect(hook.current.hasUnreadNotification).toBe(false);
  });

  it('is emptied by a failure and by the end of the session; a late answer does not fill it', async () => {
    const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
    configure({ enableInboxNotification: 'Y', notificationDataSource: 'SERVICE' });
    const late = lateAnswer();
    const list = restAccepted({ notificationMessageList: MESSAGES });
    // Answers are used in the order of the calls: a list, a network failure, a list again, and one
    // that is held back until the test releases it.
    fakeBackEnd(list, 'ERR_NETWORK', list, late.step);
    await act(() => hook.current.fetchNotifications());
    await act(() => hook.current.fetchNotifications());
    expect(listed()).toEqual([]);
    expect(logged).toHaveBeenCalledWith('Notifications not loaded:', expect.anything());

    await act(() => hook.current.fetchNotifications());
    expect(listed()).toEqual(['1', '2']);
    // Deliberately not awaited: the session has to end while this request is still under way. Its
    // answer is released only afterwards, and the list must stay empty.
    const waiting = hook.current.fetchNotifications();
    act(() => useAuthStatusStore.getState().resetAuthStatus());
    expect(listed()).toEqual([]);
    late.arrive(list);
    await act(() => waiting);
    expect(listed()).toEqual([]);
  });

  it.each([
    ['the market has none', () => configure({ enableInboxNotification: 'N' })],
    [
      'the bank runs its emergency service',
      () => useUserContextStore.getState().setUserAdditionalContext({ cslBcpMode: 'true' }),
    ],
  ])('is not asked for when %s', async (_, prepare) => {
    prepare();
    // Rendered afresh so that the hook's first drawing already has the changed setting.
    hook = renderHook(useNotifications, { wrapper: Application }).result;
    await act(() => hook.current.fetchNotifications());
    expect(hook.current.showNotification).toBe(false);
    // An empty list of calls shows that the phone was not even asked for its registration.
    expect(host.calls).toEqual([]);
    // The setup before each test fills only the common context, so the emergency flag is taken
    // back here lest it reach later tests.
    useUserContextStore.getState().setUserAdditionalContext({});
  });
});

it('shows, marks and deletes single notifications at the bank', async () => {
  // The empty list answers the first call, which is why the detail comes back as null. The other
  // two answers serve marking and deleting, which share one address and differ only in the
  // operation sent.
  const sent = fakeBackEnd(restAccepted({ notificationMessageList: [] }), restAccepted(), restAccepted());
  expect(await act(() => hook.current.getInboxMessageDetail('7'))).toBeNull();
  await act(() => hook.current.markInboxMessagesAsRead(['7']));
  await act(() => hook.current.deleteInboxMessages(['7']));
  expect(bodies(sent)).toEqual([
    ['/exp/common-preference/notification/messages', '{"notificationId":"7"}'],
    ['/exp/common-preference/notification/ack', '{"ack-list":["7"],"operate":"READ"}'],
    ['/exp/common-preference/notification/ack', '{"ack-list":["7"],"operate":"DELETE"}'],
  ]);
});

describe('push notifications', () => {
  const FETCH = '/exp/registration/device-feature/fetch';
  const CONFIGURE = '/exp/registration/device-feature/configure';

  // Each row gives the push token of the phone, the settings the back end returns and the request
  // expected to follow. The fetch is sent in every row; the change follows only when there is both
  // a token and a setting, and takes its id from that setting.
  it.each([
    ['are switched on', 'p', [{ id: 'c' }], [CONFIGURE, '{"pushToken":"p","id":"c","status":true}']],
    ['stay as they are without a setting', 'p', [], undefined],
    ['stay as they are without a token', '', [{ id: 'c' }], undefined],
  ])('%s', async (_, pushToken, configList, change) => {
    host.answers['notificationService.getPushToken'] = pushToken;
    const sent = fakeBackEnd(restAccepted({ configList }), restAccepted());
    await act(() => hook.current.enableNotification());
    expect(bodies(sent)).toEqual([[FETCH, JSON.stringify({ pushToken })], ...(change ? [change] : [])]);
  });

  // No token is set here, so the fake host's own is sent. One request is enough: the settings are
  // not fetched first, and the body carries neither id nor status.
  it('follow a token that has changed', async () => {
    const sent = fakeBackEnd(restAccepted());
    await act(() => hook.current.syncPushToken());
    expect(bodies(sent)).toEqual([[CONFIGURE, '{"pushToken":"host-push-token","needSyncPushToken":true}']]);
  });
});

describe('the invitation to register', () => {
  // Written in the same local format as the stored dates, since the check compares them as text.
  const today = new Date().toLocaleDateString();
  const invited = () => localStorage.getItem(getStorageKey(USER));

  // For a log-in, 'a,b' splits into two dates, below the limit of three, and the last is not
  // today, so the client is invited. 'a,b,c' reaches the limit, and today's date alone is enough
  // to refuse. With 'relogin' neither today's invitation nor a registration counts, but a missing
  // soft token still prevents it.
  it.each<[boolean, string, 'login' | 'relogin', string | null, object]>([
    [true, 'a client who was never invited', 'login', null, {}],
    [true, 'two earlier invitations', 'login', 'a,b', {}],
    [false, 'an invitation today', 'login', today, {}],
    [false, 'three invitations', 'login', 'a,b,c', {}],
    [false, 'a registered phone', 'login', null, { 'notificationService.getRegistrationInfo': REGISTRATION }],
    [true, 'a new log-in', 'relogin', today, { 'notificationService.getRegistrationInfo': REGISTRATION }],
    [false, 'no soft token', 'relogin', null, { 'zvSoftToken.checkRegistrationStatus': false }],
  ])('is %s after %s', async (expected, _, source, dates, answers) => {
    if (dates) localStorage.setItem(getStorageKey(USER), dates);
    // Laid over the answers from the setup, so a row can take back the soft token that is
    // otherwise present.
    Object.assign(host.answers, answers);
    expect(await hook.current.shouldShowNotificationRegistration(source)).toBe(expected);
  });

  it('comes again when the soft token is a new one, and the former registration is forgotten', async () => {
    localStorage.setItem(getStorageKey(USER), 'a,b,c');
    // Only the device registration id differs from the registered phone above, which was not
    // invited. Three stored dates would refuse as well, so the expected true shows that the
    // changed id outweighs both.
    const former = { ...REGISTRATION, deviceRegistrationId: 'former' };
    host.answers['notificationService.getRegistrationInfo'] = former;
    expect(await hook.current.shouldShowNotificationRegistration('login')).toBe(true);
    const cleared = { isRegistered: false, deviceRegistrationId: '', registrationId: '', userId: '' };
    // The last call to the host writes the registration back with its flag and ids cleared, while
    // userICMID keeps its value 'i'.
    expect(host.calls.at(-1)?.args).toEqual([{ ...former, ...cleared }]);
  });

  /** Starts a journey and tells how its wait has ended so far. */
  async function start(source: 'login' | 'relogin' = 'login') {
    // The object is returned while the journey still runs and is changed in place later, so a test
    // that reads its end sees the latest state.
    const journey = { end: 'waiting' };
    // Not awaited, as the promise may stay open until the test acts. A rejection without a value
    // means cancelled; any other failure is kept as it is and so shows up in a failing assertion.
    hook.current.doInboxRegistrationJourney(source).then(
      () => Object.assign(journey, { end: 'over' }),
      (failure) => Object.assign(journey, { end: failure === undefined ? 'cancelled' : failure }),
    );
    // Lets pending promises and effects run, so that the journey has had a chance to navigate
    // before the test goes on.
    await act(async () => {});
    return journey;
  }

  // Finishing and leaving the pages both let the log-in go on; only the end of the session rejects
  // the wait.
  it.each([
    ['finishes it', () => hook.current.finishInboxRegistrationJourney(), 'over'],
    ['leaves its pages', () => hook.current.navigate(-1), 'over'],
    ['is logged out', () => useAuthStatusStore.getState().resetAuthStatus(), 'cancelled'],
  ])('holds the log-in up until the client %s', async (_, leave, end) => {
    const journey = await start();
    await waitFor(() => expect(window.location.hash).toBe(`${INTRODUCTION}?source=login`));
    // Moving on to another page of the registration must not end the wait. As it replaces the
    // history entry, one step back from there leaves the registration pages altogether.
    act(() =>
      hook.current.navigate('/landing/servicing/notification/registration-confirmation', { replace: true }),
    );
    expect(journey.end).toBe('waiting');
    // The invitation is counted once its page has been shown, before the client decides anything.
    expect(invited()).toBe(today);
    await act(async () => leave());
    await waitFor(() => expect(journey.end).toBe(end));
  });

  // The second journey starts while the first is still waiting. A single finish has to release
  // both, or one caller would wait for good.
  it('resumes both callers of two journeys', async () => {
    const first = await start();
    const second = await start('relogin');
    expect(first.end).toBe('waiting');
    act(() => hook.current.finishInboxRegistrationJourney());
    await waitFor(() => expect([first.end, second.end]).toEqual(['over', 'over']));
  });

  it.each([
    [
      'is closed for maintenance',
      () => {
        // The window runs from 0 to 9,999,999,999 seconds since the epoch, so the present falls
        // within it.
        const always = { startDateSecond: 0, endDateSecond: 9_999_999_999 };
        // The slice drops the leading '#', because the maintenance list is keyed by path.
        useMaintenanceStore.setState({ maintenanceList: { [INTRODUCTION.slice(1)]: always } } as object);
      },
    ],
    ['is not yet open to the client', () => useAuthStatusStore.getState().setAuthStatus('PASSWORD_VERIFIED')],
  ])('does not hold the log-in up, nor count, when its page %s', async (_, prepare) => {
    prepare();
    const journey = await start();
    // The wait must end as over, not cancelled, so that the log-in carries on without the
    // invitation.
    await waitFor(() => expect(journey.end).toBe('over'));
    expect(window.location.hash).toBe('#/login');
    // No date is stored, so a page that could not be shown uses up none of the three invitations.
    expect(invited()).toBeNull();
  });

  it('is left out when the phone does not answer', async () => {
    // Makes the host call reject instead of answering. The journey must still resolve, with the
    // failure only logged, so that a silent phone cannot block the log-in.
    host.rejections['zvSoftToken.checkRegistrationStatus'] = new Error('off');
    const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
    const journey = await start('relogin');
    await waitFor(() => expect(journey.end).toBe('over'));
    expect(logged).toHaveBeenCalledWith('[SDK Error] NotificationService SDK Error', { message: 'off' });
  });
});
