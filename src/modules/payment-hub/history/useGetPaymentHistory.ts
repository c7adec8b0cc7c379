/*
 * Builds the two loaders for payment history. Both ask the same path and pass their answer through
 * one reader, which groups the payments; they differ in the filter sent, the tracker of the latest
 * request and the store setters they fill. Callers get no data back and read the store instead.
 */
import { useTranslation } from 'react-i18next';
import { useUserContext } from '@/services/session/useUserContext';
import { API_PATHS, type ListFilter } from '../api';
import { useListRequest } from '../common/useListRequest';
import { ignore } from '../common/usePaymentCall';
import { type PaymentHistoryResponse, TransactionStatus } from '../records/historyRecords';
import {
  latestHistoryRequest,
  latestScheduledRequest,
  usePaymentHistoryStore,
} from '../stores/usePaymentHistoryStore';
import { getGroupedPaymentHistory } from './historyRules';

/** Loads the two histories. Neither operation rejects: how each request stands is kept beside its list. */
export function useGetPaymentHistory() {
  const { t } = useTranslation();
  const { getUserCommonContext } = useUserContext();
  // Taken once for its setters, without subscribing, so this hook does not re-render its component
  // when the store changes.
  const store = usePaymentHistoryStore.getState();

  // The default covers only a missing list. A null passes through to the grouping.
  const readAnswer = ({
    transactions = [],
    pendingTransactions,
    isRequireDetailCall,
  }: PaymentHistoryResponse) => {
    const groups = getGroupedPaymentHistory(
      t,
      transactions,
      pendingTransactions,
      getUserCommonContext().securityConfig,
    );
    // One flag serves both histories, so the answer read last decides it. It is set after the
    // grouping, so an answer that cannot be grouped leaves it as it was.
    store.setIsRequireDetailCall(Boolean(isRequireDetailCall));
    return groups;
  };

  const loadHistory = useListRequest<PaymentHistoryResponse>({
    path: API_PATHS.PAYMENT_HISTORY,
    name: 'Payment History',
    latest: latestHistoryRequest,
    setRequest: store.setHistoryRequest,
    setLoaded: store.setHistoryLoaded,
    keep: (answer) => store.setPaymentHistory(readAnswer(answer)),
  });
  const loadScheduled = useListRequest<PaymentHistoryResponse>({
    path: API_PATHS.PAYMENT_HISTORY,
    name: 'Scheduled Payment History',
    latest: latestScheduledRequest,
    setRequest: store.setScheduledRequest,
    setLoaded: store.setScheduledHistoryLoaded,
    // An answer without tabs stores an empty list, which makes the scheduled view draw its
    // sub-tabs bare.
    keep: (answer) => store.setScheduledHistory(readAnswer(answer), answer.tabs ?? []),
  });

  return {
    getPaymentHistory: () => loadHistory().catch(ignore),
    // The filter is spread last, so it adds to the scheduled status: { filterType: 'RECURRING' }
    // is sent together with SCHEDULED.
    getScheduledPaymentHistory: (filter?: ListFilter) =>
      loadScheduled({ transactionStatus: TransactionStatus.SCHEDULED, ...filter }).catch(ignore),
  };
}
