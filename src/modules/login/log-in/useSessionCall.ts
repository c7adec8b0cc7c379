import type { DxaResponse } from '@/services/private-bank/envelope';
import type { DxaLoginResponse } from '../api';
import type { LoginFormProps } from './LoginForm';
import { useDxaLoginResponse } from './useDxaLoginResponse';
import { useOpeningCall } from './useOpeningCall';

interface SessionCallOptions extends LoginFormProps {
  endpoint: string;
  onRefused: (code: string | undefined) => void;
  /** Shows that the answer, though a success, opens no session. */
  onIncomplete: () => void;
  /** The directory has signed him in, and the address names him. */
  isSignedOn?: boolean;
}

/** A log-in call: it resolves once the session that it opened is stored, and the status is PASSWORD_VERIFIED. */
export function useSessionCall<Request extends { userId: string }>({
  endpoint,
  onIncomplete,
  isSignedOn = false,
  ...options
}: SessionCallOptions) {
  const open = useOpeningCall<DxaLoginResponse, Request>(endpoint, options);
  const { persistLoginResponse } = useDxaLoginResponse();

  return async (request: Request): Promise<DxaResponse<DxaLoginResponse>> => {
    const response = await open(request, isSignedOn ? undefined : request.userId);
    try {
      persistLoginResponse(response, { userId: request.userId });
    } catch (error) {
      onIncomplete();
      throw error;
    }
    return response;
  };
}
