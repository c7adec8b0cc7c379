/*
 * Checks that the mock answers of separate modules fit together: log-in times, portfolios, booked
 * amounts and contact data. The merged table is loaded once, before the tests, and each test asks
 * it by path through one helper that plays the request and unwraps the envelope.
 */
import { expect, it } from 'vitest';
import type {
  CifViewResponse,
  RmDashboardResponse,
  TransactionHistoryResponse,
} from '@/modules/holdings/api';
import type { RetrieveNotificationResponse } from '@/modules/servicing/records/notificationRecords';
import type { DxaEnvelope } from '@/services/private-bank/envelope';
import { fetchMockAnswers } from './moduleAnswers';

const answers = await fetchMockAnswers();

/**
 * Calls the mock as a request would, with the body as JSON text under requestBody. A path without
 * a handler, or a handler without an answer, throws with the path in the message.
 */
async function ask<Body>(path: string, requestBody: object = {}): Promise<Body> {
  const request = { url: path, method: 'POST', requestBody: JSON.stringify({ requestBody }) };
  const envelope = (await answers[path]?.({}, request)) as DxaEnvelope<Body> | undefined;
  if (!envelope) throw new Error(`No answer to ${path}`);
  return envelope.responseBody;
}

it('the modules tell of one client in the mock environment', async () => {
  const { lastLoginTime } = await ask<{ lastLoginTime: string }>('/security/login');
  const { transactionsDetails } = await ask<{ transactionsDetails: { startTime: string }[] }>(
    '/securityReview/loginHistory',
  );
  // Date cannot be relied on to read '(HKT)', so it becomes the offset GMT+0800.
  const newest = transactionsDetails[0]?.startTime.replace('(HKT)', 'GMT+0800') ?? '';
  expect(new Date(newest)).toEqual(new Date(lastLoginTime));

  const { portfolioMap = {} } = await ask<CifViewResponse>('/see/cifView');
  const held = Object.values(portfolioMap).flatMap((portfolios) => portfolios.map(({ value }) => value));
  const { notification = [] } = await ask<RetrieveNotificationResponse>('/notification/retrieveNotification');
  const named = notification.flatMap(({ payload }) => (payload ? JSON.parse(payload).portfolio : []));
  // The fixed count keeps the next check from passing on an empty list.
  expect(named).toHaveLength(5);
  expect(held).toEqual(expect.arrayContaining(named));
});

it('securities are booked at their quantity times their price', async () => {
  const account = { cifNo: '2', portfolioNo: '1', productAccountNo: '1', transactionPeriod: '200' };
  const { cashAcctTxnList } = await ask<TransactionHistoryResponse>('/see/cashTXNHistoryDetails', account);
  const trades = (cashAcctTxnList ?? []).flatMap(({ creditDebit, transactionDescription2 }) => {
    // A description with '100/12.5 ' gives 100 units at 12.5, so 1250 is expected. Rows that do
    // not match leave units undefined and are left out.
    const [, units, price] = /(\d+)\/([\d.]+) /.exec(transactionDescription2 ?? '') ?? [];
    return units ? [[Math.abs(Number(creditDebit)), Number(units) * Number(price)] as const] : [];
  });
  expect(trades).toHaveLength(40);
  for (const [booked, worth] of trades) expect(booked).toBeCloseTo(worth, 2);
});

it("no two of the manager's clients share a mailbox or a telephone", async () => {
  const lists = [
    await ask<RmDashboardResponse>('/see/rmDashboard'),
    await ask<RmDashboardResponse>('/see/rmDashboardUnregistered'),
  ];
  const parties = lists.flatMap(({ partyCifList }) => partyCifList ?? []);
  const mailboxes = parties.filter(({ emailValidity }) => emailValidity).map(({ email }) => email);
  // Without the prefix cut off, the same number written with and without '+852' would pass as two.
  const telephones = parties
    .filter(({ mobileValidity }) => mobileValidity)
    .map(({ mobileNumber }) => mobileNumber?.replace('+852', ''));
  for (const values of [mailboxes, telephones]) expect(new Set(values).size).toBe(values.length);
});
