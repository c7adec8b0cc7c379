let current = 0;

/**
 * The number of the last log-in that was begun. Before a log-in there is no session yet to tell one person from the
 * next: what one is told, and the button of a dialog that he left open, are his only until another log-in begins.
 */
export function getLogInNumber(): number {
  return current;
}

export function isLatestLogIn(logInNumber: number): boolean {
  return logInNumber === current;
}

/** For a button that may stay before the next person: once another log-in has begun, it does nothing. */
export function untilNextLogIn(run: () => void): () => void {
  const logInNumber = current;
  return () => {
    if (isLatestLogIn(logInNumber)) run();
  };
}

/** For the one place where every log-in begins. */
export function countLogIn(): void {
  current += 1;
}
