import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type LoadStatus, useLatestRequest } from '@/services/session/latestRequest';
import { SERVICING_API_PATHS, SERVICING_BASE_PATH } from '../api';
import { useServicingCall } from '../common/useServicingCall';
import { buildHistoryRequest, type LoginHistoryEvent, type LoginHistoryFilters } from './historyFilters';

interface LoginHistoryPage {
  txnTotalCount?: string | number;
  transactionsDetails?: LoginHistoryEvent[];
}

interface History {
  /** The events that have come; no page is empty. */
  pages: readonly (readonly LoginHistoryEvent[])[];
  /** Of the page that was asked for last. */
  status: LoadStatus;
  hasMore: boolean;
}

const NOTHING_YET: History = { pages: [], status: 'loading', hasMore: true };

/** The events that match, page by page. Other filters or another text begin the list anew. */
export function useGetLoginHistory(filters: LoginHistoryFilters, searchText: string) {
  const { call } = useServicingCall<LoginHistoryPage>(
    SERVICING_BASE_PATH.SECURITY_REVIEW,
    SERVICING_API_PATHS.LOGIN_HISTORY,
    '[useGetLoginHistory] error:',
  );
  const request = useLatestRequest();
  const [history, setHistory] = useState(NOTHING_YET);
  const continued = useRef<History>(undefined);

  const loadAfter = async (before: History): Promise<void> => {
    const isWanted = request.begin();
    setHistory({ ...before, status: 'loading' });
    const answer = await call(buildHistoryRequest(filters, searchText, before.pages.length));
    if (!isWanted()) return;
    if (!answer.isAccepted || !answer.body) return setHistory({ ...before, status: 'failed' });

    const { txnTotalCount = 0, transactionsDetails: page = [] } = answer.body;
    if (page.length === 0) return setHistory({ ...before, status: 'loaded', hasMore: false });
    const pages = [...before.pages, page];
    setHistory({ pages, status: 'loaded', hasMore: pages.flat().length < Number(txnTotalCount) });
  };

  const reset = useEffectEvent(() => void loadAfter(NOTHING_YET));
  // biome-ignore lint/correctness/useExhaustiveDependencies: these two are what begins the list anew
  useEffect(() => reset(), [filters, searchText]);

  /** After a failure: the same page again. */
  const fetchNextPage = (): void => {
    if (history.status === 'loading' || !history.hasMore || continued.current === history) return;
    continued.current = history;
    void loadAfter(history);
  };

  return { ...history, fetchNextPage };
}
