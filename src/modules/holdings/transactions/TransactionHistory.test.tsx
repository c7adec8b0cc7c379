/*
 * Runs the transaction history against a fake back end that hands out its prepared answers in
 * order and records what was sent. Most tests render the whole component through open, drive it as
 * a client would, and compare both the rows on screen and the request bodies. The number of
 * requests matters as much as their content, since a needless one would also use up the next
 * answer. The download tests at the end run the hook alone.
 */
import { accepted, fakeBackEnd, lateAnswer, refused } from '@kit/fakeBackEnd';
import { holdings, renderHoldingsHook } from '@kit/renderHoldingsHook';
import { press, renderInModule } from '@kit/renderInModule';
import { setWindowWidth } from '@kit/setWindowWidth';
import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, describe, expect, it, vi } from 'vitest';
import type { NativeBridge } from '@/services/bridge/NativeBridge';
import type { AccountDetail, ProductGroupItem } from '../model/ProductData';
import { useProductDataStore } from '../model/useProductDataStore';
import { TransactionHistory } from './TransactionHistory';
import { useTransactionDownload } from './useTransactionDownload';

const account: Partial<AccountDetail> = {
  id: '4',
  cifId: '2',
  cashAcctEmbeddableId: { cifNo: 'HK1', investmentCenterCd: 'HK', portfolioNo: '1', productAccountNo: 'A7' },
};
const ASKED = { cifNo: '2', investmentCenter: 'HK', portfolioNo: '1', productAccountNo: '4' };

/**
 * Builds an answer with alternating directions: even places bring 12.5 in, odd ones take 500,000
 * out. The first two rows fall on 9 February and the others on the 3rd, which gives two day
 * headings. The seventh row alone carries "Needle", in a field that no row displays.
 */
const history = (count: number, name = 'PAYMENT') =>
  accepted({
    transactionPeriod: '200',
    cashAcctTxnList: Array.from({ length: count }, (_, place) => ({
      index: place + 1,
      creditDebit: place % 2 ? -500_000 : 12.5,
      transactionDescription1: `${name} ${place + 1}`,
      datePosted: `2026-02-0${place < 2 ? 9 : 3}T00:00:00.000Z`,
      balanceCurrencyId: 'USD',
      balanceAmt: -80,
      unseen: place === 6 ? 'Needle' : null,
    })),
  });

/**
 * The width and the store must be set before the first render, because the component derives its
 * first request from them.
 */
function open(
  width: number,
  selectProduct = account,
  productGroup: ProductGroupItem['productGroup'] = 'CASH',
) {
  setWindowWidth(width);
  const prepare = () => useProductDataStore.setState({ selectProduct, selectProductGroup: { productGroup } });
  return renderInModule(holdings, <TransactionHistory />, { prepare });
}

/**
 * Uses the query form, so that a screen without rows gives an empty list instead of throwing.
 */
const getRows = () => screen.queryAllByRole('listitem').map((row) => row.textContent);
const readBodies = (sent: { body?: string }[]) => sent.map(({ body = '' }) => JSON.parse(body).requestBody);
/**
 * Found by its accessible name, while its text content is just the current choice, such as "All".
 */
const pill = () => screen.getByRole('button', { name: /^Filter by Date Range / });
const applyButton = () => screen.getByRole<HTMLButtonElement>('button', { name: 'Apply date range filter' });

/**
 * Waits until the dialog is gone, so that the next step meets the page and not a closing picker.
 */
async function applyPreset(name: string) {
  await userEvent.click(pill());
  await press(name);
  await userEvent.click(applyButton());
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
}

