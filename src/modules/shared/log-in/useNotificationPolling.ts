import { useNotificationServiceSdk } from '@/services/bridge/useNotificationServiceSdk';
import { useSoftTokenSdk } from '@/services/bridge/useSoftTokenSdk';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useEnvContext } from '@/services/environment/useEnvContext';
import { useApiPath } from '@/services/http/useApiPath';
import { describeFailure } from '@/services/logging/describeFailure';
import { useRestContext } from '@/services/session/useRestContext';
import { BASE_PATH } from '../api';

/** The phone's own service that fetches notifications. */
export function useNotificationPolling() {
  const { getMarket } = useEnvContext();
  const { getConfigByKey, isConfigEnabled } = useConfig();
  const { getPath } = useApiPath();
  const { getRestRequestHeader } = useRestContext();
  const { checkRegistrationStatus } = useSoftTokenSdk();
  const { startPolling } = useNotificationServiceSdk();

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
  };
}
