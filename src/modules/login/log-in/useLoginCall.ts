import { usePoorInternetError } from '@/modules/shared/internet/usePoorInternetError';
import { describeFailure } from '@/services/logging/describeFailure';
import { useDxaMutation } from '@/services/private-bank/useDxaMutation';
import { useIsOpen } from '@/services/session/useIsOpen';
import type { LoginFormProps } from './LoginForm';

export interface LoginCallOptions extends LoginFormProps {
  /** Shows why the back end refused. */
  onRefused?: (code: string | undefined) => void;
}

/** A call on the way into the application. Its failures are shown here, so that pages only clear up after them; once the page is left, nothing is shown. */
export function useLoginCall<ResponseBody, RequestBody>(
  endpoint: string,
  { loginForm, onRefused }: LoginCallOptions,
) {
  const isOpen = useIsOpen();
  const { showPoorInternetError } = usePoorInternetError();
  return useDxaMutation<ResponseBody, RequestBody>(
    { endpoint },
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
}
