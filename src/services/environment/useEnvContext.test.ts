/*
 * Checks the guarded setters, the change subscription and the choice of the start environment
 * against the real store. The store outlives a test, so its initial state is put back before the
 * next one.
 */
import { renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useConfigStore } from './useConfigStore';
import { useEnvContext } from './useEnvContext';

beforeEach(() => useConfigStore.setState(useConfigStore.getInitialState()));
afterEach(() => vi.unstubAllGlobals());

it('ignores values that name nothing and writes only a change', () => {
  const { setMarket, getMarket, setEnv, getEnv } = useEnvContext();
  const listener = vi.fn();
  const unsubscribe = useConfigStore.subscribe(listener);
  // None of these may reach the store: letter case counts for "SG", the empty and missing values
  // name nothing, and "ae" is the market already set.
  for (const value of ['SG', '', undefined, 'ae']) setMarket(value);
  setEnv('qa');
  expect(listener).not.toHaveBeenCalled();

  setMarket('sg');
  setEnv('uat');
  unsubscribe();
  expect([getMarket(), getEnv(), listener.mock.calls.length]).toEqual(['sg', 'uat', 2]);
});

it('tells a mounted subscriber what changed, and nothing of configuration changes', () => {
  const changes: unknown[] = [];
  const { unmount } = renderHook(() =>
    useEnvContext().useSubscribeEnvContext((change) => changes.push(change)),
  );
  const { setMarket, setEnv } = useEnvContext();
  setMarket('cn');
  // This write does run the store's listeners, but none of the three compared fields differs, so
  // no change is reported.
  useConfigStore.getState().setConfig('offers', { limit: { value: '3' } });
  // Two fields in one write arrive as one change with two keys.
  useConfigStore.setState({ currentBusinessUnit: 'sme', currentEnv: 'prod' });
  unmount();
  setEnv('sit');
  expect(changes).toEqual([{ market: 'cn' }, { businessUnit: 'sme', env: 'prod' }]);
});

it.each([
  ['a browser', {}, 'uat'],
  ['the phone app', { device: { platform: 'iOS' }, zvBridge: {} }, 'prod'],
  ['a Harmony device', { device: { platform: 'Harmony' }, zvBridge: {} }, 'prod'],
  ['the stand-in', { device: { platform: 'iOS' }, zvBridge: { isStandIn: true } }, 'uat'],
])('starts a release that is served locally, in %s, with the right environment', (_, host, expected) => {
  for (const [name, value] of Object.entries(host)) vi.stubGlobal(name, value);
  // A URL object has the location fields that are read here; "localhost" makes a browser's user a
  // developer, so env=uat is heeded although the build is for prod.
  vi.stubGlobal('location', new URL('http://localhost:4000/?env=uat'));
  expect(renderHook(() => useEnvContext()).result.current.getPreDefinedEnv({ env: 'prod' })).toBe(expected);
});
