import { useState } from 'react';
import { Navigate } from 'react-router';
import { lazyPage } from '@/modules/shared/frame/lazyPage';
import { getSessionNumber, isCurrentSession } from '@/services/session/sessionNumber';
import { useManagesClients } from './useManagesClients';

export const ClientManagementPage = lazyPage(
  async () => (await import('./ClientManagement')).ClientManagement,
);

/** Leads everybody else home, before the dashboard is fetched. */
export function ClientManagementRoute() {
  const managesClients = useManagesClients();
  const [session] = useState(getSessionNumber);
  if (managesClients) return <ClientManagementPage />;
  // A manager who logs out is none any more, but has his own way to go.
  return isCurrentSession(session) && <Navigate to="/landing/holdings" replace />;
}
