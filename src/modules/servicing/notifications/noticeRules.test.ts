import { expect, it } from 'vitest';
import type { NotificationSummary } from '../records/notificationRecords';
import {
  buildMarketInsightsDocument,
  buildTradeIdeasDocument,
  splitContent,
} from '../records/researchDocuments';
import { getDetailTarget } from './detailTarget';
import { readModuleRoot } from './moduleRoot';
import { toLocalNotification } from './serverNotification';

it.each([
  [
    { notificationId: 5, category: 'Trading', categorySubType: 'EQT' },
    { id: '5', topic: 'NOTIF_HUB', payload: '{"id":5,"sub":"EQT"}' },
  ],
  [
    { notificationId: 0, guid: 'g', category: 'System', status: 'unread' },
    { id: '0', topic: 'SERVICES', payload: '0', status: 'unread' },
  ],
  [
    { guid: 'g', category: 'marketing' },
    { id: 'g', topic: 'NOTIF_HUB', payload: undefined, status: 'read' },
  ],
  [
    { notificationId: 5, category: 'MCE', payload: 'own' },
    { topic: 'MARKET_INSIGHTS', payload: 'own' },
  ],
])('lists the record %j', (record, expected) => expect(toLocalNotification(record)).toMatchObject(expected));

it.each([
  ['TRADE_IDEAS', '7', '/notification/trade-ideas?notificationId=7'],
  ['MARKET_INSIGHTS', undefined, '/notification/market-insights/detail?notificationId=0'],
  ['SERVICES', '7', '/service-notification-detail?notificationId=a%26b&dxaNumericId=7'],
  [
    'NOTIF_HUB',
    '{"id":77,"sub":"eqt"}',
    '/notification/equity-detail?notificationId=a%26b&dxaNumericId=77&categorySubType=eqt',
  ],
  ['NOTIF_HUB', '77', '/notification/transaction-detail?notificationId=a%26b&dxaNumericId=0'],
  ['NOTIF_HUB', 'no json', '/notification/transaction-detail?notificationId=a%26b&dxaNumericId=no+json'],
  ['NOTIF_HUB_MARKETING', '7', '/notification/detail?notificationId=a%26b'],
])('opens a notice of the topic %s with the payload %s', (topic, payload, expected) => {
  const { pathname, search } = getDetailTarget({ id: 'a&b', topic, payload });
  expect(`${pathname}?${new URLSearchParams(search)}`).toBe(expected);
});

it.each([
  ['%2Flanding%2Fholdings', '/landing/holdings'],
  ['/landing/servicing/', undefined],
  ['/landing/common', undefined],
  ['%E0%A4%A', undefined],
])('returns to the origin %s only if it is a tab', (from, expected) =>
  expect(readModuleRoot(from)).toBe(expected),
);

it('makes a market view of the house publication, and a trade idea of every summary', () => {
  const summary = (categorySubType: string): NotificationSummary => ({
    categorySubType,
    notificationSubject: `On ${categorySubType}`,
    notificationDate: 'Monday',
    notificationSummaryDetailsListVOS: [
      { notificationDesc: 'Head', summaryList: ['Head', '• One', ''], pdfUrl: '/pdf' },
    ],
  });
  const answer = {
    notificationId: 3,
    notificationSummaryListVOList: [summary('Equity  Derivatives'), summary('Mirrowen'), {}],
  };

  const item = { id: 'mirrowen-0', category: 'Mirrowen', content: 'Head\n• One', viewFullDetailsUrl: '/pdf' };
  expect(buildMarketInsightsDocument(answer)).toEqual({
    id: '3',
    title: 'On Mirrowen',
    date: 'Monday',
    items: [item],
  });
  expect(buildTradeIdeasDocument(answer).items.map(({ id }) => id)).toEqual([
    'equity-derivatives-0',
    'mirrowen-1',
    '-2',
  ]);
  expect(splitContent(item.content)).toEqual({ headline: 'Head', points: ['One'] });
});
