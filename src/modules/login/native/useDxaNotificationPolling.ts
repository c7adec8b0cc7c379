import { BASE_PATH } from '@/modules/shared/api';
import { useNotificationRegistrationNavigation } from '@/modules/shared/notifications/useNotificationRegistrationNavigation';
import { useNotificationServiceSdk } from '@/services/bridge/useNotificationServiceSdk';
import { useSoftTokenSdk } from '@/services/bridge/useSoftTokenSdk';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useEnvContext } from '@/services/environment/useEnvContext';
import { useApiPath } from '@/services/http/useApiPath';
import { describeFailure } from '@/services/logging/describeFailure';
import { untilSessionEnds } from '@/services/session/untilSessionEnds';
import { useAuthStatus } from '@/services/session/useAuthStatus';
import { AuthStatus, hasRequiredAuthLevel } from '@/services/session/useAuthStatusStore';
import { useRestContext } from '@/services/session/useRestContext';

/** The phone's notifications: the native service that fetches them, and the invitation to register for them. */
export function useDxaNotificationPolling() {
  const { getMarket } = useEnvContext();
  const { getConfigByKey, isConfigEnabled } = useConfig();
  const { getPath } = useApiPath();
  const { getRestRequestHeader } = useRestContext();
  const { getAuthStatus, setAuthStatus } = useAuthStatus();
  const { checkRegistrationStatus } = useSoftTokenSdk();
  const { startPolling } = useNotificationServiceSdk();
  const { shouldShowNotificationRegistration, doInboxRegistrationJourney } =
    useNotificationRegistrationNavigation();

  return {
    /** Only a phone with a registered soft token gets notifications. Never rejects. */
    startNotificationPolling: async (): Promise<void> => {
      if (!isConfigEnabled(ModuleName.LOGIN, 'enableSoftToken')) return;
      try {
        if (!(await checkRegistrationStatus())) return;
        const { 'X-Tenant': tenant = '', 'X-Market': market = '' } = getRestRequestHeader();
        await startPolling({
          market: getMarket(),
          cslUrl: getConfigByKey(ModuleName.COMMON, 'cslDomain') ?? '',
          cslHeader: { 'X-Tenant': tenant },
          expSecurityPath: getPath(BASE_PATH.SECURITY, ''),
          expPreferencePath: getPath(BASE_PATH.COMMON_PREFERENCE, ''),
          expHeader: { 'Content-Type': 'application/json', 'X-Market': market },
        });
      } catch (error) {
        console.error('NotificationService SDK Error', describeFailure(error));
      }
    },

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
