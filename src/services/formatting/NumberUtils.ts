/**
 * Turns amounts into grouped text with two decimals or none. An amount that is empty or not
 * numeric gives an empty string instead of an error. The currency variant only settles the
 * decimals, then relies on the same formatter.
 */
const currenciesWithoutDecimals: readonly string[] = ['TWD', 'VND'];

interface AmountOptions {
  amount: number | string | null | undefined;
  /** Leaves the minus sign out. */
  isAbs?: boolean;
  includeDecimal?: boolean;
}

function formatAmount({ amount, isAbs = false, includeDecimal = true }: AmountOptions): string {
  if (amount === undefined || amount === null || amount === '') return '';
  const value = Number(amount);
  if (Number.isNaN(value)) return '';

  // Rounding to cents comes before the fraction is dropped: 1234.996 without decimals gives 1,235,
  // but 1234.5 gives 1,234.
  const [whole = '', fraction] = Math.abs(value).toFixed(2).split('.');
  const sign = value < 0 && !isAbs ? '-' : '';
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, ',');
  return includeDecimal ? `${sign}${grouped}.${fraction}` : sign + grouped;
}

export const NumberUtils = {
  formatAmount,

  /** Writes no currency code; the currency decides whether decimals are shown. */
  formatAmountWithCurrency({
    currencyCode = '',
    includeDecimal = true,
    ...options
  }: AmountOptions & { currencyCode?: string }): string {
    return formatAmount({
      ...options,
      includeDecimal: includeDecimal && !currenciesWithoutDecimals.includes(currencyCode),
    });
  },
};