it('shows a phone all rows by day, without controls', async () => {
  const sent = fakeBackEnd(history(40));
  open(390);
  await screen.findByText('PAYMENT 40');
  expect(readBodies(sent)).toEqual([{ ...ASKED, transactionPeriod: '200' }]);
  expect(screen.getByText('Showing last 200 transactions.')).toBeTruthy();
  expect(screen.getAllByRole('heading').map((day) => day.textContent)).toEqual([
    '09 Feb 2026',
    '03 Feb 2026',
  ]);
  // The text includes the direction written for screen readers. The outgoing amount has no minus
  // sign; "Money out" tells it.
  expect(getRows().slice(0, 2)).toEqual([
    'PAYMENT 1Money in +USD 12.50',
    'PAYMENT 2Money out USD 500,000.00',
  ]);
  expect(screen.queryByRole('button')).toBeNull();

  await userEvent.click(screen.getByText('PAYMENT 2'));
  expect(useProductDataStore.getState().selectHistory.index).toBe(2);
});

it('pages and searches on a desktop, and keeps the sign of an overdrawn balance', async () => {
  // Twelve rows at five to a page make three pages, the last with two rows.
  fakeBackEnd(history(12));
  open(1280);
  await press('Page 3');
  expect(screen.getByText('11 - 12 of 12 items')).toBeTruthy();
  expect(getRows()[1]).toBe('PAYMENT 12Money out USD 500,000.00Balance USD -80.00');
  // On the last page this must change nothing.
  await press('Next page');
  expect(getRows()).toHaveLength(2);

  // The leading space and the small letters must not matter, and the match lies in the undisplayed
  // field. The further "s" then makes the text match nothing.
  await userEvent.type(screen.getByRole('textbox'), ' needle');
  expect(getRows()).toEqual([expect.stringContaining('PAYMENT 7')]);
  await userEvent.keyboard('s');
  expect(screen.getByText('There is no transaction found for this criteria.')).toBeTruthy();
  await press('Clear search');

  // A new page size leads back to the first page; staying on page 2 would show items 11 - 12.
  await press('Page 2');
  await press('5 items per page');
  await userEvent.click(screen.getByRole('option', { name: '10' }));
  expect(screen.getByText('1 - 10 of 12 items')).toBeTruthy();
});

// Applying the same preset twice yields the same filter text and hence no second request. The
// answer for the week is held back until "All" has been answered, and must then be dropped: three
// requests in all, with only the row of the last one shown.
it('asks once for each new period, and shows only the newest answer', async () => {
  const week = lateAnswer();
  const sent = fakeBackEnd(history(1), week.step, history(1, 'ALL'));
  open(1280);
  await screen.findByText('PAYMENT 1');
  await applyPreset('Last 7 days');
  await applyPreset('Last 7 days');
  expect(getRows()).toEqual([]);
  await applyPreset('All');
  await act(async () => week.arrive(history(1, 'WEEK')));
  expect(getRows()).toEqual([expect.stringContaining('ALL 1')]);
  expect(readBodies(sent).map((body) => body.transactionPeriod)).toEqual(['200', '7', '200']);
});

// The retry repeats the failed request with its period of 30, and the empty answer after it offers
// no download.
it('keeps the filter above a failure, and asks for the same again', async () => {
  const sent = fakeBackEnd(history(1), refused(), history(0));
  open(1280);
  await applyPreset('Last 30 days');
  await press('Try again');
  await screen.findByText('There is no transaction found for this criteria.');
  expect(pill().textContent).toBe('Last 30 days');
  expect(screen.queryByText('Download as PDF')).toBeNull();
  expect(readBodies(sent).map((body) => body.transactionPeriod)).toEqual(['200', '30', '30']);
});

it('holds a filter only while its bar is there, and forgets it with the page', async () => {
  // Four answers serve the first mount: the default, 90 days, the default again at 768 pixels, and
  // 90 days again once the window is wide. The fifth serves the second mount, which must start
  // from "All" because unmounting cleared the remembered selection.
  const sent = fakeBackEnd(...Array.from({ length: 5 }, () => history(1)));
  const { unmount } = open(1280);
  await applyPreset('Last 90 days');
  setWindowWidth(768);
  await screen.findByText('Showing last 200 transactions.');
  setWindowWidth(1280);
  await screen.findByText('PAYMENT 1');
  expect(pill().textContent).toBe('Last 90 days');
  expect(readBodies(sent).map((body) => body.transactionPeriod)).toEqual(['200', '90', '200', '90']);
  unmount();
  open(1280);
  await screen.findByText('PAYMENT 1');
  expect(pill().textContent).toBe('All');
});

