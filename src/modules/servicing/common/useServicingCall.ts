import { useApiPath } from '@/services/http/useApiPath';
import { describeFailure } from '@/services/logging/describeFailure';
import { useDxaMutation } from '@/services/private-bank/useDxaMutation';
import { getApiErrorCode, isSessionOver } from './apiErrors';
import { useApiErrorDialog } from './useApiErrorDialog';

export interface CallFailure {
  isAccepted: false;
  /** The back end's; empty when it gave none, or no answer came. */
  code: string;
  /** The session has ended or is ending, so there is nobody to tell. */
  isSessionOver: boolean;
  error: unknown;
}

export type CallResult<Answer> = { isAccepted: true; body: Answer | undefined } | CallFailure;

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
    const failure = {
      isAccepted: false,
      code: getApiErrorCode(error),
      isSessionOver: isSessionOver(error),
      error,
    } as const;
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

/** An operation that changes a setting. It gives whether it was changed; if not, the client has been told. */
export function useServicingChange<Request>(basePath: string, operation: string) {
  const { call } = useServicingCall<unknown, Request>(basePath, operation);
  const { showErrorDialogFromError } = useApiErrorDialog();
  return async (request: Request): Promise<boolean> => {
    const answer = await call(request);
    if (!answer.isAccepted) showErrorDialogFromError(answer.error);
    return answer.isAccepted;
  };
}
