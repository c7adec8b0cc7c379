import { useApiPath } from '@/services/http/useApiPath';
import { describeFailure } from '@/services/logging/describeFailure';
import { useDxaMutation } from '@/services/private-bank/useDxaMutation';
import { StaleSessionError } from '@/services/session/sessionNumber';
import { getApiErrorCode } from './apiErrors';

export interface CallFailure {
  isAccepted: false;
  /** The back end's; empty when it gave none, or no answer came. */
  code: string;
  /** The session has ended or is ending, so there is nobody to tell. */
  isSessionOver: boolean;
  error: unknown;
}

export type CallResult<Answer> = { isAccepted: true; body: Answer | undefined } | CallFailure;

export function toCallFailure(error: unknown): CallFailure {
  const code = getApiErrorCode(error);
  const isSessionOver = error instanceof StaleSessionError || code === 'ERR_SEC_SESSION_TIMEOUT';
  return { isAccepted: false, code, isSessionOver, error };
}

/**
 * One operation of the private-bank back end. `call` never rejects: a failure is logged and given as a record, and so
 * is a refusal in tester mode, with which the client resolves.
 */
export function useServicingCall<Answer = unknown, Request = object>(
  basePath: string,
  operation: string,
  failureLine = `[REST API Error]: ${operation}`,
) {
  const { getPath } = useApiPath();
  const { mutateAsync, isLoading } = useDxaMutation<Answer | null, Request>({
    endpoint: getPath(basePath, operation),
  });

  const fail = (error: unknown): CallFailure => {
    const failure = toCallFailure(error);
    if (!failure.isSessionOver) console.error(failureLine, describeFailure(error), failure.code);
    return failure;
  };

  const call = async (request?: Request): Promise<CallResult<Answer>> => {
    try {
      const response = await mutateAsync(request);
      const { isSuccess, data } = response.data;
      return isSuccess ? { isAccepted: true, body: data.responseBody ?? undefined } : fail(response);
    } catch (error) {
      return fail(error);
    }
  };

  return { call, isLoading };
}
