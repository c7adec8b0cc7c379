import { afterEach, expect, it, vi } from 'vitest';
import { createRequestHeader, isManagerAddress } from './useStartUp';

afterEach(() => vi.unstubAllGlobals());

it.each([
  ['#/login/rm', true],
  ['#/LOGIN/RM', true],
  ['login/rm?code=1#/', true],
  ['#/login', false],
  ['#/login?back=/login/rm', false],
  ['?back=/login/rm#/login', false],
])('knows a relationship manager by the address %s', (address, isManager) => {
  expect(isManagerAddress(new URL(address, 'https://bank.example/'))).toBe(isManager);
});

it.each([
  [
    'an iPhone',
    { platform: 'iOS', manufacturer: 'Apple', model: 'iPhone', OSVersion: '17.4' },
    'Mobile iOS Apple-iPhone 17.4-9.1',
  ],
  [
    'an Android phone',
    { platform: 'Android', manufacturer: 'Acme', model: '' },
    'Mobile Android Unknown 1.0.0-9.1',
  ],
  ['a Harmony phone', { platform: 'Harmony', OSVersion: '5' }, 'Desktop Web Unknown 5-9.1'],
  ['a phone browser', { platform: 'iOSWeb' }, 'Desktop iOSWeb Unknown 1.0.0-9.1'],
  ['a browser', undefined, 'Desktop Web Unknown 1.0.0-9.1'],
])('tells the back end about %s', (_, device, expected) => {
  vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue('curl/8');
  vi.stubGlobal('device', device);
  vi.stubGlobal('appInfo', { appVersion: '9.1' });
  const first = createRequestHeader('zh-HK');
  expect([first.channel, first.channelMode, first.deviceInfo, first.version].join(' ')).toBe(expected);
  expect(first).toMatchObject({ language: 'cn', nonce: '', sessionNonce: '', userAgent: 'curl/8' });
  expect(createRequestHeader('en').clientIdUnique).not.toBe(first.clientIdUnique);
});
