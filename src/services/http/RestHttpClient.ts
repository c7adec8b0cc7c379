import { AxiosError, type AxiosInstance, type AxiosResponse, type Method } from 'axios';
import { getSessionNumber, isCurrentSession, StaleSessionError } from '@/services/session/sessionNumber';
import { HttpInstanceRegistry } from './HttpInstanceRegistry';
import { restAdapter } from './RestAdapter';
import {
  RequestType,
  type RestAdapterContract,
  type RestRequestConfig,
  ServiceError,
  UNREADABLE_ANSWER,
} from './records';
import { withoutNulls } from './withoutNulls';

function assertCurrentSession(sessionNumber: number): void {
  if (!isCurrentSession(sessionNumber)) {
    throw new StaleSessionError();
  }
}

/** Waits for the work, and drops its outcome, good or bad, when the session has ended meanwhile. */
async function inSession<Result>(sessionNumber: number, work: Promise<Result>): Promise<Result> {
  try {
    return await work;
  } finally {
    assertCurrentSession(sessionNumber);
  }
}

/** Lets a back end's refusal pass. Anything else thrown means that the answer is not in the adapter's form. */
function readAnswer<Result>(response: AxiosResponse, read: () => Result): Result {
  try {
    return read();
  } catch (failure) {
    if (failure === response || failure instanceof ServiceError) {
      throw failure;
    }
    throw new ServiceError(UNREADABLE_ANSWER);
  }
}

async function takeStateOver(adapter: RestAdapterContract, response: AxiosResponse): Promise<void> {
  if (adapter.handleResponse) {
    await adapter.handleResponse(response);
  } else if (adapter.extractState) {
    adapter.persistState?.(adapter.extractState(response));
  }
}

let client: RestHttpClient | undefined;

/**
 * Carries every request but those for static files. A request belongs to the session that asked for it: once
 * that session has ended it is not sent or repeated, and nothing of its answer is stored or handed out.
 */
export class RestHttpClient {
  static getInstance(baseUrl: string): RestHttpClient {
    const http = HttpInstanceRegistry.getCommonInstance(baseUrl);
    client ??= new RestHttpClient(http);
    return client;
  }

  private constructor(private readonly http: AxiosInstance) {}

  getAdapter(config: RestRequestConfig): RestAdapterContract {
    return config.restAdapter ?? restAdapter;
  }

  post(address: string, body?: unknown, config?: RestRequestConfig): Promise<AxiosResponse> {
    return this.request('POST', address, body, config);
  }

  request(
    method: Method,
    address: string,
    body?: unknown,
    config?: RestRequestConfig,
  ): Promise<AxiosResponse> {
    return this.exchange({ ...config, method, url: address, data: body }, getSessionNumber());
  }

  private async exchange(config: RestRequestConfig, sessionNumber: number): Promise<AxiosResponse> {
    assertCurrentSession(sessionNumber);
    if (config.requestType !== RequestType.REST) {
      return inSession(sessionNumber, this.http.request(config));
    }

    const adapter = this.getAdapter(config);
    let response: AxiosResponse;
    try {
      const headers = { ...adapter.getStateHeaders?.(), ...config.headers };
      const sent = this.http.request({ ...config, headers, baseURL: config.customBaseUrl });
      response = await inSession(sessionNumber, sent);
    } catch (failure) {
      if (failure instanceof AxiosError && failure.response) {
        failure.response.data = withoutNulls(failure.response.data);
      }
      if (failure instanceof StaleSessionError || !adapter.handleError) {
        throw failure;
      }
      const retry = (next: RestRequestConfig) => this.exchange(next, sessionNumber);
      return inSession(sessionNumber, adapter.handleError(failure, config, retry));
    }

    if (!config.keepsNulls) response.data = withoutNulls(response.data);
    if (!config.skipDataStatusCheck) {
      readAnswer(response, () => adapter.validateResponse?.(response));
    }
    await inSession(sessionNumber, takeStateOver(adapter, response));
    return { ...response, data: readAnswer(response, () => adapter.transformResponse(response)) };
  }
}
