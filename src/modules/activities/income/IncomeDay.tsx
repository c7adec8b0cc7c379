import { memo } from 'react';
import type { PaymentRecord } from '../api';
import { HistoryGroup } from '../common/HistoryGroup';
import { useDateFormat } from '../history/useDateFormat';
import { type ActivityHistoryGroup, useActivitiesHistoryStore } from '../stores/useActivitiesHistoryStore';
import { IncomeExpenseItem } from './IncomeExpenseItem';
import styles from './income.module.css';
import { IncomeCategory } from './incomeCategories';

const isDemandInterest = ({ categoryId }: PaymentRecord) =>
  categoryId === IncomeCategory.DEMAND_ACCOUNT_INTEREST;

/** Rows are only ever added at the end, so a row is its place. */
const drawItems = (payments: readonly PaymentRecord[]) =>
  // biome-ignore lint/suspicious/noArrayIndexKey: a payment has no identity of its own
  payments.map((payment, index) => <IncomeExpenseItem key={index} transaction={payment} />);

/** One day's payments: the interest on demand accounts together in one card, then a card for each of the others. */
export const IncomeDay = memo(
  function IncomeDay({ title, historyList }: ActivityHistoryGroup<PaymentRecord>) {
    const { formatDate } = useDateFormat();
    const demandInterest = historyList.filter(isDemandInterest);
    return (
      <HistoryGroup title={formatDate(title, 'DDMMMYYYY')}>
        {demandInterest.length > 0 && (
          <>
            <InterestPeriod />
            <div className={styles.card}>{drawItems(demandInterest)}</div>
          </>
        )}
        {drawItems(historyList.filter((payment) => !isDemandInterest(payment)))}
      </HistoryGroup>
    );
  },
  // Every page groups all rows anew, but adds to few days.
  ({ historyList: before }, { historyList: after }) =>
    before.length === after.length && before.every((payment, index) => payment === after[index]),
);

function InterestPeriod() {
  const { formatDate } = useDateFormat();
  const { fromDate, asOfDate } = useActivitiesHistoryStore((state) => state.incomeExpenseDateRange);
  if (!fromDate || !asOfDate) return null;
  return (
    <p
      className={styles.note}
    >{`${formatDate(fromDate, 'DDMMMYYYY')} - ${formatDate(asOfDate, 'DDMMMYYYY')}`}</p>
  );
}
