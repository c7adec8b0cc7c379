import { AxiosError } from 'axios';
import { ServiceError, UNREADABLE_ANSWER } from './records';

/** Outside the range of HTTP: marks a poor connection. */
const POOR_CONNECTION_STATUS = 1000;

export type PoorInternetHandler = (code?: string) => void;

function isTransportFailure(failure: unknown): boolean {
  return failure instanceof AxiosError
    ? !failure.response && failure.code !== AxiosError.ERR_CANCELED
    : failure instanceof ServiceError && failure.code === UNREADABLE_ANSWER;
}

/** Hands a failure of the connection to the caller's handler. False when it is another failure, or no handler. */
export function reportPoorInternet(failure: unknown, onPoorInternet?: PoorInternetHandler): boolean {
  const response = failure instanceof AxiosError ? failure.response : undefined;
  if (onPoorInternet && response?.status === POOR_CONNECTION_STATUS) {
    onPoorInternet(response.data?.code);
    return true;
  }
  if (onPoorInternet && isTransportFailure(failure)) {
    onPoorInternet();
    return true;
  }
  return false;
}
