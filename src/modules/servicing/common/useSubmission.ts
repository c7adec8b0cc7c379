import { type IsWanted, useLatestRequest } from '@/services/session/latestRequest';
import { useOneAtATime } from '@/services/session/useOneAtATime';

/** Lets a page do one thing at a time. The work is told whether the client is still there to be led on. */
export function useSubmission() {
  const request = useLatestRequest();
  const { isRunning, run } = useOneAtATime();
  return {
    isBusy: isRunning,
    submit: (work: (isWanted: IsWanted) => Promise<unknown>) => run(() => work(request.begin())),
  };
}
