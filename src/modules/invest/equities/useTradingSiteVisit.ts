import { useEffect, useEffectEvent } from 'react';
import { useCommonSsoWebViewSdk } from '@/services/bridge/useCommonSsoWebViewSdk';
import { useSessionServiceSdk } from '@/services/bridge/useSessionServiceSdk';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { describeFailure } from '@/services/logging/describeFailure';
import { getSessionNumber, isCurrentSession } from '@/services/session/sessionNumber';
import { chooseIdleTimerOptions } from '@/services/session/timerOptions';
import { isFields } from '@/services/unknownValues';
import { useEquitiesTradingStore } from '../stores/useEquitiesTradingStore';

const WEB_VIEW = { floatCloseButton: false, floatCloseButtonColor: '#000000' };

function isLogOut({ origin, data }: MessageEvent<unknown>): boolean {
  if (origin !== window.location.origin || !isFields(data)) return false;
  return data.eventName === 'logout' || (typeof data.url === 'string' && data.url.includes('exit'));
}

interface VisitEnds {
  onReturn: () => void;
  /** The client has logged out inside the trading site. */
  onLogOut: () => void;
}

/** The trading site in the phone app's web view. The idle timer rests meanwhile, and runs again however the visit ends. */
export function useTradingSiteVisit({ onReturn, onLogOut }: VisitEnds) {
  const webView = useCommonSsoWebViewSdk();
  const { stopIdleTimer, startIdleTimer } = useSessionServiceSdk();
  const { getConfig } = useConfig();

  /** False when there was no visit, or its session is over. */
  const endVisit = (): boolean => {
    const { visit, setVisit } = useEquitiesTradingStore.getState();
    setVisit(undefined);
    if (!visit || !isCurrentSession(visit.session)) return false;
    const restart = async () =>
      startIdleTimer(chooseIdleTimerOptions(getConfig(ModuleName.CORE), 'phoneApp'));
    if (window.zvBridge) {
      restart().catch((error) =>
        console.error('[SDK Error] Idle timer not restarted:', describeFailure(error)),
      );
    }
    return true;
  };

  const handleFocus = useEffectEvent(() => {
    if (endVisit()) onReturn();
  });
  // Back from the phone's background, the web view is still in front.
  const handleVisibility = useEffectEvent(() => {
    const { visit, setVisit } = useEquitiesTradingStore.getState();
    if (!visit) return;
    const isHidden = document.visibilityState === 'hidden';
    setVisit({ ...visit, wentHidden: isHidden });
    if (!visit.wentHidden && !isHidden && endVisit()) onReturn();
  });
  const handleMessage = useEffectEvent((event: MessageEvent) => {
    if (isLogOut(event) && endVisit()) onLogOut();
  });
  const handleLeaving = useEffectEvent(() => void endVisit());

  useEffect(() => {
    const listening = new AbortController();
    const { signal } = listening;
    window.addEventListener('focus', () => handleFocus(), { signal });
    window.addEventListener('message', (event) => handleMessage(event), { signal });
    document.addEventListener('visibilitychange', () => handleVisibility(), { signal });
    return () => {
      listening.abort();
      handleLeaving();
    };
  }, []);

  /** Rejects without the phone app, and when its web view does not open. */
  const openTradingSite = async (script: string): Promise<void> => {
    useEquitiesTradingStore.getState().setVisit({ session: getSessionNumber(), wentHidden: false });
    try {
      // A timer that runs on does not undo the visit, whose end must still be heard.
      Promise.resolve(stopIdleTimer()).catch((error) =>
        console.error('[SDK Error] Idle timer not stopped:', describeFailure(error)),
      );
      await webView.open('about:blank', script, WEB_VIEW);
    } catch (error) {
      endVisit();
      throw error;
    }
  };

  return { openTradingSite };
}
