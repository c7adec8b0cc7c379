import { useState } from 'react';
import { Navigate } from 'react-router';
import { getSessionNumber, isCurrentSession } from '@/services/session/sessionNumber';
import { pages } from '../pages';
import { useManagesClients } from './useManagesClients';

/** Leads everybody else home, before the dashboard is fetched. */
export function ClientManagementRoute() {
  const managesClients = useManagesClients();
  const [session] = useState(getSessionNumber);
  if (managesClients) return <pages.ClientManagement />;
  // A manager who logs out is none any more, but has his own way to go.
  return isCurrentSession(session) && <Navigate to="/landing/holdings" replace />;
}
