import { useCallback, useState } from 'react';
import { useApiPath } from '@/services/http/useApiPath';
import { readRefusal } from '@/services/private-bank/envelope';
import { useDxaMutation } from '@/services/private-bank/useDxaMutation';
import { type LoadStatus, useLatestRequest } from '@/services/session/latestRequest';
import {
  HOLDINGS_API_PATHS,
  HOLDINGS_BASE_PATH,
  type TransactionHistoryRequest,
  type TransactionHistoryResponse,
} from '../api';
import { useHoldingsReportLog } from '../model/useHoldingsReportLog';

interface History {
  status: LoadStatus;
  transactionHistory: TransactionHistoryResponse;
}

const LOADING: History = { status: 'loading', transactionHistory: {} };

/** The transactions that were asked for last; they live as long as the caller. */
export function useTransactionHistory() {
  const { getPath } = useApiPath();
  const { reportLog } = useHoldingsReportLog();
  const latest = useLatestRequest();
  const [history, setHistory] = useState(LOADING);
  const { mutateAsync } = useDxaMutation<TransactionHistoryResponse | null, TransactionHistoryRequest>(
    { endpoint: getPath(HOLDINGS_BASE_PATH.SEE, HOLDINGS_API_PATHS.getCashTransactionHistoryDetails) },
    { skipForbiddenErrorHandler: true },
  );

  const getAccountTransactionHistory = useCallback(
    async (request: TransactionHistoryRequest) => {
      const isWanted = latest.begin();
      setHistory(LOADING);
      try {
        const { data } = await mutateAsync(request);
        if (!isWanted()) return;
        reportLog('Request Transaction History - onSuccess response', request);
        setHistory({ status: 'loaded', transactionHistory: data.data.responseBody ?? {} });
      } catch (failure) {
        if (!isWanted()) return;
        reportLog('Request Transaction History - onError response', {
          error: readRefusal(failure).errorCode,
        });
        setHistory({ status: 'failed', transactionHistory: {} });
      }
    },
    [latest, mutateAsync, reportLog],
  );

  return { ...history, getAccountTransactionHistory };
}
