/*
 * Draws a title above a line with a prefix and one figure. The figure is the allocation where
 * there is one, and otherwise the currency with the formatted amount. Privacy mode masks either.
 */
import type { Amount } from '../api';
import { formatAmount, isEmptyValue } from '../model/formatAmount';
import { useProductDataStore } from '../model/useProductDataStore';
import styles from './InvestStructuredItem.module.css';

interface InvestStructuredItemProps {
  title: string | undefined;
  prefix: string;
  currency: string;
  amount?: Amount;
  /** In per cent; takes the amount's place. */
  allocation?: Amount | undefined;
}

export function InvestStructuredItem({
  title,
  prefix,
  currency,
  amount,
  allocation,
}: InvestStructuredItemProps) {
  const isPrivacyMode = useProductDataStore((state) => state.isPrivacyMode);
  // Hides just the text it is given: an amount in USD becomes 'USD ****', while a share of 25 per
  // cent becomes '****' with no per cent sign.
  const mask = (text: string) => (isPrivacyMode ? '****' : text);
  return (
    <div className={styles.item}>
      <p className={styles.title}>{title}</p>
      <p className={styles.line}>
        <span className={styles.prefix}>{prefix}</span>
        <span>
          {isEmptyValue(allocation) ? `${currency} ${mask(formatAmount(amount))}` : mask(`${allocation}%`)}
        </span>
      </p>
    </div>
  );
}
