/*
 * Draws one instrument as a button: its heading, its valuation, some label and value pairs, and a
 * note when a purchase or sale is pending. What is shown depends on the class, and the choice is
 * left to the field and pair helpers. The row is memoised, so it is redrawn only when one of its
 * props or the language changes; the caller must therefore pass a stable `onItemClick`.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { CaretRight } from '@/icons/CaretRight';
import { Clock } from '@/icons/Clock';
import type { InvestmentRecord } from '../api';
import styles from './InvestItem.module.css';
import { getInstrumentHeading, hasPendingSettlement } from './instrumentFields';
import { getRowFigures } from './instrumentPairs';
import { UnrealisedPL } from './UnrealisedPL';

interface InvestItemProps {
  item: InvestmentRecord;
  /** In capitals. */
  category: string;
  isSelected?: boolean;
  /**
   * Gets the button as well as the record, so that the page can return the focus to it.
   */
  onItemClick: (item: InvestmentRecord, row: HTMLElement) => void;
}

/** One instrument of the list; opens its full record. */
export const InvestItem = memo(function InvestItem({
  item,
  category,
  isSelected = false,
  onItemClick,
}: InvestItemProps) {
  // The prefix lets the helpers return short labels, such as `valuationLabel`, that are translated
  // as they are.
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.investDetail' });
  const { title, subtitle } = getInstrumentHeading(category, item);
  const { valuationLabel, valuation, showsUnrealised, pairs } = getRowFigures(category, item);

  // A button may hold only inline content, hence spans throughout. The written-out spaces keep
  // neighbouring texts from running together in its accessible name, and `undefined` leaves
  // `aria-current` off the rows that are not selected.
  return (
    <button
      type="button"
      className={joinClasses(styles.investItem, isSelected && styles.investItemSelected)}
      aria-current={isSelected || undefined}
      onClick={({ currentTarget }) => onItemClick(item, currentTarget)}
    >
      <span className={styles.headerRow}>
        <span className={styles.accountTitle}>{title}</span>{' '}
        {subtitle && <span className={styles.label}>{subtitle}</span>}
      </span>{' '}
      <span className={styles.valuationBlock}>
        <span className={styles.label}>{t(valuationLabel)}</span>{' '}
        <span className={styles.valuationAmt}>{valuation}</span>{' '}
        {showsUnrealised && <UnrealisedPL item={item} mode="flex" />}
      </span>{' '}
      <span className={styles.priceQtyBlock}>
        {pairs.map(([label, value]) => (
          <span key={label} className={styles.pair}>
            <span className={styles.label}>{t(label)}</span> {value}{' '}
          </span>
        ))}
      </span>
      {hasPendingSettlement(item) && (
        <span className={styles.pendingSettlement}>
          <Clock width={16} height={16} color="currentColor" aria-hidden />
          {t('pendingSettlement')}
        </span>
      )}
      {isSelected && (
        <CaretRight
          className={styles.rightArrowIndicator}
          width={16}
          height={16}
          color="var(--zv-blue-main)"
          aria-hidden
        />
      )}
    </button>
  );
});
