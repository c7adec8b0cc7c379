import { useEffect } from 'react';
import { useLocation, useNavigationType } from 'react-router';
import { safeSessionStorage } from '@/services/browserStorage';
import { recordVisit } from '@/services/navigation/recordVisit';
import { useRouteRegistryStore } from '@/services/navigation/useRouteRegistryStore';
import { LAST_PATH_KEY } from '@/services/navigation/useRouterDirection';
import { onSessionEnd } from '@/services/session/sessionNumber';
import { usePendingRouteStore } from '@/services/session/usePendingRouteStore';
import { LOGOUT_PATH, useLogoutAction } from '../log-out/useLogoutAction';

const PATHS_WITHOUT_CLIENT = ['/pre-login', '/login', LOGOUT_PATH];

/** Keeps the way that the client has gone, and forgets him and his way when he leaves. */
export function RouteSubscriber() {
  const location = useLocation();
  const navigationType = useNavigationType();
  const { clearFeatureCache } = useLogoutAction();

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of location counts
  useEffect(() => {
    recordVisit(location, navigationType);
    if (PATHS_WITHOUT_CLIENT.includes(location.pathname)) clearFeatureCache();
    if (location.pathname === LOGOUT_PATH) forgetWay();
  }, [location]);

  // A session may also end elsewhere, as when the log-in page opens: nobody may go back from there.
  useEffect(() => onSessionEnd(() => useRouteRegistryStore.getState().cutRouteStackToCurrent()), []);

  return null;
}

function forgetWay(): void {
  const { resetCurrentRoutingPath, resetPendingAuthenticatedRoutePath } = usePendingRouteStore.getState();
  useRouteRegistryStore.getState().resetRouteStack();
  resetCurrentRoutingPath();
  resetPendingAuthenticatedRoutePath();
  safeSessionStorage.removeItem(LAST_PATH_KEY);
}
