/*
 * Table tests for two steps a product link passes through: reading its query into named values,
 * and deciding whether the page and button it names belong to the bank. Both work on plain
 * strings, so no screen is rendered.
 */
import { expect, test, vi } from 'vitest';
import { isBanksOwnPage } from './isBanksOwnPage';
import { parseProductDetailParams } from './parseProductDetailParams';

// Empty values and unknown names are dropped, and the first of two equal names counts. A value may
// itself hold "?" and "=", as the `pdpUrl` row does. "Twice%2520encoded" still reads
// "Twice%20encoded" after the query is parsed, so it needs a second decoding, while "5% a year"
// must survive one.
test.each([
  ['duradaze://landing/invest', {}],
  ['#/x?productCode=1&productCode=2&ctaLabel=&other=3', { productCode: '1' }],
  [
    'x?pdpUrl=https://a.example/p?id=1&pdpTitle=Go+on',
    { pdpUrl: 'https://a.example/p?id=1', pdpTitle: 'Go on' },
  ],
  ['x?pdpTitle=Twice%2520encoded', { pdpTitle: 'Twice encoded' }],
  ['x?pdpTitle=Save%205%25%20a%20year&productCode=1', { pdpTitle: 'Save 5% a year', productCode: '1' }],
])('reads %s', (link, expected) => {
  // The strict comparison also fails on a key that is present but undefined, so a name without a
  // value has to be absent.
  expect(parseProductDetailParams(link)).toStrictEqual(expected);
});

const BANK = 'https://www.bank.example/p';

// Page and button are judged together, and one foreign half is enough for false. The bank's host
// has to match whole: a longer host that begins with it, or one that has it before an "@", is
// another host.
test.each([
  [BANK, BANK, true],
  ['/own/page', 'https://market.example/apply', true],
  [BANK, 'duradaze://landing/invest?from=openlink', true],
  ['https://evil.example/', BANK, false],
  ['https://www.bank.example.evil.example/', BANK, false],
  ['https://www.bank.example@evil.example/', BANK, false],
  ['http://www.bank.example/', BANK, false],
  ['//evil.example/', BANK, false],
  ['javascript:alert(1)', BANK, false],
  [`blob:${window.location.origin}/1`, BANK, false],
  ['duradaze://landing/invest', BANK, false],
  [BANK, '', false],
  [BANK, 'https://evil.example/', false],
  [BANK, 'tel:123', false],
  [BANK, 'duradaze://public/common/openlink?link=https://evil.example', false],
  [BANK, 'duradaze://landing/common/Open%4Cink/?link=https://evil.example', false],
  [BANK, 'duradaze://landing/common/open\tlink?link=https://evil.example', false],
  [BANK, 'duradaze://product-details?pdpUrl=https://evil.example&ssoUrl=x', false],
])('the page %s with a button to %s is the bank’s: %s', (pdpUrl, ssoUrl, expected) => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  expect(isBanksOwnPage({ pdpUrl, ssoUrl }, 'https://market.example/discover')).toBe(expected);
});
