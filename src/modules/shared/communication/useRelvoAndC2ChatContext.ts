import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { useUserContext } from '@/services/session/useUserContext';
import { asText } from '@/services/unknownValues';
import { useEligibleCommType } from './useEligibleCommType';

/** What the relationship managers' chat needs to connect. */
export interface RelvoContext {
  accessToken: string;
  moxtraDomain: string;
  moxtraApi: string;
  moxtraMep: string;
}

/** The chats' share of the client's context. */
export function useRelvoAndC2ChatContext() {
  const { showRelvo, showC2Chat } = useEligibleCommType();
  const isLoggedIn = useAuthStatusStore(({ status }) => status !== AuthStatus.UNAUTHENTICATED);
  const { getConfigByKey, isConfigEnabled } = useConfig();
  const { getUserCommonContext, getUserAdditionalContext, updateUserAdditionalContext } = useUserContext();

  /** An address that the chat service has not named is the configured one. */
  const getAddress = (name: 'moxtraDomain' | 'moxtraApi' | 'moxtraMep'): string =>
    asText(getUserAdditionalContext()[name]) || (getConfigByKey(ModuleName.SERVICING, name) ?? '');

  return {
    getCustomerEbid: (): string => getUserCommonContext().customerEbid ?? '',
    setRelvoContext: (context: Partial<RelvoContext>): void => {
      const { accessToken = '', moxtraDomain = '', moxtraApi = '', moxtraMep = '' } = context;
      updateUserAdditionalContext({ relvoToken: accessToken, moxtraDomain, moxtraApi, moxtraMep });
    },
    getRelvoContext: (): RelvoContext => ({
      accessToken: asText(getUserAdditionalContext().relvoToken),
      moxtraDomain: getAddress('moxtraDomain'),
      moxtraApi: getAddress('moxtraApi'),
      moxtraMep: getAddress('moxtraMep'),
    }),
    getIsRelvoMfaEnabled: (): boolean => isConfigEnabled(ModuleName.SERVICING, 'relvo2FAEnabled'),
    shouldQueryRmToken: showRelvo,
    shouldQueryUnreadMsg: isLoggedIn && (showRelvo || showC2Chat),
  };
}
