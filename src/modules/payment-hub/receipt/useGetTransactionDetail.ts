/*
 * Keeps one fetched payment record as state and moves it from loading to loaded or failed. An
 * answer is stored only while its request is still the latest.
 */
import { useState } from 'react';
import { useLatestRequest } from '@/services/session/latestRequest';
import { API_PATHS } from '../api';
import { LOADED, LOADING, toFailedState, usePaymentCall } from '../common/usePaymentCall';
import type { PaymentHistoryItem } from '../records/historyRecords';
import { NOT_ASKED } from '../stores/requestState';

type DetailRequest = Pick<PaymentHistoryItem, 'referenceNumber' | 'payeeId' | 'transactionCategory'>;

const NO_DETAIL: PaymentHistoryItem = {};

/** Fetches the whole record of a payment. Only the last request is heard. */
export function useGetTransactionDetail() {
  const call = usePaymentCall<{ transaction: PaymentHistoryItem | null }>(API_PATHS.DETAIL);
  const latest = useLatestRequest();
  const [state, setState] = useState({ ...NOT_ASKED, transactionDetail: NO_DETAIL });

  const getTransactionDetail = async (body: DetailRequest): Promise<void> => {
    const isWanted = latest.begin();
    // The former record goes at once, so no payment is seen under another's detail while its own
    // loads.
    setState({ ...LOADING, transactionDetail: NO_DETAIL });
    // A failure becomes a state too instead of a rejection, so a caller may leave the promise
    // unawaited.
    const outcome = await call(body).then(
      ({ transaction }) => ({ ...LOADED, transactionDetail: transaction ?? NO_DETAIL }),
      (failure) => ({ ...toFailedState(failure), transactionDetail: NO_DETAIL }),
    );
    if (isWanted()) setState(outcome);
  };

  return { ...state, getTransactionDetail };
}
