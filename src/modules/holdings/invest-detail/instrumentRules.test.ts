/*
 * Checks which figures each investment class shows, and the rules for amounts, headings, sorting
 * and artwork beneath them. One record with a different digit in each field runs through the
 * classes, so the digit in the result tells which field was read. Small helpers shrink the pairs
 * to strings, which keeps the expected tables short.
 */
import { expect, it } from 'vitest';
import type { InvestmentRecord } from '../api';
import { getCardArtName, getDesktopCardArtName } from './cardArt';
import {
  formatCurrencyAmount,
  getInstrumentHeading,
  hasUnrealisedPL,
  sortInstruments,
} from './instrumentFields';
import { getDetailBlocks, getPendingPairs, getRowFigures, type Pair } from './instrumentPairs';

/**
 * Equities and bonds must read their quantity from descLine2 and short-term investments from
 * descLine3, hence 2.00 and 3.00 below. A bond's period comes from descLine3, a short-term one's
 * from descLine4. Keep the digits distinct, or a wrong field could pass.
 */
const record: InvestmentRecord = {
  descLine2: '2',
  descLine3: '3',
  descLine4: '4',
  quantityOrBalance: '-5',
  interestAmt: 6,
  referInterestAmt: 7,
  unrealisedValuationAmt: '8',
  unrealisedPercentage: '9',
};

/** The labels, with the values that tell which field was read. */
const write = (pairs: readonly Pair[]) =>
  pairs.map(([label, value]) => (/q|period/i.test(label) ? `${label}=${value}` : label)).join(' ');
/**
 * Gives one string for each column. Flattening goes one level deep, from blocks to columns, as a
 * deeper one would break up the pairs. The short-term class gives four strings because it has two
 * blocks.
 */
const writeBlocks = (category: string, item: InvestmentRecord) =>
  getDetailBlocks(category, item, String).flat().map(write);

// Each case holds the category, the row's pairs and the detail's columns. Where a label comes
// without a value, only its presence and place are checked.
it.each([
  [
    'EQUITIES',
    'mktPrice quantity=2.00 avgPrice',
    ['marketValuation marketPrice quantity=2.00 date', 'ref avgPurchasePrice unrealisedPL'],
  ],
  [
    'BOND',
    'mktPrice quantity=2.00 avgPrice',
    [
      'marketValuation marketPrice quantity=2.00 valuationccy period=3',
      'ref avgPurchasePrice unrealisedPL refccy date',
    ],
  ],
  ['PORTFOLIO_INVESTMENT', 'quantity=2.00', ['marketValuation quantity=2.00 date', 'ref unrealisedPL']],
  [
    'OTHER_INVESTMENT',
    'mktPrice QtyorBal=-5.00 avgPrice',
    [
      'marketValuation marketPrice quantityOrBalance=-5.00 valuationccy',
      'ref avgPurchasePrice unrealisedPL refccy date',
    ],
  ],
  [
    'SHORT_TERM_INVESTMENT',
    '',
    [
      'amountValuationCcy valuationccy period=4',
      'amountRefCcy unrealisedPL refccy date',
      'quantity=3.00 avgPurchasePrice',
      'marketPrice',
    ],
  ],
])('tells of %s what that class has', (category, row, columns) => {
  expect(write(getRowFigures(category, record).pairs)).toBe(row);
  expect(writeBlocks(category, record)).toEqual(columns);
});

// One amount is zero and the other missing, and both must count as no interest. A bond suits this,
// since none of its other labels contains "ccy" or "period".
it('tells of no interest where none has accrued', () => {
  const columns = writeBlocks('BOND', { ...record, interestAmt: 0, referInterestAmt: undefined });
  expect(columns.join()).not.toMatch(/ccy|period/);
});

// A currency that is a single space or undefined must leave no gap before the number, and text
// that is no number must come out as 0.00.
it.each([
  ['USD', 300_078, 'USD 300,078.00'],
  [' ', '1234567.891', '1,234,567.891'],
  ['', -1234.5, '-1,234.50'],
  [undefined, 'n/a', '0.00'],
  ['EUR', undefined, 'EUR 0.00'],
])('writes %j and %j as %s', (currency, amount, text) => {
  expect(formatCurrencyAmount(currency, amount)).toBe(text);
});

// A percentage of 5.7 is not enough by itself.
it('shows a profit only with both its amount and its percentage', () => {
  expect(hasUnrealisedPL({ unrealisedValuationAmt: '', unrealisedPercentage: '5.7' })).toBe(false);
});

// The sale is the text '0.00', which is truthy, so the quantity has to be read as a number before
// it is tested.
it('lists the whole quantities that await settlement', () => {
  expect(getPendingPairs({ purchaseQty: '1500.50', saleQty: '0.00' })).toEqual([
    ['pendingPurchase', '1,500'],
  ]);
});

it('heads an equity with its kind of share, unless that is blank', () => {
  const titles = ['CLASS A', ' '].map(
    (descLine1) => getInstrumentHeading('EQUITIES', { accountTitle: 'LUMEN', descLine1 }).title,
  );
  expect(titles).toEqual(['LUMEN CLASS A', 'LUMEN']);
});

// Case is ignored and digits count as numbers: plain text order would put 'FUND 10' before 'fund
// 2'. A record without a title must sort first and not throw.
it('sorts by name as people would', () => {
  const records = ['FUND 10', 'fund 2', undefined, 'Alpha'].map((accountTitle) => ({ accountTitle }));
  const titles = sortInstruments(records).map(({ accountTitle }) => accountTitle);
  expect(titles).toEqual([undefined, 'Alpha', 'fund 2', 'FUND 10']);
});

// Both 'bond' in lower case and no class at all fall back to the equity artwork.
it('gives an unknown class the artwork of equities', () => {
  expect([getCardArtName('bond'), getDesktopCardArtName()]).toEqual(['Equity', 'Desktop_Equity']);
});
