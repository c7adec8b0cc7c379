import { useEffectEvent, useLayoutEffect } from 'react';
import { useSearchParams } from 'react-router';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useDxaRequestHeaderStore } from '@/services/private-bank/useDxaRequestHeaderStore';
import { useTesterModeStore } from '@/services/private-bank/useTesterModeStore';
import { useAuthStatus } from '@/services/session/useAuthStatus';
import { AuthStatus } from '@/services/session/useAuthStatusStore';
import { useDxaLogoutCall } from '../log-out/useDxaLogoutCall';

/**
 * For every page with a log-in: whoever stands before it is logged out, and what an earlier attempt has left is void.
 * "action=logout" in the address also tells the back end.
 */
export function useOpenedLoginPage(): void {
  const isLogout = useSearchParams()[0].get('action') === 'logout';
  const { getAuthStatus, setAuthStatus } = useAuthStatus();
  const { executeLogout } = useDxaLogoutCall();

  const endSession = useEffectEvent(async () => {
    useDxaLoginStore.getState().clearPasswordExpiryInfo();
    setAuthStatus(AuthStatus.UNAUTHENTICATED);
    const { getSessionNonce, setSessionNonce } = useDxaRequestHeaderStore.getState();
    const endedSession = getSessionNonce();
    // A tester's log-out is answered on the device too. Somebody who is in again has chosen anew.
    if (isLogout) await executeLogout({}).catch(() => {});
    if (getAuthStatus() === AuthStatus.UNAUTHENTICATED) useTesterModeStore.getState().resetTesterMode();
    // A log-in that brings no session of its own must not go on with this one.
    if (getSessionNonce() === endedSession) setSessionNonce('');
  });
  // Before anything on the page asks the back end: answers that belong to an earlier session are dropped.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the address may ask for a log-out while the page is open
  useLayoutEffect(() => void endSession(), [isLogout]);
}
