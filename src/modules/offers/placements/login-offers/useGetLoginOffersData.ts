/*
 * Ties the login request to the store that keeps its answer, so the loaded flag outlives the
 * component that asked.
 */
import { type LoginOffersData, OFFERS_API_PATHS } from '../../api';
import { useLoginOffersDataStore } from '../../core/useLoginOffersDataStore';
import { useOffersRequest } from '../../core/useOffersRequest';

/** Loads the quick actions of the log-in into their store. */
export function useGetLoginOffersData() {
  const { loginOffersDataLoaded, setQuickActions, setLoginOffersDataLoaded, resetLoginOffersStore } =
    useLoginOffersDataStore();
  const { request, ...status } = useOffersRequest<LoginOffersData>(OFFERS_API_PATHS.loginOffers, {
    onLoaded: (data) => {
      // An answer without data or without actions still counts as loaded, with an empty list, so
      // later mounts do not ask again.
      setQuickActions(data?.quickActions ?? []);
      setLoginOffersDataLoaded(true);
    },
    onFailed: resetLoginOffersStore,
  });
  return { ...status, loginOffersDataLoaded, fetchLoginOffersData: request };
}
