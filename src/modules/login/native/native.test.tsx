/*
 * Runs the hooks for device profiling and for the set-up of the phone's components against fake
 * globals: a `threatmetrix` object for the browser, and proxies behind `window.zvBridge` for the
 * phone app. A test puts globals, settings and answers in place, renders a hook, awaits what it
 * returns and compares the recorded calls. The record and the answers are shared between the fake
 * bridge and the tests, so both are emptied before a test starts; globals, hash and local storage
 * are cleared after it.
 */
import { renderHook } from '@testing-library/react';
import { MemoryRouter } from 'react-router';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { NativeBridge } from '@/services/bridge/NativeBridge';
import { defaultCommonConfig } from '@/services/configuration/commonConfig';
import { ModuleName } from '@/services/configuration/moduleName';
import { Market } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { useRestContext } from '@/services/session/useRestContext';
import { deploymentSettings } from '@/services/settings';
import { dxaLoginConfig } from '../config';
import { useDxaPluginConfig } from './useDxaPluginConfig';
import { useDxaTmx } from './useDxaTmx';

/**
 * Kept in the order of calling. Tests read it by position, so an additional call shifts the
 * entries they look at.
 */
const calls: [name: string, ...args: unknown[]][] = [];
/**
 * Keyed by `service.method`. A key that is missing resolves to undefined, and an Error is thrown
 * instead of returned.
 */
const answers: Record<string, unknown> = {};

/** Writes every call down and answers it as the test says. */
function installPhone(): void {
  // Two proxies are nested: reading `zvBridge.TmxSDK` gives a service, and reading `.config` on
  // that gives an async function. No method has to be listed, but a misspelt one is answered too
  // and shows only in `calls`.
  const service = (name: string) =>
    new Proxy(
      {},
      {
        get:
          (_, method) =>
          async (...args: unknown[]) => {
            const call = `${name}.${String(method)}`;
            calls.push([call, ...args]);
            // The call has been written down by now, so failed calls are counted as well.
            if (answers[call] instanceof Error) throw answers[call];
            return answers[call];
          },
      },
    );
  window.device = { platform: 'iOS', manufacturer: '', model: '', OSVersion: '' };
  window.zvBridge = new Proxy({}, { get: (_, name) => service(String(name)) }) as NativeBridge;
}

/**
 * Turns `{ enableCFCA: 'Y' }` into `{ enableCFCA: { value: 'Y' } }` and lays it over the module's
 * defaults.
 */
const configure = (settings: Record<string, string>) =>
  useConfigStore.getState().setConfig(ModuleName.LOGIN, {
    ...dxaLoginConfig,
    ...Object.fromEntries(Object.entries(settings).map(([key, value]) => [key, { value }])),
  });

beforeEach(() => {
  calls.length = 0;
  for (const name of Object.keys(answers)) delete answers[name];
  useConfigStore.getState().setMarket(Market.SG);
  useConfigStore.getState().setConfig(ModuleName.COMMON, {
    ...defaultCommonConfig,
    cslDomain: { value: 'https://csl.example' },
    cslTenantId: { value: 'T1' },
  });
  configure({});
});

afterEach(() => {
  window.device = undefined;
  window.zvBridge = undefined;
  window.threatmetrix = undefined;
  window.location.hash = '';
  localStorage.clear();
});

describe('device profiling', () => {
  const { organisationId, server } = deploymentSettings.deviceProfiling;
  // The hook chooses between phone and browser while it renders, so `installPhone` has to run
  // before this.
  const renderTmx = () => renderHook(() => useDxaTmx()).result.current;

  // The route is the hash without `#` and query: `#/login?action=logout` is matched as `/login`
  // and gives 852510. `/otp-entry` matches no pattern, which leaves the page id undefined.
  it.each([
    ['#/login/rm', 852510],
    ['#/login?action=logout', 852510],
    ['#/forget-username', 852511],
    ['#/forget-password', 852512],
    ['#/otp-entry', undefined],
  ])('of a browser on %s names the page %s', async (hash, pageId) => {
    window.location.hash = hash;
    // The end of profiling is reported through a global callback, so the fake calls it at once
    // with the id it was handed.
    const profile = vi.fn((_server, _organisation, sessionId) => window.tmx_profiling_complete?.(sessionId));
    window.threatmetrix = { profile };
    const sessionId = await renderTmx().configAndProfileSessionId();
    expect(profile.mock.calls).toEqual([[server, organisationId, sessionId, pageId]]);
  });

  it.each([
    ['takes the profile of a device that is set up', {}, 'p1'],
    ['goes on with an earlier set-up', { 'TmxSDK.config': new Error('Busy') }, 'p1'],
    ['has a sign for no profile', { 'TmxSDK.profile': new Error('Busy') }, '-'],
  ])('inside the phone app %s', async (_, given, sessionId) => {
    const error = vi.spyOn(console, 'error').mockReturnValue();
    installPhone();
    // `given` comes last, so that its Error replaces the profile answer under the same key.
    Object.assign(answers, { 'TmxSDK.profile': { sessionId: 'p1' } }, given);
    // This makes the last argument of `TmxSDK.config` below true.
    localStorage.setItem('location-notice', 'Y');
    expect(await renderTmx().configAndProfileSessionId()).toBe(sessionId);
    expect(calls).toEqual([['TmxSDK.config', organisationId, server, true], ['TmxSDK.profile']]);
    expect(error).toHaveBeenCalledTimes(Object.keys(given).length);
  });
});

