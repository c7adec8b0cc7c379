import { cleanup } from '@testing-library/react';
import { afterEach, vi } from 'vitest';
import './browserGaps';
import { isReportLine } from './reportLines';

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
