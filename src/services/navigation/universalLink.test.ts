import { renderHook } from '@testing-library/react';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { isUniversalLink } from './universalLink';
import { useDeepLink } from './useDeepLink';
import { useRouteRegistryStore } from './useRouteRegistryStore';
import { useSystemPreferenceStore } from './useSystemPreferenceStore';

const RETAIL = 'https://retail.bank.example/duradaze';

it.each([
  [RETAIL, true],
  ['HTTP://Retail.Bank.example/DURADAZE?x=1', true],
  ['https://m.bank.example/ae/zvmob/more', true],
  ['https://m.bank.example//zvmob', false],
  ['https://m.bank.example/duradaze', false],
  [`${RETAIL}-more`, false],
  ['https://retail.bank.example@evil.example/duradaze', false],
  ['https://evil.example/?https://retail.bank.example/duradaze', false],
  ['duradaze://landing/discover', false],
])('%s is a universal link: %s', (address, expected) => {
  expect(isUniversalLink(address)).toBe(expected);
});

describe('convertUniversalToDeepLink', () => {
  const { convertUniversalToDeepLink } = renderHook(useDeepLink).result.current;

  beforeEach(() => {
    useSystemPreferenceStore.getState().setSystemPreference({
      shortLinks: [
        { key: 'fx', value: 'duradaze://landing/invest/fx' },
        { key: 'card', value: '/landing/servicing/card?from=link' },
      ],
    });
    useRouteRegistryStore
      .getState()
      .registerRouteObjects([{ path: '/*' }, { path: '/landing', children: [{ path: 'discover/*' }] }]);
  });

  it.each([
    ['the last value that is a key', `${RETAIL}?a=card&b=fx&c=0`, 'duradaze://landing/invest/fx'],
    ['a first name that is a key', `${RETAIL}?fx&a=1&b=2`, 'duradaze://landing/invest/fx?a=1&b=2'],
    ['a key whose link has a query', `${RETAIL}?card=&a=1`, '/landing/servicing/card?from=link&a=1'],
    [
      'a registered route',
      `${RETAIL}?route=landing/discover/x?id=1&b=2`,
      'duradaze://landing/discover/x?id=1&b=2',
    ],
    ['a route of the older app', `${RETAIL}?ngroute=pay`, `${RETAIL}?ngroute=pay`],
    ['an address that is no universal link', 'duradaze://fx?fx', 'duradaze://fx?fx'],
  ])('converts %s', (_, address, expected) => {
    expect(convertUniversalToDeepLink(address)).toBe(expected);
  });

  it('fails for a route that only the catch-all takes, and logs no query', () => {
    const log = vi.spyOn(console, 'error').mockImplementation(() => {});
    expect(() => convertUniversalToDeepLink(`${RETAIL}?route=nowhere&token=secret`)).toThrow(
      'CONVERT_DEEPLINK_FAILED',
    );
    expect(log.mock.calls).toEqual([['No deep link found with url: /duradaze']]);
  });
});
