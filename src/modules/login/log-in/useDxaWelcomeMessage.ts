import { createWelcomeMessage, maskLastFour } from '@/modules/shared/log-in/welcomeMessage';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useUserContext } from '@/services/session/useUserContext';

export function useDxaWelcomeMessage() {
  const { getConfigByKey } = useConfig();
  const { getUserCommonContext, getUserFullName } = useUserContext();

  /** URI-encoded, so that it is plain ASCII; empty when nothing is known of the client. */
  const generateWelcomeMessage = (): string => {
    const type = getConfigByKey(ModuleName.LOGIN, 'enableSaveCustomerMessageType');
    const { userId, customerNickName, customerName1 } = getUserCommonContext();
    const client = {
      name: customerNickName || customerName1 || '',
      fullName: getUserFullName(),
      maskedUserId: maskLastFour(userId ?? ''),
    };
    return encodeURIComponent(createWelcomeMessage(type, client));
  };

  return { generateWelcomeMessage };
}
