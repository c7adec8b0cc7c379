import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { IdleTimerOptions } from '@/services/bridge/records';
import { safeLocalStorage } from '@/services/browserStorage';

interface IdleCallbacks {
  /** `secondsLeft` until the log-out. */
  onWarning: (options: IdleTimerOptions, secondsLeft: number) => void;
  /** After a time-out, and as soon as the page may not go on with its session. */
  onLogout: () => void;
}

/** Local storage: the tab that has logged in last. The browser's cookie opens its session, and no other tab's. */
const LATEST_TAB_KEY = 'latestTab';
const TAB = String(Math.random());

export const noteLatestTab = (): void => safeLocalStorage.setItem(LATEST_TAB_KEY, TAB);

/** A browser that keeps nothing knows of no other tab. */
export const isLatestTab = (): boolean => (safeLocalStorage.getItem(LATEST_TAB_KEY) ?? TAB) === TAB;

const ACTIVITY_EVENTS = ['mousedown', 'mousemove', 'keydown', 'wheel', 'touchstart', 'scroll'];

/** Timers stand still while a computer sleeps, so the clock is looked at this often: it ends what ran out meanwhile. */
const LONGEST_WAIT_MS = 10_000;

/** Watches in a browser whether the client is still there. It calls the newest callbacks. */
export function useWebIdleTimer(callbacks: IdleCallbacks) {
  const newest = useRef(callbacks);
  useLayoutEffect(() => {
    newest.current = callbacks;
  });
  const [timer] = useState(() =>
    createIdleTimer({
      onWarning: (...details) => newest.current.onWarning(...details),
      onLogout: () => newest.current.onLogout(),
    }),
  );
  useEffect(() => timer.stop, [timer]);
  return timer;
}

function createIdleTimer({ onWarning, onLogout }: IdleCallbacks) {
  let pending: ReturnType<typeof setTimeout> | undefined;
  let listeners: AbortController | undefined;

  const stop = (): void => {
    clearTimeout(pending);
    listeners?.abort();
  };

  const start = (options: IdleTimerOptions): void => {
    stop();
    listeners = new AbortController();
    const { signal } = listeners;
    let activeAt = Date.now();
    let awaySince = Number.POSITIVE_INFINITY;
    let isWarned = false;

    const end = (): void => {
      stop();
      onLogout();
    };

    /** Compares the clock with the deadlines, and waits for the next one. */
    const check = (): void => {
      clearTimeout(pending);
      const now = Date.now();
      const warningAt = activeAt + options.warningInterval * 1000;
      const idleLogoutAt = activeAt + options.logoutInterval * 1000;
      const logoutAt = Math.min(idleLogoutAt, awaySince + options.backgroundInterval * 1000);
      if (now >= logoutAt) {
        end();
        return;
      }
      const isWarningDue = !isWarned && now >= warningAt;
      isWarned ||= isWarningDue;
      const next = isWarned ? logoutAt : Math.min(warningAt, logoutAt);
      pending = setTimeout(check, Math.min(next - now, LONGEST_WAIT_MS));
      if (isWarningDue) onWarning(options, Math.ceil((logoutAt - now) / 1000));
    };

    /** Whoever comes back after a deadline finds the session ended: what he does counts only after the check. */
    const listen = (target: EventTarget, eventType: string, change: () => void): void => {
      const react = () => {
        check();
        if (signal.aborted) return;
        change();
        check();
      };
      target.addEventListener(eventType, react, { passive: true, signal });
    };

    const act = () => {
      if (!isWarned) activeAt = Date.now();
    };
    const leave = () => {
      awaySince = Date.now();
    };
    const comeBack = () => {
      awaySince = Number.POSITIVE_INFINITY;
    };
    for (const eventType of ACTIVITY_EVENTS) listen(window, eventType, act);
    listen(document, 'visibilitychange', () => (document.hidden ? leave() : comeBack()));
    listen(window, 'blur', () => (isFocusInFrame() ? act() : leave()));
    listen(window, 'focus', comeBack);

    // Whoever logs in in another tab takes the cookie over: this page would show and change what is his.
    window.addEventListener('storage', ({ key }) => key === LATEST_TAB_KEY && end(), { signal });
    check();
  };

  return { start, stop };
}

/** The window loses the focus too when the client turns to a frame in the page, such as the chat. */
function isFocusInFrame(): boolean {
  return document.hasFocus() && document.activeElement instanceof HTMLIFrameElement;
}
