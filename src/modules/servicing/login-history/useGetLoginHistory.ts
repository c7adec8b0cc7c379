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
  events: readonly LoginHistoryEvent[];
  /** Of the page that was asked for last. */
  status: LoadStatus;
  nextPage: number;
  hasMore: boolean;
}

const NOTHING_YET: History = { events: [], status: 'loading', nextPage: 0, hasMore: true };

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
    const answer = await call(buildHistoryRequest(filters, searchText, before.nextPage));
    if (!isWanted()) return;
    if (!answer.isAccepted || !answer.body) return setHistory({ ...before, status: 'failed' });

    const { txnTotalCount = 0, transactionsDetails: page = [] } = answer.body;
    const events = [...before.events, ...page];
    const hasMore = page.length > 0 && events.length < Number(txnTotalCount);
    setHistory({ events, status: 'loaded', nextPage: before.nextPage + 1, hasMore });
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

  return { events: history.events, status: history.status, hasMore: history.hasMore, fetchNextPage };
}
