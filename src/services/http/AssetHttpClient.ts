/*
 * Sends requests for static files through the registry's asset instance of Axios. One client is
 * kept for the page, and get is a request without a body.
 */
import type { AxiosInstance, AxiosResponse, Method } from 'axios';
import { HttpInstanceRegistry } from './HttpInstanceRegistry';
import type { RestRequestConfig } from './records';

let client: AssetHttpClient | undefined;

/** Fetches static files: no session, no cookies, no envelope. */
export class AssetHttpClient {
  static getInstance(baseUrl: string): AssetHttpClient {
    client ??= new AssetHttpClient(HttpInstanceRegistry.getAssetInstance(baseUrl));
    return client;
  }

  private constructor(private readonly http: AxiosInstance) {}

  get<Data>(address: string, config?: RestRequestConfig): Promise<AxiosResponse<Data>> {
    return this.request('GET', address, undefined, config);
  }

  request<Data>(
    method: Method,
    address: string,
    body?: unknown,
    config?: RestRequestConfig,
  ): Promise<AxiosResponse<Data>> {
    // The named arguments follow the spread, so the config cannot replace them. Without a
    // customBaseUrl the instance's own base URL applies.
    return this.http.request({ ...config, method, url: address, data: body, baseURL: config?.customBaseUrl });
  }
}
