import { type UseMutationOptions, type UseMutationResult, useMutation } from '@tanstack/react-query';
import type { AxiosResponse } from 'axios';
import { useRestAdapter } from './AdapterContext';
import { handleRestError, type RestErrorHandlers } from './handleRestError';
import { RequestType, type RestRequestConfig, type RestResponse } from './records';
import { useService } from './ServiceContext';

export interface RestRequest extends RestRequestConfig {
  /** The operation path, normally built with `getPath` of `useApiPath`. */
  endpoint: string;
  /** Replaces the base URL of the experience back end. */
  baseUrl?: string;
}

export interface RestMutationOptions<Data, Body>
  extends Omit<UseMutationOptions<RestResponse<Data>, unknown, Body>, 'mutationFn' | 'onError'>,
    RestErrorHandlers<Body> {
  /** When true an HTTP 403 starts no second factor. */
  skipForbiddenErrorHandler?: boolean;
}

/** Failures go to the handlers given to the hook; a single call may add handlers for what else happens. */
interface CallHandlers<Data, Body> {
  onSuccess?: (response: RestResponse<Data>, body: Body) => void;
  onSettled?: (response: RestResponse<Data> | undefined, failure: unknown, body: Body) => void;
}

export type RestMutation<Data, Body> = Omit<
  UseMutationResult<RestResponse<Data>, unknown, Body>,
  'mutate' | 'mutateAsync'
> & {
  mutate: (body?: Body, handlers?: CallHandlers<Data, Body>) => void;
  /** Rejects with the raw failure: for a refusal by the back end that is its answer. */
  mutateAsync: (body?: Body, handlers?: CallHandlers<Data, Body>) => Promise<RestResponse<Data>>;
  /** True while a request is under way. */
  isLoading: boolean;
};

export type SendOperation = (
  baseUrl: string,
  endpoint: string,
  body: unknown,
  config: RestRequestConfig,
) => Promise<AxiosResponse>;

/** A call of a back end as a mutation; the hooks for the several forms of body stand on it. */
export function useRestMutation<Data, Body>(
  { endpoint, baseUrl: ownBaseUrl, restAdapter, headers, ...config }: RestRequest,
  options: RestMutationOptions<Data, Body>,
  send: SendOperation,
): RestMutation<Data, Body> {
  const { expBaseUrl } = useService();
  const contextAdapter = useRestAdapter();
  const adapter = restAdapter ?? contextAdapter;
  const baseUrl = ownBaseUrl || expBaseUrl;

  const mutation = useMutation<RestResponse<Data>, unknown, Body>({
    ...options,
    mutationFn: (body) => {
      const request = adapter.transformRequest(body, { config, baseUrl, endpoint });
      return send(baseUrl, endpoint, request.payload, {
        ...config,
        headers: { ...headers, ...request.headers },
        customBaseUrl: baseUrl,
        requestType: RequestType.REST,
        restAdapter: adapter,
        authenticateForbiddenHandler: options.skipForbiddenErrorHandler
          ? undefined
          : adapter.hooks?.onForbidden,
        ...request.config,
      });
    },
    onError: (failure, body, context) => handleRestError(failure, body, context, options, adapter),
  });

  return { ...mutation, isLoading: mutation.isPending } as RestMutation<Data, Body>;
}
