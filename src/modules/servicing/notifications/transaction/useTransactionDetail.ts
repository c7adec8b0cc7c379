/*
 * Loads the facts of one transaction notice and shapes them like an inbox notice. The request goes
 * through useNoticeLoad, and its answer through toNotice. Without a notification id the request is
 * null, and then no retry is offered either.
 */
import { useMemo } from 'react';
import type { InboxNotification } from '@/modules/shared/notifications/InboxNotification';
import { SERVICING_API_PATHS } from '../../api';
import type { TransactionDetailRequest, TransactionDetailResponse } from '../../records/notificationRecords';
import { useNoticeLoad } from '../notice/useNoticeLoad';
import { toTransactionDetail } from './toTransactionDetail';

export type TransactionNotice = Pick<InboxNotification, 'subject' | 'timestamp' | 'description' | 'payload'>;

/**
 * An answer from which toTransactionDetail makes nothing gives null, just as a missing answer
 * does.
 */
function toNotice(answer: TransactionDetailResponse | undefined): TransactionNotice | null {
  const detail = answer && toTransactionDetail(answer);
  // The spread comes first, so that the payload as JSON text replaces the payload object.
  return detail ? { ...detail, timestamp: detail.date, payload: JSON.stringify(detail.payload) } : null;
}

/** The full facts of a transaction notice; null while they are awaited, and when they can't be had. */
export function useTransactionDetail(notificationId: number | null, categorySubType: string | undefined) {
  const request: TransactionDetailRequest | null =
    notificationId === null ? null : { notificationId, categorySubType, pnsClicked: false };
  const { isLoading, answer, reload } = useNoticeLoad<TransactionDetailResponse>(
    SERVICING_API_PATHS.TRANSACTION_DETAIL,
    request,
  );
  // The notice keeps its identity between renders until another answer arrives.
  return {
    isLoading,
    notice: useMemo(() => toNotice(answer), [answer]),
    retry: request ? reload : undefined,
  };
}
