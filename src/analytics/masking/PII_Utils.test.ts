/*
 * Checks the masking of single texts, the time it takes on long words, and the masking of records
 * pushed to the data layer. The lists in `PII_Utils` are shared by all tests here, so their order
 * matters.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { host } from '../hostGlobals';
import { PII_Utils } from './PII_Utils';

afterEach(() => {
  host.adobeDataLayer = undefined;
});

// These rows need the default categories and must run before `init('HK')`: with that market's
// lists, "0123456789" would become "XXXXXX6789".
it.each([
  ['Card 4111111111111111 of Ann', 'Card 411111******1111 of Ann'],
  ['To 123456789012', 'To ********9012'],
  [
    '5105105105105100\nann.lee@example.com\t4111111111111111',
    '510510******5100\na******@example.com\t411111******1111',
  ],
  ['x@y.zz x@y.zz', 'x******@y.zz x******@y.zz'],
  // The word stands inside another one before it.
  ['tax@y.zz x@y.zz', 't******@y.zz x******@y.zz'],
  ['Server 10.0.0.1, 4111111111111111, €100', 'Server 10.0.0.1, 4111111111111111, €100'],
  ['0123456789', '******6789'],
])('masks the personal data in %j', (text, masked) => {
  expect(PII_Utils.validate(text)).toBe(masked);
  // A masked address is still recognised as one, so a second pass must give the same text.
  expect(PII_Utils.validate(masked)).toBe(masked);
});

// The first word is over the length limit for the costly address pattern; the second, with 303
// characters, is just short enough to reach it.
it.each([
  `a@${'a'.repeat(5000)}!`,
  `a@${'a-'.repeat(150)}!`,
  '1'.repeat(100_000),
  `a@${'.b'.repeat(50_000)}`,
])('looks at a crafted word no longer than at any other', (word) => {
  const start = performance.now();
  PII_Utils.validate(word);
  expect(performance.now() - start).toBeLessThan(2000);
});

it("masks the market's fields in everything that is pushed, once", () => {
  const log = vi.spyOn(console, 'log').mockReturnValue();
  // The second call returns at once, so the lists of HK stay and one log entry is written.
  PII_Utils.init('HK');
  PII_Utils.init('IN');
  expect(log.mock.calls).toEqual([['PII_Utils init']]);

  host.adobeDataLayer?.push(
    {
      ctaName: 'Call 2345678901',
      products: [{}, { productFields: [{ formFieldValue: '2345678901' }, { formFieldValue: 2345678901 }] }],
      customLinkClick: { customLinkText: '2345678901' },
    },
    'a text',
  );
  // The spread copies the elements without the array's own `push`. The number stays because only
  // strings are masked, and `customLinkText` because HK doesn't list it.
  expect([...(host.adobeDataLayer ?? [])]).toMatchObject([
    {
      ctaName: 'Call XXXXXX8901',
      products: [{}, { productFields: [{ formFieldValue: 'XXXXXX8901' }, { formFieldValue: 2345678901 }] }],
      customLinkClick: { customLinkText: '2345678901' },
    },
    'a text',
  ]);
});
