import { useEffectEvent, useLayoutEffect } from 'react';
import { ModuleName } from '@/services/configuration/moduleName';
import { useReportLog } from '@/services/reporting/useReportLog';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { ignore } from '../common/usePaymentCall';
import { useGetPaymentHistory } from '../history/useGetPaymentHistory';
import { useGetMyPayees } from '../payees/useGetMyPayees';
import { NOT_ASKED } from '../stores/requestState';
import { MyPayeeType, useMyPayeesStore } from '../stores/useMyPayeesStore';
import { usePaymentDataStore } from '../stores/usePaymentDataStore';
import { ScheduledHistoryType, usePaymentHistoryStore } from '../stores/usePaymentHistoryStore';
import { useGetActionsData } from './useGetActionsData';

const toFilter = (chosen: string, all: string) => (chosen === all ? {} : { filterType: chosen });

/** A log-out empties the stores while the landing still stands; nothing is asked for then. */
const isLoggedOut = () => useAuthStatusStore.getState().status === AuthStatus.UNAUTHENTICATED;

/** The list of the active tab, as its store holds it at this moment; the manage tab has none. */
function useActiveList() {
  const { getPaymentHistory, getScheduledPaymentHistory } = useGetPaymentHistory();
  const { getMyPayees } = useGetMyPayees();

  return () => {
    const [history, payees] = [usePaymentHistoryStore.getState(), useMyPayeesStore.getState()];
    const lists = [
      {
        tab: 'scheduled',
        name: 'scheduledHistory',
        isLoaded: history.scheduledHistoryLoaded,
        request: history.scheduledRequest,
        load: () =>
          getScheduledPaymentHistory(toFilter(history.scheduledActiveTab, ScheduledHistoryType.ALL)),
      },
      {
        tab: 'transactions',
        name: 'paymentHistory',
        isLoaded: history.historyLoaded,
        request: history.historyRequest,
        load: getPaymentHistory,
      },
      {
        tab: 'payees',
        name: 'myPayees',
        isLoaded: payees.myPayeesLoaded,
        request: payees.myPayeesRequest,
        load: () => getMyPayees(toFilter(payees.myPayeeActiveTab, MyPayeeType.ALL)),
      },
    ];
    return lists.find(({ tab }) => tab === usePaymentDataStore.getState().activeTab);
  };
}

/**
 * Loads what the landing shows and has not got. A failure after a success takes the list's loaded flag away, which
 * repeats the request once; after a further one the list waits for the client's return, `refresh` or `retry`.
 */
export function useLandingData() {
  const { reportLog } = useReportLog(ModuleName.PAYMENT);
  const { getActionsData } = useGetActionsData();
  const getActiveList = useActiveList();
  const actionsDataLoaded = usePaymentDataStore((state) => state.actionsDataLoaded);
  const activeTab = usePaymentDataStore((state) => state.activeTab);
  const historyLoaded = usePaymentHistoryStore((state) => state.historyLoaded);
  const scheduledHistoryLoaded = usePaymentHistoryStore((state) => state.scheduledHistoryLoaded);
  const myPayeeLoaded = useMyPayeesStore((state) => state.myPayeesLoaded);
  const isHistoryReset = usePaymentHistoryStore(
    (state) => state.historyRequest === NOT_ASKED && state.scheduledRequest === NOT_ASKED,
  );

  const loadActions = useEffectEvent((isLoaded: boolean) => {
    reportLog('Landing Page - render', { actionsDataLoaded: isLoaded });
    if (isLoaded || usePaymentDataStore.getState().actionsRequest.isLoading || isLoggedOut()) return;
    reportLog('Landing Page - request for get actions data');
    getActionsData().catch(ignore);
  });

  const loadActiveList = useEffectEvent(() => {
    const list = getActiveList();
    if (!list || list.isLoaded || list.request.isLoading || isLoggedOut()) return;
    reportLog(`Landing Page - request for get ${list.name} data`);
    void list.load();
  });

  const followTab = useEffectEvent((watched: object) => {
    reportLog('Landing Page - render', watched);
    loadActiveList();
  });

  // Layout effects: a list that is about to be asked for is never seen as empty.
  useLayoutEffect(() => loadActions(actionsDataLoaded), [actionsDataLoaded]);
  useLayoutEffect(
    () => followTab({ activeTab, scheduledHistoryLoaded, historyLoaded, myPayeeLoaded }),
    [activeTab, scheduledHistoryLoaded, historyLoaded, myPayeeLoaded],
  );
  // A web view may close while a history is on its way or has failed: the reset then changes no loaded flag.
  useLayoutEffect(() => {
    if (isHistoryReset) loadActiveList();
  }, [isHistoryReset]);

  /** Ends with the first of its two requests. */
  const refresh = async (): Promise<void> => {
    reportLog('Landing Page - Pull to refresh initiated');
    await Promise.race([getActionsData().catch(ignore), getActiveList()?.load()]);
  };

  /** Leaves alone what has come: a refresh that fails would take the cards away. */
  const retry = () => {
    if (usePaymentDataStore.getState().actionsRequest.isError) getActionsData().catch(ignore);
    const list = getActiveList();
    if (list?.request.isError) void list.load();
  };

  return { refresh, retry };
}
