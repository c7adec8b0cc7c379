/*
 * Checks the transaction page from field selection up to whole page visits against a fake back
 * end. The first two tables call the pure functions directly. The others open an address, let the
 * fake answer the details and list requests, and read the page as a user would, including
 * fallback, retry and the way back to the list.
 */
import { accepted, refused } from '@kit/fakeBackEnd';
import { answerByPath, findDialog, getPage, openCommunication } from '@kit/renderCommunication';
import { press } from '@kit/renderInModule';
import { startPhone } from '@kit/startPhone';
import { screen } from '@testing-library/react';
import { expect, it } from 'vitest';
import { Market } from '@/services/environment/environment';
import { getEquityOrderFields } from './equityOrderFields';
import { fillFields, formatPortfolioWithCentre } from './fieldValues';

/**
 * Gives each cell as "label: value", in page order. It relies on the value element following its
 * label directly.
 */
const readCells = () =>
  screen.getAllByRole('term').map((term) => `${term.textContent}: ${term.nextElementSibling?.textContent}`);

/**
 * Opens the hub's page for notice 5. The list is empty unless entries are given, so a refused
 * answer then leaves nothing to show.
 */
async function openTransaction(
  subType: string,
  detail: ReturnType<typeof refused | typeof accepted>,
  notification: object[] = [],
) {
  const getSent = answerByPath({
    '/transactionDetail': detail,
    '/retrieveNotification': accepted({ notification }),
  });
  await openCommunication(
    `/notification/equity-detail?notificationId=5&dxaNumericId=5&categorySubType=${subType}`,
  );
  // Lets a test look up what was sent to a path.
  return getSent;
}

// Covers a code in lower case, a code with a long middle, and no code, where the reference number
// is missing and the portfolio moves up to second place.
it.each([
  ['eqt_sora', 'referenceNumber', 'totalOrderQty orderPrice'],
  [
    'EQT_SLORA',
    'referenceNumber',
    'totalOrderQty expiredQty stopLossPrice lowestSellingPrice orderPrice avgFilledPrice',
  ],
  [
    undefined,
    'portfolio',
    'totalOrderQty totalFilledQty outstandingQty expiredQty stopLossPrice lowestSellingPrice orderPrice avgFilledPrice',
  ],
])('chooses the fields of the event %s', (code, second, middle) => {
  const keys = getEquityOrderFields(code).map(({ key }) => key);
  expect(keys[1]).toBe(second);
  // Cuts out what lies between the stock code and the three tail fields. For eqt_sora, with 11
  // keys and stockCode at index 5, that leaves indexes 6 and 7.
  expect(keys.slice(keys.indexOf('stockCode') + 1, -3).join(' ')).toBe(middle);
});

// The card shows the number alone, the header adds the booking centre. Letters without a number
// stay as they are, and a blank becomes the dash.
it.each([
  ['xy1234-5', '1234-5', '1234-5 (XY)'],
  ['1234-5', '1234-5', '1234-5'],
  ['ABC', 'ABC', 'ABC'],
  [' ', '–', '–'],
])('writes the portfolio "%s"', (portfolio, inCard, inHeader) => {
  expect(fillFields([{ key: 'portfolio', label: '' }], { portfolio })[0]?.value).toBe(inCard);
  expect(formatPortfolioWithCentre(portfolio)).toBe(inHeader);
});

it('shows an equity order with the fields of its event', async () => {
  // Mixes absent, null and blank values on purpose, as each comes out differently in the cells
  // below.
  const order = {
    order_type: 'STOP LOSS',
    order_side: 'SELL',
    stop_loss_price: 'USD 27.15',
    filled_price: ' ',
    channel: ' ',
    validity: null,
  };
  const getSent = await openTransaction(
    'eqt',
    accepted({
      notificationId: 5,
      stockName: 'Halden',
      portfolioId: 'SG12-1',
      eventCodeType: 'EQT_SLOPFA',
      eventCodeStatus: 'Partial Filled',
      notificationFooter: 'yes',
      notificationAttributes: [order],
    }),
  );
  await screen.findByText('Partially Filled');
  // The sub type is sent as the address has it; only the page's own comparison ignores case.
  expect(getSent('/transactionDetail')).toEqual([
    { notificationId: 5, categorySubType: 'eqt', pnsClicked: false },
  ]);
  // EQT_SLOPFA has 15 fields. The absent lowest selling price and the blank average price are
  // conditional and drop out, which leaves 13. The blank channel is not conditional and keeps an
  // empty cell, while the null validity gets a dash.
  expect(readCells()).toEqual([
    'Stock Name: Halden',
    'Reference Number: –',
    'Portfolio: 12-1',
    'Type/Order Side: STOP LOSS/SELL',
    'Stock Exchange: –',
    'Stock Code: –',
    'Total Order Quantity: –',
    'Total Filled Quantity: –',
    'Outstanding Quantity: –',
    'Stop Loss Price: USD 27.15',
    'Validity: –',
    'Channel: ',
    'Initiated By: –',
  ]);
  await press('Show more');
  screen.getByRole('button', { name: 'Show less' });
  await press('About Initiated By');
  // No explanation was sent, so the dialog shows the general text.
  expect((await findDialog('Initiated By')).textContent).toContain('Party name / Party ID');
});

