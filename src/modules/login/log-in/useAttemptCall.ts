import { useEffect, useState } from 'react';
import { StaleSessionError } from '@/services/session/sessionNumber';
import { useIsOpen } from '@/services/session/useIsOpen';
import { type LoginCallOptions, useLoginCall } from './useLoginCall';

/**
 * A call of an attempt to log in, which ends with its page: afterwards it is not sent, and one that is under way is
 * broken off. By then somebody else may be logging in, and its answer would put its cookie over his.
 */
export function useAttemptCall<ResponseBody, RequestBody>(endpoint: string, options: LoginCallOptions) {
  const isOpen = useIsOpen();
  const [ending, setEnding] = useState(() => new AbortController());
  useEffect(() => {
    // React may close a page and open it again as it is.
    if (ending.signal.aborted) setEnding(new AbortController());
    return () => ending.abort();
  }, [ending]);
  const { mutateAsync, isLoading } = useLoginCall<ResponseBody, RequestBody>(endpoint, {
    ...options,
    signal: ending.signal,
  });

  const assertOpen = () => {
    if (!isOpen()) throw new StaleSessionError();
  };
  const call: typeof mutateAsync = (...request) => mutateAsync(...request).finally(assertOpen);

  return { call, isLoading };
}
