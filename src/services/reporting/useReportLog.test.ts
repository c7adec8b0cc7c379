import { renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useConfig } from '@/services/configuration/useConfig';
import { useReportLog } from './useReportLog';

const console_ = { log: vi.fn(), error: vi.fn() };

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(console_.log);
  vi.spyOn(console, 'error').mockImplementation(console_.error);
  useConfig().setConfig('offers', { enableLogReport: { value: 'Y' } });
});
afterEach(() => {
  vi.unstubAllGlobals();
  console_.log.mockReset();
  console_.error.mockReset();
});

const reportLog = () => renderHook(() => useReportLog('offers')).result.current.reportLog;

it('writes the same line to the console and to the phone app', () => {
  const log = vi.fn();
  vi.stubGlobal('zvBridge', { loggerService: { log } });
  reportLog()('No offers', { code: 500 });
  reportLog()('Closed', undefined, 'warning');
  expect(console_.log.mock.calls).toEqual([
    ['【reportLog】No offers : {"code":500}'],
    ['【reportLog】Closed'],
  ]);
  expect(log.mock.calls).toEqual([
    [{ message: 'No offers : {"code":500}', tag: 'zv-offers', logLevel: 'info' }],
    [{ message: 'Closed', tag: 'zv-offers', logLevel: 'warning' }],
  ]);
});

it('writes nothing for a module that does not ask for reports', () => {
  useConfig().setConfig('offers', {});
  reportLog()('No offers');
  expect(console_.log).not.toHaveBeenCalled();
  expect(console_.error).not.toHaveBeenCalled();
});

it('never fails towards its caller', async () => {
  reportLog()('In a browser');
  expect(console_.error).toHaveBeenLastCalledWith('Error in reportLog:', { message: 'BRIDGE_INJECT_ERROR' });
  vi.stubGlobal('zvBridge', { loggerService: { log: () => Promise.reject(new Error('full')) } });
  reportLog()('In the phone app');
  await vi.waitFor(() =>
    expect(console_.error).toHaveBeenLastCalledWith('Failed to log message:', { message: 'full' }),
  );
});
