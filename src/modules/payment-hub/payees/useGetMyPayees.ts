/*
 * Binds the general list request to the payees: where to ask, which setters record its progress,
 * and how an answer becomes store data. Components read the result from the store, not from the
 * promise.
 */
import { LogLevel } from '@/services/bridge/records';
import { API_PATHS, type ListFilter } from '../api';
import { useListRequest } from '../common/useListRequest';
import { ignore } from '../common/usePaymentCall';
import type { MyPayeesResponse } from '../records/payeeRecords';
import { latestMyPayeesRequest, useMyPayeesStore } from '../stores/useMyPayeesStore';
import { getGroupedMyPayees } from './getGroupedMyPayees';

/** Loads the payees. The operation never rejects: how its request stands is kept beside the list. */
export function useGetMyPayees() {
  // The setters are taken without subscribing, so a component that only loads is not redrawn by
  // this hook when the payees arrive.
  const { setMyPayeesData, setMyPayeesLoaded, setMyPayeesRequest } = useMyPayeesStore.getState();
  const load = useListRequest<MyPayeesResponse>({
    path: API_PATHS.MY_PAYEES,
    name: 'MyPayees',
    latest: latestMyPayeesRequest,
    setRequest: setMyPayeesRequest,
    setLoaded: setMyPayeesLoaded,
    // A list that is null or absent in the answer is stored as empty.
    keep: ({ payees, quickActions, tabs }) =>
      setMyPayeesData({
        myPayees: getGroupedMyPayees(payees ?? []),
        quickActions: quickActions ?? [],
        tabs: tabs ?? [],
      }),
    failureLevel: LogLevel.INFO,
  });
  return { getMyPayees: (filter?: ListFilter) => load(filter).catch(ignore) };
}
