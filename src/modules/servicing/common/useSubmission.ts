import { useRef, useState } from 'react';
import { type IsWanted, useLatestRequest } from '@/services/session/latestRequest';

/** Lets a page do one thing at a time. The work is told whether the client is still there to be led on. */
export function useSubmission() {
  const request = useLatestRequest();
  const isRunning = useRef(false);
  const [isBusy, setBusy] = useState(false);

  const submit = async (work: (isWanted: IsWanted) => Promise<unknown>): Promise<void> => {
    if (isRunning.current) return;
    isRunning.current = true;
    setBusy(true);
    try {
      await work(request.begin());
    } finally {
      isRunning.current = false;
      setBusy(false);
    }
  };

  return { isBusy, submit };
}
