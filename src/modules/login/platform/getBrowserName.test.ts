import { expect, it, vi } from 'vitest';
import { getBrowserName } from './getBrowserName';

it.each([
  ['Chrome', 'Mozilla/5.0 (iPhone) AppleWebKit/605.1.15 CriOS/120.0 Mobile/15E148 Safari/604.1'],
  ['Safari', 'Mozilla/5.0 (Macintosh) AppleWebKit/605.1.15 Version/17.0 Safari/605.1.15'],
  ['Microsoft Edge', 'Mozilla/5.0 (Windows NT 10.0) Chrome/120.0 Safari/537.36 Edg/120.0'],
  ['360 Browser', 'Mozilla/5.0 (Windows NT 10.0) Chrome/86.0 Safari/537.36 360EE/13'],
  ['Internet Explorer', 'Mozilla/5.0 (Windows NT 10.0; Trident/7.0; rv:11.0) like Gecko'],
  ['Unknown', 'curl/8'],
])('names %s', (name, userAgent) => {
  vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue(userAgent);
  expect(getBrowserName()).toBe(name);
});
