import { useEffect, useEffectEvent, useRef } from 'react';
import { useGenericDialog } from '@/modules/shared/dialogs/useGenericDialog';
import { useNotificationPolling } from '@/modules/shared/log-in/useNotificationPolling';
import { describeFailure } from '@/services/logging/describeFailure';
import { useAuthStatus } from '@/services/session/useAuthStatus';
import { AuthStatus } from '@/services/session/useAuthStatusStore';
import type { DxaLogoutResponse } from '../api';
import { useDxaClearLoginCache } from '../stores/useDxaClearLoginCache';
import { useDxaLogoutCall } from './useDxaLogoutCall';

/** Names the session that has ended, for the rating; both empty when the back end did not answer. */
export type EndedSession = Pick<DxaLogoutResponse, 'sessionId' | 'userId'>;

const UNKNOWN: EndedSession = { sessionId: '', userId: '' };

/**
 * Ends the session as soon as the page is there. Gives a promise that settles with the log-out call and never rejects.
 *
 * What the call and the rating after it need (tester mode, the session's nonce) is forgotten when the page goes away:
 * an answer that comes later must not touch the next log-in.
 */
export function useSessionEnd(isCommon: boolean): () => Promise<EndedSession> {
  const { setAuthStatus } = useAuthStatus();
  const { hideAll } = useGenericDialog();
  const { executeLogout } = useDxaLogoutCall();
  const { clearLoginCache } = useDxaClearLoginCache();
  const { startNotificationPolling } = useNotificationPolling();
  const ending = useRef<Promise<EndedSession>>(undefined);
  const isSettled = useRef(false);

  const logOut = async (): Promise<EndedSession> => {
    try {
      const { data } = await executeLogout({});
      const { sessionId = '', userId = '' } = data.data.responseBody ?? UNKNOWN;
      return { sessionId, userId };
    } catch (error) {
      console.error('Get logout error', describeFailure(error));
      return UNKNOWN;
    } finally {
      isSettled.current = true;
    }
  };

  const start = useEffectEvent(() => {
    if (ending.current) return;
    setAuthStatus(AuthStatus.UNAUTHENTICATED);
    if (isCommon) {
      ending.current = logOut();
    } else {
      ending.current = Promise.resolve(UNKNOWN);
      hideAll();
      clearLoginCache();
    }
    void startNotificationPolling();
  });

  useEffect(() => {
    start();
    return () => {
      if (isSettled.current) clearLoginCache();
    };
  }, [clearLoginCache]);

  return () => ending.current ?? Promise.resolve(UNKNOWN);
}
