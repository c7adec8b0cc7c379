import { getSessionNumber, isCurrentSession } from '@/services/session/sessionNumber';
import { untilSessionEnds } from '@/services/session/untilSessionEnds';

/** Ties the waits of one journey to the client's session: each fails with no value once that has ended. */
export function bindToSession() {
  const sessionNumber = getSessionNumber();
  return async <Answer>(wait: Promise<Answer>): Promise<Answer> => {
    const answer = await untilSessionEnds(wait);
    return isCurrentSession(sessionNumber) ? answer : Promise.reject();
  };
}
