/*
 * Ties the session's status to its timers and clearings without drawing anything. Log-in starts
 * the timers; arriving at the log-out page stops them and sets the status to unauthenticated,
 * which in turn runs the clearings. A refused session only stops the timers here.
 */
import { useEffect } from 'react';
import { useLocation } from 'react-router';
import { useScreenshotControl } from '@/modules/shared/device/useScreenshotControl';
import { isInsidePhoneApp } from '@/services/bridge/hostKind';
import { useDeviceBindingSdk } from '@/services/bridge/useDeviceBindingSdk';
import { useStoreListener } from '@/services/environment/useStoreListener';
import { AppEvent } from '@/services/events/AppEvent';
import { useSubscribeEvent } from '@/services/events/useSubscribeEvent';
import { useDxaRequestHeaderStore } from '@/services/private-bank/useDxaRequestHeaderStore';
import { useAuthStatus } from '@/services/session/useAuthStatus';
import { AuthStatus } from '@/services/session/useAuthStatusStore';
import { runSteps } from '../log-out/runSteps';
import { LOGOUT_PATH, useLogoutAction } from '../log-out/useLogoutAction';
import { useSessionTimers } from './useSessionTimers';

/** Starts the timers of a session with the log-in; stops them and forgets the client when it is over. */
export function AuthStatusSubscriber() {
  const { pathname } = useLocation();
  const { logout, clearFeatureCache, clearCommonCache, clearSessionAndToken } = useLogoutAction();
  const { start, stop, restartKeepAlive } = useSessionTimers(logout);
  const { startAnonymousPolling } = useDeviceBindingSdk();
  const screenshotControl = useScreenshotControl();
  const { getAuthStatus, setAuthStatus, useSubscribeStatus } = useAuthStatus();

  useSubscribeStatus((status) => {
    // MFA_VERIFIED is passed over, because the timers have been running since the password was
    // accepted.
    if (status === AuthStatus.PASSWORD_VERIFIED) {
      start();
      void screenshotControl.init();
    }
    if (status === AuthStatus.UNAUTHENTICATED) {
      // The timers stop first, so none runs on over stores that the later steps empty. Anonymous
      // polling starts only after the step for the old session and tokens.
      runSteps('UNAUTHENTICATED, Polling Service Error', [
        ['timers', stop],
        ['features', clearFeatureCache],
        ['common state', clearCommonCache],
        ['session and tokens', clearSessionAndToken],
        ['anonymous polling', () => isInsidePhoneApp() && startAnonymousPolling()],
        ['screenshots', screenshotControl.reset],
      ]);
    }
  });

  useStoreListener(
    useDxaRequestHeaderStore,
    ({ kopaRestartRequested }) => {
      // The listener also hears the flag fall back to false, which must not restart anything.
      if (kopaRestartRequested) restartKeepAlive();
    },
    [],
  );

  useSubscribeEvent({ eventType: AppEvent.SessionInvalidated, listener: stop });

  useEffect(() => {
    if (pathname !== LOGOUT_PATH) return;
    // Runs whatever the status is, and again as the first clearing step if the status changes
    // below, so stop has to bear being called twice.
    stop();
    // The log-out page says so too, but without a connection its code may never come.
    if (getAuthStatus() !== AuthStatus.UNAUTHENTICATED) setAuthStatus(AuthStatus.UNAUTHENTICATED);
  }, [pathname, stop, getAuthStatus, setAuthStatus]);

  return null;
}
