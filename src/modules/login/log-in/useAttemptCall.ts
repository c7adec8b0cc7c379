import { StaleSessionError } from '@/services/session/sessionNumber';
import { useIsOpen } from '@/services/session/useIsOpen';
import { type LoginCallOptions, useLoginCall } from './useLoginCall';

/**
 * A call of an attempt to log in, which ends with its page: afterwards it is not sent, and an answer that comes later
 * stores and shows nothing. By then somebody else may be logging in.
 */
export function useAttemptCall<ResponseBody, RequestBody>(endpoint: string, options: LoginCallOptions) {
  const isOpen = useIsOpen();
  const { mutateAsync, isLoading } = useLoginCall<ResponseBody, RequestBody>(endpoint, options);

  const call: typeof mutateAsync = async (...request) => {
    const response = await mutateAsync(...request);
    if (!isOpen()) throw new StaleSessionError();
    return response;
  };

  return { call, isLoading };
}
