/*
 * Turns events from the bus into log-outs, changes of route, session updates and dialogs. Each
 * listener hands its work to a hook of the session, navigation or dialog services; the only state
 * kept here is whether certificate pinning has failed. That failure passes through the event for
 * an invalid session, so both end in the same log-out. Once the subscriptions are declared, a last
 * effect announces that the shell is ready.
 */
import { useEffect, useState } from 'react';
import { useNavigate } from 'react-router';
import { lazyPage } from '@/modules/shared/frame/lazyPage';
import { useIsNativeApp } from '@/services/bridge/useIsNativeApp';
import { AppEvent } from '@/services/events/AppEvent';
import { useEmitEvent } from '@/services/events/useEmitEvent';
import { useSubscribeEvent } from '@/services/events/useSubscribeEvent';
import { isRaisedByGoto } from '@/services/navigation/navigationRequest';
import { APP_SCHEME, isUniversalLink } from '@/services/navigation/universalLink';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { useAppContext } from '@/services/session/useAppContext';
import { useAuthStatus } from '@/services/session/useAuthStatus';
import { AuthStatus } from '@/services/session/useAuthStatusStore';
import { useUpdateAuthToken } from '@/services/session/useUpdateAuthToken';
import { LogoutType, useLogoutAction } from '../log-out/useLogoutAction';
import { SessionPart } from '../session/SessionPart';
import { CertificatePinningErrorDialog } from './CertificatePinningErrorDialog';
import { useMaintenanceDialog } from './useMaintenanceDialog';

/**
 * Its code is fetched apart from the shell and rendered only inside the phone app.
 */
const NativeRelvoMfaSubscriber = lazyPage(
  async () => (await import('./NativeRelvoMfaSubscriber')).NativeRelvoMfaSubscriber,
);

/** Answers what the phone app and the modules tell the shell. */
export function AppEventSubscriber() {
  // Nothing sets this back to false, so the dialog stays for as long as this component is mounted.
  const [isPinningBroken, setIsPinningBroken] = useState(false);
  const isNativeApp = useIsNativeApp();
  const navigate = useNavigate();
  const { goto } = useRouterDirection(navigate);
  const { logout } = useLogoutAction();
  const { getAuthStatus } = useAuthStatus();
  const { updateAuthToken } = useUpdateAuthToken();
  const { setAppContext } = useAppContext();
  const { showMaintenanceDialog } = useMaintenanceDialog();
  const emit = useEmitEvent();

  useSubscribeEvent({
    eventType: AppEvent.CertificatePinningFailed,
    listener: () => {
      // Comes back through the bus to the SessionInvalidated listener below, which logs out; the
      // dialog then shows over the log-out page.
      emit(AppEvent.SessionInvalidated);
      setIsPinningBroken(true);
    },
  });
  useSubscribeEvent({
    eventType: AppEvent.NavigationRequest,
    listener: (link) => {
      // Requests raised by `goto` itself are dropped, since answering them would call `goto` again
      // from within its own request. The payload is checked because only a string can be tested as
      // a link.
      if (isRaisedByGoto() || typeof link !== 'string') return;
      // Only the app's own scheme and universal links are followed; any other web address leaves
      // the route as it is.
      if (link.startsWith(APP_SCHEME) || isUniversalLink(link)) goto(link);
    },
  });
  useSubscribeEvent({ eventType: AppEvent.LogoutAction, listener: () => logout(LogoutType.COMMON) });
  useSubscribeEvent({
    eventType: AppEvent.SessionInvalidated,
    listener: () => logout(LogoutType.SESSION_INVALID),
  });
  useSubscribeEvent({
    eventType: AppEvent.ForceRedirectLogin,
    listener: () => {
      // Read when the event arrives, not at render, so a status that has changed since then
      // counts. A client who has only passed the password step is not UNAUTHENTICATED and gets
      // `action=logout`.
      const isLoggedOut = getAuthStatus() === AuthStatus.UNAUTHENTICATED;
      navigate(`/login?action=${isLoggedOut ? 'none' : 'logout'}`);
    },
  });
  useSubscribeEvent({ eventType: AppEvent.UpdateSessionTokenFromNative, listener: updateAuthToken });
  useSubscribeEvent({
    eventType: AppEvent.UpdateUnixTimeOffset,
    listener: (unixTimeOffset) => setAppContext({ unixTimeOffset }),
  });
  useSubscribeEvent({ eventType: AppEvent.ModuleUnderMaintenance, listener: showMaintenanceDialog });

  // The last effect: whoever hears it may send events at once.
  useEffect(() => emit(AppEvent.ZvCoreReady), [emit]);

  return (
    <>
      {isNativeApp && <SessionPart part={NativeRelvoMfaSubscriber} />}
      {isPinningBroken && <CertificatePinningErrorDialog />}
    </>
  );
}
