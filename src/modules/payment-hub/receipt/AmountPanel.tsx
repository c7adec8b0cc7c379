/*
 * Draws the top of the receipt: caption, status, amount and day. The direction of the payment
 * changes only the colours, here and on the divider below.
 */
import { memo } from 'react';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { formatAmount, formatDay, isIncomingTransaction } from '../history/historyRules';
import { TransactionStatusTag } from '../history/TransactionStatusTag';
import type { PaymentHistoryItem } from '../records/historyRecords';
import styles from './AmountPanel.module.css';

export const AmountPanel = memo(function AmountPanel({ transaction }: { transaction: PaymentHistoryItem }) {
  // The amount and its currency are those of the receiving account, for outgoing payments too.
  const { captain, status, toAccountAmount, toAccountCurrencyCode, applyDate, transferDate } = transaction;
  const isIncoming = isIncomingTransaction(transaction);
  // The apply date goes before the transfer date, which is used only when the former is null or
  // undefined. The currency code is drawn apart from the number but also passed to formatAmount,
  // which needs it for the number itself.
  return (
    <>
      <div className={joinClasses(styles.amountPanel, isIncoming && styles.inComingBg)}>
        <div className={styles.transactionDetailStatus}>
          <p className={styles.transactionDetailCaptain}>{captain}</p>
          <TransactionStatusTag status={status} />
        </div>
        <p className={styles.transactionDetailBalance}>
          <span className={styles.currency}>{toAccountCurrencyCode}</span>{' '}
          <span className={styles.amount}>{formatAmount(toAccountAmount, toAccountCurrencyCode)}</span>
        </p>
        <p className={styles.transactionDetailDate}>{formatDay(applyDate ?? transferDate)}</p>
      </div>
      <div className={joinClasses(styles.divider, isIncoming && styles.inComingDivider)} />
    </>
  );
});
