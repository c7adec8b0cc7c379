/*
 * Carries session state between the REST back end and two stores, one for request headers and one
 * for the user's tokens. Outgoing requests read their headers from the store; handleResponse
 * writes the nonce, session id and tokens of an answer back, so that later requests use them.
 * Answers are judged by HTTP status, by shape and by envelope status. A 403 that asks for a second
 * factor goes through handleError, which obtains a proof and repeats the request. Hooks tell the
 * surrounding app of new tokens and one-time password demands.
 */
import { AxiosError, type AxiosResponse } from 'axios';
import { describeFailure } from '@/services/logging/describeFailure';
import { KOPA_NONCE_HEADER, useRestRequestHeaderStore } from '@/services/session/useRestRequestHeaderStore';
import { useUserContextStore } from '@/services/session/useUserContext';
import { isFields } from '@/services/unknownValues';
import { BaseRestAdapter } from './BaseRestAdapter';
import {
  type AdapterHooks,
  NextAuth,
  type RestAdapterContract,
  type RestError,
  type RestRequestConfig,
  type RestResponseEnvelope,
  type RestResult,
  RestStatus,
  ServiceError,
  type TransformedRequest,
  UNREADABLE_ANSWER,
} from './records';

function readHeader({ headers }: AxiosResponse, ...names: string[]): string {
  // Names are tried in order and the first with a value wins; an empty string means that none had
  // one.
  const name = names.find((candidate) => headers[candidate]);
  return name ? String(headers[name]) : '';
}

/** Speaks with the experience back end: its envelope, its session headers, its demands for a second factor. */
export class RestAdapter extends BaseRestAdapter implements RestAdapterContract {
  readonly type = 'REST';
  override readonly supportsMfaHandling = true;
  override readonly hooks?: AdapterHooks;

  constructor(hooks?: AdapterHooks) {
    super();
    this.hooks = hooks;
  }

  /**
   * The body passes unchanged; the headers are read from the store at the moment of the call, not
   * when the adapter is created.
   */
  transformRequest(body: unknown): TransformedRequest {
    return { payload: body, headers: this.getStateHeaders() };
  }

  transformResponse({ data: body }: AxiosResponse<RestResponseEnvelope>): RestResult {
    return {
      data: body.data,
      isSuccess: body.status === RestStatus.SUCCESS,
      error: body.error && this.normalizeError(body.error),
    };
  }

  /**
   * The HTTP status is checked first, then the shape, and only then the envelope's status, which
   * can be read only from an object with fields.
   */
  validateResponse(response: AxiosResponse<RestResponseEnvelope>): void {
    if (!this.isHttpSuccess(response.status)) {
      throw new ServiceError('HTTP_ERROR', 'HTTP_ERROR', 'HTTP status code error');
    }
    // The sign-in page of a public network, for example.
    if (response.data && !isFields(response.data)) {
      throw new ServiceError(UNREADABLE_ANSWER);
    }
    if (response.data.status === RestStatus.FAILURE) {
      // Throws the response itself, not an Error, so that extractError can find the record under
      // data.error.
      throw response;
    }
  }

  extractState(response: AxiosResponse): Record<string, string> {
    return { [KOPA_NONCE_HEADER]: readHeader(response, KOPA_NONCE_HEADER) };
  }

  getStateHeaders(): Record<string, string> {
    const header = useRestRequestHeaderStore.getState().getRestRequestHeader();
    // The loose comparison drops null and undefined but keeps empty strings.
    return Object.fromEntries(Object.entries(header).filter(([, value]) => value != null));
  }

  /**
   * The order matters: nonce, session id and tokens are stored before the wait for the one-time
   * password, so requests made meanwhile already read the new values. They also stay stored if the
   * password is never entered. A failure is logged and thrown on, so the request still fails.
   */
  async handleResponse(response: AxiosResponse<RestResponseEnvelope>): Promise<void> {
    this.persistState(this.extractState(response));
    try {
      this.syncSessionHeaders(response);
      this.rotateAuthTokens(response);
      await this.handleOtpElevation(response);
    } catch (error) {
      console.error('handleResponse ~ error:', describeFailure(error));
      throw error;
    }
  }

  syncSessionHeaders(response: AxiosResponse): void {
    const sessionId = readHeader(response, 'x-auth-token');
    // An answer without the header leaves the stored session id as it is.
    if (sessionId) {
      useRestRequestHeaderStore.getState().setKopaSessionId(sessionId);
    }
  }

