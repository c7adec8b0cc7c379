/*
 * Checks the amounts and detail lines derived for the payment categories. One sample payment is
 * spread under small overrides, and its details are flattened into a single string of key=value
 * pairs, so that one comparison covers which lines appear, their order and their values.
 */
import { expect, test } from 'vitest';
import { getDetails, getMainAmount } from './describePayment';

/**
 * Gross and net differ, so the headline shows which of them was picked. The gross amount is text
 * and the others are numbers, which covers both forms.
 */
const PAYMENT = {
  payCurrency: 'USD',
  grossAmount: '1000',
  taxAmt: 300,
  netAmt: 700,
  principalAmt: 12345.6,
  valueDate: 'then',
  payDate: 'now',
  reference: 'R',
  ftReference: 'FT',
};
const END = 'paymentDate=now refNumber=R';
const DIVIDEND = `grossDividend=USD 1,000.00 withholdingTaxAmount=USD 300.00 netDividend=USD 700.00 ${END} isin=-`;

/**
 * String takes the place of the day formatter, so 'then' and 'now' come out unchanged.
 */
const describe = (payment: object) =>
  getDetails({ ...PAYMENT, ...payment }, String)
    .map(({ key, value }) => `${key}=${value}`)
    .join(' ');

test.each([
  ['ISDD', '700.00', DIVIDEND],
  ['RI', '700.00', DIVIDEND],
  ['ISCD', '700.00', DIVIDEND.replaceAll('Dividend', 'Coupon')],
  ['ISSCD', '1,000.00', `grossCoupon=USD 1,000.00 paymentDetails=- ${END}`],
  [
    'IPL',
    '1,000.00',
    `principalAmount=USD 12,345.60 interestPeriod=then - now interestAmount=USD 1,000.00 ${END}`,
  ],
  ['NEW', '1,000.00', END],
])('a payment of category %s leads with %s', (categoryId, amount, details) => {
  expect(getMainAmount({ ...PAYMENT, categoryId }).text).toBe(`USD ${amount}`);
  expect(describe({ categoryId })).toBe(details);
});

// In the second case '0' and null both count as zero, so the net line falls back to the gross
// 1,000.00 while the tax line shows a dash.
test.each([
  [{ categoryId: 'ISSN' }, 'Netcoupon/Dividend=USD 700.00 paymentDate=now refNumber=FT'],
  [{ categoryId: 'ISSN', netAmt: '0', taxAmt: null }, 'Amount=USD - Netcoupon/Dividend=USD 1,000.00'],
  [{ categoryId: 'ID', payDate: null }, 'interestPeriod=then - - '],
  [{ categoryId: 'ID', valueDate: null }, 'interestPeriod=- '],
])('%j shows "%s"', (payment, text) => {
  expect(describe(payment)).toContain(text);
});

test('an expense has no sign, and a missing main amount counts as nothing', () => {
  expect(getMainAmount({ ...PAYMENT, grossAmount: -1234.5 })).toEqual({
    text: 'USD 1,234.50',
    isOutflow: true,
  });
  expect(getMainAmount({ payCurrency: 'USD' })).toEqual({ text: 'USD 0.00', isOutflow: false });
});
