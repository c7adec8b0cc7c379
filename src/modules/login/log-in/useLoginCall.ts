import { usePoorInternetError } from '@/modules/shared/internet/usePoorInternetError';
import { describeFailure } from '@/services/logging/describeFailure';
import { useDxaMutation } from '@/services/private-bank/useDxaMutation';
import { StaleSessionError } from '@/services/session/sessionNumber';
import { useIsOpen } from '@/services/session/useIsOpen';
import type { LoginFormProps } from './LoginForm';

export interface LoginCallOptions extends LoginFormProps {
  /** Shows why the back end refused. */
  onRefused?: (code: string | undefined) => void;
  /** Sent also once the page is left, to clear up after what was begun there. */
  isCleanUp?: boolean;
  /** Breaks the call off. */
  signal?: AbortSignal;
}

/**
 * A call on the way into the application. Its failures are shown here, so that pages only clear up after them. Once the
 * page is left, nothing is shown, nor sent: it would go out in the name of whoever is logged in by then.
 */
export function useLoginCall<ResponseBody, RequestBody>(
  endpoint: string,
  { loginForm, onRefused, isCleanUp = false, signal }: LoginCallOptions,
) {
  const isOpen = useIsOpen();
  const { showPoorInternetError } = usePoorInternetError();
  const { mutateAsync, isLoading } = useDxaMutation<ResponseBody, RequestBody>(
    { endpoint, signal },
    {
      onPoorInternet: (code) => {
        if (!isOpen()) return;
        loginForm?.resetFields();
        showPoorInternetError(code);
      },
      onError: (error) => {
        console.error(`[REST API Error]: ${endpoint}`, describeFailure(error));
        if (isOpen()) onRefused?.(error.code);
      },
    },
  );

  /** `prepare` runs just before the call is sent, if it still is. */
  const call = async (body: RequestBody, prepare?: () => void) => {
    if (!isCleanUp && !isOpen()) throw new StaleSessionError();
    prepare?.();
    return mutateAsync(body);
  };
  return { mutateAsync: call, isLoading };
}
