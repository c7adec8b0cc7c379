import type { AxiosAdapter } from 'axios';
import type { DxaEnvelope } from './envelope';

/** Gives the answer to a request's JSON text at once, or when its table has been fetched. */
export type TesterMock = (requestBody: string) => DxaEnvelope | Promise<DxaEnvelope>;

/** Answers by operation path without query ("/security/login"). */
export type TesterMockTable = Readonly<Record<string, TesterMock>>;

const testerMockRegistry = new Map<string, TesterMockTable>();

/**
 * Adds what a module answers in tester mode. A path that stands in two tables is answered by the table registered
 * first; a module that registers again keeps its place.
 */
export function registerTesterMocks(moduleName: string, table: TesterMockTable): void {
  testerMockRegistry.set(moduleName, table);
}

export function findTesterMock(endpoint: string): TesterMock | undefined {
  const path = endpoint.replace(/\?.*$/s, '');
  for (const table of testerMockRegistry.values()) {
    if (Object.hasOwn(table, path)) return table[path];
  }
  return undefined;
}

/** A transport that answers on the spot; the request never leaves the page. */
export function answerWith(mock: TesterMock): AxiosAdapter {
  return async (config) => ({
    config,
    status: 200,
    statusText: 'OK',
    headers: {},
    data: await mock(config.data),
  });
}

/** A table for these paths whose answers are fetched when one is first asked for. */
export function answerOnDemand<Path extends string>(
  paths: readonly Path[],
  fetchAnswers: () => Promise<Readonly<Record<Path, TesterMock>>>,
): TesterMockTable {
  return Object.fromEntries(
    paths.map((path) => [path, async (requestBody: string) => (await fetchAnswers())[path](requestBody)]),
  );
}
