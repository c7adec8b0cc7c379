import { API_PATHS } from '../api';
import { useListRequest } from '../common/useListRequest';
import type { ActionsData } from '../records/actionRecords';
import { latestActionsRequest, usePaymentDataStore } from '../stores/usePaymentDataStore';

/** Loads the landing's cards, tabs and manage links. `getActionsData` rejects when it fails. */
export function useGetActionsData() {
  const { setActionsData, setActionsDataLoaded, setActionsRequest, setIsFullScreen } =
    usePaymentDataStore.getState();
  const getActionsData = useListRequest<ActionsData>({
    path: API_PATHS.ACTIONS,
    name: 'Actions',
    latest: latestActionsRequest,
    setRequest: setActionsRequest,
    setLoaded: setActionsDataLoaded,
    keep: setActionsData,
    onFailure() {
      setActionsData({});
      // Without cards, lifted tabs would stand above the screen, where neither swipe nor pull brings them back.
      setIsFullScreen(false);
    },
    skipDefaultErrorHook: true,
  });
  return { getActionsData };
}
