/*
 * Follows the receipt from the history list through opening, loading, failing and leaving. The
 * scripted answers are used in order: the first two serve the start of the hub and its history,
 * and later ones serve the detail of an opened payment. Whether a detail is requested at all
 * depends on a flag in the history answer.
 */
import { fakeBackEnd, lateAnswer, restAccepted } from '@kit/fakeBackEnd';
import { press } from '@kit/renderInModule';
import { getBodies, letArrive, refusal, renderInPaymentHub } from '@kit/renderInPaymentHub';
import { screen, within } from '@testing-library/react';
import { expect, it, onTestFinished } from 'vitest';
import { Market } from '@/services/environment/environment';
import { AppEvent } from '@/services/events/AppEvent';
import { EventBus } from '@/services/events/EventBus';
import { usePaymentHistoryStore } from '../stores/usePaymentHistoryStore';

/**
 * The account number here differs from the one in the detail answer, so a check can tell which of
 * the two is on the screen.
 */
const RENT = {
  title: 'Rent',
  referenceNumber: 'R1',
  payeeId: 'P1',
  transactionCategory: 'C1',
  toAccountNumber: '1111',
  actions: [{ displayName: 'Pay again', link: '/landing/repeat' }],
};
const history = (isRequireDetailCall: boolean) =>
  restAccepted({ transactions: [RENT, { title: 'Power', referenceNumber: 'R2' }], isRequireDetailCall });
/**
 * Searches inside the dialog only, because the history list behind it stays on the page. It looks
 * the dialog up anew at each call.
 */
const getReceipt = () => within(screen.getByRole('dialog', { name: 'Receipt' }));

it('lays the detail over its item at each opening, and shows the item alone after a failure', async () => {
  const sent = fakeBackEnd(
    restAccepted({}),
    history(true),
    restAccepted({ transaction: { toAccountNumber: 'xx22' } }),
    refusal('No'),
  );
  // The first opening gets a detail, the second a refusal.
  renderInPaymentHub();
  await press('Rent');
  await getReceipt().findByText('xx22');
  // The detail carries no reference number, so this one must have survived from the history item.
  getReceipt().getByText('Order no. R1');
  // Index 2 is the detail request, after the two that the start sends.
  expect(getBodies(sent)[2]).toEqual({ referenceNumber: 'R1', payeeId: 'P1', transactionCategory: 'C1' });

  await press('Close receipt');
  await press('Rent');
  // The number is the item's own again: the detail of the first opening was not kept for the
  // second.
  await getReceipt().findByText('1111');
  expect(screen.queryByText('No')).toBeNull();
});

it('never shows a late detail on another receipt', async () => {
  const slow = lateAnswer();
  // The detail of the rent is held back, while the one of the power bill is answered at once.
  fakeBackEnd(restAccepted({}), history(true), slow.step, restAccepted({ transaction: { remark: 'March' } }));
  renderInPaymentHub();
  await press('Rent');
  getReceipt().getByRole('status', { name: 'Loading' });
  await press('Close receipt');
  await press('Power');
  await getReceipt().findByText('March');
  // The rent's detail arrives only now, with the other receipt open, and must not replace its
  // remark.
  await letArrive(() => slow.arrive(restAccepted({ transaction: { remark: 'Flat 4' } })));
  getReceipt().getByText('March');
});

it('asks for no detail unless the history says so, and has no order number in Taiwan', async () => {
  const sent = fakeBackEnd(restAccepted({}), history(false));
  renderInPaymentHub({ market: Market.TW });
  await press('Rent');
  getReceipt().getByText('1111');
  // Two requests mean that opening the receipt sent none.
  expect([sent.length, screen.queryByText(/R1/)]).toEqual([2, null]);
});

it('closes and gives the bars back when an action leads to another page', async () => {
  const heard: string[] = [];
  for (const event of [
    AppEvent.showTopBar,
    AppEvent.showBottomBar,
    AppEvent.hideTopBar,
    AppEvent.hideBottomBar,
  ]) {
    const listener = () => void heard.push(event);
    EventBus.getInstance().on(event, listener);
    // The bus is a single shared instance, so listeners left on it would go on hearing the events
    // of later tests.
    onTestFinished(() => void EventBus.getInstance().off(event, listener));
  }
  fakeBackEnd(restAccepted({}), history(false));
  renderInPaymentHub();
  await press('Rent');
  // Only the last two events count, since the start of the page may send some of its own.
  expect(heard.slice(-2)).toEqual([AppEvent.hideTopBar, AppEvent.hideBottomBar]);
  await press('Pay again');
  // The bars come back as part of closing, although the user pressed an action and not the close
  // button.
  expect(heard.slice(-2)).toEqual([AppEvent.showTopBar, AppEvent.showBottomBar]);
  expect(usePaymentHistoryStore.getState().isTransactionDetailOpen).toBe(false);
});
