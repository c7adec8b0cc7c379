/*
 * Joins the grouped payments in the history store with the request state from its parent; new
 * groups redraw it even when its props stay the same.
 */
import { memo } from 'react';
import type { RequestState } from '../stores/requestState';
import { usePaymentHistoryStore } from '../stores/usePaymentHistoryStore';
import { HistoryList } from './HistoryList';

/** Payments that are made or under way. */
export const PaymentTransactionHistory = memo(function PaymentTransactionHistory(request: RequestState) {
  const groups = usePaymentHistoryStore((state) => state.paymentHistory);
  return <HistoryList {...request} groups={groups} emptyKey="pages.landing.tab.transactions.emptyMsg" />;
});
