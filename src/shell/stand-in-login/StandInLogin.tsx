import { useEffect } from 'react';
import { useLocation } from 'react-router';
import { Button } from '@/design-system/button/Button';
import { useGenericDialog } from '@/modules/shared/dialogs/useGenericDialog';
import { useAuthenticatedRouting } from '@/services/navigation/useAuthenticatedRouting';
import { useAuthStatus } from '@/services/session/useAuthStatus';
import { AuthStatus } from '@/services/session/useAuthStatusStore';
import { Notice } from '../Notice';

/** Begins and ends sessions for tests until the log-in module does. No release has it. */
export default function StandInLogin() {
  const { pathname, search } = useLocation();
  const { setAuthStatus } = useAuthStatus();
  const { hideAll } = useGenericDialog();
  const { processAuthenticatedRouting } = useAuthenticatedRouting();

  useEffect(() => {
    setAuthStatus(AuthStatus.UNAUTHENTICATED);
    const type = new URLSearchParams(search).get('type');
    if (pathname === '/logout' && type !== 'common') hideAll();
  }, [pathname, search, setAuthStatus, hideAll]);

  const logIn = () => {
    setAuthStatus(AuthStatus.MFA_VERIFIED);
    processAuthenticatedRouting();
  };
  return (
    <Notice title="Stand-in log-in" message="It begins a session without asking who you are.">
      <Button onClick={logIn}>Log in</Button>
    </Notice>
  );
}
