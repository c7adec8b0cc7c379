/*
 * Exercises the bell's page in the rendered module against a faked back end, and its list view
 * alone with made-up notices. The page tests begin with startBackEnd, whose answers can be swapped
 * in the middle of a test, and then check the screen, the requests sent and the unread count in
 * the log-in store. The list view tests draw CommonHubView with stub callbacks and set up no back
 * end.
 */
import { accepted, lateAnswer, refused } from '@kit/fakeBackEnd';
import { answerByPath, findDialog, getPage, openCommunication, stepBack } from '@kit/renderCommunication';
import { getAddress, logOut, press } from '@kit/renderInModule';
import { renderInServicing } from '@kit/renderInServicing';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { afterEach, describe, expect, it, vi } from 'vitest';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import type { ServerNotification } from '../../records/notificationRecords';
import { useServerNotificationStore } from '../../stores/useServerNotificationStore';
import { applyUpdate, isRecordUnread, toLocalNotification } from '../serverNotification';
import { CommonHubView, type CommonHubViewProps } from './CommonHubView';

const HUB = '/notification-hub-preview';
/**
 * Two unread records and a read one, each of another category. Opening one unread notice therefore
 * leaves a bell count of 1. Tests pick records by their place here, so the order matters.
 */
const RECORDS: ServerNotification[] = [
  {
    notificationId: 1,
    category: 'Trading',
    categorySubType: 'EQT',
    notificationSubject: 'Order',
    status: 'UNREAD',
    payload: '{"stockName":"Listed"}',
  },
  { notificationId: 2, category: 'MCE', notificationSubject: 'Outlook', status: 'UNREAD' },
  {
    notificationId: 3,
    category: 'System',
    notificationSubject: 'Letter',
    notificationDesc: 'In short',
    status: 'READ',
  },
];

/**
 * The id is a parameter of its own, so a test can answer about another notice than the one asked
 * for.
 */
const opened = (notificationId: number, notificationDesc: string) =>
  accepted({
    notificationId,
    notificationSummaryListVOList: [
      { notificationSummaryDetailsListVOS: [{ notificationDesc, summaryList: [] }] },
    ],
  });

/**
 * The list lives in this closure and changes with each accepted update, so a later load returns
 * the result of the earlier changes. The answers are handed out as the same object that
 * answerByPath got: a test replaces an entry to change the replies from then on.
 */
function startBackEnd() {
  let list = RECORDS;
  const answers: Parameters<typeof answerByPath>[0] = {
    '/retrieveNotification': () =>
      accepted({ notification: list, unReadCount: list.filter(isRecordUnread).length }),
    '/updateNotification': (update) => {
      list = applyUpdate(list, update);
      return accepted();
    },
    '/openNotification': ({ notificationId }) => opened(notificationId, `Text ${notificationId}`),
    '/transactionDetail': accepted({ notificationId: 1, stockName: 'Fetched', notificationAttributes: [{}] }),
  };
  return { answers, getSent: answerByPath(answers) };
}

/**
 * Read from the store, so no badge has to be on the screen.
 */
const getBellCount = () => useDxaLoginStore.getState().unreadNotificationCount?.notificationCount;
const getPanel = () => within(screen.getByTestId('detail-panel'));
/**
 * Stands for typing the code: it sets the flag in the store directly, and act lets the components
 * take it in before the test goes on.
 */
const typeCode = () => act(() => useDxaLoginStore.getState().setCommonJourneyContext({ otpValidated: true }));
/**
 * One after the other, because a later button may appear only through the press before it.
 */
const pressAll = async (...names: string[]) => {
  for (const name of names) await press(name);
};

// Some tests fake the timers or silence the console, and neither may reach the next test.
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

