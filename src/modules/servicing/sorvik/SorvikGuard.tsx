import { Navigate, Outlet } from 'react-router';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { SERVICING_HOME } from '../paths';

export const useIsSorvikDisabled = (): boolean =>
  useDxaLoginStore(({ commonJourneyContext }) => commonJourneyContext.sorvikDisabled);

/** The routes below it are closed to a client for whom the bank has switched the service off. */
export function SorvikGuard() {
  return useIsSorvikDisabled() ? <Navigate to={SERVICING_HOME} replace /> : <Outlet />;
}
