/*
 * Keeps two independent timers for a session: a keep-alive that beats at a fixed interval, and an
 * idle watch that warns and then logs out. Each start replaces the running timer of its kind, and
 * either can end the session, which stops both. The idle watch hangs its listeners and its cleanup
 * on one abort signal, so aborting it undoes everything that `startIdle` set up.
 */
import type { IdleTimerOptions, KopaSessionTimerOptions } from '@/services/bridge/records';
import type { HostControls } from './hostControls';
import { hideNativeSheet, showNativeSheet } from './nativeSheet';

const ACTIVITY_EVENTS = ['pointerdown', 'keydown', 'wheel', 'touchstart'];

/** The phone app's timers of a session; one that runs out ends the session with "sessionInvalidated". */
export function createSessionTimers(controls: HostControls, emit: (eventType: string) => void) {
  let keepAlive: ReturnType<typeof setInterval> | undefined;
  let idle: AbortController | undefined;

  function stopKeepAlive(): void {
    clearInterval(keepAlive);
  }

  function stopIdle(): void {
    idle?.abort();
  }

  // Both timers stop before the event goes out, so a listener that starts new ones does not have
  // them stopped again.
  function endSession(): void {
    stopKeepAlive();
    stopIdle();
    emit('sessionInvalidated');
  }

  return {
    /** No request leaves the page: each beat is recorded, and `hostControls.keepAlive` says how it ends. */
    startKeepAlive({ offsetTime, expBaseUrl }: KopaSessionTimerOptions): void {
      stopKeepAlive();
      keepAlive = setInterval(() => {
        controls.calls.push({ service: 'sessionService', method: 'keepAlive', args: [expBaseUrl] });
        // Looked up at each beat, so the outcome can be switched while the timer runs.
        if (controls.keepAlive === 'fail') endSession();
      }, offsetTime * 1000);
    },
    stopKeepAlive,

    startIdle({ warningInterval, logoutInterval, backgroundInterval }: IdleTimerOptions): void {
      stopIdle();
      idle = new AbortController();
      const { signal } = idle;
      let isWarning = false;
      let timers: ReturnType<typeof setTimeout>[] = [];
      let background: ReturnType<typeof setTimeout> | undefined;

      const clear = () => timers.forEach(clearTimeout);
      // Starts both countdowns afresh from now. With a warning at 240 and a logout at 300 seconds,
      // activity at 100 moves them to 340 and 400.
      const arm = () => {
        clear();
        isWarning = false;
        timers = [setTimeout(warn, warningInterval * 1000), setTimeout(endSession, logoutInterval * 1000)];
      };
      const warn = async () => {
        isWarning = true;
        // The logout countdown keeps running while the sheet is open. If it runs out, the abort
        // closes the sheet with "CLOSED", which matches neither answer below.
        const answer = await showNativeSheet({
          title: 'Are you still there?',
          text: `You will be logged out in ${logoutInterval - warningInterval} seconds.`,
          buttons: [
            { label: 'Stay logged in', result: 'stay' },
            { label: 'Log out', result: 'logout' },
          ],
        });
        if (answer === 'stay') arm();
        if (answer === 'logout') {
          stopIdle();
          emit('logoutAction');
        }
      };

      arm();
      for (const eventType of ACTIVITY_EVENTS) {
        // Activity is ignored during the warning. Otherwise the press on "Log out" would itself
        // restart the countdowns.
        window.addEventListener(eventType, () => !isWarning && arm(), { signal, passive: true });
      }
      document.addEventListener(
        'visibilitychange',
        () => {
          // Cleared on each change, so a return to the page before `backgroundInterval` is over
          // cancels this logout. The idle countdowns go on meanwhile.
          clearTimeout(background);
          if (document.hidden) background = setTimeout(endSession, backgroundInterval * 1000);
        },
        { signal },
      );
      // An abort fires this once, however often `stopIdle` is called.
      signal.addEventListener('abort', () => {
        clear();
        clearTimeout(background);
        if (isWarning) hideNativeSheet();
      });
    },
    stopIdle,
  };
}