describe('opening a notice', () => {
  it('marks it on a phone, and the way back keeps the tab and leads on to where the client came from', async () => {
    startBackEnd();
    await openCommunication(`${HUB}?from=%2Flanding%2Finvest`);
    await press('Market Views');
    await press(/Outlook/);
    await screen.findByText('Text 2');
    // Two were unread, and the opened one is now marked.
    await waitFor(() => expect(getBellCount()).toBe(1));
    await press('Back');
    // One item and not three: the tab chosen before the notice was opened is still active.
    expect(screen.getAllByRole('listitem')).toHaveLength(1);
    await press('Notifications');
    expect(getAddress()).toBe('/landing/invest');
  });

  // At 390 px the transaction ends on a page of its own; at 1280 px it ends on the hub, whose
  // address no longer holds the id carried through the detour.
  it.each([
    [390, '/notification/equity-detail?notificationId=1&dxaNumericId=1&categorySubType=EQT'],
    [1280, HUB],
  ])('shows and marks a transaction only after the code, at %i px', async (width, address) => {
    const { getSent } = startBackEnd();
    await openCommunication(HUB, { width, hasTypedCode: false });
    await press(/Order/);
    expect(getPage()).toBe('/post-otp-entry');
    // Before the code nothing may go out, neither the marking nor the request for the details.
    expect([...getSent('/updateNotification'), ...getSent('/transactionDetail')]).toEqual([]);

    // Set before stepping back, so the page that comes up again finds the code already valid.
    typeCode();
    await stepBack();
    await screen.findByRole('heading', { name: 'Fetched' });
    await waitFor(() => expect(getBellCount()).toBe(1));
    // Exactly one marking, although the notice is reached in two goes.
    expect(getSent('/updateNotification')).toEqual([
      { statusEvent: 'UPDATE', updateNotificationData: [RECORDS[0]] },
    ]);
    expect(window.location.hash).toBe(`#/landing/servicing${address}`);
  });

  it('never shows the answer for an earlier notice, and closes with a tab that lacks the notice', async () => {
    const { answers } = startBackEnd();
    const late = lateAnswer();
    await openCommunication(HUB, { width: 1280 });
    // The answer for notice 2 is held back, while any other id is answered at once with notice 3.
    answers['/openNotification'] = ({ notificationId }) =>
      notificationId === 2 ? late.step() : opened(3, 'In full');
    await press(/Outlook/);
    await press(/Letter/);
    await getPanel().findByText('In full');
    // Now the answer for notice 2 arrives while 3 is open, and it must not take its place.
    await act(async () => late.arrive(opened(2, 'Late')));
    expect(screen.queryByText('Late')).toBeNull();
    // The open notice is not in the Market Views tab. Going on to All must not bring it back,
    // which proves that it was closed and not just hidden.
    await pressAll('Market Views', 'All');
    expect(getPanel().queryByRole('article')).toBeNull();
  });

  it('offers to try again in the panel when the answer is about another notice, and stays when the marking fails', async () => {
    const { answers } = startBackEnd();
    // Notice 2 is asked for and 9 comes back, which has to count as a failure. The marking is
    // refused at the same time.
    Object.assign(answers, { '/openNotification': opened(9, 'Another'), '/updateNotification': refused() });
    await openCommunication(HUB, { width: 1280 });
    await press(/Outlook/);
    await getPanel().findByRole('alert');
    answers['/openNotification'] = opened(2, 'Right');
    await press('Try again');
    await getPanel().findByText('Right');
    // A failed marking on opening brings up no dialog; the text is shown all the same.
    expect(screen.queryByRole('dialog')).toBeNull();
  });
});

describe('changing notices', () => {
  it('deletes only what is shown, once, and keeps the list true when the next load fails', async () => {
    const { answers, getSent } = startBackEnd();
    await openCommunication(HUB);
    // Unread leaves records 1 and 2 in view, so Select All takes these two and spares the read
    // one.
    await pressAll('View All', 'Unread', 'Edit', 'Select All', 'Delete');
    await findDialog(/delete 2 notification/);
    // Only loads are refused from here on; the deletion itself is still accepted.
    answers['/retrieveNotification'] = refused();
    const confirm = screen.getByRole('button', { name: 'Yes, delete' });
    // Both clicks come before anything is awaited, like a hasty double click, and may send one
    // request only.
    fireEvent.click(confirm);
    fireEvent.click(confirm);

    await screen.findByText('Notifications Deleted');
    await screen.findByText('We could not load your notifications.');
    expect(getSent('/updateNotification')).toEqual([
      { statusEvent: 'DELETE', updateNotificationData: RECORDS.slice(0, 2) },
    ]);
    // The reload was refused, so this list can only come from applying the deletion on the
    // client's side.
    expect(useServerNotificationStore.getState().notificationItems).toEqual([RECORDS[2]]);
    expect(getBellCount()).toBe(0);
  });

  it('tells of a refused change and keeps the selection', async () => {
    // The refusal is expected, so what is logged about it stays out of the test's output.
    vi.spyOn(console, 'error').mockImplementation(() => {});
    const { answers, getSent } = startBackEnd();
    answers['/updateNotification'] = refused();
    await openCommunication(HUB);
    await pressAll('Edit', 'Select All', 'Mark as read');
    await findDialog(/system issues/);
    await press('OK');
    // Three are selected but two are sent, as the read one needs no marking.
    expect(getSent('/updateNotification')).toMatchObject([{ updateNotificationData: RECORDS.slice(0, 2) }]);
    expect(await screen.findAllByRole('checkbox', { checked: true })).toHaveLength(3);
  });

  it('lets no older load bring a deleted notice back, and none reach the next client', async () => {
    const { answers } = startBackEnd();
    // The first holds up the load after the marking, the second the load after the deletion. Both
    // bring all three records when they arrive.
    const [older, last] = [lateAnswer(), lateAnswer()];
    await openCommunication(HUB);
    await press('Edit');
    answers['/retrieveNotification'] = older.step;
    fireEvent.click(screen.getByRole('checkbox', { name: 'Outlook' }));
    await press('Mark as read');
    await press('Edit');
    answers['/retrieveNotification'] = last.step;
    fireEvent.click(screen.getByRole('checkbox', { name: 'Letter' }));
    await pressAll('Delete', 'Yes, delete');
    await screen.findByText('Notification Deleted');

    // This load was asked for before the deletion, so its list still has the deleted notice and
    // must be ignored.
    await act(async () => older.arrive(accepted({ notification: RECORDS })));
    expect(screen.queryByText('Letter')).toBeNull();
    // An answer still under way at the log-out must leave the store in its initial state, or the
    // next client would see these notices.
    logOut();
    await act(async () => last.arrive(accepted({ notification: RECORDS })));
    expect(useServerNotificationStore.getState()).toEqual(useServerNotificationStore.getInitialState());
  });
});

