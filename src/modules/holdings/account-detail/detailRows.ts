/*
 * Builds the rows of the detail table for a mortgage, a loan or a letter of credit, as label keys
 * with raw or formatted values. Amounts pass through one helper that trims texts, and days through
 * the formatter that the caller supplies. The result holds no translated labels, so the caller
 * must look them up.
 */
import type { Amount } from '../api';
import { formatAmount } from '../model/formatAmount';
import type { AccountDetail } from '../model/ProductData';
import { ProductGroup } from '../model/ProductGroup';

/** One line of the table; an empty value is not available. */
interface DetailRow {
  /** A key under "pages.detail". */
  label: string;
  currency?: string;
  value: string | null | undefined;
}

interface Setting {
  isDesktopWidth: boolean;
  portfolioViewDate: string | undefined;
  /**
   * Takes undefined as well, because the days of an account and of a portfolio are optional.
   */
  formatDay: (date: string | undefined) => string | undefined;
}

/** A blank text would read as 0. */
const toAmountText = (amount: Amount | null | undefined) =>
  formatAmount(typeof amount === 'string' ? amount.trim() : amount);

/**
 * The currency stays a field of its own, so that it can be styled apart from the amount.
 */
function money(label: string, currency: string | undefined, amount: Amount | null | undefined): DetailRow {
  return { label, currency, value: toAmountText(amount) };
}

/**
 * Mortgages reuse the general fields: descLine1 is the limit, descLine3 the next payment and
 * formattedAsOfDate the day of that payment. The as-of date therefore has to come from the
 * portfolio.
 */
function getMortgageRows(mortgage: Partial<AccountDetail>, setting: Setting): DetailRow[] {
  // Empty when the interest is missing or no number; the check below then passes the empty text
  // on, so that no lone per cent sign appears. 4.05 gives "4.05%".
  const rate = toAmountText(mortgage.interestAmt);
  return [
    money('agreedLoanLimit', mortgage.balanceCurrencyId, mortgage.descLine1),
    money('outstandingAmount', mortgage.balanceCurrencyId, mortgage.balanceAmt),
    { label: 'rate', value: rate && `${rate}%` },
    money('nextPaymentAmount', mortgage.interestCurrencyId, mortgage.descLine3),
    { label: 'dateOfNextPayment', value: setting.formatDay(mortgage.formattedAsOfDate) },
    { label: 'reference', value: mortgage.descLine2 },
    { label: 'asOfDate', value: setting.formatDay(setting.portfolioViewDate) },
  ];
}

/** The title's key and the rows of a loan, a mortgage or a letter of credit. */
export function getDetailTable(
  account: Partial<AccountDetail>,
  setting: Setting,
): { title: string; rows: DetailRow[] } {
  if (account.productCategory === ProductGroup.MORTGAGES) {
    return { title: 'mortgageDetails', rows: getMortgageRows(account, setting) };
  }
  // Picks between two label keys for the same value, such as refNumber and refNumberWeb. It
  // touches the reference currency and reference number rows, not the others.
  const long = setting.isDesktopWidth ? 'Web' : '';
  const balances = [
    money('balance', account.balanceCurrencyId, account.balanceAmt),
    money(`refCurrency${long}`, account.referCurrencyId, account.referBalanceAmt),
    { label: 'asOfDate', value: setting.formatDay(account.formattedAsOfDate) },
  ];
  // Here the reference is in descLine1; a loan has it in descLine2.
  if (account.productCategory === ProductGroup.LETTER_OF_CREDIT_GUARANTEES) {
    const reference = { label: `refNumber${long}`, value: account.descLine1 };
    return { title: 'letterOfCreditGuaranteesDetail', rows: [...balances, reference] };
  }
  // Every category other than the two handled above ends here, so the caller has to keep out those
  // that are not loans.
  return {
    title: 'loanDetail',
    rows: [
      ...balances,
      { label: 'interestPeriod', value: account.descLine3 },
      money('interestBalanceCurrency', account.interestCurrencyId, account.interestAmt),
      money('interestRefCurrency', account.referCurrencyId, account.referInterestAmt),
      { label: `refNumber${long}`, value: account.descLine2 },
    ],
  };
}
