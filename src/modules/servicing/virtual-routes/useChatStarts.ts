import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useRelvoSession } from '../communication/chat/useRelvoSession';
import { useClickToChat } from '../communication/live-banking/useClickToChat';
import { useRavLinkContext } from '../communication/live-banking/useRavLinkContext';
import { useChatDrawerStore } from '../stores/useChatDrawerStore';

export function useChatStarts() {
  const { isConfigEnabled } = useConfig();
  const { initRelvoSDKWithTncCheck } = useRelvoSession();
  const { processClickToChat } = useClickToChat();
  const { ravLinkTargetSystem: targetSystem, ravLinkTargetFunctionChat: targetFunction } =
    useRavLinkContext();

  /** Without live banking the contact tab first asks what the chat is about. */
  const startClickToChat = () =>
    isConfigEnabled(ModuleName.SERVICING, 'ravLinkEnabled')
      ? processClickToChat({ targetSystem, targetFunction })
      : useChatDrawerStore.getState().setShouldDrawerOpen(true);

  return { startRelvo: initRelvoSDKWithTncCheck, startClickToChat };
}
