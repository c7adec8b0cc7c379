/*
 * Runs the check of the system information against a faked back end and looks at what it returns,
 * which dialogs are queued and how many requests went out. The stores and the query cache are
 * shared by the whole module, so the hooks around the tests reset them. Time is faked as well,
 * because both the age of an answer and the span of the taps depend on it.
 */
import { fakeBackEnd } from '@kit/fakeBackEnd';
import { TestApplication } from '@kit/TestApplication';
import { act, fireEvent, renderHook, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { installHost } from '@/platform/installHost';
import { defaultCommonConfig } from '@/services/configuration/commonConfig';
import { Market } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { QueryClientManager } from '@/services/http/QueryClientManager';
import { useGlobalComponentsStore } from '../dialogs/useGlobalComponentsStore';
import { createI18n } from '../frame/createI18n';
import { useImportantNotice } from './useImportantNotice';
import { useSystemInfo } from './useSystemInfo';
import { useSystemInfoStore } from './useSystemInfoStore';

const { i18n } = createI18n({ en: {} }, Market.IN);
// 10:04 and 10:06 by the server's clock, four hours ahead.
const DURING = 'Fri, 07 Mar 2025 06:04:00 GMT';
/**
 * One minute past the end of the window below, as DURING is one minute before it.
 */
const AFTER = 'Fri, 07 Mar 2025 06:06:00 GMT';
const maintenanceMode = {
  enabled: true,
  startDate: '2025-03-07T10:03:00',
  endDate: '2025-03-07T10:05:00',
  messages: { en: { title: '  ', message: 'Back soon' } },
};

/**
 * The date header matters here: the maintenance is judged by it rather than by the clock of the
 * test.
 */
const file = (body: unknown, date = '') => ({ body, headers: { date } });
const queued = () => useGlobalComponentsStore.getState().pendingActionDialogs.map(({ tag }) => tag);

const Application = ({ children }: { children: ReactNode }) => (
  <TestApplication i18n={i18n}>{children}</TestApplication>
);

/**
 * Both hooks run in one component, so a test can check the file and then read the notice that the
 * check stored.
 */
function start() {
  const { result } = renderHook(() => ({ ...useSystemInfo(), ...useImportantNotice() }), {
    wrapper: Application,
  });
  return { result, check: () => act(() => result.current.fetchDataAndDisplaySystemBlockers()) };
}

beforeEach(() => {
  // The faked clock also moves along with real time, so that waiting for answers and rendering
  // still comes to an end.
  vi.useFakeTimers({ shouldAdvanceTime: true });
  // An answer left over from the test before could still count as fresh and keep the request from
  // being sent.
  QueryClientManager.resetQueryClient();
  useConfigStore.getState().setMarket(Market.IN);
  useConfigStore.getState().setConfig('common', defaultCommonConfig);
});

afterEach(() => {
  act(() => useGlobalComponentsStore.getState().clearDialogs());
  // The bypass lives in a store outside React; left at true, it would hide the maintenance from
  // later tests.
  useSystemInfoStore.getState().setBypassMaintenance(false);
  for (const name of ['zvBridge', 'device', 'appInfo', 'zvEventBus', 'hostControls'])
    Reflect.deleteProperty(window, name);
  vi.useRealTimers();
});

it('asks nothing where the market has no such file', async () => {
  useConfigStore.getState().setMarket(Market.CN);
  const sent = fakeBackEnd();
  expect(await start().check()).toBe(false);
  expect(sent).toEqual([]);
});

it('queues one dialog for an outdated app, however often it is checked, with the last text that there is', async () => {
  installHost('ios');
  // The last entry has a blank English title and a Vietnamese message, so "New" stays the title
  // and the message falls back on the usual text.
  const forceUpgrade = [{ 'title-en': 'Old' }, { 'title-en': 'New' }, { 'title-en': '', 'message-vi': 'x' }];
  const sent = fakeBackEnd(file({ miniOSVersion: '10.0.1', minAndroidVersion: '1', forceUpgrade }));
  const { check } = start();
  expect(await check()).toBe(true);
  expect(await check()).toBe(true);
  expect(queued()).toEqual(['force-upgrade-dialog']);
  expect(screen.getByText('New')).toBeTruthy();
  expect(screen.getByText(/A new version/)).toBeTruthy();
  expect(sent.map(({ url }) => url)).toEqual(['/assets/app/']);
});

it('judges a maintenance by the time of the answer, and asks again after a minute', async () => {
  const importantNotice = { enabled: true, messages: {} };
  const sent = fakeBackEnd(
    file({ maintenanceMode, importantNotice }, DURING),
    file({ maintenanceMode }, AFTER),
    { status: 503 },
  );
  const { check, result } = start();
  expect(await check()).toBe(true);
  expect(result.current.getImportantNoticeInfo()).toEqual(importantNotice);
  expect(screen.getByText('Scheduled Maintenance')).toBeTruthy();
  expect(screen.getByText('Back soon')).toBeTruthy();

  // After 59 seconds the first answer is still fresh: the window is judged by its old date header
  // and nothing is sent.
  vi.advanceTimersByTime(59_000);
  expect(await check()).toBe(true);
  expect(sent).toHaveLength(1);

  // Now 61 seconds have passed, so the second answer is fetched. Its date lies after the end, and
  // the dialog goes away.
  vi.advanceTimersByTime(2000);
  expect(await check()).toBe(false);
  expect(queued()).toEqual([]);

  // The third answer is a failure, which lets the client in even though an earlier answer is
  // known.
  vi.advanceTimersByTime(61_000);
  expect(await check()).toBe(false);
  expect(sent).toHaveLength(3);
});

it.each([
  ['a lost connection', 'ERR_NETWORK'],
  ['a page in its place', file('<html>')],
])('lets the client in after %s', async (_, step) => {
  // The first case yields no answer; the second yields a text instead of an object, which is
  // dropped before it reaches the store.
  fakeBackEnd(step);
  expect(await start().check()).toBe(false);
});

it('lets a tester in who taps ten times', async () => {
  fakeBackEnd(file({ maintenanceMode }, DURING));
  const { check } = start();
  expect(await check()).toBe(true);
  for (let count = 0; count < 10; count++) fireEvent.click(screen.getByText('Back soon'));
  expect(queued()).toEqual([]);
  // The answer is still fresh and its date still lies within the window, so it is the bypass that
  // changes the result.
  expect(await check()).toBe(false);
});
