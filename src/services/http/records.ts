import type { AxiosRequestConfig, AxiosResponse } from 'axios';

/** The REST client hands "restful" requests to their adapter and passes the answers of others unchanged. */
export const RequestType = {
  ASSET: 'asset',
  CSL: 'csl',
  REST: 'restful',
  SCHEMA: 'schema',
} as const;
export type RequestType = (typeof RequestType)[keyof typeof RequestType];

export const RestStatus = { SUCCESS: '1', FAILURE: '0' } as const;
export type RestStatus = (typeof RestStatus)[keyof typeof RestStatus];

/** What an answer may demand before its result is used. */
export const NextAuth = { OTP: 'otp' } as const;
export type NextAuth = (typeof NextAuth)[keyof typeof NextAuth];

export interface RestError {
  code?: string;
  title?: string;
  description?: string;
  meta?: Record<string, unknown>;
}

/** The body of every answer of the experience back end. */
export interface RestResponseEnvelope<Data = unknown> {
  status: string;
  data?: Data;
  error?: RestError;
}

/** What a caller receives in place of the body. */
export interface RestResult<Data = unknown> {
  data: Data;
  isSuccess: boolean;
  error?: RestError;
}

/** The answer of a REST call: its `data` is the result, so the operation's own data is `response.data.data`. */
export type RestResponse<Data = unknown> = AxiosResponse<RestResult<Data>>;

/** A failure of our own; its message is its code. */
export class ServiceError extends Error {
  override readonly name = 'ServiceError';

  constructor(
    readonly code: string,
    readonly title?: string,
    readonly description?: string,
  ) {
    super(code);
  }
}

/** The code of a `ServiceError` for an answer that is not in the form its adapter reads. */
export const UNREADABLE_ANSWER = 'UNREADABLE_ANSWER';

interface AuthTokenRotation {
  accessToken: string;
  refreshToken: string;
  tokenExpireIn?: string;
  /** True when no refresh token was held before. */
  startPolling: boolean;
}

/** The HTTP headers that prove a second factor. */
export interface SecondFactorProof {
  field: string;
  value: string;
  additionalField?: Record<string, string>;
}

/** Answers an HTTP 403 that asks for a second factor. */
export interface ForbiddenHandler {
  /** Runs the second-factor step. Rejects with no value when the client cancels it. */
  authenticate(error: RestError): Promise<SecondFactorProof>;
  /** Called with what `authenticate` gave, once the request repeated with it has finished, with success or not. */
  complete(proof: SecondFactorProof): void;
}

/** The application's handlers, attached to an adapter. */
export interface AdapterHooks {
  onAuthTokenRotated?: (rotation: AuthTokenRotation) => void;
  /** The answer is held until this completes. */
  onOtpElevation?: (data: unknown) => Promise<void> | void;
  onUnauthorized?: (error: RestError) => void;
  onForbidden?: ForbiddenHandler;
  /** Gets the failure itself too: the record does not tell a closed back end from a refusal. */
  onError?: (error: RestError, failure: unknown) => void;
}

/** The configuration of one request: the HTTP client's fields and our own. */
export interface RestRequestConfig extends Omit<AxiosRequestConfig, 'headers'> {
  /** Headers without a value are not sent. */
  headers?: Record<string, string | undefined>;
  requestType?: RequestType;
  /** The base URL of this one request. */
  customBaseUrl?: string;
  /** The adapter that handles this request; the shared one when absent. */
  restAdapter?: RestAdapterContract;
  authenticateForbiddenHandler?: ForbiddenHandler;
  /** When true the status in the body is not judged. */
  skipDataStatusCheck?: boolean;
  /** For a caller that needs the answer as it came. Everybody else finds null fields and items absent. */
  keepsNulls?: boolean;
}

/** What an adapter is told about a call beside its body. */
export interface RestCall {
  /** The caller's further request fields. */
  config: RestRequestConfig;
  baseUrl: string;
  endpoint: string;
}

export interface TransformedRequest {
  payload: unknown;
  headers?: Record<string, string | undefined>;
  /** Fields that win over everything else in the request's configuration. */
  config?: RestRequestConfig;
}

/**
 * What the REST client and the mutation hooks call on an adapter. Every back end that speaks its own
 * envelope plugs in here; the session check stands before all of these operations.
 */
export interface RestAdapterContract {
  readonly type: string;
  readonly supportsMfaHandling: boolean;
  readonly hooks?: AdapterHooks;
  transformRequest(body: unknown, call: RestCall): TransformedRequest;
  /** Gives what replaces the answer's body. */
  transformResponse(response: AxiosResponse): RestResult;
  /** Throws the answer itself when the back end reports a failure in it. */
  validateResponse?(response: AxiosResponse): void;
  /** Session state that every request carries as headers. */
  getStateHeaders?(): Record<string, string>;
  /** Takes session state over from an answer; in its absence `extractState` and `persistState` do. */
  handleResponse?(response: AxiosResponse): Promise<void>;
  extractState?(response: AxiosResponse): Record<string, string>;
  persistState?(state: Record<string, string>): void;
  extractError?(failure: unknown): RestError | undefined;
  /** May answer a failed exchange by sending the request again; else rejects. */
  handleError?(
    failure: unknown,
    config: RestRequestConfig,
    retry: (config: RestRequestConfig) => Promise<AxiosResponse>,
  ): Promise<AxiosResponse>;
}
