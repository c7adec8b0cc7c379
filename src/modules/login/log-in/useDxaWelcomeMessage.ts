import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useUserContext } from '@/services/session/useUserContext';
import { createWelcomeMessage } from './welcomeMessage';

export function useDxaWelcomeMessage() {
  const { getConfigByKey } = useConfig();
  const { getUserCommonContext, getUserFullName } = useUserContext();

  /** URI-encoded, so that it is plain ASCII; empty when nothing is known of the client. */
  const generateWelcomeMessage = (): string => {
    const type = getConfigByKey(ModuleName.LOGIN, 'enableSaveCustomerMessageType');
    return encodeURIComponent(
      createWelcomeMessage(type, { ...getUserCommonContext(), fullName: getUserFullName() }),
    );
  };

  return { generateWelcomeMessage };
}
