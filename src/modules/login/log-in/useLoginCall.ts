import { usePoorInternetError } from '@/modules/shared/internet/usePoorInternetError';
import { describeFailure } from '@/services/logging/describeFailure';
import { useDxaMutation } from '@/services/private-bank/useDxaMutation';
import type { LoginFormProps } from './LoginForm';

export interface LoginCallOptions extends LoginFormProps {
  /** Shows why the back end refused. */
  onRefused?: (code: string | undefined) => void;
  /** Whether somebody still waits for the answer. */
  isWanted?: () => boolean;
}

/** A call on the way into the application. Its failures are shown here, so that pages only clear up after them. */
export function useLoginCall<ResponseBody, RequestBody>(
  endpoint: string,
  { loginForm, onRefused, isWanted = () => true }: LoginCallOptions,
) {
  const { showPoorInternetError } = usePoorInternetError();
  return useDxaMutation<ResponseBody, RequestBody>(
    { endpoint },
    {
      onPoorInternet: (code) => {
        if (!isWanted()) return;
        loginForm?.resetFields();
        showPoorInternetError(code);
      },
      onError: (error) => {
        console.error(`[REST API Error]: ${endpoint}`, describeFailure(error));
        if (isWanted()) onRefused?.(error.code);
      },
    },
  );
}
