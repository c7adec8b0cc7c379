/*
 * Joins the shared REST post hook to the private-bank adapter, which wraps the body and reads the
 * answer, and gives the address a `rand` parameter.
 */
import { createRestPostHook } from '@/services/http/createRestPostHook';
import type { RestMutation, RestMutationOptions, RestRequest } from '@/services/http/useRestMutation';
import { dxaAdapter } from './DxaAdapter';
import { appendRandParam, type DxaEnvelope } from './envelope';

/**
 * Made once for the module, so every render calls the same hook.
 */
const useDxaPost = createRestPostHook(dxaAdapter);

export type DxaMutationOptions<ResponseBody, RequestBody> = RestMutationOptions<
  DxaEnvelope<ResponseBody>,
  RequestBody
>;

/** Posts to the private-bank back end. The operation's body is `response.data.data.responseBody`. */
export function useDxaMutation<ResponseBody = unknown, RequestBody = unknown>(
  { endpoint, ...request }: RestRequest,
  options?: DxaMutationOptions<ResponseBody, RequestBody>,
): RestMutation<DxaEnvelope<ResponseBody>, RequestBody> {
  // A `rand` already in the endpoint is replaced, not doubled; other parameters keep their order
  // before it.
  return useDxaPost({ ...request, endpoint: appendRandParam(endpoint) }, options);
}
