import { useEffect } from 'react';
import { useLocation } from 'react-router';
import { Button } from '@/design-system/button/Button';
import { useGenericDialog } from '@/modules/shared/dialogs/useGenericDialog';
import { useRestPost } from '@/services/http/useRestPost';
import { useAuthenticatedRouting } from '@/services/navigation/useAuthenticatedRouting';
import { useAuthStatus } from '@/services/session/useAuthStatus';
import { AuthStatus } from '@/services/session/useAuthStatusStore';
import { Notice } from '../Notice';
import { leaveClientTraces } from './clientTraces';

/** Begins and ends sessions for tests until the log-in module does. No release has it. */
export function StandInLogin() {
  return useLocation().pathname === '/call' ? <StandInCall /> : <StandInEntrance />;
}

function StandInEntrance() {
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
    setAuthStatus(AuthStatus.PASSWORD_VERIFIED);
    setAuthStatus(AuthStatus.MFA_VERIFIED);
    processAuthenticatedRouting();
    leaveClientTraces();
  };
  return (
    <Notice title="Stand-in log-in" message="It begins a session without asking who you are.">
      <Button onClick={logIn}>Log in</Button>
    </Notice>
  );
}

/** A page that needs no log-in and asks the back end. */
function StandInCall() {
  const { mutate } = useRestPost({ endpoint: '/stand-in' });
  return (
    <Notice title="Stand-in call" message="It asks the back end.">
      <Button onClick={() => mutate({})}>Call</Button>
    </Notice>
  );
}
