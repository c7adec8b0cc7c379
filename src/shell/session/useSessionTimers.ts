import { useState } from 'react';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { isInsidePhoneApp } from '@/services/bridge/hostKind';
import type { IdleTimerOptions, KopaSessionTimerOptions } from '@/services/bridge/records';
import { useNotificationServiceSdk } from '@/services/bridge/useNotificationServiceSdk';
import { useSessionServiceSdk } from '@/services/bridge/useSessionServiceSdk';
import { useBaseUrl } from '@/services/configuration/baseUrls';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import {
  type DxaRequestHeader,
  useDxaRequestHeaderStore,
} from '@/services/private-bank/useDxaRequestHeaderStore';
import {
  chooseIdleTimerOptions,
  createKeepAliveOptions,
  type UserKind,
} from '@/services/session/timerOptions';
import { runSteps } from '../log-out/runSteps';
import type { useLogoutAction } from '../log-out/useLogoutAction';
import { useWebIdleSessionHandler } from './useWebIdleSessionHandler';
import { useWebKopaSessionTimer } from './useWebKopaSessionTimer';

/** Whoever keeps the time: the phone app, or the page itself in a browser. */
interface Timekeeper {
  startKeepAlive: (options: KopaSessionTimerOptions, expHeader: DxaRequestHeader) => unknown;
  stopKeepAlive: () => unknown;
  startIdle: (options: IdleTimerOptions) => unknown;
  stopIdle: () => unknown;
  /** What only the phone app polls. */
  stopTokenPolling?: () => unknown;
  stopNotificationPolling?: () => unknown;
}

/** The two timers of a session: one keeps it alive at the back end, one ends it when the client is gone. */
export function useSessionTimers(logout: ReturnType<typeof useLogoutAction>['logout']) {
  const phoneApp = usePhoneAppTimekeeper();
  const browser = useBrowserTimekeeper(logout);
  const { getConfig } = useConfig();
  const { getExpBaseUrl } = useBaseUrl();

  const [timers] = useState(() => {
    const timekeeper = isInsidePhoneApp() ? phoneApp : browser;
    const { getRequestHeader, setKopaRestartRequested } = useDxaRequestHeaderStore.getState();
    let running: KopaSessionTimerOptions | undefined;

    return {
      start: (): void => {
        const core = getConfig(ModuleName.CORE);
        const options = createKeepAliveOptions(core, getConfig(ModuleName.COMMON), getExpBaseUrl());
        const idleOptions = chooseIdleTimerOptions(core, getUserKind());
        running = options;
        runSteps('PASSWORD_VERIFIED, Polling Service Error', [
          ['notifications', () => timekeeper.stopNotificationPolling?.()],
          ['keep-alive', () => timekeeper.startKeepAlive(options, getRequestHeader())],
          ['idle timer', () => timekeeper.startIdle(idleOptions)],
        ]);
      },
      stop: (): void => {
        running = undefined;
        setKopaRestartRequested(false);
        runSteps('Session timer not stopped:', [
          ['keep-alive', timekeeper.stopKeepAlive],
          ['tokens', () => timekeeper.stopTokenPolling?.()],
          ['idle timer', timekeeper.stopIdle],
        ]);
      },
      /** Goes on with the present request header. Without a session the request for it stays open. */
      restartKeepAlive: (): void => {
        const options = running;
        if (!options) return;
        setKopaRestartRequested(false);
        const expHeader = getRequestHeader();
        const restart = async () => {
          await timekeeper.stopKeepAlive();
          // The session may have ended, or begun anew, while the phone app was stopping.
          if (running === options) await timekeeper.startKeepAlive(options, expHeader);
        };
        runSteps('Session timer not restarted:', [['keep-alive', restart]]);
      },
    };
  });
  return timers;
}

function getUserKind(): UserKind {
  if (useDxaLoginStore.getState().isRMUser) return 'relationshipManager';
  return isInsidePhoneApp() ? 'phoneApp' : 'browser';
}

function usePhoneAppTimekeeper(): Timekeeper {
  const session = useSessionServiceSdk();
  const { stopPolling } = useNotificationServiceSdk();
  return {
    startKeepAlive: (options, expHeader) => session.startKopaSessionTimer({ ...options, expHeader }),
    stopKeepAlive: session.stopKopaSessionTimer,
    startIdle: session.startIdleTimer,
    stopIdle: session.stopIdleTimer,
    stopTokenPolling: session.stopAuthTokenPolling,
    stopNotificationPolling: stopPolling,
  };
}

function useBrowserTimekeeper(logout: ReturnType<typeof useLogoutAction>['logout']): Timekeeper {
  const keepAlive = useWebKopaSessionTimer();
  const idle = useWebIdleSessionHandler(logout);
  return {
    startKeepAlive: ({ offsetTime, webExpBaseUrl }, expHeader) =>
      keepAlive.start({ offsetTime, expBaseUrl: webExpBaseUrl, expHeader }),
    stopKeepAlive: keepAlive.stop,
    startIdle: idle.start,
    stopIdle: idle.stop,
  };
}
