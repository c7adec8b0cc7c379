import { lateAnswer, restAccepted, restRefused } from '@kit/fakeBackEnd';
import { answerByPath, findDialog, getPage, openCommunication, stepBack } from '@kit/renderCommunication';
import { press } from '@kit/renderInModule';
import { startPhone } from '@kit/startPhone';
import { act, screen, waitFor } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { Market } from '@/services/environment/environment';
import { AppEvent } from '@/services/events/AppEvent';
import { EventBus } from '@/services/events/EventBus';

const INBOX = '/communication-hub/1';
const messages = (...ids: string[]) =>
  restAccepted({
    notificationMessageList: ids.map((id) => ({
      'notification-id': id,
      title: id,
      topic: id === 'offer' ? 'NOTIF_HUB_MARKETING' : 'NOTIF_HUB',
    })),
  });

afterEach(() => void vi.restoreAllMocks());

it('counts the unread by topic, and forgets the selection with the filter', async () => {
  const getSent = answerByPath({ '/messages': messages('order', 'fund', 'offer'), '/ack': restAccepted({}) });
  await openCommunication(INBOX, { market: Market.TW });
  for (const name of ['Edit', 'Select All', 'Market Views(1)']) await press(name);
  screen.getByText('Showing 1 of 3');
  screen.getByRole('button', { name: 'Transactions(2)' });

  for (const name of ['Edit', 'Select All', 'Delete']) await press(name);
  const dialog = await findDialog('Alert');
  expect(dialog.textContent).toContain('delete 1 notification(s)?');
  await act(async () => [...dialog.querySelectorAll('button')].at(-1)?.click());
  await screen.findByText('Notification Deleted');
  expect(getSent('/ack')).toEqual([{ 'ack-list': ['offer'], operate: 'DELETE' }]);
});

it('says that a load failed, tries again, and lets only the newest load count', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const answers: Parameters<typeof answerByPath>[0] = { '/messages': restRefused() };
  const getSent = answerByPath(answers);
  await openCommunication(INBOX, { market: Market.TW });
  await screen.findByText('We could not load your notifications.');

  const older = lateAnswer();
  answers['/messages'] = older.step;
  await press('Try again');
  await waitFor(() => expect(getSent('/messages')).toHaveLength(2));
  answers['/messages'] = messages('new');
  act(() => void EventBus.getInstance().emit(AppEvent.RemoteNotificationReceived));
  await screen.findByText('new');
  await act(async () => older.arrive(messages('old')));
  expect(screen.queryByText('old')).toBeNull();
});

it('lets a phone without the soft token not register', async () => {
  startPhone();
  await openCommunication(INBOX, { market: Market.IN });
  await screen.findByText('Please turn on inbox notifications.');
  await press('Turn on');
  expect((await findDialog('Alert')).textContent).toContain(
    'Access to Notification Hub is not allowed here.',
  );
  expect(getPage()).toBe(INBOX);
});

it.each([INBOX, '/communication-hub/2'])(
  "leads from %s to the bell's list where that holds the notices",
  async (path) => {
    startPhone();
    answerByPath({});
    await openCommunication(path);
    if (path !== INBOX) await press('Notifications');
    await screen.findByRole('alert');
    expect(getPage()).toBe('/notification-hub-preview');
    await stepBack();
    expect(getPage()).toBe('/start');
  },
);
