import { AxiosError } from 'axios';
import { StaleSessionError } from '@/services/session/sessionNumber';
import type { RestAdapterContract, RestError } from './records';
import { type PoorInternetHandler, reportPoorInternet } from './reportPoorInternet';

export interface RestErrorHandlers<Body> {
  /** The caller's failure handler. With it the application's default one is not called. */
  onError?: (error: RestError, body: Body, context: unknown) => unknown;
  /** Called for a poor or missing connection; without it such failures go to the other handlers. */
  onPoorInternet?: PoorInternetHandler;
  /** When true an HTTP 401 goes to the error handlers and does not end the session. */
  skipUnauthorizedErrorHandler?: boolean;
}

const UNKNOWN_ERROR: RestError = { code: 'UNKNOWN', description: 'Unknown error' };

/** Gives a failure to one handler at most. */
export function handleRestError<Body>(
  failure: unknown,
  body: Body,
  context: unknown,
  { onError, onPoorInternet, skipUnauthorizedErrorHandler }: RestErrorHandlers<Body>,
  adapter: RestAdapterContract,
): void {
  // A failure without a value is a second factor that the client cancelled.
  if (!failure || failure instanceof StaleSessionError) {
    return;
  }
  const error = adapter.extractError?.(failure) ?? UNKNOWN_ERROR;
  if (reportPoorInternet(failure, onPoorInternet)) {
    return;
  }
  const isUnauthorized = failure instanceof AxiosError && failure.response?.status === 401;
  if (isUnauthorized && !skipUnauthorizedErrorHandler && adapter.hooks?.onUnauthorized) {
    adapter.hooks.onUnauthorized(error);
  } else if (onError) {
    Promise.resolve(onError(error, body, context)).catch(() => {});
  } else {
    adapter.hooks?.onError?.(error, failure);
  }
}
