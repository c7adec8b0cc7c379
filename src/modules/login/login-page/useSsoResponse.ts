import { useEffect, useEffectEvent, useRef } from 'react';
import { useLocation } from 'react-router';
import { useLocale } from '@/services/environment/useLocale';
import { AppEvent } from '@/services/events/AppEvent';
import { useEmitEvent } from '@/services/events/useEmitEvent';
import { describeFailure } from '@/services/logging/describeFailure';
import { fromDxaLanguageCode, toDxaLanguageCode } from '@/services/private-bank/languageCodes';
import { useDxaRequestHeaderStore } from '@/services/private-bank/useDxaRequestHeaderStore';
import { useAuthStatus } from '@/services/session/useAuthStatus';
import { AuthStatus } from '@/services/session/useAuthStatusStore';
import type { LoginAttempt } from '../attempt/useLoginAttempt';
import { useDxaRedirect } from '../common/useDxaRedirect';
import { useDxaSsoResponse } from '../log-in/useDxaSsoResponse';
import { usePostPasswordFlow } from '../log-in/usePostPasswordFlow';
import { useDxaLogoutCall } from '../log-out/useDxaLogoutCall';
import { takeSignOnOut } from './takeSignOnOut';

const END_DELAY = 100;

/** Whether the client comes from another of the bank's sites, with a session that waits for him. */
export function useIsSsoReturn(): boolean {
  return useLocation().pathname.includes('ssoLogin');
}

/** Takes that session over. Nobody stays on the page that does it: it leads into the application or to the log-in. */
export function useSsoResponse(attempt: LoginAttempt): void {
  const { setLoading, begin, isOpen } = attempt;
  const { runPostPasswordFlow } = usePostPasswordFlow(attempt);
  const { getAuthStatus } = useAuthStatus();
  const { setLocale } = useLocale();
  const emit = useEmitEvent();
  const { executeSsoResponse } = useDxaSsoResponse({});
  const { executeLogout } = useDxaLogoutCall();
  const { handleUnauthenticatedRedirect } = useDxaRedirect();

  const takeOver = async (): Promise<void> => {
    takeSignOnOut();
    try {
      begin();
      const response = await executeSsoResponse();
      const { language, userId, cifNumber } = response.data.data.responseBody;
      const locale = fromDxaLanguageCode(language);
      if (locale) {
        void setLocale(locale);
        useDxaRequestHeaderStore.getState().updateRequestHeader({ language: toDxaLanguageCode(locale) });
      }
      await runPostPasswordFlow(response, userId ?? '', cifNumber ?? '');
      if (isOpen() && getAuthStatus() === AuthStatus.UNAUTHENTICATED) handleUnauthenticatedRedirect();
    } catch (error) {
      console.error('The single sign-on could not be completed:', describeFailure(error));
      if (!isOpen()) return;
      await executeLogout({}).catch(() => {});
      setLoading(false);
      setTimeout(() => {
        // Whoever has gone on by himself may be logged in by now.
        if (!isOpen()) return;
        emit(AppEvent.SessionInvalidated);
        handleUnauthenticatedRedirect();
      }, END_DELAY);
    }
  };

  const isTaken = useRef(false);
  const arrive = useEffectEvent(() => {
    if (!isTaken.current) void takeOver();
    isTaken.current = true;
  });
  useEffect(() => arrive(), []);
}
