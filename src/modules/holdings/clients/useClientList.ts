import { useRef, useState } from 'react';
import { describeFailure } from '@/services/logging/describeFailure';
import { type LoadStatus, useLatestRequest } from '@/services/session/latestRequest';
import type { PartyCifRecord, RmDashboardResponse } from '../api';
import type { FetchDashboard } from './dashboardCalls';
import { useDashboardDialogs } from './useDashboardDialogs';

interface ClientListOptions<Row> {
  fetchList: FetchDashboard;
  toRows: (parties: readonly PartyCifRecord[]) => Row[];
  onAnswer: (answer: RmDashboardResponse) => void;
}

/** One of the dashboard's two lists: fetched when it is first needed, and kept until a refresh brings a newer one. */
export function useClientList<Row>({ fetchList, toRows, onAnswer }: ClientListOptions<Row>) {
  const latest = useLatestRequest();
  const { showNoClients, showRefreshFailed } = useDashboardDialogs();
  const [rows, setRows] = useState<readonly Row[]>();
  const [status, setStatus] = useState<LoadStatus>('loading');
  const [lastRefreshed, setLastRefreshed] = useState(() => new Date());
  // For those who ask between two drawings.
  const now = useRef<{ rows?: Row[]; fetching?: Promise<Row[] | undefined>; isRefreshing?: boolean }>(
    {},
  ).current;

  /** Gives nothing after a failure. */
  const fetchRows = async (): Promise<Row[] | undefined> => {
    const isWanted = latest.join();
    setStatus('loading');
    try {
      const answer = (await fetchList()) ?? {};
      if (!isWanted()) return undefined;
      now.rows = toRows(answer.partyCifList ?? []);
      setRows(now.rows);
      setStatus('loaded');
      onAnswer(answer);
      if (!answer.partyCifList?.length) showNoClients();
      return now.rows;
    } catch (failure) {
      console.error('Failed to fetch client management data:', describeFailure(failure));
      setStatus(now.rows ? 'loaded' : 'failed');
      return undefined;
    } finally {
      now.fetching = undefined;
    }
  };

  const fetchOnce = () => {
    now.fetching ??= fetchRows();
    return now.fetching;
  };

  const refresh = async () => {
    if (now.isRefreshing) return;
    const isWanted = latest.join();
    now.isRefreshing = true;
    const fresh = await fetchOnce();
    now.isRefreshing = false;
    if (fresh) setLastRefreshed(new Date());
    else if (isWanted()) showRefreshFailed();
  };

  /** The newest rows that can be had without a refresh of its own; nothing when there are none. */
  const load = async () => (now.rows && !now.fetching ? now.rows : ((await fetchOnce()) ?? now.rows));

  return { rows, status, lastRefreshed, load, refresh };
}
