import type { RestResponse, RestResult } from '@/services/http/records';
import { isFields } from '@/services/unknownValues';

export const DxaResponseStatus = { SUCCESS: 1, FAILURE: 0 } as const;
export type DxaResponseStatus = (typeof DxaResponseStatus)[keyof typeof DxaResponseStatus];

interface DxaResponseHeader {
  /** Only the number 1 is success. */
  status: number;
  /** What the next request must carry; empty to keep the present one. */
  nonce?: string;
  errorCode?: string;
  /** ISO 8601. */
  currentTimestamp?: string;
}

/** The body of every answer of the private-bank back end. */
export interface DxaEnvelope<Body = unknown> {
  responseHeader: DxaResponseHeader;
  responseBody: Body;
}

/** What a call yields in place of the answer's body. */
export type DxaResult<Body = unknown> = RestResult<DxaEnvelope<Body>>;

/** The answer of a call: the operation's own body is `response.data.data.responseBody`. */
export type DxaResponse<Body = unknown> = RestResponse<DxaEnvelope<Body>>;

/** The back end's code in the answer that a call was rejected with; nothing for a failure without such an answer. */
export function readErrorCode(failure: unknown): string | undefined {
  const envelope = isFields(failure) && isFields(failure.data) ? failure.data : {};
  const code = isFields(envelope.responseHeader) ? envelope.responseHeader.errorCode : undefined;
  return typeof code === 'string' ? code : undefined;
}

/** What the private-bank back end says of a call that it refused; nothing when the call failed on its way. */
export function readRefusal(failure: unknown): { errorCode: string; errorMessage: string } {
  const envelope = isFields(failure) && isFields(failure.data) ? failure.data : {};
  const { errorCode, errorMessage } = isFields(envelope.responseHeader) ? envelope.responseHeader : {};
  return { errorCode: String(errorCode ?? ''), errorMessage: String(errorMessage ?? '') };
}

export function normalizeDxaResponse<Body>({
  responseHeader,
  responseBody,
}: DxaEnvelope<Body>): DxaResult<Body> {
  const data = { responseHeader, responseBody };
  if (responseHeader.status === DxaResponseStatus.SUCCESS) {
    return { data, isSuccess: true };
  }
  const { errorCode } = responseHeader;
  return {
    data,
    isSuccess: false,
    error: { code: errorCode || 'UNKNOWN_ERROR', description: errorCode || 'An error occurred' },
  };
}

/** Makes the address unique, so that nothing on the way answers from its memory. */
export function appendRandParam(endpoint: string): string {
  const [path, query] = endpoint.split('?');
  const parameters = new URLSearchParams(query);
  parameters.delete('rand');
  parameters.append('rand', String(Date.now()));
  return `${path}?${parameters}`;
}
