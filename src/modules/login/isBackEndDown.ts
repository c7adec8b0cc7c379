import { AxiosError } from 'axios';

const DOWN = [500, 502, 503, 504];

/** True for a back end that fails or cannot be reached, false for one that refuses. */
export function isBackEndDown(failure: unknown): boolean {
  if (!(failure instanceof AxiosError)) return false;
  return failure.response ? DOWN.includes(failure.response.status) : failure.code !== AxiosError.ERR_CANCELED;
}
