import type { LoadStatus } from '@/services/session/latestRequest';

/** How the last request for a list went. */
export interface ListState {
  status: LoadStatus | undefined;
  /** The back end's description of a failure. */
  errorMsg: string;
}

export const NOT_ASKED: ListState = { status: undefined, errorMsg: '' };
