import { RestHttpClient } from './RestHttpClient';
import {
  type RestMutation,
  type RestMutationOptions,
  type RestRequest,
  type SendOperation,
  useRestMutation,
} from './useRestMutation';

const postJson: SendOperation = (baseUrl, endpoint, body, config) =>
  RestHttpClient.getInstance(baseUrl).post(endpoint, body, config);

/** Posts JSON to the experience back end. The operation's result is `response.data.data`. */
export function useRestPost<Data = unknown, Body = unknown>(
  request: RestRequest,
  options: RestMutationOptions<Data, Body> = {},
): RestMutation<Data, Body> {
  return useRestMutation(request, options, postJson);
}
