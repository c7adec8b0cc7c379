import { Navigate, Outlet } from 'react-router';
import { SERVICING_HOME } from '../paths';
import { useIsRmUser } from './useIsRmUser';

/** Keeps a relationship manager from the routes below it; the landing tells him why. */
export function ClientsOnly() {
  return useIsRmUser() ? (
    <Navigate to={SERVICING_HOME} replace state={{ wasForClientsOnly: true }} />
  ) : (
    <Outlet />
  );
}
