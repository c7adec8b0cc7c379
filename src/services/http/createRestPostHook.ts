import type { RestAdapterContract } from './records';
import type { RestMutation, RestMutationOptions, RestRequest } from './useRestMutation';
import { useRestPost } from './useRestPost';

/** A `useRestPost` for the back end of the given adapter. */
export function createRestPostHook(restAdapter: RestAdapterContract) {
  // biome-ignore lint/correctness/noComponentHookFactories: made once for each back end, at module level
  return function useAdapterPost<Data = unknown, Body = unknown>(
    request: RestRequest,
    options?: RestMutationOptions<Data, Body>,
  ): RestMutation<Data, Body> {
    return useRestPost({ ...request, restAdapter }, options);
  };
}
