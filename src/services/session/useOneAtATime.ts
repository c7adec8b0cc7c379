import { useRef, useState } from 'react';

/** For a submit: `run` ignores a press while the work of the last one goes on, even before the page is drawn again. */
export function useOneAtATime() {
  const [isRunning, setRunning] = useState(false);
  const isTaken = useRef(false);

  const run = async (work: () => Promise<unknown>): Promise<void> => {
    if (isTaken.current) return;
    isTaken.current = true;
    setRunning(true);
    try {
      await work();
    } finally {
      isTaken.current = false;
      setRunning(false);
    }
  };

  return { isRunning, run };
}
