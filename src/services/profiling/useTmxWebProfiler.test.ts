import { renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';

const DAY_MS = 86_400_000;
const sent: { sessionId: string; pageId?: number }[] = [];

beforeEach(() => {
  vi.resetModules();
  vi.useFakeTimers();
  sent.length = 0;
  window.location.hash = '';
  window.threatmetrix = {
    profile: (_server, _organisationId, sessionId, pageId) => sent.push({ sessionId, pageId }),
  };
});
afterEach(() => {
  vi.useRealTimers();
  Reflect.deleteProperty(window, 'threatmetrix');
});

async function loadProfiler({ isConfigured = true } = {}) {
  const { useTmxWebProfiler } = await import('./useTmxWebProfiler');
  const profiler = renderHook(() => useTmxWebProfiler()).result.current;
  if (isConfigured) await profiler.config('12345678', 'profiling.bank.example');
  return profiler;
}

it('refuses to profile before it is configured', async () => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  const { profile } = await loadProfiler({ isConfigured: false });
  await expect(profile()).rejects.toThrow('SDK not configed.');
  expect(error).toHaveBeenCalledWith('tmx profile failed due to web SDK not configed.');
});

it.each([
  ['sit', 1],
  ['mock', 0],
] as const)('in the environment %s adds %i script of the service to the page', async (env, count) => {
  Reflect.deleteProperty(window, 'threatmetrix');
  const { useConfigStore } = await import('@/services/environment/useConfigStore');
  useConfigStore.getState().setEnv(env);
  await loadProfiler();
  await vi.advanceTimersByTimeAsync(200);
  expect(document.head.querySelectorAll('script')).toHaveLength(count);
  document.head.replaceChildren();
});

it.each([
  ['within 5 s', 3000, 'SUCCESS'],
  ['too late', 6000, 'IN_PROGRESS'],
])('answers a profile that completes %s', async (_when, completesAfter, profileStatus) => {
  const { profile, getSessionId } = await loadProfiler();
  setTimeout(() => window.tmx_profiling_complete?.(sent[0]?.sessionId ?? ''), completesAfter);
  const answer = profile();
  await vi.advanceTimersByTimeAsync(6000);
  expect(await answer).toEqual({ sessionId: sent[0]?.sessionId, profileStatus });

  // Completed by now in both cases, so it serves for a day.
  vi.advanceTimersByTime(DAY_MS - 7000);
  expect(await getSessionId()).toBe(sent[0]?.sessionId);
  vi.advanceTimersByTime(DAY_MS / 24);
  const next = getSessionId();
  await vi.advanceTimersByTimeAsync(5000);
  expect(await next).toBe(sent[1]?.sessionId);
});

it.each([
  ['#/login', 2000016],
  ['#/login?action=logout', 2000016],
  ['#/pre-login', 2000016],
  ['#/landing/login', undefined],
])('tells the service the page id of %s', async (hash, pageId) => {
  window.location.hash = hash;
  const { profile } = await loadProfiler();
  void profile();
  expect(sent[0]?.pageId).toBe(pageId);
});

it.each([
  ['Harmony', 'Y', 'web'],
  ['Harmony', 'N', 'native'],
  ['iOS', 'Y', 'native'],
])('profiles a device with %s and the web tag "%s" the %s way', async (platform, flag, way) => {
  const { useConfigStore } = await import('@/services/environment/useConfigStore');
  const { useTmxSdk } = await import('./useTmxSdk');
  const { useTmxWebProfiler } = await import('./useTmxWebProfiler');
  useConfigStore.getState().setConfig('common', { tmxWebSdkEnabled: { value: flag } });
  window.device = { manufacturer: '', model: '', platform, OSVersion: '' };
  const { result } = renderHook(() => ({ chosen: useTmxSdk(), web: useTmxWebProfiler() }));
  expect(result.current.chosen === result.current.web ? 'web' : 'native').toBe(way);
  Reflect.deleteProperty(window, 'device');
});