// The last row is an event without settings: it takes its subject from the band, the wording of a
// matured product and the knock-out label.
it.each([
  ['lct_aq_ko', 'Accumulator - Indicative Knock Out', /has knocked out on 2 May/, 'Knock Out Date: 2 May'],
  [
    'LCT_DQ_M',
    'Decumulator - Indicative Maturity',
    /has matured indicatively on 2 May/,
    'Maturity Date: 2 May',
  ],
  ['LCT_NEW', 'Band', /has matured indicatively on 2 May/, 'Knock Out Date: 2 May'],
])('shows the structured product %s', async (eventTypeCode, subject, text, lastCell) => {
  // Both kinds of event get their date through knockOutDate; only the label differs.
  const summary = { eventTypeCode, band: 'Band', knockOutDate: '2 May' };
  await openTransaction('LCT', accepted({ notificationId: 5, transactionSummaryListVO: [summary] }));
  await screen.findByRole('heading', { name: `Equity Linked Structured Products - ${subject}` });
  screen.getByText(text);
  expect(readCells().at(-1)).toBe(lastCell);
});

it("falls back on the list's entry when the answer is about another notice", async () => {
  // Its id is 6 while 5 was asked for, so its subject must not appear.
  const other = accepted({ notificationId: 6, notificationHeader: 'Another', notificationAttributes: [{}] });
  // The list's payload is JSON text, and its code is in lower case to show that the fallback path
  // ignores case as well.
  const payload = JSON.stringify({ lctEventTypeCode: 'lct_dq_ko', knockOutDate: '2 May' });
  await openTransaction('LCT', other, [{ notificationId: 5, notificationSubject: 'Listed', payload }]);
  await screen.findByRole('heading', { name: /Listed$/ });
  screen.getByText(/has knocked out on 2 May/);
});

it.each([390, 1280])('tells of missing details and asks for them again, at %i px', async (width) => {
  const listed = {
    notificationId: 5,
    category: 'Trading',
    categorySubType: 'LCT',
    notificationSubject: 'Listed',
    notificationDesc: 'Your accumulator has knocked out.',
  };
  // Kept in a variable because the details answer is replaced before the retry; this relies on the
  // fake looking up the path at each request.
  const answers: Parameters<typeof answerByPath>[0] = {
    '/transactionDetail': refused(),
    '/retrieveNotification': accepted({ notification: [listed] }),
  };
  answerByPath(answers);
  await openCommunication('/notification-hub-preview', { width });
  await press(/^Listed/);
  await screen.findByText('We could not load the details.');
  // The paragraph after the greeting is the notice's own description, not a product text.
  expect(screen.getByText('Dear Client,').nextSibling?.textContent).toBe(listed.notificationDesc);
  // Without details the page must neither claim an event nor point to details below.
  expect(screen.queryByText(/has matured|details below/)).toBeNull();
  expect(screen.queryByRole('term')).toBeNull();

  const summary = { eventTypeCode: 'LCT_AQ_KO', knockOutDate: '2 May' };
  answers['/transactionDetail'] = accepted({ notificationId: 5, transactionSummaryListVO: [summary] });
  await press('Try again');
  await screen.findByText(/has knocked out on 2 May/);
  // The failure message has to go once the details have arrived.
  expect(screen.queryByRole('alert')).toBeNull();
});

// Both payloads count as holding no facts: one is absent, the other has only a button label.
it.each([undefined, JSON.stringify({ richPrimaryCTALabel: 'Funds' })])(
  'shows no card, and promises none, for a notice that tells of no order: %s',
  async (payload) => {
    const notice = { id: '7', topic: 'NOTIF_HUB', subject: 'Welcome', description: 'To your inbox', payload };
    startPhone({ answers: { 'notificationService.getNotificationById': notice } });
    await openCommunication('/notification/transaction-detail?notificationId=7', { market: Market.IN });
    // No sibling after the description means that the line about the details is missing too.
    expect((await screen.findByText('To your inbox')).nextSibling).toBeNull();
    expect(screen.queryByRole('term')).toBeNull();
    expect(screen.queryByRole('alert')).toBeNull();
  },
);

it('says so when there is nothing to show, and then leads to the list', async () => {
  // Details refused and list empty: neither source has a notice, so the page has to be left.
  await openTransaction('EQT', refused());
  await findDialog(/system issues/);
  await press('OK');
  expect(getPage()).toBe('/notification-hub-preview');
});
