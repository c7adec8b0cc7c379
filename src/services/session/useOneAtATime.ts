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
    const free = () => {
      isTaken.current = false;
    };
    return isRunning ? free : undefined;
  }, [isRunning]);

  const run = async (work: () => Promise<unknown>): Promise<void> => {
    if (isTaken.current) return;
    isTaken.current = true;
    setRunning(true);
    let outcome: unknown;
    try {
      outcome = await work();
    } finally {
      const leadOn = outcome;
      if (typeof leadOn === 'function') {
        // What changes in one transition is drawn at once.
        startTransition(() => {
          setRunning(false);
          leadOn();
        });
      } else {
        isTaken.current = false;
        setRunning(false);
      }
    }
  };

  return { isRunning, run };
}
