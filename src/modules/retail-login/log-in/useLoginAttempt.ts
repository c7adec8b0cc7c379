import { useRef } from 'react';
import { ChangeCredentialCompleteType } from '@/modules/shared/change-credential/records';
import { getSessionNumber, isCurrentSession } from '@/services/session/sessionNumber';
import { useAuthStatus } from '@/services/session/useAuthStatus';
import { AuthStatus } from '@/services/session/useAuthStatusStore';
import { useOneAtATime } from '@/services/session/useOneAtATime';
import { useForgetSession } from './useForgetSession';

let turnsTaken = 0;

/**
 * Each log-in and each log-out takes a turn. Whoever clears up after a wait asks first whether a newer one has begun:
 * what he would clear belongs to that by then.
 */
export function takeTurn(): () => boolean {
  turnsTaken += 1;
  const own = turnsTaken;
  return () => turnsTaken !== own;
}

/** The client is on his way to the log-out page, whose call still needs the session. */
const isLoggingOut = (failure: unknown) =>
  failure instanceof Error && failure.message === ChangeCredentialCompleteType.RE_LOGIN_REQUIRED;

type Profile = (done: () => void) => unknown;

interface LoginAttemptOptions {
  /** Profiles the device anew, on pages that do so. */
  profile?: Profile;
  /** After every attempt, however it went. */
  onEnd?: () => void;
}

/** Runs a page's attempts, one at a time. The step that fails shows its own dialog; here the page only starts afresh. */
export function useLoginAttempt({ profile, onEnd }: LoginAttemptOptions) {
  const { getAuthStatus } = useAuthStatus();
  const forgetSession = useForgetSession();
  const { isRunning: loading, run } = useOneAtATime();
  const profiling = useRef(Promise.resolve());

  /** The next attempt waits for this profile. */
  const renewGate = (start = profile): void => {
    if (start) profiling.current = new Promise((done) => start(done));
  };

  const startAfresh = () => {
    forgetSession();
    renewGate();
  };

  /** Never rejects. */
  const attempt = (logIn: (profiling: Promise<void>) => Promise<void>): Promise<void> =>
    run(async () => {
      const isOvertaken = takeTurn();
      // The browser's history leads here also from a session, or from the middle of a log-in.
      if (getAuthStatus() !== AuthStatus.UNAUTHENTICATED) startAfresh();
      const session = getSessionNumber();
      const isOver = await logIn(profiling.current).then(
        // A new soft token ends the session without a failure: the client has to log in once more.
        () => !isCurrentSession(session),
        (failure) => !isLoggingOut(failure),
      );
      if (isOver && !isOvertaken()) startAfresh();
      onEnd?.();
    });

  return { loading, attempt, renewGate };
}
