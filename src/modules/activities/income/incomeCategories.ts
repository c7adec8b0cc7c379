/**
 * Describes how each payment category is shown: its title, subtitle field, headline amount,
 * reference field and detail lines. A few shared records are spread into the table and overridden
 * where a category differs, and findCategory hands out the record for a code. The records hold
 * field names and label keys, not values; whoever shows a payment reads its fields through them.
 */
export const IncomeCategory = {
  DEMAND_ACCOUNT_INTEREST: 'IDA',
  DEPOSIT_INTEREST: 'ID',
  DIVIDEND: 'ISDD',
  COUPON: 'ISCD',
  SIGNATURE_COUPON: 'ISSCD',
  STRUCTURED_NOTE: 'ISSN',
  REINVESTED: 'RI',
  LOAN_INTEREST: 'IPL',
} as const;
export type IncomeCategory = (typeof IncomeCategory)[keyof typeof IncomeCategory];

/** A line of a payment's card, named by the key of its label. */
export type DetailKey =
  | 'Grosscoupon/Dividend'
  | 'Netcoupon/Dividend'
  | 'grossDividend'
  | 'netDividend'
  | 'grossCoupon'
  | 'netCoupon'
  | 'withholdingTaxAmount'
  | 'paymentDetails'
  | 'principalAmount'
  | 'interestPeriod'
  | 'interestAmount'
  | 'paymentDate'
  | 'refNumber'
  | 'isin';

/** How the payments of a category are shown. */
interface CategoryRecord {
  titleKey?: string;
  /**
   * The name of a payment field, as are mainAmount and reference below. The payment is indexed
   * with it.
   */
  subtitle?: 'secName' | 'creditTheirRef';
  mainAmount: 'grossAmount' | 'netAmt';
  reference: 'reference' | 'ftReference';
  /**
   * The order here is the order of the lines on the card.
   */
  details: readonly DetailKey[];
}

/**
 * The base of the other records, and also what an unknown code gets. It has no titleKey, so the
 * item then shows the payment's own category text.
 */
const PLAIN: CategoryRecord = {
  mainAmount: 'grossAmount',
  reference: 'reference',
  details: ['paymentDate', 'refNumber'],
};

const INTEREST: CategoryRecord = {
  ...PLAIN,
  details: ['principalAmount', 'interestPeriod', 'interestAmount', ...PLAIN.details],
};

/**
 * Dividends and coupons share this layout and differ in two labels. With 'grossCoupon' and
 * 'netCoupon' the lines are grossCoupon, withholdingTaxAmount, netCoupon, paymentDate, refNumber
 * and isin.
 */
const ofSecurity = (gross: DetailKey, net: DetailKey): CategoryRecord => ({
  ...PLAIN,
  subtitle: 'secName',
  mainAmount: 'netAmt',
  details: [gross, 'withholdingTaxAmount', net, ...PLAIN.details, 'isin'],
});

/** In the order of the filter. */
export const INCOME_CATEGORIES: Readonly<Record<IncomeCategory, CategoryRecord & { titleKey: string }>> = {
  IDA: { ...PLAIN, titleKey: 'interestfromdemandaccounts' },
  ID: { ...INTEREST, titleKey: 'interestfromdeposits' },
  ISDD: { ...ofSecurity('grossDividend', 'netDividend'), titleKey: 'dividendDistribution' },
  ISCD: { ...ofSecurity('grossCoupon', 'netCoupon'), titleKey: 'couponDistribution' },
  ISSCD: {
    ...PLAIN,
    titleKey: 'signaturecouponDistribution',
    details: ['grossCoupon', 'paymentDetails', ...PLAIN.details],
  },
  ISSN: {
    ...PLAIN,
    titleKey: 'structuredNotes',
    subtitle: 'creditTheirRef',
    reference: 'ftReference',
    details: ['Grosscoupon/Dividend', 'withholdingTaxAmount', 'Netcoupon/Dividend', ...PLAIN.details],
  },
  RI: { ...ofSecurity('grossDividend', 'netDividend'), titleKey: 'reinvestedIncome' },
  IPL: { ...INTEREST, titleKey: 'interestPaidonLoans' },
};

/** A category that we don't know has no title of ours, and few details. */
export function findCategory(code: string | null | undefined): CategoryRecord {
  // Comparing the table's own entries lets null and undefined pass in without a check, and a code
  // equal to an inherited name such as 'toString' finds nothing. All of these get PLAIN.
  return Object.entries(INCOME_CATEGORIES).find(([known]) => known === code)?.[1] ?? PLAIN;
}
