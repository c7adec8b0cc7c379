import { afterEach, expect, it, vi } from 'vitest';
import { toOpenableAddress } from './openableAddress';

afterEach(() => vi.unstubAllGlobals());

it.each([
  ['https://www.bank.example/a?b=c,d|e', 'https://www.bank.example/a?b=c,d|e'],
  ['http://www.bank.example', 'http://www.bank.example'],
  ['mailto:help@bank.example', 'mailto:help@bank.example'],
  ['tel:+65 6123 4567', 'tel:+65 6123 4567'],
  ['duradaze://landing/discover', 'duradaze://landing/discover'],
  ['itms-apps://apps/1', 'itms-apps://apps/1'],
  ['market://details?id=1', 'market://details?id=1'],
  ['/terms.pdf', 'https://app.bank.example/terms.pdf'],
  ['terms.pdf', 'https://app.bank.example/web/terms.pdf'],
  ['//www.bank.example/a', 'https://www.bank.example/a'],
  ['javascript:alert(1)', undefined],
  [' JavaScript:alert(1)', undefined],
  ['java\nscript:alert(1)', undefined],
  ['\u0001javascript:alert(1)', undefined],
  ['data:text/html,x', undefined],
  ['blob:https://app.bank.example/1', undefined],
  ['file:///etc/hosts', undefined],
  ['about:blank', undefined],
  ['https://', undefined],
  ['', undefined],
])('%j opens as %j', (address, openable) => {
  vi.stubGlobal('location', { href: 'https://app.bank.example/web/index.html#/login' });
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  expect(toOpenableAddress(address)).toBe(openable);
  expect(warn).toHaveBeenCalledTimes(openable ? 0 : 1);
});

it('opens no path of a page that runs from local files', () => {
  vi.stubGlobal('location', { href: 'file:///app/index.html' });
  vi.spyOn(console, 'warn').mockReturnValue();
  expect(toOpenableAddress('terms.pdf')).toBeUndefined();
  expect(toOpenableAddress('//server/share')).toBeUndefined();
});

it('opens a blank page only for those who ask for it', () => {
  expect(toOpenableAddress('about:blank', { allowBlankPage: true })).toBe('about:blank');
});
