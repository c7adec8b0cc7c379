import { isCancel } from 'axios';
import { useEffect, useState } from 'react';
import { BASE_PATH } from '@/modules/shared/api';
import { type RestResponse, ServiceError, UNREADABLE_ANSWER } from '@/services/http/records';
import { useApiPath } from '@/services/http/useApiPath';
import { useRestPost } from '@/services/http/useRestPost';
import { StaleSessionError } from '@/services/session/sessionNumber';
import { isFields } from '@/services/unknownValues';

/** A cancelled second factor, a page that was left, a session that has ended: nobody waits for a message. */
export const isAbandoned = (failure: unknown): boolean =>
  !failure || failure instanceof StaleSessionError || isCancel(failure);

/** An answer that says nothing must not pass for one that demands nothing. */
export function insistOnData(data: unknown): void {
  if (!isFields(data)) throw new ServiceError(UNREADABLE_ANSWER);
}

/** Posts an operation of the log-in. Every failure is the caller's to tell, a 401 too; nothing sent is kept. */
export function useLoginPost<Data, Body = object>(
  operationPath: string,
  signal?: AbortSignal,
): (body: Body) => Promise<RestResponse<Data | null | undefined>> {
  const { getPath } = useApiPath();
  return useRestPost<Data | null | undefined, Body>(
    { endpoint: getPath(BASE_PATH.SECURITY, operationPath), signal },
    { skipUnauthorizedErrorHandler: true, onError: () => {}, gcTime: 0 },
  ).mutateAsync;
}

/**
 * For the calls that open a session. No session number tells their late answers from those of a newer log-in, so they
 * end with the page that made them.
 */
export function useOpeningPost<Data, Body>(operationPath: string) {
  const [signal, setSignal] = useState<AbortSignal>();
  useEffect(() => {
    const page = new AbortController();
    setSignal(page.signal);
    return () => page.abort();
  }, []);
  const post = useLoginPost<Data, Body>(operationPath, signal);

  return async (body: Body) => {
    const response = await post(body);
    insistOnData(response.data.data);
    return response;
  };
}
