import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { isPhoneChatReady, setUpPhoneChat } from '@/modules/shared/communication/phoneChat';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { isInsidePhoneApp } from '@/services/bridge/hostKind';
import { useMoxtraSdk } from '@/services/bridge/useMoxtraSdk';
import { useLocaleStore } from '@/services/environment/useLocaleStore';
import { describeFailure } from '@/services/logging/describeFailure';
import { type IsWanted, useLatestRequest } from '@/services/session/latestRequest';
import { getChatAddresses } from './chatAddresses';
import { createPoll } from './createPoll';
import { type ChatLocale, toChatLocale } from './toChatLocale';
import { useRelvoAudit } from './useRelvoAudit';
import { useRelvoErrors } from './useRelvoErrors';

const RELVO_UNREAD_POLL_INTERVAL = 10_000;
/** By then the chat lies over the page, and the client reads. */
const DOT_CLEARED_AFTER = 1500;

/** The phone app's own chat with the relationship manager. */
export function useRelvoMobileChat() {
  const moxtra = useMoxtraSdk();
  const { sendAuditEvent } = useRelvoAudit();
  const { showChatError } = useRelvoErrors();
  const [hasUnreadMessage, setHasUnreadMessage] = useState(false);
  const [unreadPoll] = useState(() =>
    createPoll({
      ask: moxtra.getUnreadMessageCount,
      onAnswer: (count) => setHasUnreadMessage(count > 0),
      failureMessage: '[relvo] Failed to fetch unread message count:',
      interval: RELVO_UNREAD_POLL_INTERVAL,
    }),
  );
  const dotTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isBusy = useRef(false);
  const chat = useLatestRequest();

  useEffect(
    () => () => {
      unreadPoll.stop();
      clearTimeout(dotTimer.current);
    },
    [unreadPoll],
  );

  const locale = toChatLocale(useLocaleStore((store) => store.currentLocale));
  const sentLocale = useRef(locale);
  const switchLanguage = useEffectEvent(async (newLocale: ChatLocale): Promise<void> => {
    const isWanted = chat.join();
    try {
      if (!(await moxtra.isMoxtraInitialised()) || !isWanted()) return;
      await moxtra.changeLanguage(newLocale);
      if (!isWanted()) return;
      sentLocale.current = newLocale;
      void sendAuditEvent('change_language', 'language changed');
    } catch (error) {
      console.error('moxtra.changeLanguage failed', describeFailure(error));
    }
  });
  useEffect(() => {
    if (isInsidePhoneApp() && locale !== sentLocale.current) void switchLanguage(locale);
  }, [locale]);

  /** Whether the chat can be shown. */
  const ensureConfigured = async (isWanted: IsWanted): Promise<boolean> => {
    const accessToken = useDxaLoginStore.getState().getMoxtraAccessToken();
    if (!accessToken) {
      console.error('[relvo] Moxtra token is missing, cannot initialize chat.');
      return false;
    }
    try {
      if (await isPhoneChatReady()) return true;
      if (!isWanted()) return false;
      await setUpPhoneChat({ ...getChatAddresses().phone, accessToken });
      void sendAuditEvent('chat_init', 'success');
      return true;
    } catch (error) {
      // Without a value: his session has ended, and nothing may be told in the next one.
      if (error === undefined) return false;
      console.error('[relvo] Moxtra configuration failed:', describeFailure(error));
      void sendAuditEvent('chat_init', 'failure');
      return false;
    }
  };

  /** A preload and an opening never overlap: what is asked for meanwhile is dropped. */
  const runAlone = async (step: () => Promise<void>): Promise<void> => {
    if (isBusy.current) return;
    isBusy.current = true;
    await step().finally(() => {
      isBusy.current = false;
    });
  };

  const preload = async (): Promise<void> => {
    const isWanted = chat.join();
    if ((await ensureConfigured(isWanted)) && isWanted()) unreadPoll.start();
  };

  const open = async (): Promise<void> => {
    const isWanted = chat.join();
    unreadPoll.stop();
    clearTimeout(dotTimer.current);
    dotTimer.current = setTimeout(() => setHasUnreadMessage(false), DOT_CLEARED_AFTER);
    const isConfigured = await ensureConfigured(isWanted);
    if (!isWanted()) return;
    if (!isConfigured) return showChatError();
    try {
      await (useDxaLoginStore.getState().isRMUser ? moxtra.showRM() : moxtra.showChat());
    } catch (error) {
      console.error('[relvo] Chat initialization failed:', describeFailure(error));
      showChatError();
      return;
    }
    void sendAuditEvent('chat_open');
    if (isWanted()) unreadPoll.start(RELVO_UNREAD_POLL_INTERVAL);
  };

  return {
    hasUnreadMessage,
    /** Readies the chat and its dot; never rejects. */
    initMobileChat: () => runAlone(preload),
    openChat: () => runAlone(open),
  };
}
