/*
 * Shows a payment as a single button and hands it to the history store when pressed. The row needs
 * no callback from its list: the payment is its only property, so `memo` can skip drawing it while
 * that object stays the same.
 */
import { memo } from 'react';
import { AmountWithCurrency, type AmountWithCurrencyProps } from '@/design-system/amount/AmountWithCurrency';
import styles from '../common/Row.module.css';
import type { PaymentHistoryItem } from '../records/historyRecords';
import { usePaymentHistoryStore } from '../stores/usePaymentHistoryStore';
import { formatAmount, showTransactionStatusTag } from './historyRules';
import { TransactionCardIcon } from './TransactionCardIcon';
import { TransactionStatusTag } from './TransactionStatusTag';

/**
 * Both figures are optional, since they are passed on from the payment as they stand.
 */
interface AmountProps extends Pick<AmountWithCurrencyProps, 'amountColor' | 'amountSize'> {
  amount?: number;
  currencyCode?: string;
}

/** Without a name of its own, so that the row is read out with the figure. */
function Amount({ amount, currencyCode = '', ...look }: AmountProps) {
  // A missing currency becomes an empty string for both the label and the formatting, while a
  // missing amount reaches `formatAmount` as undefined.
  return (
    <AmountWithCurrency
      {...look}
      role="none"
      aria-label={undefined}
      currencyCode={currencyCode}
      amount={formatAmount(amount, currencyCode)}
    />
  );
}

/** One payment; it opens its receipt. */
export const HistoryItem = memo(function HistoryItem({ transaction }: { transaction: PaymentHistoryItem }) {
  // Reads the store at the moment of the press instead of subscribing, so opening a receipt does
  // not draw every row again.
  const openReceipt = () => {
    const { setSelectedPaymentHistory, setIsTransactionDetailOpen } = usePaymentHistoryStore.getState();
    // The payment goes in before the flag is raised, so whatever reacts to the flag finds this
    // payment and not the one chosen before.
    setSelectedPaymentHistory(transaction);
    setIsTransactionDetailOpen(true);
  };

  // The amount that arrives is the main figure. The amount that left the account is added below it
  // only for a cross-currency payment, so a payment within one currency shows a single figure.
  return (
    <button type="button" className={styles.cardContainer} aria-haspopup="dialog" onClick={openReceipt}>
      <div className={styles.icon}>
        <TransactionCardIcon type={transaction.transactionTypeCode} />
      </div>
      <div className={styles.content}>
        <div className={styles.primaryContent}>
          <div className={styles.destination}>{transaction.title}</div>
          <Amount
            amount={transaction.toAccountAmount}
            currencyCode={transaction.toAccountCurrencyCode}
            amountColor="black"
            amountSize="primary"
          />
        </div>
        <div className={styles.secondaryContent}>
          <div className={styles.descriptionContainer}>
            <div className={styles.description}>{transaction.description}</div>
            {showTransactionStatusTag(transaction) && <TransactionStatusTag status={transaction.status} />}
          </div>
          {transaction.crossCurrency && (
            <Amount
              amount={transaction.fromAccountAmount}
              currencyCode={transaction.fromAccountCurrencyCode}
              amountColor="grey"
              amountSize="secondary"
            />
          )}
        </div>
      </div>
    </button>
  );
});
