/*
 * Sends requests through the shared HTTP client and checks whether the mock server or the network
 * answers them. The network is a stub whose data is the text `network`, so that word shows that
 * the mock server let a request pass. Server and registry live in module variables, which is why
 * each test starts by shutting them down.
 */
import axios from 'axios';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { Envs } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { HttpInstanceRegistry } from '@/services/http/HttpInstanceRegistry';
import { holdMockRequests, setupMockServer, shutdownMockServer } from './mockServer';
import { type MockConfig, MockResponse } from './records';

const http = HttpInstanceRegistry.getCommonInstance('/mock-api');
const network = vi.fn(async (config) => ({ status: 200, headers: {}, config, data: 'network' }));
const setup = (module: string, table: MockConfig) => setupMockServer(module, table, { responseTiming: 0 });
const ask = async (path: string) => {
  // Without `validateStatus` a 404 or 500 comes back as an answer instead of being thrown, so the
  // table of cases can compare it.
  const { status, data } = await http.post(path, { q: 1 }, { validateStatus: null });
  return { status, data };
};

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(axios, 'getAdapter').mockReturnValue(network as never);
  useConfigStore.getState().setEnv(Envs.MOCK);
  // Drops the store along with the server, so `/echo` counts from 1 again.
  shutdownMockServer();
});

describe('the mock server', () => {
  const table: MockConfig = {
    '/list': () => ({ name: 'all' }),
    '/list?filter[type]=cash': () => ({ name: 'cash' }),
    '/echo': (store, { requestBody }) => {
      // The store outlives a request: the first call finds nothing, counts from 0 and leaves 1 for
      // the next.
      store.calls = Number(store.calls ?? 0) + 1;
      return { calls: store.calls, body: JSON.parse(requestBody) };
    },
    '/late': async () => new MockResponse(503, {}, { later: true }),
    '/broken': () => {
      throw new Error('Oops');
    },
    'https://bank.example/help.json': () => ({ help: true }),
  };

  // `rand` and `page` choose no handler, but a filter has to match exactly. `filter[type]=bond`
  // gets a 404 although `/list` has a handler without a filter.
  it.each([
    ['/list', 200, { name: 'all' }],
    ['/list?rand=1', 200, { name: 'all' }],
    ['/list?filter[type]=cash&page=2', 200, { name: 'cash' }],
    ['/list?filter[type]=bond', 404, { error: 'Not found' }],
    ['/echo', 200, { calls: 1, body: { q: 1 } }],
    ['/late', 503, { later: true }],
    ['/broken', 500, { error: 'Mock handler failed' }],
    ['https://bank.example/help.json', 200, { help: true }],
    ['/unknown', 200, 'network'],
  ])('answers %s with %i %o', async (path, status, data) => {
    setup('holdings', table);
    expect(await ask(path)).toEqual({ status, data });
  });

  it('answers nothing outside the mock environment', async () => {
    setup('holdings', table);
    // Switched after the setup: the environment is checked on each request, so a registered table
    // alone answers nothing.
    useConfigStore.getState().setEnv(Envs.SIT);
    expect((await ask('/list')).data).toBe('network');
  });

  it('lets the module that was registered or entered last answer a shared path', async () => {
    const first = { '/list': () => 'first' };
    setup('first', first);
    setup('second', { '/list': () => 'second' });
    expect((await ask('/list')).data).toBe('second');
    // Entering again with the same table takes the path back. The warning names `second`, because
    // a module is not compared with itself.
    setup('first', first);
    expect((await ask('/list')).data).toBe('first');
    expect(console.warn).toHaveBeenCalledWith('Path /list already exists in module second. Overriding.');
  });

  it('holds requests until a table has been loaded', async () => {
    // No server exists yet when the request starts. The registration belongs to the held promise,
    // so the table is in place once the wait ends.
    holdMockRequests(Promise.resolve(table).then((loaded) => setup('holdings', loaded)));
    expect((await ask('/list')).data).toEqual({ name: 'all' });
  });
});
