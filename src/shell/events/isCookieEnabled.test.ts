/*
 * Runs the probe against a jar that works, one without the probe's cookie, one that throws when
 * read, and a browser that reports cookies as disabled.
 */
import { expect, it, vi } from 'vitest';
import { isCookieEnabled } from './isCookieEnabled';

it('believes only a cookie that the browser has kept, and leaves none behind', () => {
  expect(isCookieEnabled()).toBe(true);
  expect(document.cookie).toBe('');

  const jar = vi.spyOn(document, 'cookie', 'get').mockReturnValue('other=1');
  expect(isCookieEnabled()).toBe(false);
  jar.mockImplementation(() => {
    throw new DOMException('denied', 'SecurityError');
  });
  expect(isCookieEnabled()).toBe(false);
  vi.spyOn(navigator, 'cookieEnabled', 'get').mockReturnValue(false);
  expect(isCookieEnabled()).toBe(false);
});
