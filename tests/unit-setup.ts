import { cleanup, configure } from '@testing-library/react';
import { afterAll, afterEach, vi } from 'vitest';
import './browserGaps';
import { clearPage, noteListeners, noteTimers } from './clearPage';
import { isReportLine } from './reportLines';

// Test files take turns in one process, which spares each of them the start of the simulated browser. Everything else
// begins anew for each file: the page, and our own modules with their stores.
vi.restoreAllMocks();
vi.unstubAllGlobals();
vi.unstubAllEnvs();
vi.resetModules();
clearPage();
const stopTimers = noteTimers();
const stopListeners = noteListeners();
afterAll(() => {
  vi.useRealTimers();
  stopTimers();
  stopListeners();
});

// Only a busy machine needs so long.
configure({ asyncUtilTimeout: 10_000 });

const METHODS = ['error', 'warn', 'info', 'log'] as const;
const unexpected: Error[] = [];

/** Fails the test that writes an unexpected line; a test that expects one spies on the console itself. */
for (const method of METHODS) {
  console[method] = (...values: unknown[]) => {
    const isWatchedByTest = vi.isMockFunction(console[method]);
    const line = values.map((value) => (value instanceof Error ? value.message : String(value))).join(' ');
    if (!isWatchedByTest && !isReportLine(line)) {
      unexpected.push(new Error(`Unexpected console.${method}: ${line.slice(0, 600)}`));
    }
  };
}

afterEach(() => {
  cleanup();
  const [first] = unexpected.splice(0);
  if (first) throw first;
});
