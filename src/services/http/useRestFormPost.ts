import { RestHttpClient } from './RestHttpClient';
import {
  type RestMutation,
  type RestMutationOptions,
  type RestRequest,
  type SendOperation,
  useRestMutation,
} from './useRestMutation';

const FORM_HEADERS = { 'Content-Type': 'application/x-www-form-urlencoded' };

type FormBody = Record<string, string>;

const postForm: SendOperation = (baseUrl, endpoint, body, config) =>
  RestHttpClient.getInstance(baseUrl).post(
    endpoint,
    new URLSearchParams(body as FormBody).toString(),
    config,
  );

/** Posts a form. The status in the answer's body is judged only when the request asks for it. */
export function useRestFormPost<Data = unknown, Body extends FormBody = FormBody>(
  { headers, ...request }: RestRequest,
  options: RestMutationOptions<Data, Body> = {},
): RestMutation<Data, Body> {
  return useRestMutation(
    { skipDataStatusCheck: true, ...request, headers: { ...FORM_HEADERS, ...headers } },
    options,
    postForm,
  );
}
