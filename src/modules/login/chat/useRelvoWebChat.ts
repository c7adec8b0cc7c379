import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { safeSessionStorage } from '@/services/browserStorage';
import { useLocaleStore } from '@/services/environment/useLocaleStore';
import { describeFailure } from '@/services/logging/describeFailure';
import { useLatestRequest } from '@/services/session/latestRequest';
import { logWithLabel } from './logWithLabel';
import type { Mep } from './mep';
import { RELVO_WEB_CHAT_HIDDEN_SIZE, startMep } from './startMep';
import { toChatLocale } from './toChatLocale';
import { useRelvoAudit } from './useRelvoAudit';
import { useRelvoErrors } from './useRelvoErrors';
import { useRelvoWeb2FACheck } from './useRelvoWeb2FACheck';

const RELVO_WEB_CHAT_VISIBLE_SIZE = { iframewidth: '100%', iframeheight: '99%' };

/** Keeps the chat's latest question until it is answered. */
const CHECK_KEY = '2fa_date';

const log = (message: string, data?: unknown) => logWithLabel('RELVO-WEB', message, data);

/**
 * The chat vendor's portal with the relationship manager, for browsers. It lives in the `ChatWindow`, which must be there
 * before `initWebChat` and as long as this hook.
 */
export function useRelvoWebChat() {
  const { sendAuditEvent } = useRelvoAudit();
  const { showChatError } = useRelvoErrors();
  const [isWebChatReady, setReady] = useState(false);
  const [hasWebUnreadMessage, setHasUnread] = useState(false);
  const starting = useRef<Promise<void>>(undefined);
  /** Only the latest start may change anything: what an abandoned one still tells is dropped. */
  const lastStart = useLatestRequest();

  useEffect(
    () => () => {
      lastStart.reset();
      starting.current = undefined;
      safeSessionStorage.removeItem(CHECK_KEY);
    },
    [lastStart],
  );

  const withMep = (run: (mep: Mep) => void): void => {
    if (window.Mep) run(window.Mep);
    else log('Mep not found');
  };

  const set2FAStatus = (status: boolean): void =>
    withMep((mep) => {
      mep.set2FAStatus(safeSessionStorage.getItem(CHECK_KEY), status);
      safeSessionStorage.removeItem(CHECK_KEY);
    });

  const { checkRelvo2FAStatus } = useRelvoWeb2FACheck({ set2FAStatus, enabled: isWebChatReady });
  const answerCheck = useEffectEvent((payload: unknown): void => {
    safeSessionStorage.setItem(CHECK_KEY, JSON.stringify(payload) ?? '');
    void checkRelvo2FAStatus(payload);
  });

  const locale = toChatLocale(useLocaleStore((store) => store.currentLocale));
  const sentLocale = useRef(locale);
  const switchLanguage = useEffectEvent(() => {
    if (!isWebChatReady || locale === sentLocale.current) return;
    withMep((mep) => {
      try {
        mep.changeLanguage(locale);
        sentLocale.current = locale;
      } catch (error) {
        console.error('Mep.changeLanguage failed', describeFailure(error));
      }
      void sendAuditEvent('change_language', 'language changed');
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a chat that became ready may have missed a change
  useEffect(switchLanguage, [locale, isWebChatReady]);

  const start = async (): Promise<void> => {
    const isWanted = lastStart.begin();
    const { moxtraAccessToken, isRMUser } = useDxaLoginStore.getState();
    let isReady = false;
    if (moxtraAccessToken) {
      sentLocale.current = locale;
      try {
        isReady = await startMep({
          access_token: moxtraAccessToken,
          locale_code: locale,
          isManager: isRMUser,
          isWanted,
          getUnreadMessageCount: (count) => {
            if (isWanted()) setHasUnread(count > 0);
          },
          check2FAStatus: (payload) => {
            if (isWanted()) answerCheck(payload);
          },
        });
      } catch (error) {
        console.error('[RELVO-WEB] Failed to start the chat:', describeFailure(error));
      }
    } else {
      log('init aborted: missing token');
    }
    if (!isWanted()) return;
    setReady(isReady);
    void sendAuditEvent('chat_init', isReady ? 'success' : 'failure');
  };

  /** Never rejects. Whoever calls it while the chat starts waits for the same start. */
  const initWebChat = (): Promise<void> => {
    if (starting.current) return starting.current;
    const own = start().finally(() => {
      if (starting.current === own) starting.current = undefined;
    });
    starting.current = own;
    return own;
  };

  const showWebChat = (): void => {
    if (window.Mep && isWebChatReady) {
      window.Mep.portalResize(RELVO_WEB_CHAT_VISIBLE_SIZE);
      void sendAuditEvent('chat_open');
    } else {
      log('Failed to showWebChat', { hasMep: Boolean(window.Mep), isWebChatReady });
      showChatError();
    }
  };

  const hideWebChat = (): void =>
    withMep((mep) => {
      mep.portalResize(RELVO_WEB_CHAT_HIDDEN_SIZE);
      void sendAuditEvent('chat_closed');
    });

  return { hasWebUnreadMessage, isWebChatReady, showWebChat, hideWebChat, initWebChat };
}
