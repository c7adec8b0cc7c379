import { renderHook } from '@testing-library/react';
import { beforeEach, expect, it } from 'vitest';
import type { Envs, Market } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { deploymentSettings } from '@/services/settings';
import { defaultCommonConfig } from './commonConfig';
import { useConfig } from './useConfig';

const { origins, tagManagerScripts } = deploymentSettings;
const { getConfig, getConfigByKey, isConfigEnabled, setConfig } = renderHook(() => useConfig()).result
  .current;

beforeEach(() => {
  useConfigStore.setState(useConfigStore.getInitialState());
  setConfig('common', defaultCommonConfig);
});

const cases: [Market, Envs, keyof typeof defaultCommonConfig, string][] = [
  ['cn', 'dev', 'expDomain', origins.chinaProduction],
  ['cn', 'dev', 'expContextPath', '/api/v4'],
  ['tw', 'prod', 'expDomain', origins.taiwanProduction],
  ['tw', 'oat', 'expContextPath', '/mborvane_pt/retail/api/v4'],
  ['ae', 'dev', 'expDomain', origins.sit],
  ['ae', 'staging', 'expBasePathPrefix', '/stg'],
  ['ae', 'prod', 'expBasePathPrefix', ''],
  ['ae', 'uat', 'cslDomain', origins.oat],
  ['cn', 'uat', 'cslDomain', origins.uat],
  ['sg', 'prod', 'kopaContextPath', ''],
  ['ae', 'mock', 'assetContextPath', '/sg2/kopa2/mock/nosj/qjd/orvane/ae/data/v1'],
  ['cn', 'sit', 'assetContextPath', '/nextgen-cn/data/v1'],
  ['in', 'prod', 'adobeLaunchUrl', tagManagerScripts.in.production],
  ['in', 'uat', 'adobeLaunchUrl', tagManagerScripts.in.staging],
  ['vn', 'prod', 'enablePasscode', 'Y'],
];

it.each(cases)('market %s in %s: %s is "%s"', (currentMarket, currentEnv, key, expected) => {
  useConfigStore.setState({ currentMarket, currentEnv });
  expect(getConfigByKey('common', key)).toBe(expected);
});

it('knows nothing of a section that nobody registered, and takes only "Y" for yes', () => {
  expect(getConfig('offers')).toEqual({});
  setConfig('offers', { lower: { value: 'y' }, on: { value: 'Y' }, open: {} });
  expect(getConfig('offers')).toHaveProperty('open', undefined);
  expect(['lower', 'on', 'open', 'missing'].map((key) => isConfigEnabled('offers', key))).toEqual([
    false,
    true,
    false,
    false,
  ]);
  expect(getConfigByKey('common', 'channel')).toBe('HXNVRD');
});
