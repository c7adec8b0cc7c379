import { onSessionEnd } from './sessionNumber';

/** Waits for the work, but fails with no value, as if cancelled, when the session ends first. */
export function untilSessionEnds<Result>(wait: Promise<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    const stopListening = onSessionEnd(() => reject());
    wait.then(resolve, reject).finally(stopListening);
  });
}