it.each([
  ['of another group', account, 'LOAN'],
  ['without its ids', { id: '4', cifId: '2' }, 'CASH'],
] as const)('asks nothing for an account %s', async (_, product, group) => {
  const sent = fakeBackEnd();
  const { container } = open(1280, product, group);
  // Lets pending effects and promises run, so that an unwanted request would have been recorded by
  // now.
  await act(async () => {});
  expect([sent, container.textContent]).toEqual([[], '']);
});

describe('a typed range', () => {
  // All eight digits are typed into the day field, and the picker moves on to month and year by
  // itself. The second answer is used only if the range gets applied.
  async function type(from: string, to: string) {
    const sent = fakeBackEnd(history(1), history(1));
    open(1280);
    await userEvent.click(pill());
    await userEvent.type(await screen.findByLabelText('From day'), from);
    await userEvent.type(screen.getByLabelText('To day'), to);
    return sent;
  }

  // In order: a day that April does not have, a year before 2000, a start and an end in the
  // future, and an end before its start. The last row stops in the middle of the year, which
  // brings no message yet but still blocks the button.
  it.each([
    ['31042024', '01052024', 'Please enter date in DD/MM/YYYY Format'],
    ['01011999', '01052024', 'Please enter a valid year from 2000 onwards.'],
    ['01012999', '01052024', 'From date should be equal or less than the current Date'],
    ['01012024', '01012999', 'To date should be equal or less than the current Date'],
    ['02012024', '01012024', 'To date should be between From date and current date'],
    ['02012024', '030120', undefined],
  ])('from %s to %s is not applied', async (from, to, message) => {
    await type(from, to);
    expect(screen.queryByRole('alert')?.textContent).toBe(message);
    expect(applyButton().disabled).toBe(true);
  });

  // The range starts as 5 February to 31 January, with its end before its start. Replacing the
  // month by 01 makes it valid, and Enter applies it. The request then carries the two dates and
  // no transactionPeriod.
  it('is applied once its start has been put right', async () => {
    const sent = await type('05022024', '31012024');
    await userEvent.tripleClick(screen.getByLabelText('From month'));
    await userEvent.keyboard('01{Enter}');
    await waitFor(() => expect(sent).toHaveLength(2));
    expect(readBodies(sent)[1]).toEqual({ ...ASKED, fromDate: '05-Jan-2024', toDate: '31-Jan-2024' });
    expect(pill().textContent).toBe('05 Jan 2024 - 31 Jan 2024');
  });
});

describe('a download', () => {
  afterEach(() => {
    window.zvBridge = undefined;
  });

  // The last column lists the kinds of file for which a browser window is expected. A PDF needs
  // one only if the phone's viewer rejects it; a CSV opens one even though a viewer is present.
  it.each([
    ['pdf', 'opens', []],
    ['pdf', 'refuses', ['PDF']],
    ['csv', 'opens', ['CSV']],
  ] as const)('as %s, with a viewer that %s, opens windows for %j', async (format, viewer, expected) => {
    const app = renderHoldingsHook(useTransactionDownload);
    const openWindow = vi.spyOn(window, 'open').mockReturnValue(null);
    const pdfViewer = {
      open: () => (viewer === 'opens' ? Promise.resolve() : Promise.reject(new Error('No'))),
    };
    window.zvBridge = { pdfViewer } as Partial<NativeBridge> as NativeBridge;
    await app.current.download(format);
    expect(openWindow.mock.calls).toEqual(
      expected.map((kind) => [
        expect.stringMatching(`/see/cashTransactionHistoryDownload${kind}$`),
        '_blank',
      ]),
    );
  });
});
