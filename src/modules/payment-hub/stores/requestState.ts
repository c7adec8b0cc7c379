/** How the last request for a list stands. */
export interface RequestState {
  isLoading: boolean;
  isError: boolean;
  /** The back end's own words; empty when it gave none. */
  errorMsg: string;
}

/** Known by its identity: it stands until the first request, and again after a reset. */
export const NOT_ASKED: RequestState = { isLoading: false, isError: false, errorMsg: '' };
