import { type ComponentType, useLayoutEffect } from 'react';
import { useLocation } from 'react-router';
import { AuthStatus } from '../session/useAuthStatusStore';
import { usePendingRouteStore } from '../session/usePendingRouteStore';
import { isAccessGranted } from './isAccessGranted';

export type RedirectComponent = ComponentType<{ to: string; replace?: boolean }>;

export interface AuthRouteProps {
  /** Where a refused client is sent. */
  fallbackPath: string;
  navigate: RedirectComponent;
  outlet: ComponentType;
  requiredAuthLevel?: AuthStatus;
}

export const DEFAULT_AUTH_LEVEL = AuthStatus.MFA_VERIFIED;

/**
 * Draws the routes beneath it when the client's auth status is high enough. It judges on every change of route;
 * a change of the status alone draws nothing anew.
 */
export function AuthRoute({
  fallbackPath,
  navigate,
  outlet: Outlet,
  requiredAuthLevel = DEFAULT_AUTH_LEVEL,
}: AuthRouteProps) {
  const { pathname, search } = useLocation();
  if (isAccessGranted(requiredAuthLevel)) return <Outlet />;
  return <Refusal refusedPath={pathname + search} fallbackPath={fallbackPath} navigate={navigate} />;
}

interface RefusalProps extends Pick<AuthRouteProps, 'fallbackPath' | 'navigate'> {
  refusedPath: string;
}

function Refusal({ refusedPath, fallbackPath, navigate: Redirect }: RefusalProps) {
  // A layout effect, since the redirect acts in an effect of its own.
  useLayoutEffect(() => {
    const { currentRoutingPath, setPendingAuthenticatedRoutePath } = usePendingRouteStore.getState();
    const isAskedFor = normalizePath(currentRoutingPath) === normalizePath(refusedPath);
    // A typed address or history leads here without the navigation hook: then nothing is resumed.
    setPendingAuthenticatedRoutePath(isAskedFor ? currentRoutingPath : '');
  }, [refusedPath]);
  return <Redirect to={fallbackPath} replace />;
}

/** The router may encode a path, and drops a "?" without a query. */
function normalizePath(path: string): string {
  const { pathname, search } = new URL(`http://page/${path}`);
  return pathname + search;
}
