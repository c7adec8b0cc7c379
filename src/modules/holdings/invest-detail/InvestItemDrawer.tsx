/*
 * Lays out the full record of one instrument for both the column and the sheet. The helpers turn
 * the record into blocks of two columns of pairs, and `drawPair` draws each pair, including those
 * of a pending settlement. It keeps no state: closing is passed up through `handleDrawerClose`.
 */
import { useTranslation } from 'react-i18next';
import { Clock } from '@/icons/Clock';
import { X } from '@/icons/X';
import { formatDateByPattern } from '@/services/formatting/formatDateByPattern';
import type { InvestmentRecord } from '../api';
import styles from './InvestItemDrawer.module.css';
import { getInstrumentHeading, hasPendingSettlement } from './instrumentFields';
import { getDetailBlocks, getPendingPairs, type Pair } from './instrumentPairs';
import { UnrealisedPL } from './UnrealisedPL';

interface InvestItemDrawerProps {
  item: InvestmentRecord;
  /** In capitals. */
  category: string;
  handleDrawerClose: () => void;
}

/** All that is known of one instrument. */
export function InvestItemDrawer({ item, category, handleDrawerClose }: InvestItemDrawerProps) {
  const { t } = useTranslation();
  const { title, subtitle } = getInstrumentHeading(category, item);
  // A date that the formatter gives no text for is shown as it came.
  const formatDayMonthYear = (date: string) => formatDateByPattern(date, t, 'DDMMYYYY') ?? date;
  // Shared by the bar at the top and the cross. With the label set here, both are announced as
  // closing, whatever `title` the bar has.
  const close = {
    type: 'button',
    'aria-label': t('pages.common.close'),
    onClick: handleDrawerClose,
  } as const;

  // A pair with a null or undefined value stands for the unrealised profit or loss, which is drawn
  // as a component because it is more than a text. An empty string is not replaced. The label is
  // both the key and the end of the text key, so it must not occur twice in one column.
  const drawPair = ([label, value]: Pair) => (
    <div key={label}>
      <dt className={styles.pairLabel}>{t(`pages.investDetail.${label}`)}</dt>
      <dd className={styles.pairValue}>{value ?? <UnrealisedPL item={item} mode="detail" />}</dd>
    </div>
  );

  // Each block takes the first label of its left column as its key, so those labels must differ
  // between blocks.
  return (
    <div className={styles.drawerContentWrapper}>
      <button {...close} className={styles.slideBar} title={t('pages.common.ok')} />
      <button {...close} className={styles.drawerCloseBtn}>
        <X width={16} height={16} color="currentColor" aria-hidden />
      </button>
      <h2 className={styles.popupTitle}>{title}</h2>
      {subtitle && <p className={styles.popupSubtitle}>{subtitle}</p>}
      {getDetailBlocks(category, item, formatDayMonthYear).map(([left, right]) => (
        <div key={left[0]?.[0]} className={styles.popupGrid}>
          <dl className={styles.popupCol}>{left.map(drawPair)}</dl>
          <dl className={styles.popupCol}>{right.map(drawPair)}</dl>
        </div>
      ))}
      {hasPendingSettlement(item) && (
        <div className={styles.pendingSettlementNote}>
          <h3 className={styles.pendingSettlementTitle}>
            <Clock width={16} height={16} color="currentColor" aria-hidden />
            {t('pages.investDetail.pendingSettlement')}
          </h3>
          <dl className={styles.pendingPairs}>{getPendingPairs(item).map(drawPair)}</dl>
        </div>
      )}
    </div>
  );
}
