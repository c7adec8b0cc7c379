import { useEffect, useEffectEvent, useState } from 'react';
import { useRelvoMobileChat } from '@/modules/login/chat/useRelvoMobileChat';
import { useRelvoWebChat } from '@/modules/login/chat/useRelvoWebChat';
import { isInsidePhoneApp } from '@/services/bridge/hostKind';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';

export interface Chat {
  isEnabled: boolean;
  hasUnread: boolean;
  open: () => void;
  /** In a browser the chat has a window in the page; the phone app lays its own over it. */
  isInPage: boolean;
  isWindowOpen: boolean;
  minimize: () => void;
}

/** The chat between clients and relationship managers; it starts with the landing, so that its dot can show. */
export function useChat(): Chat {
  const isEnabled = useConfig().isConfigEnabled(ModuleName.CORE, 'enableChat');
  const isPhone = isInsidePhoneApp();
  const [isWindowOpen, setWindowOpen] = useState(false);
  const { hasUnreadMessage, initMobileChat, openChat } = useRelvoMobileChat();
  const { hasWebUnreadMessage, isWebChatReady, initWebChat, showWebChat, hideWebChat } = useRelvoWebChat();

  const start = useEffectEvent(() => void (isPhone ? initMobileChat() : initWebChat()));
  useEffect(() => {
    if (isEnabled) start();
  }, [isEnabled]);

  const openWebChat = (): void => {
    showWebChat();
    if (isWebChatReady) setWindowOpen(true);
    // The client has been told to try again later.
    else void initWebChat();
  };

  return {
    isEnabled,
    hasUnread: hasUnreadMessage || hasWebUnreadMessage,
    open: isPhone ? openChat : openWebChat,
    isInPage: isEnabled && !isPhone,
    isWindowOpen,
    minimize: () => {
      hideWebChat();
      setWindowOpen(false);
    },
  };
}
