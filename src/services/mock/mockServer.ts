import axios, { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';
import { getMockNamespace } from '@/services/configuration/baseUrls';
import { Envs } from '@/services/environment/environment';
import { getUrlParam } from '@/services/environment/urlParams';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { describeFailure } from '@/services/logging/describeFailure';
import {
  type MockConfig,
  type MockDataStore,
  type MockHandler,
  type MockRequest,
  MockResponse,
} from './records';

const DEFAULT_RESPONSE_TIMING_MS = 1000;

/** The handlers of one path, each for its filter or for requests without one. */
type MockRouteGroup = { query?: string; handler: MockHandler }[];

interface MockRoute {
  module: string;
  group: MockRouteGroup;
}

export interface MockServer {
  namespace: string;
  responseTiming: number;
  store: MockDataStore;
  routes: Map<string, MockRoute>;
}

export interface MockServerOptions {
  enabled?: boolean;
  /** Milliseconds by which every answer is delayed. The address parameter `mockDelay` sets it for a page. */
  responseTiming?: number;
}

let server: MockServer | undefined;
const registry = new Map<string, MockConfig>();
/** Tables that are still being loaded; requests wait for them. */
const pendingTables = new Set<Promise<void>>();

/** The first filter of a query, such as "filter[type]=cash". Other parameters choose no handler. */
function extractFilterQuery(query: string | undefined): string | undefined {
  return query?.match(/filter\[[^\]]+\]=[^&]*/)?.[0];
}

/** Answers every path of the table; a path that has handlers already gets the new ones. */
function registerMockHandlers({ routes }: MockServer, module: string, table: MockConfig): void {
  const groups = new Map<string, MockRouteGroup>();
  for (const [key, handler] of Object.entries(table)) {
    const [path = '', query] = key.split('?');
    groups.set(path, [...(groups.get(path) ?? []), { query: extractFilterQuery(query), handler }]);
  }
  for (const [path, group] of groups) {
    routes.set(path, { module, group });
  }
}

async function handleMockRequest(
  group: MockRouteGroup,
  store: MockDataStore,
  request: MockRequest,
  module: string,
  method: string,
  path: string,
): Promise<MockResponse> {
  const filter = extractFilterQuery(request.url.split('?')[1]);
  const entry = group.find(({ query }) => query === filter);
  if (!entry) {
    console.warn(`No mock handler found for [${method}] ${path} with query: ${filter} in module [${module}]`);
    return new MockResponse(404, {}, { error: 'Not found' });
  }
  try {
    const result = await entry.handler(store, request);
    return result instanceof MockResponse ? result : new MockResponse(200, {}, result);
  } catch (error) {
    console.error(`Mock handler error for [${method}] ${path}:`, describeFailure(error));
    return new MockResponse(500, {}, { error: 'Mock handler failed' });
  }
}

function getDefaultTiming(): number {
  const timing = Number(getUrlParam('mockDelay') ?? DEFAULT_RESPONSE_TIMING_MS);
  return timing >= 0 ? timing : DEFAULT_RESPONSE_TIMING_MS;
}

/** Warns about every path that another module answers too; the table registered last takes it. */
function hasClash(module: string, table: MockConfig): boolean {
  const clashes = [...registry].flatMap(([other, paths]) =>
    other === module
      ? []
      : Object.keys(table).flatMap((key) => (Object.hasOwn(paths, key) ? [{ key, other }] : [])),
  );
  for (const { key, other } of clashes) {
    console.warn(`Path ${key} already exists in module ${other}. Overriding.`);
  }
  return clashes.length > 0;
}

/** Adds a module's table to the one mock server of the page, which the first module creates. */
export function setupMockServer(
  module: string,
  table: MockConfig | undefined,
  { enabled = true, responseTiming = getDefaultTiming() }: MockServerOptions = {},
): MockServer | undefined {
  if (!enabled) {
    console.log('Mock Server Disabled ✖️');
    return undefined;
  }
  if (!table) {
    return server;
  }
  const isKnown = registry.has(module);
  const isClashing = isKnown && hasClash(module, table);
  registry.set(module, table);

  if (!server) {
    server = { namespace: getMockNamespace(), responseTiming, store: {}, routes: new Map() };
    console.log(`Setup mock server and added mocks for the module [${module}] ✅`);
  } else if (isClashing) {
    console.log('Path conflict detected. Replace the conflict route by current mock config...');
  } else if (!isKnown) {
    console.log(`Added mocks for the module [${module}] into the mock server ✅`);
  }
  registerMockHandlers(server, module, table);
  return server;
}

export function hasMockServer(): boolean {
  return server !== undefined;
}

export function shutdownMockServer(): void {
  registry.clear();
  server = undefined;
}

/** Holds requests back until a table that is loaded on demand has arrived. */
export function holdMockRequests(loading: Promise<unknown>): void {
  const pending = loading.then(
    () => {},
    (error) => console.error('Mock table not loaded:', describeFailure(error)),
  );
  pendingTables.add(pending);
  pending.finally(() => pendingTables.delete(pending));
}

/** Settles when the tables that are being loaded now have been registered. */
export const untilTablesLoaded = (): Promise<unknown> => Promise.all(pendingTables);

/** What a table calls a request: its path under the namespace, or its whole address on another host. */
function toTableKey(url: string, namespace: string): string | undefined {
  const [address = ''] = url.split('?');
  if (address.includes('://')) {
    return address;
  }
  return address.startsWith(namespace) ? address.slice(namespace.length) : undefined;
}

/** The mock server's answer to a request of the HTTP client; nothing when the request is for the network. */
export async function answerFromMockServer(
  config: InternalAxiosRequestConfig,
): Promise<AxiosResponse | undefined> {
  if (useConfigStore.getState().getEnv() !== Envs.MOCK) {
    return undefined;
  }
  await untilTablesLoaded();
  const url = axios.getUri(config);
  const method = (config.method ?? 'get').toUpperCase();
  const path = server && toTableKey(url, server.namespace);
  const route = path && server?.routes.get(path);
  if (!server || !route || (method !== 'GET' && method !== 'POST')) {
    return undefined;
  }

  const request = { url, method, requestBody: typeof config.data === 'string' ? config.data : '' };
  const { responseTiming, store } = server;
  const answer = await handleMockRequest(route.group, store, request, route.module, method, path);
  await new Promise((resolve) => setTimeout(resolve, responseTiming));
  console.log(`Mock server: [${method}] ${path} ${answer.status}`);
  return settle(answer, config);
}

/** As text, like an answer from the network: callers get a copy that they may change. */
function settle({ status, headers, body }: MockResponse, config: InternalAxiosRequestConfig): AxiosResponse {
  const data = typeof body === 'string' ? body : JSON.stringify(body);
  const response: AxiosResponse = { status, statusText: '', headers, data, config };
  if (config.validateStatus && !config.validateStatus(status)) {
    const code = status < 500 ? AxiosError.ERR_BAD_REQUEST : AxiosError.ERR_BAD_RESPONSE;
    throw new AxiosError(`Request failed with status code ${status}`, code, config, undefined, response);
  }
  return response;
}
