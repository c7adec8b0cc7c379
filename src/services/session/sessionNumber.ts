import { describeFailure } from '@/services/logging/describeFailure';

let current = 1;
const endListeners = new Set<() => void>();

/**
 * The number of the client's session. Whoever waits for an answer keeps the number with which he asked, and
 * drops the answer when another session has begun since.
 */
export function getSessionNumber(): number {
  return current;
}

export function isCurrentSession(sessionNumber: number): boolean {
  return sessionNumber === current;
}

/** Calls `listener` whenever a session ends, before anybody hears of the new status. Returns the way out. */
export function onSessionEnd(listener: () => void): () => void {
  endListeners.add(listener);
  return () => {
    endListeners.delete(listener);
  };
}

/** For the status store alone: ends the session, so that answers still under way belong to nobody. */
export function endSession(): void {
  current += 1;
  for (const listener of [...endListeners]) {
    try {
      listener();
    } catch (error) {
      console.error('A wait could not be cancelled at the end of the session:', describeFailure(error));
    }
  }
}

/** The answer to a request of a session that has ended: nothing of it may be stored or shown. */
export class StaleSessionError extends Error {
  override readonly name = 'StaleSessionError';
  readonly code = 'STALE_SESSION';

  constructor() {
    super('The session that asked for this has ended.');
  }
}
