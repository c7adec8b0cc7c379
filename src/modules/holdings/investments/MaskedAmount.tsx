/*
 * Draws an amount after its currency and replaces only the number with asterisks in privacy mode.
 */
import { formatAmount } from '../model/formatAmount';
import type { Money } from '../model/ProductData';
import { useProductDataStore } from '../model/useProductDataStore';
import styles from './InvestRow.module.css';

/** An amount with its currency, which privacy mode leaves readable. */
export function MaskedAmount({ value: { amount, currencyCode } }: { value: Money }) {
  // Each amount subscribes by itself, so callers need not pass the mode on.
  const isPrivacyMode = useProductDataStore((state) => state.isPrivacyMode);
  return (
    <span className={styles.amount}>
      {currencyCode} {isPrivacyMode ? '****' : formatAmount(amount)}
    </span>
  );
}
