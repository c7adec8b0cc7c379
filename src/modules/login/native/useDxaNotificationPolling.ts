import { useNotificationPolling } from '@/modules/shared/log-in/useNotificationPolling';
import { useNotificationRegistrationNavigation } from '@/modules/shared/notifications/useNotificationRegistrationNavigation';
import { untilSessionEnds } from '@/services/session/untilSessionEnds';
import { useAuthStatus } from '@/services/session/useAuthStatus';
import { AuthStatus, hasRequiredAuthLevel } from '@/services/session/useAuthStatusStore';

/** The phone's notifications: the native service that fetches them, and the invitation to register for them. */
export function useDxaNotificationPolling() {
  const { getAuthStatus, setAuthStatus } = useAuthStatus();
  const { startNotificationPolling } = useNotificationPolling();
  const { shouldShowNotificationRegistration, doInboxRegistrationJourney } =
    useNotificationRegistrationNavigation();

  return {
    startNotificationPolling,

    /** Invites a client who has logged in to register, and waits until he has answered. */
    doNotificationRegistration: async (isRelogin: boolean): Promise<void> => {
      const source = isRelogin ? 'relogin' : 'login';
      if (!(await untilSessionEnds(shouldShowNotificationRegistration(source)))) return;
      const isLoggedIn = hasRequiredAuthLevel(getAuthStatus(), AuthStatus.PASSWORD_VERIFIED);
      if (isRelogin && isLoggedIn) setAuthStatus(AuthStatus.MFA_VERIFIED);
      await doInboxRegistrationJourney(source);
    },
  };
}
