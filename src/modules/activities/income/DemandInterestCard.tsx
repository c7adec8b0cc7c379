/*
 * Draws the payments it is given in one card and takes the period from the store, where each
 * answered page writes it. The period is left out unless both of its dates are known.
 */
import type { PaymentRecord } from '../api';
import { useDateFormat } from '../history/useDateFormat';
import { useActivitiesHistoryStore } from '../stores/useActivitiesHistoryStore';
import { IncomeExpenseItem } from './IncomeExpenseItem';
import styles from './income.module.css';

/** One day's interest on demand accounts, together under the period of the list. */
export function DemandInterestCard({ payments }: { payments: readonly PaymentRecord[] }) {
  const { formatDate } = useDateFormat();
  const { fromDate, asOfDate } = useActivitiesHistoryStore((state) => state.incomeExpenseDateRange);
  // The JSON text can serve as key because addPayments keeps just one of the rows with equal text.
  return (
    <>
      {fromDate && asOfDate && (
        <p
          className={styles.period}
        >{`${formatDate(fromDate, 'DDMMMYYYY')} - ${formatDate(asOfDate, 'DDMMMYYYY')}`}</p>
      )}
      <div className={styles.card}>
        {payments.map((payment) => (
          <IncomeExpenseItem key={JSON.stringify(payment)} transaction={payment} />
        ))}
      </div>
    </>
  );
}
