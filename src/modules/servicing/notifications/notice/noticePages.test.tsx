import { accepted, refused, restAccepted } from '@kit/fakeBackEnd';
import {
  answerByPath,
  findDialog,
  getPage,
  goTo,
  openCommunication,
  stepBack,
} from '@kit/renderCommunication';
import { press } from '@kit/renderInModule';
import { startPhone } from '@kit/startPhone';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, describe, expect, it, vi } from 'vitest';
import { Market } from '@/services/environment/environment';

const DETAIL = '/notification/detail?notificationId=7';

const publication = (notificationId: number, kinds: string[], category = 'Trade') =>
  accepted({
    notificationId,
    category,
    notificationSummaryListVOList: kinds.map((categorySubType) => ({
      categorySubType,
      notificationSubject: 'Subject',
      notificationSummaryDetailsListVOS: [
        { notificationDesc: `On ${categorySubType}`, pdfUrl: 'https://bank.example/a.pdf' },
      ],
    })),
  });

function keepOnPhone(fields: object, rejections = {}) {
  const notice = {
    id: '7',
    topic: 'NOTIF_HUB_MARKETING',
    subject: 'Offer',
    description: '',
    status: 'unread',
    ...fields,
  };
  return startPhone({ answers: { 'notificationService.getNotificationById': notice }, rejections });
}

afterEach(() => void vi.restoreAllMocks());

describe('a notice of the phone', () => {
  it('shows its picture, text and buttons, and stays when it cannot be marked', async () => {
    const log = vi.spyOn(console, 'error').mockImplementation(() => {});
    const payload = JSON.stringify({
      richMediaURL: 'https://bank.example/a.MP4',
      alternateText: 'Autumn',
      richPrimaryCTALabel: ' ',
      richPrimaryCTAURL: '/a',
      richSecondaryCTALabel: 'Invest',
      richSecondaryCTAURL: '/landing/invest',
    });
    keepOnPhone(
      { description: 'Type <INPUT name="pin"> or call 6123 4567', payload },
      { 'notificationService.markAsRead': 'busy' },
    );
    await openCommunication(DETAIL, { market: Market.IN });

    await screen.findByRole('link', { name: '6123 4567' });
    screen.getByText(/Type <input name="pin">/);
    fireEvent.load(screen.getByAltText('Autumn'));
    expect(log).toHaveBeenCalledWith('Error marking as read:', { message: 'busy' });
    expect(screen.queryByRole('button', { name: '' })).toBeNull();
    await press('Invest');
    expect(getPage()).toBe('/landing/invest');
  });

  it('starts its film once the page has slid in', async () => {
    keepOnPhone({
      payload: JSON.stringify({ richMediaURL: 'https://bank.example/a.mp4', alternateText: 'Film' }),
    });
    await openCommunication(DETAIL, { market: Market.IN });
    expect(await screen.findByText('Film')).toMatchObject({ tagName: 'VIDEO', autoplay: true });
  });

  it('is not marked when it is missing, and leads one step back', async () => {
    const phone = startPhone();
    await openCommunication('/elsewhere', { market: Market.IN });
    await goTo(DETAIL);
    await findDialog(/system issues/);
    await press('OK');
    expect(getPage()).toBe('/elsewhere');
    expect(phone.getCalls('notificationService.markAsRead')).toEqual([]);
  });

  it('hands a single trade idea on to its page, from which Back leaves for good', async () => {
    const phone = keepOnPhone({ topic: 'TRADE_IDEAS' });
    const getSent = answerByPath({ '/openNotification': publication(7, ['Fixed Income']) });
    await openCommunication(DETAIL, { market: Market.IN });
    await screen.findByText('On Fixed Income');
    expect(getPage()).toBe('/notification/trade-ideas/single?itemId=fixed-income-0&notificationId=7');
    expect(getSent('/openNotification')).toHaveLength(1);
    expect(phone.getCalls('notificationService.markAsRead')).toEqual([[['7']]]);
    await stepBack();
    expect(getPage()).toBe('/start');
  });
});

it("links the labels of the inbox service's notice, and acknowledges it", async () => {
  const message = {
    'notification-id': '7',
    topic: 'OTHER',
    title: 'Fees',
    'cipher-text': 'See the rates',
    'route-info': '[rates](/fxRates)',
  };
  const getSent = answerByPath({
    '/messages': restAccepted({ notificationMessageList: [message] }),
    '/ack': restAccepted({}),
  });
  await openCommunication(DETAIL, { market: Market.TW });
  fireEvent.click(await screen.findByRole('link', { name: 'rates' }));
  await waitFor(() => expect(getPage()).toBe('/fxRates'));
  expect(getSent('/ack')).toEqual([{ 'ack-list': ['7'], operate: 'READ' }]);
});

it("marks the private bank's notice with a record made of its detail", async () => {
  const getSent = answerByPath({
    '/openNotification': publication(7, ['Fees'], 'System'),
    '/updateNotification': refused(),
  });
  await openCommunication(`${DETAIL}abc`);
  await screen.findByText('On Fees');
  const record = {
    notificationId: 7,
    guid: '',
    category: 'System',
    notificationSubject: 'Subject',
    notificationDesc: 'On Fees',
    notificationDate: '',
    status: 'READ',
  };
  await waitFor(() =>
    expect(getSent('/updateNotification')).toEqual([
      { statusEvent: 'UPDATE', updateNotificationData: [record] },
    ]),
  );
});

it('shows nothing where the data source is not known', async () => {
  const getSent = answerByPath({});
  await openCommunication(DETAIL, { config: { notificationDataSource: { value: 'native' } } });
  expect([screen.queryByRole('article'), getSent('')]).toEqual([null, []]);
});

it('opens trade ideas one by one, and never shows them under a notice that failed', async () => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  answerByPath({
    '/openNotification': ({ notificationId }) =>
      notificationId === 7 ? publication(7, ['FX', 'Gold']) : refused(),
  });
  await openCommunication('/notification/trade-ideas?notificationId=7');
  await press('Gold');
  expect(screen.queryByText('On FX')).toBeNull();
  await press('View Full Details');
  expect(open).toHaveBeenCalledWith('https://bank.example/a.pdf', '_blank');

  await goTo('/notification/market-insights/detail?notificationId=8');
  await findDialog(/system issues/);
  expect(screen.queryByText(/Mirrowen/)).toBeNull();
  await press('OK');
  expect(getPage()).toBe('/notification-hub-preview');
});

it.each([
  ['its full text', publication(7, ['Fees'], 'System'), 'On Fees'],
  ["the list's text in place of a trade idea", publication(7, ['Fees']), 'In short'],
  ["the list's text after a failure", refused(), 'In short'],
])('shows a service letter with %s', async (_, detail, text) => {
  const notification = [{ notificationId: '7', notificationDesc: 'In short' }];
  answerByPath({ '/openNotification': detail, '/retrieveNotification': accepted({ notification }) });
  await openCommunication('/service-notification-detail?notificationId=7&dxaNumericId=0');
  await screen.findByText(text);
});
