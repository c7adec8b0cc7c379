/*
 * Lays the fetched detail of a payment over its row from the history list. A change of the
 * selected item, the open flag or the requirement runs `follow`, which notes the item it asked for
 * and starts the request; the memo then joins the two.
 */
import { useEffectEvent, useLayoutEffect, useMemo, useState } from 'react';
import { ModuleName } from '@/services/configuration/moduleName';
import { useReportLog } from '@/services/reporting/useReportLog';
import type { PaymentHistoryItem } from '../records/historyRecords';
import { usePaymentHistoryStore } from '../stores/usePaymentHistoryStore';
import { useGetTransactionDetail } from './useGetTransactionDetail';

/** The selected payment under its detail, which is fetched at each opening where the back end asks for that. */
export function useShownTransaction() {
  const { reportLog } = useReportLog(ModuleName.PAYMENT);
  const selected = usePaymentHistoryStore((state) => state.selectedPaymentHistory);
  const isOpen = usePaymentHistoryStore((state) => state.isTransactionDetailOpen);
  const isRequired = usePaymentHistoryStore((state) => state.isRequireDetailCall);
  const { isLoading, transactionDetail, getTransactionDetail } = useGetTransactionDetail();
  const [askedFor, setAskedFor] = useState<PaymentHistoryItem>();

  const follow = useEffectEvent(
    (item: PaymentHistoryItem, isTransactionDetailOpen: boolean, isRequireDetailCall: boolean) => {
      reportLog('TransactionDetail Component - render', { isRequireDetailCall, isTransactionDetailOpen });
      // Closing the sheet passes here too and leaves the last detail in place.
      if (!isRequireDetailCall || !isTransactionDetailOpen) return;
      const { referenceNumber, payeeId, transactionCategory } = item;
      const body = { referenceNumber, payeeId, transactionCategory };
      reportLog('TransactionDetail Component - request for get transaction detail', body);
      setAskedFor(item);
      void getTransactionDetail(body);
    },
  );
  // A layout effect: the skeleton is there from the first picture.
  useLayoutEffect(() => follow(selected, isOpen, isRequired), [selected, isOpen, isRequired]);

  // `askedFor` is compared by identity, so one payment's detail does not cover another row. A row
  // { title: 'A', status: 'PROCESS' } under { status: 'SUCCEED' } keeps its title and takes the
  // new status; while loading, the detail is empty and the row stands alone.
  const transaction = useMemo(
    () => (askedFor === selected ? { ...selected, ...transactionDetail } : selected),
    [askedFor, selected, transactionDetail],
  );
  return { transaction, isLoading: isRequired && isLoading };
}
