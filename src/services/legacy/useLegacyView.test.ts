/*
 * Checks the opening of the legacy view from the hook down to the calls that the legacy
 * application gets. The stores are filled, `openLegacyView` hands address, cookie and script to a
 * mocked native bridge, and the script is then really run against a recording `LegacyBridge`. So
 * the assertions look at the calls and their arguments, not at the wording of the script.
 */
import { renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { NativeBridge } from '../bridge/NativeBridge';
import { ModuleName } from '../configuration/moduleName';
import { Envs, Market } from '../environment/environment';
import { useConfigStore } from '../environment/useConfigStore';
import { useLegacyContextStore } from '../session/useLegacyContext';
import { useRestRequestHeaderStore } from '../session/useRestRequestHeaderStore';
import { useUserContextStore } from '../session/useUserContext';
import { LegacyNavigation } from './LegacyNavigation';
import { useLegacyView } from './useLegacyView';

/**
 * Holds both kinds of quote, a closing script tag and a line separator, so it arrives unchanged
 * only if the script writes it as a properly escaped literal.
 */
const HOSTILE_NAME = `"</script>\u2028'); steal('`;
const show = vi.fn();

/** Runs a start-up script as the legacy web view does; answers the calls that the legacy application gets. */
function runInLegacyApplication(script: string) {
  const calls: unknown[][] = [];
  vi.advanceTimersByTime(300);
  new Function(script)();
  // Three polls pass without a `LegacyBridge`. The script has to return quietly from each and keep
  // its timer.
  vi.advanceTimersByTime(300);
  // Answers any operation name with a function that records the name and the arguments, so an
  // unexpected call shows up in the list as well.
  const bridge = new Proxy(
    {},
    {
      get:
        (_, name) =>
        (...values: unknown[]) =>
          calls.push([name, ...values]),
    },
  );
  vi.stubGlobal('LegacyBridge', bridge);
  // The first poll, after 100 ms, runs the statements and clears the timer. Without the clearing,
  // the other two polls would record every call again.
  vi.advanceTimersByTime(300);
  return calls;
}

beforeEach(() => {
  // Has to come before a script runs, because its `setInterval` must be the fake one that
  // `runInLegacyApplication` moves on.
  vi.useFakeTimers();
  show.mockReset();
  window.zvBridge = { legacyView: { show } } as unknown as NativeBridge;
  const config = useConfigStore.getState();
  config.setEnv(Envs.PROD);
  config.setConfig(ModuleName.COMMON, {
    kopaDomain: { value: 'https://kopa.example' },
    kopaContextPath: { value: '/kopa' },
    appRatingEnabled: { value: 'Y' },
  });
  config.setConfig(ModuleName.LOGIN, { tmxOrgId: { value: 'org' } });
  useUserContextStore
    .getState()
    .setUserCommonContext({ customerName1: HOSTILE_NAME, accessToken: 'token-1' });
  useLegacyContextStore.getState().setLegacyContext({ customerEbid: 'ebid', typeOfAuth: 'OTP' });
  useRestRequestHeaderStore
    .getState()
    .setRestRequestHeader({ 'kopa-cookie': 'cookie-1', 'kopa-nonce': 'nonce-1', 'TMX-SESSION-ID': 'tmx' });
});

afterEach(() => {
  vi.useRealTimers();
  // A `LegacyBridge` left over from one test would let the next script run before the helper
  // offers its own.
  vi.unstubAllGlobals();
  window.zvBridge = undefined;
});

// India has no operation for `ADD_BILLER`, so only setup and log-in remain. Singapore has no
// statements at all, yet the view is still shown with the same address and cookie.
it.each([
  [Market.AE, LegacyNavigation.BILL_PAYMENT, undefined, ['setupEnv', 'login', 'navigateToBillPayment']],
  [Market.IN, LegacyNavigation.ADD_PAYEE, { id: 1 }, ['setupEnv', 'login', 'navigateToAddPayee']],
  [Market.IN, LegacyNavigation.ADD_BILLER, undefined, ['setupEnv', 'login']],
  [Market.SG, LegacyNavigation.BILL_PAYMENT, undefined, []],
])('opens the legacy application in %s on %s with %o', (market, target, parameters, expected) => {
  useConfigStore.getState().setMarket(market);
  renderHook(useLegacyView).result.current.openLegacyView(target, parameters);
  const [address, cookie, script] = show.mock.lastCall ?? [];
  expect([address, cookie]).toEqual(['/kopa', 'cookie-1']);
  expect(script).not.toContain('</script>');

  const calls = runInLegacyApplication(script);
  expect(calls.map(([name]) => name)).toEqual(expected);
  // Only cases with three expected names navigate. With `{ id: 1 }` the third record is the name
  // and that object; without parameters the call must have no argument at all.
  if (expected.length === 3) expect(calls[2]?.slice(1)).toEqual(parameters ? [parameters] : []);
});

it('logs the client in with the values of the moment, whatever they contain', () => {
  useConfigStore.getState().setMarket(Market.IN);
  const { openLegacyView } = renderHook(useLegacyView).result.current;
  // Changed after the hook has rendered: the expected `nonce-2` proves that the payload is read on
  // opening and not on rendering.
  useRestRequestHeaderStore.getState().setKopaNonce('nonce-2');
  useLegacyContextStore.getState().updateLegacyContext({ customerName1: HOSTILE_NAME });
  openLegacyView(LegacyNavigation.CARD_PAYMENT);
  const [setup, login] = runInLegacyApplication(show.mock.lastCall?.[2]);
  expect(setup?.[1]).toMatchObject({ TMOrgID: 'org', appRatingEnabled: true, appsFlyerEnabled: false });
  expect(login?.[1]).toMatchObject({
    accessToken: 'token-1',
    nonce: 'nonce-2',
    tmxUniqueSessionId: 'tmx',
    authType: 'OTP',
    loginData: { customerEBID: 'ebid', customerName1: HOSTILE_NAME },
  });
});

it('finds the client also under the name that the retail log-in stores', () => {
  useConfigStore.getState().setMarket(Market.IN);
  // Replaces the context of `beforeEach`. A remaining `customerEbid` would win over this name and
  // the log-in would carry `ebid`.
  useLegacyContextStore.getState().setLegacyContext({ customerEBID: 'retail' });
  renderHook(useLegacyView).result.current.openLegacyView(LegacyNavigation.CARD_PAYMENT);
  const [, login] = runInLegacyApplication(show.mock.lastCall?.[2]);
  expect(login?.[1]).toMatchObject({ loginData: { customerEBID: 'retail' } });
});

it('opens nothing in a browser and writes no secret to the console', () => {
  window.zvBridge = undefined;
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  renderHook(useLegacyView).result.current.openLegacyView(LegacyNavigation.BILL_PAYMENT);
  // Compares the whole list of calls, so a second warning or an extra argument would fail too.
  expect(warn.mock.calls).toEqual([['The legacy view is not available: /kopa']]);
});
