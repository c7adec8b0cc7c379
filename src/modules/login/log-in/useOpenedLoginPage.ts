import { useEffectEvent, useLayoutEffect } from 'react';
import { useSearchParams } from 'react-router';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useAuthStatus } from '@/services/session/useAuthStatus';
import { AuthStatus } from '@/services/session/useAuthStatusStore';
import { useDxaLogoutCall } from '../log-out/useDxaLogoutCall';
import { useIsRmLoginPath } from '../platform/useIsRmLoginPath';
import { endEarlierSession } from './endEarlierSession';

/**
 * For every page with a log-in: whoever stands before it is logged out, and what an earlier attempt has left is void.
 * "action=logout" in the address also tells the back end.
 */
export function useOpenedLoginPage(): void {
  const isLogout = useSearchParams()[0].get('action') === 'logout';
  const { setAuthStatus } = useAuthStatus();
  const { executeLogout } = useDxaLogoutCall();

  const endSession = useEffectEvent(async () => {
    useDxaLoginStore.getState().clearPasswordExpiryInfo();
    setAuthStatus(AuthStatus.UNAUTHENTICATED);
    if (isLogout) {
      executeLogout({}).catch(() => {});
      // By then the call is built, with the nonce of its session, and on the device for a tester.
      await Promise.resolve();
    }
    endEarlierSession();
  });
  // Before anything on the page asks the back end: answers that belong to an earlier session are dropped.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the address may ask for a log-out while the page is open
  useLayoutEffect(() => void endSession(), [isLogout]);
}

/** Whether a log-in page shows the managers' form or the clients': its address says so, or how the application was started. */
export function useFormByAddress(): void {
  const isManagerPage = useIsRmLoginPath();
  useLayoutEffect(() => {
    const { isManagerApp, setIsRMUser } = useDxaLoginStore.getState();
    setIsRMUser(isManagerPage || isManagerApp);
  }, [isManagerPage]);
}
