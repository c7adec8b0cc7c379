import type { DxaResponse } from '@/services/private-bank/envelope';
import type { DxaLoginResponse } from '../api';
import type { LoginFormProps } from './LoginForm';
import { useAttemptCall } from './useAttemptCall';
import { useDxaLoginResponse } from './useDxaLoginResponse';
import { useTesterChoice } from './useTesterChoice';

interface SessionCallOptions extends LoginFormProps {
  endpoint: string;
  onRefused: (code: string | undefined) => void;
  /** Shows that the answer, though a success, opens no session. */
  onIncomplete: () => void;
}

/** A log-in call: it resolves once the session that it opened is stored, and the status is PASSWORD_VERIFIED. */
export function useSessionCall<Request extends { userId: string }>({
  endpoint,
  onIncomplete,
  ...options
}: SessionCallOptions) {
  const { call } = useAttemptCall<DxaLoginResponse, Request>(endpoint, options);
  const { chooseTesterMode } = useTesterChoice();
  const { persistLoginResponse } = useDxaLoginResponse();

  return async (request: Request): Promise<DxaResponse<DxaLoginResponse>> => {
    chooseTesterMode(request.userId);
    const response = await call(request);
    try {
      persistLoginResponse(response, { userId: request.userId });
    } catch (error) {
      onIncomplete();
      throw error;
    }
    return response;
  };
}
