import { joinClasses } from '@/design-system/styles/joinClasses';
import type { Amount } from '../api';
import { formatAmount, formatNumberText, getAmountSizeClass, isEmptyValue } from '../model/formatAmount';
import styles from './CurrencyFormatter.module.css';
import { TrendTriangle } from './TrendTriangle';

interface CurrencyFormatterProps {
  amount: Amount;
  currencyCode: string;
  /** On a second line. */
  percentage?: Amount;
  isPrivacyMode: boolean;
  /** In a row of a list, or larger among the details of one investment. */
  mode?: 'flex' | 'detail';
}

/** What a client would win or lose if he sold, with the direction in colour, sign and arrow. */
export function CurrencyFormatter({
  amount,
  currencyCode,
  percentage,
  isPrivacyMode,
  mode = 'flex',
}: CurrencyFormatterProps) {
  if (isPrivacyMode) return <span className={styles[mode]}>****</span>;
  const isLoss = Number(amount) < 0;
  return (
    <span
      className={joinClasses(
        styles[mode],
        isLoss ? styles.loss : styles.gain,
        styles[getAmountSizeClass(amount)],
      )}
    >
      <span>
        {isLoss ? '-' : '+'}
        {currencyCode} {formatAmount(amount, { hideSign: true })}
      </span>
      {!isEmptyValue(percentage) && (
        <span className={styles.percentage}>
          <TrendTriangle className={styles.arrow} aria-hidden />
          {formatNumberText(percentage)}%
        </span>
      )}
    </span>
  );
}
