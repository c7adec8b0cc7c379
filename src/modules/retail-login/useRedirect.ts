import { useNavigate } from 'react-router';
import { useAuthenticatedRouting } from '@/services/navigation/useAuthenticatedRouting';
import { useAuthStatus } from '@/services/session/useAuthStatus';
import { AuthStatus } from '@/services/session/useAuthStatusStore';

/** The two ends of a log-in. */
export function useRedirect() {
  const navigate = useNavigate();
  const { getAuthStatus, setAuthStatus } = useAuthStatus();
  const { processAuthenticatedRouting } = useAuthenticatedRouting();

  const handleUnauthenticatedRedirect = (): void => {
    setAuthStatus(AuthStatus.UNAUTHENTICATED);
    // Not `goto`: on the notification pages it would take the path for one of their module.
    navigate('/login');
  };

  /** Leads to the landing, or back to the log-in when a new one is needed. A session that has ended stays so. */
  const handleMfaRedirect = (reLogin: boolean): void => {
    if (reLogin) {
      handleUnauthenticatedRedirect();
    } else if (getAuthStatus() !== AuthStatus.UNAUTHENTICATED) {
      setAuthStatus(AuthStatus.MFA_VERIFIED);
      processAuthenticatedRouting();
    }
  };

  return { handleUnauthenticatedRedirect, handleMfaRedirect };
}
