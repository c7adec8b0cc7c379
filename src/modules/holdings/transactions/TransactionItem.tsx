/*
 * Renders one transaction as a list row and notes it in the product store when it is clicked. The
 * direction found by getDirection decides the icon, the hidden text, the plus sign and the colour
 * class together, so that they cannot disagree. Amount and balance treat their signs differently:
 * an amount of -500,000 reads "USD 500,000.00" after "Money out", whereas a balance of -80 keeps
 * its minus as "USD -80.00".
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { joinClasses } from '@/design-system/styles/joinClasses';
import type { TransactionRecord } from '../api';
import { formatAmount } from '../model/formatAmount';
import { useProductDataStore } from '../model/useProductDataStore';
import { IncomingTransactionIcon, OutgoingTransactionIcon } from './directionIcons';
import styles from './TransactionItem.module.css';
import { getDirection, TransactionDirection } from './transactionRules';

interface TransactionItemProps {
  history: TransactionRecord;
  /** Adds the direction's icon and the running balance. */
  isWide: boolean;
}

export const TransactionItem = memo(function TransactionItem({ history, isWide }: TransactionItemProps) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.detail' });
  const isIncoming = getDirection(history) === TransactionDirection.INCOMING;
  const Icon = isIncoming ? IncomingTransactionIcon : OutgoingTransactionIcon;
  // Without a currency the figures still appear, and an incoming amount keeps its plus.
  const currency = history.balanceCurrencyId ?? '';

  // The click handler reads the store through getState, so the row does not subscribe to it and is
  // not rendered again when another one is selected.
  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: the press is only noted; the client gets nothing by it
    <li
      className={styles.historyItem}
      onClick={() => useProductDataStore.getState().setSelectHistory(history)}
    >
      {isWide && <Icon className={styles.image} />}
      <p className={styles.desc}>{history.transactionDescription1}</p>
      <p className={joinClasses(styles.amount, isIncoming && styles.incoming)}>
        <span className="sr-only">{t(isIncoming ? 'incoming' : 'outgoing')} </span>
        <span className={styles.currency}>{isIncoming ? `+${currency}` : currency} </span>
        {formatAmount(history.creditDebit, { hideSign: true })}
      </p>
      {isWide && (
        <p className={joinClasses(styles.amount, styles.balanceContent)}>
          <span className={styles.balanceLabel}>{t('balance')} </span>
          <span className={styles.currency}>{currency} </span>
          {formatAmount(history.balanceAmt)}
        </p>
      )}
      {history.transactionDescription2 && <p className={styles.desc2}>{history.transactionDescription2}</p>}
    </li>
  );
});
