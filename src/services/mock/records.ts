export interface MockRequest {
  /** The whole address of the request, with its query. */
  url: string;
  method: string;
  /** The JSON text of the body sent; empty when there is none. */
  requestBody: string;
}

/** A finished answer, for handlers that need more than a body with status 200. */
export class MockResponse {
  constructor(
    readonly status: number,
    readonly headers: Record<string, string> = {},
    readonly body: unknown = {},
  ) {}
}

/** What handlers may keep between requests; it lives as long as the mock server. */
export type MockDataStore = Record<string, unknown>;

/** Gives the body of the answer, or a `MockResponse`. */
export type MockHandler = (store: MockDataStore, request: MockRequest) => unknown;

/**
 * What a module's back end answers in the mock environment, by operation path ("/security/login").
 * A key may name one filter ("/holdings/list?filter[type]=cash"), or be the whole address of a file elsewhere.
 */
export type MockConfig = Record<string, MockHandler>;