it('says that the list failed, not that it is empty, and tries again', async () => {
  const { answers } = startBackEnd();
  answers['/retrieveNotification'] = refused();
  await openCommunication(HUB);
  await screen.findByText('We could not load your notifications.');
  expect(screen.queryByText(/do not have any/)).toBeNull();
  // An accepted answer without a list counts as an empty inbox and not as a failure.
  answers['/retrieveNotification'] = accepted();
  await press('Try again');
  await screen.findByText('You do not have any notifications yet.');
  expect(getBellCount()).toBe(0);
});

describe('the list view', () => {
  // Seven is more than the five items that the folded list shows, so a test can tell whether it
  // has unfolded.
  const seven = Array.from({ length: 7 }, (_, notificationId) =>
    toLocalNotification({ notificationId, notificationSubject: `N${notificationId}` }),
  );
  const draw = (props: Partial<CommonHubViewProps> = {}) => (
    <CommonHubView
      isRegistered
      notificationList={seven}
      onItemClick={vi.fn()}
      onManageNotifications={vi.fn()}
      onMarkAsRead={vi.fn()}
      onDelete={vi.fn()}
      {...props}
    />
  );

  // The last value is the number of checkboxes expected: 0 while the edit mode is off, and 7
  // rather than 5 when it is on, because the whole list must have unfolded.
  it.each([
    ['a resting finger begins', [], 7],
    ['a lifted one does not begin', ['touchEnd'], 0],
    ['a scrolling one does not begin', ['touchMove'], 0],
    ['a cancelled touch does not begin', ['touchCancel'], 0],
  ] as const)('%s the edit mode, which unfolds the list', (_, events, boxes) => {
    // Faked before the touch begins, so the resting time passes only when the test advances it.
    vi.useFakeTimers();
    renderInServicing(draw());
    expect(screen.getAllByRole('listitem')).toHaveLength(5);
    const card = screen.getByRole('button', { name: 'N1' });
    fireEvent.touchStart(card, { touches: [{ clientX: 5, clientY: 5 }] });
    // For the move the finger is 55 px below its start, far enough to count as scrolling.
    for (const event of events) fireEvent[event](card, { touches: [{ clientX: 5, clientY: 60 }] });
    act(() => vi.advanceTimersByTime(1000));
    expect(screen.queryAllByRole('checkbox')).toHaveLength(boxes);
    // fireEvent returns false when a handler has prevented the default. After a long press the
    // lift has to be prevented, or the click that follows it would act on the card.
    const endsInClick = fireEvent.touchEnd(card);
    expect(endsInClick).toBe(boxes === 0);
  });

  it('does not pretend to cancel a deletion that is under way', async () => {
    // The promise never settles, so the deletion stays under way for the whole test.
    renderInServicing(draw({ onDelete: () => new Promise(() => {}) }));
    await pressAll('Edit', 'Select All', 'Delete', 'Yes, delete');
    vi.useFakeTimers();
    fireEvent.click(screen.getByRole('button', { name: 'No, cancel' }));
    act(() => vi.advanceTimersByTime(1000));
    // This is the check itself: getByRole throws if the dialog has closed.
    screen.getByRole('dialog', { name: /delete 7 notification/ });
  });

  it.each(['Transactions', 'Manage Notifications'])(
    'refuses "%s" to a relationship manager',
    async (name) => {
      renderInServicing(draw({ isRMUser: true }));
      await press(name);
      await findDialog('This feature is only applicable for client.');
    },
  );

  it('invites a client who is not registered, and waits for a caller who loads each tab', async () => {
    const props = { isRegistered: false, onTurnOn: vi.fn(), onTabChange: vi.fn() };
    const { rerender } = renderInServicing(draw(props));
    screen.getByText('Please turn on inbox notifications.');
    await pressAll('Turn on', 'Services');
    expect(props.onTurnOn).toHaveBeenCalled();
    expect(props.onTabChange).toHaveBeenCalledWith('SERVICES');
    // The overlay shows although isLoading has not been passed: after a change of tab the view
    // waits for the caller's load by itself.
    screen.getByTestId('loading-overlay');
    // The load is seen as isLoading going on and then off again, and that ends the wait.
    rerender(draw({ ...props, isLoading: true }));
    rerender(draw(props));
    expect(screen.queryByTestId('loading-overlay')).toBeNull();
  });
});
