import { BASE_PATH } from '@/modules/shared/api';
import { restAdapter } from '@/services/http/RestAdapter';
import { useApiPath } from '@/services/http/useApiPath';
import { useRestPost } from '@/services/http/useRestPost';
import { withoutNulls } from '@/services/http/withoutNulls';
import type { RequestState } from '../stores/requestState';

export const LOADING: RequestState = { isLoading: true, isError: false, errorMsg: '' };
export const LOADED: RequestState = { isLoading: false, isError: false, errorMsg: '' };

export const toFailedState = (failure: unknown): RequestState => ({
  isLoading: false,
  isError: true,
  errorMsg: restAdapter.extractError(failure).description ?? '',
});

/** For a failure that needs no further word. */
export const ignore = () => {};

/**
 * Posts to one of the hub's operations and gives the answer's data record. Only its own fields can be null: for some
 * lists that means something else than absence.
 */
export function usePaymentCall<Data extends object>(path: string, { skipDefaultErrorHook = false } = {}) {
  const endpoint = useApiPath().getPath(BASE_PATH.PAYMENT, path);
  const { mutateAsync } = useRestPost<Data | undefined, object>(
    { endpoint, keepsNulls: true },
    skipDefaultErrorHook ? { onError: ignore } : {},
  );

  return async (body: object = {}): Promise<Partial<Data>> => {
    const fields = Object.entries((await mutateAsync(body)).data.data ?? {});
    return Object.fromEntries(fields.map(([name, value]) => [name, withoutNulls(value)])) as Partial<Data>;
  };
}
