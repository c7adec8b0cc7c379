/*
 * Checks the rules that turn an account into the lines of its card and the rows of its table,
 * without rendering anything. Both functions are pure in their arguments, so the cases pass plain
 * objects and compare the results.
 */
import { describe, expect, it } from 'vitest';
import type { AccountDetail, ProductData } from '../model/ProductData';
import { getCardLines } from './cardLines';
import { getDetailTable } from './detailRows';

/**
 * Each field holds a different word, so a result shows which field it was read from.
 */
const lines = { accountTitle: 'title', descLine1: 'one', descLine2: 'two', descLine3: 'three' };

describe('the card', () => {
  const productData: Partial<ProductData> = {
    selectedPortfolioKey: '2-1',
    selectedCif: [{ cifId: 2, investmentCenter: 'SN', portfolioVOList: [{ portfolioNo: '1' }] }],
    responseBody: { cifMap: { 2: { key: 'SN', value: 'SN112432' } } },
  };
  // Differs from the selected portfolio in CIF, centre and number, so the identity shows which of
  // the two was used.
  const own = { cifNo: 'HK300100', investmentCenterCd: 'HK', portfolioNo: '3', productAccountNo: 'A' };

  // Cash takes its own HK300100, portfolio 3, and reads 300100-3 (HK). The others take SN112432
  // from the CIF map and portfolio 1. A loan has no account number, because its first line is
  // already the title.
  it.each([
    ['CASH', '300100-3 (HK)', 'title', 'one'],
    ['LOAN', '112432-1 (SN)', 'one', undefined],
    ['MORTGAGES', '112432-1 (SN)', 'title', 'two'],
    ['LETTER_OF_CREDIT_GUARANTEES', '112432-1 (SN)', 'title', 'one'],
  ])('of %s says %s', (productCategory, identity, title, accountNumber) => {
    const account = { ...lines, productCategory, cashAcctEmbeddableId: own };
    expect(getCardLines(account, productData)).toEqual({ identity, title, accountNumber });
  });

  it('is left out when the portfolio is unknown', () => {
    // Portfolio numbers are compared as texts, so "01" does not find portfolio "1".
    expect(getCardLines(lines, { ...productData, selectedPortfolioKey: '2-01' })).toBeUndefined();
  });
});

describe('the table', () => {
  const read = (account: Partial<AccountDetail>, isDesktopWidth = false) => {
    const setting = { isDesktopWidth, portfolioViewDate: 'view day', formatDay: (day?: string) => day };
    // The account is spread last, so a case can override the default balance and day.
    const { rows } = getDetailTable({ balanceAmt: -1234.5, formattedAsOfDate: 'day', ...account }, setting);
    // Keeps label and value; currencies and the order of the rows are not checked by these cases.
    return Object.fromEntries(rows.map(({ label, value }) => [label, value]));
  };

  it('reads limit, rate and next payment of a mortgage', () => {
    // Limit and next payment come as texts, the rate as a number: "850000" becomes 850,000.00 and
    // 4.05 becomes 4.05%.
    const terms = { descLine1: '850000', descLine3: '6602.18', interestAmt: 4.05 };
    expect(read({ ...lines, ...terms, productCategory: 'MORTGAGES' })).toEqual({
      agreedLoanLimit: '850,000.00',
      outstandingAmount: '-1,234.50',
      rate: '4.05%',
      nextPaymentAmount: '6,602.18',
      dateOfNextPayment: 'day',
      reference: 'two',
      asOfDate: 'view day',
    });
  });

  it('has no figure, and no per cent sign, for terms that are no numbers', () => {
    // Three kinds of missing figure: the word "one" as the limit, a blank next payment and NaN as
    // the rate.
    const mortgage = { ...lines, descLine3: ' ', interestAmt: Number.NaN, productCategory: 'MORTGAGES' };
    expect(read(mortgage)).toMatchObject({ agreedLoanLimit: '', rate: '', nextPaymentAmount: '' });
  });

  it('tells of interest for a loan, and not for a letter of credit', () => {
    // Interest of 0 is a figure and reads 0.00, unlike a missing one.
    expect(read({ ...lines, interestAmt: 0, productCategory: 'LOAN' })).toMatchObject({
      interestPeriod: 'three',
      interestBalanceCurrency: '0.00',
      refNumber: 'two',
    });
    // The desktop width gives the labels ending in "Web". The exact comparison also proves that no
    // interest row is present.
    expect(read({ ...lines, productCategory: 'LETTER_OF_CREDIT_GUARANTEES' }, true)).toEqual({
      balance: '-1,234.50',
      refCurrencyWeb: '',
      asOfDate: 'day',
      refNumberWeb: 'one',
    });
  });
});
