import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useUserContext } from '@/services/session/useUserContext';

/** Whether the client has a notification inbox, as of the call. */
export function useNotificationOffer() {
  const { isConfigEnabled } = useConfig();
  const { getUserAdditionalContext } = useUserContext();
  return {
    isNotificationOffered: (): boolean =>
      isConfigEnabled(ModuleName.SERVICING, 'enableInboxNotification') &&
      getUserAdditionalContext().cslBcpMode !== 'true',
  };
}