  /** Takes new tokens over. They count only as a pair. */
  rotateAuthTokens(response: AxiosResponse): void {
    const accessToken = readHeader(response, 'access-token', 'csl-access-token');
    const refreshToken = readHeader(response, 'refresh-token', 'csl-refresh-token');
    const user = useUserContextStore.getState();
    // Read before the update below, because both the comparison and startPolling refer to the
    // earlier pair. With a1 and r1 held, an answer with a2 and r2 sets "Bearer a2" and gives
    // startPolling false.
    const held = user.getUserCommonContext();
    const isKnown = accessToken === held.accessToken && refreshToken === held.refreshToken;
    if (!accessToken || !refreshToken || isKnown) {
      return;
    }
    useRestRequestHeaderStore.getState().updateRestRequestHeader({ Authorization: `Bearer ${accessToken}` });
    user.updateUserCommonContext({ accessToken, refreshToken });
    this.hooks?.onAuthTokenRotated?.({
      accessToken,
      refreshToken,
      tokenExpireIn: readHeader(response, 'token-expire-in') || undefined,
      startPolling: !held.refreshToken,
    });
  }

  /** Holds the answer until the client has entered the one-time password that it demands. */
  async handleOtpElevation({ data: { data } }: AxiosResponse<RestResponseEnvelope>): Promise<void> {
    // A rejection by the hook travels up through handleResponse and fails the request. Without a
    // hook the answer passes at once.
    if (isFields(data) && data.nextAuth === NextAuth.OTP) {
      await this.hooks?.onOtpElevation?.(data);
    }
  }

  persistState({ [KOPA_NONCE_HEADER]: nonce }: Record<string, string>): void {
    // extractState gives an empty string when the answer has no nonce; the check keeps that from
    // overwriting the stored one.
    if (nonce) {
      useRestRequestHeaderStore.getState().setKopaNonce(nonce);
    }
  }

  /**
   * The back end's error record, or that of a failed second factor. A failed exchange has none: its record is
   * empty, and screens show their general message.
   */
  extractError(failure: unknown): RestError {
    // Both error classes have a code of their own, which must not be mistaken for one from the
    // back end.
    if (!isFields(failure) || failure instanceof AxiosError || failure instanceof ServiceError) {
      return {};
    }
    // Takes two shapes: a thrown response, with its record under data.error, and a bare record
    // such as { code: 'ST-LOCKED' } from a failed second factor.
    const record = 'data' in failure ? isFields(failure.data) && failure.data.error : failure;
    return isFields(record) ? this.normalizeError(record) : {};
  }

  async handleError(
    failure: unknown,
    config: RestRequestConfig,
    retry: (config: RestRequestConfig) => Promise<AxiosResponse>,
  ): Promise<AxiosResponse> {
    const handler = config.authenticateForbiddenHandler;
    if (!handler || !this.shouldRetryWithMfa(failure, config)) {
      throw failure;
    }
    // Stands outside the try: if the client cancels, the rejection reaches the caller unchanged
    // and complete is not called, as there is no proof to complete.
    const proof = await handler.authenticate(failure.response.data.error);
    const { field, value, additionalField } = proof;
    // Answers may have renewed the session headers while the client was typing.
    const headers = { ...config.headers, ...this.getStateHeaders(), ...additionalField };
    try {
      // The await is needed: without it, finally would run before the repeat has settled. The
      // proof's field is written last and so wins over a header of the same name. The config keeps
      // its handler, so a further refusal can be answered again.
      return await retry({ ...config, headers: field ? { ...headers, [field]: value } : headers });
    } finally {
      handler.complete(proof);
    }
  }

  /**
   * A 403 with a failure envelope and the code "EAPI-OTP-REQUIRED" qualifies if there is a
   * handler; the same answer with an empty error does not. Refusals thrown by validateResponse are
   * plain responses, not AxiosErrors, and so never qualify.
   */
  shouldRetryWithMfa(
    failure: unknown,
    config: RestRequestConfig,
  ): failure is { response: AxiosResponse<{ error: RestError }> } {
    const response = failure instanceof AxiosError ? failure.response : undefined;
    return (
      response?.status === 403 &&
      config.authenticateForbiddenHandler !== undefined &&
      this.supportsMfaHandling &&
      response.data?.status === RestStatus.FAILURE &&
      Boolean(response.data.error?.code)
    );
  }

  /**
   * Copies just these four fields; anything else in the record is left behind.
   */
  normalizeError({ code, title, description, meta }: RestError): RestError {
    return { code, title, description, meta };
  }
}

/** The adapter of every REST request that names no other. */
export const restAdapter = new RestAdapter();
