/*
 * Turns a payment record into the strings that its card shows: a headline amount with its
 * direction, and a list of labelled detail lines. Both exported functions look up the category
 * first, which names the fields to read, and both send their amounts through one formatter.
 */
import { NumberUtils } from '@/services/formatting/NumberUtils';
import type { Amount, PaymentRecord } from '../api';
import { type DetailKey, findCategory } from './incomeCategories';

const MISSING = '-';

/** Without a sign: the colour tells the direction. */
function formatAmount({ payCurrency }: PaymentRecord, amount: Amount | null | undefined): string {
  // An amount that formats to nothing becomes a dash but keeps its currency: a null tax in USD
  // gives "USD -".
  const figure = NumberUtils.formatAmount({ amount, isAbs: true }) || MISSING;
  return payCurrency ? `${payCurrency} ${figure}` : figure;
}

export function getMainAmount(payment: PaymentRecord): { text: string; isOutflow: boolean } {
  // The fallback to 0 makes a missing headline amount read 0.00 instead of a dash. Direction comes
  // from the raw amount, because the text has no sign: -1234.5 gives "USD 1,234.50" with isOutflow
  // true.
  const amount = payment[findCategory(payment.categoryId).mainAmount] || 0;
  return { text: formatAmount(payment, amount), isOutflow: Number(amount) < 0 };
}

/** The lines of a payment's card, in their order. */
export function getDetails(
  payment: PaymentRecord,
  formatDay: (date: string) => string,
): { key: DetailKey; value: string }[] {
  const { grossAmount, netAmt, taxAmt, principalAmt, payDate, valueDate } = payment;
  const { details, reference } = findCategory(payment.categoryId);
  const amount = (figure: Amount | null | undefined) => formatAmount(payment, figure);
  const [gross, net] = [amount(grossAmount), amount(netAmt)];
  const payDay = payDate ? formatDay(payDate) : MISSING;

  // Values are worked out for all the keys, whatever the category, and the Record type makes a new
  // DetailKey without an entry here a compile error. With a value date but no pay date, the period
  // ends in a dash: "then - -".
  const values: Record<DetailKey, string | null | undefined> = {
    'Grosscoupon/Dividend': gross,
    // A note that pays without tax may come without a net amount.
    'Netcoupon/Dividend': Number(netAmt) || Number(taxAmt) ? net : gross,
    grossDividend: gross,
    netDividend: net,
    grossCoupon: gross,
    netCoupon: net,
    withholdingTaxAmount: amount(taxAmt),
    paymentDetails: payment.paymentDetails,
    principalAmount: amount(principalAmt),
    interestPeriod: valueDate && `${formatDay(valueDate)} - ${payDay}`,
    interestAmount: gross,
    paymentDate: payDay,
    refNumber: payment[reference],
    isin: payment.isin,
  };
  // The category's list decides which lines appear and in what order. Using || turns empty text
  // into a dash as well as null.
  return details.map((key) => ({ key, value: values[key] || MISSING }));
}