describe("the set-up of the phone's components", () => {
  const renderSetUp = () => renderHook(() => useDxaPluginConfig(), { wrapper: MemoryRouter }).result.current;

  it('starts the notifications once a soft token is registered', async () => {
    installPhone();
    configure({ enableSoftToken: 'Y' });
    useRestContext().setRestContext({ cslTenantId: 'T1', country: 'SG' });
    await renderSetUp().executeSoftTokenConfig();
    expect(calls.map(([name]) => name)).toEqual([
      'zvSoftToken.config',
      'zvSoftToken.checkRegistrationStatus',
    ]);

    // The first run got undefined here, which counts as not registered, so no polling began. The
    // second run adds to the same record: entry 2 is its `config`, 3 its check and 4 the start of
    // the polling.
    answers['zvSoftToken.checkRegistrationStatus'] = true;
    useConfigStore.getState().setMarket(Market.MY);
    await renderSetUp().executeSoftTokenConfig();
    expect(calls[2]?.[1]).toMatchObject({ market: 'my', marketFullName: '', cslUrl: 'https://csl.example' });
    // `X-Market` stays SG although the market is now MY, because it follows the country in the
    // REST context.
    expect(calls[4]).toEqual([
      'notificationService.startPolling',
      expect.objectContaining({
        market: 'my',
        cslHeader: { 'X-Tenant': 'T1' },
        expHeader: { 'Content-Type': 'application/json', 'X-Market': 'SG' },
      }),
    ]);
  });

  it('forgets the remembered user of a phone without a certificate', async () => {
    installPhone();
    configure({ enableCFCA: 'Y' });
    localStorage.setItem(deploymentSettings.returningCustomerKey, 'Y');
    answers['zvCFCA.checkRegistrationStatus'] = true;
    await renderSetUp().executeCFCAConfig();
    expect(localStorage.getItem(deploymentSettings.returningCustomerKey)).toBe('Y');

    answers['zvCFCA.checkRegistrationStatus'] = false;
    await renderSetUp().executeCFCAConfig();
    expect(localStorage.getItem(deploymentSettings.returningCustomerKey)).toBeNull();
    expect(calls[0]).toEqual([
      'zvCFCA.config',
      { cslUrl: 'https://csl.example', marketFullName: 'Singapore' },
    ]);
  });

  it('leaves components alone that the market does not use, and tells the app where its services are', async () => {
    installPhone();
    const { executeCFCAConfig, executeSoftTokenConfig, executeCommonSdkConfig } = renderSetUp();
    await executeCFCAConfig();
    await executeSoftTokenConfig();
    expect(calls).toEqual([]);
    await executeCommonSdkConfig();
    // The record was still empty, so entry 0 belongs to the common set-up.
    expect(calls[0]?.[1]).toMatchObject({
      common: { market: 'sg', cslTenantId: 'T1' },
      logService: { 'X-Tenant': 'T1', endpoint: '/logging/logevent' },
      zvApplePay: {
        useApollo: false,
        cryptoPath: expect.stringMatching(/dailybanking.*\/apple-wallet\/crypto$/),
      },
    });
  });

  it('does nothing in a browser but write a line', async () => {
    const error = vi.spyOn(console, 'error').mockReturnValue();
    await renderSetUp().executeCommonSdkConfig();
    expect(error.mock.calls).toEqual([
      ['[SDK Error] CommonConfig SDK Error', expect.objectContaining({ message: 'BRIDGE_INJECT_ERROR' })],
    ]);
  });
});
