import { startTransition, useLayoutEffect, useRef, useState } from 'react';

/**
 * For a submit: `run` ignores a press while the work of the last one goes on, even before the page is drawn again. Work
 * that resolves with a function has it lead to the next page, and goes on until that is drawn: its code may have to come.
 */
export function useOneAtATime() {
  const [isRunning, setRunning] = useState(false);
  const isTaken = useRef(false);
  // Also when the client goes back before the next page has come.
  useLayoutEffect(() => {
    if (!isRunning) return;
    return () => {
      isTaken.current = false;
    };
  }, [isRunning]);

  const free = (): void => {
    isTaken.current = false;
    setRunning(false);
  };

  const run = async (work: () => Promise<unknown>): Promise<void> => {
    if (isTaken.current) return;
    isTaken.current = true;
    setRunning(true);
    try {
      const leadOn = await work();
      if (typeof leadOn !== 'function') return free();
      // What changes in one transition is drawn at once.
      startTransition(() => {
        setRunning(false);
        leadOn();
      });
    } catch (failure) {
      free();
      throw failure;
    }
  };

  return { isRunning, run };
}
