import { useCallback } from 'react';
import { useNavigate } from 'react-router';
import { ModuleName } from '../configuration/moduleName';
import { useConfig } from '../configuration/useConfig';
import { getSessionNumber, isCurrentSession } from '../session/sessionNumber';
import { usePendingRouteStore } from '../session/usePendingRouteStore';
import { checkMaintenance } from './useModuleMaintenance';
import { useRouterDirection } from './useRouterDirection';

/** Long enough for the landing route to be in place, so that the resumed one comes on top of it. */
const RESUME_DELAY_MS = 50;

/** Leads a client who has just logged in to the landing route, then to the page he had asked for before. */
export function useAuthenticatedRouting() {
  const { goto } = useRouterDirection(useNavigate());
  const { getConfig } = useConfig();

  const processAuthenticatedRouting = useCallback(() => {
    const { landingRoute = '', landingFallbackRoute = '' } = getConfig(ModuleName.COMMON);
    goto(checkMaintenance(landingRoute) ? landingFallbackRoute : landingRoute);

    const { pendingAuthenticatedRoutePath, resetPendingAuthenticatedRoutePath } =
      usePendingRouteStore.getState();
    if (!pendingAuthenticatedRoutePath) return;
    resetPendingAuthenticatedRoutePath();
    const sessionNumber = getSessionNumber();
    setTimeout(() => {
      if (isCurrentSession(sessionNumber)) goto(pendingAuthenticatedRoutePath);
    }, RESUME_DELAY_MS);
  }, [goto, getConfig]);

  return { processAuthenticatedRouting };
}
