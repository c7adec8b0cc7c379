import { NumberUtils } from '@/services/formatting/NumberUtils';
import type { Amount } from '../api';

type Value = Amount | null | undefined;

/** An absent value or an empty text; zero is a value. */
export function isEmptyValue(value: unknown): value is null | undefined | '' {
  return value === undefined || value === null || value === '';
}

/** An amount with grouped thousands and two decimals, such as "-1,234.50"; empty when there is none. */
export function formatAmount(value: Value, { hideSign = false, withDecimals = true } = {}): string {
  return NumberUtils.formatAmount({ amount: value, isAbs: hideSign, includeDecimal: withDecimals });
}

/**
 * A price or a quantity, with all the decimals that it came with and at least two: "1,234.5678". "-" for what is no
 * number.
 */
export function formatNumberText(value: Value, { integerOnly = false } = {}): string {
  if (isEmptyValue(value) || Number.isNaN(Number(value))) return '-';
  const [whole = '', decimals = ''] = String(value).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, ',');
  return integerOnly ? grouped : `${grouped}.${decimals.padEnd(2, '0')}`;
}

export type AmountSize = 'default' | 'reduced' | 'small';

/** How large an amount is drawn, so that it fits its line. */
export function getAmountSizeClass(amount: Value): AmountSize {
  const size = Math.abs(Number(amount ?? 0));
  if (size >= 1e12) return 'small';
  return size >= 1e9 ? 'reduced' : 'default';
}

/** Whether the amount fits a holding card in the normal style. */
export function isRegularAmount(amount: Value): boolean {
  return !(Math.abs(Number(amount ?? 0)) >= 1e7);
}
