import { bindToSession } from '@/modules/shared/biometrics/bindToSession';
import { useNotificationPolling } from '@/modules/shared/log-in/useNotificationPolling';
import { useNotificationRegistrationNavigation } from '@/modules/shared/notifications/useNotificationRegistrationNavigation';
import { useAuthStatus } from '@/services/session/useAuthStatus';
import { AuthStatus } from '@/services/session/useAuthStatusStore';
import { useSoftTokenProcess } from '../second-factor/useSoftTokenProcess';

/** The phone's notifications: the service that fetches them, and the invitation to register for them. */
export function useNotification() {
  const { startNotificationPolling } = useNotificationPolling();
  const { shouldShowNotificationRegistration, doInboxRegistrationJourney } =
    useNotificationRegistrationNavigation();
  const { executeProcessSoftToken } = useSoftTokenProcess();
  const { setAuthStatus } = useAuthStatus();

  const doNotificationRegistration = async (reLogin: boolean): Promise<void> => {
    const within = bindToSession();
    const source = reLogin ? 'relogin' : 'login';
    if (!(await within(shouldShowNotificationRegistration(source)))) return;
    if (reLogin) {
      // The registration's pages are for verified clients, and his new soft token has not verified him yet.
      await within(executeProcessSoftToken());
      setAuthStatus(AuthStatus.MFA_VERIFIED);
    }
    await doInboxRegistrationJourney(source);
  };

  return { startNotificationPolling, doNotificationRegistration };
}
