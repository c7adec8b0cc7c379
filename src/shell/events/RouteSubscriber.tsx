import { useEffect } from 'react';
import { useLocation, useNavigate, useNavigationType } from 'react-router';
import { safeSessionStorage } from '@/services/browserStorage';
import { isLocalPage } from '@/services/navigation/isLocalPage';
import { recordVisit } from '@/services/navigation/recordVisit';
import { passNextStep, useCaughtBack } from '@/services/navigation/useCaughtBack';
import { useRouteRegistryStore } from '@/services/navigation/useRouteRegistryStore';
import { LAST_PATH_KEY, useRouterDirection } from '@/services/navigation/useRouterDirection';
import { onSessionEnd } from '@/services/session/sessionNumber';
import { usePendingRouteStore } from '@/services/session/usePendingRouteStore';
import { LOGOUT_PATH, useLogoutAction } from '../log-out/useLogoutAction';

const PATHS_WITHOUT_CLIENT = ['/pre-login', '/login', LOGOUT_PATH];

/** Keeps the way that the client has gone, and forgets him and his way when he leaves. */
export function RouteSubscriber() {
  const location = useLocation();
  const navigationType = useNavigationType();
  const { clearFeatureCache } = useLogoutAction();
  const navigate = useNavigate();
  const { back } = useRouterDirection(navigate);

  // From local files the phone's Back goes the way of the page's own arrow.
  useCaughtBack(isLocalPage(), () => {
    const { currentIndex, resetRouteStack } = useRouteRegistryStore.getState();
    if (currentIndex > 0) return back();
    // The web view's history is longer than that way, and only from its first entry does Back leave the application.
    resetRouteStack();
    passNextStep();
    navigate(-window.history.state.idx);
  });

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
