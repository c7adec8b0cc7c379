/*
 * Draws the two ends of a payment, the sender above the receiver, and leaves out an end of which
 * nothing is known.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import type { PaymentHistoryItem } from '../records/historyRecords';
import styles from './FromToPanel.module.css';

export const FromToPanel = memo(function FromToPanel({ transaction }: { transaction: PaymentHistoryItem }) {
  const { t } = useTranslation();
  // A name or a number alone is enough to keep an end. A payment with only toAccountNumber "1111"
  // gives a single "to" block, without a name line. The side serves as translation key and as
  // React key.
  const accounts = [
    { side: 'from', name: transaction.fromAccountName, number: transaction.fromAccountNumber },
    { side: 'to', name: transaction.toAccountName, number: transaction.toAccountNumber },
  ].filter(({ name, number }) => name || number);

  return (
    <div className={styles.fromToPanel}>
      {accounts.map(({ side, name, number }) => (
        <div key={side}>
          <p className={styles.side}>{t(`pages.landing.tab.transactionDetail.fromToPanel.${side}`)}</p>
          {name && <p className={styles.accountName}>{name}</p>}
          <p className={styles.accountNumber}>{number}</p>
        </div>
      ))}
    </div>
  );
});
