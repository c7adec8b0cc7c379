/*
 * Groups the transactions it is given by day and renders them through LongList. On a wide screen
 * it receives one page only, so a day that runs over a page break gets its heading on both pages.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { EmptyView } from '@/modules/shared/frame/EmptyView';
import type { TransactionRecord } from '../api';
import { LongList } from '../common/LongList';
import styles from './TransactionHistory.module.css';
import { TransactionItem } from './TransactionItem';
import { groupTransactionsByDate } from './transactionRules';

interface TransactionListProps {
  transactions: readonly TransactionRecord[];
  isWide: boolean;
}

/** Transactions under the days on which they were posted. */
export const TransactionList = memo(function TransactionList({ transactions, isWide }: TransactionListProps) {
  const { t } = useTranslation();
  const days = groupTransactionsByDate(transactions, t);

  // Reached by an account without transactions as well as by a search without matches.
  if (days.length === 0) return <EmptyView description={t('pages.detail.filterTransactionEmptyMsg')} />;
  // The height is an estimate from the number of rows: a day with three transactions counts as 40
  // + 62 * 3 = 226. A day without a date text keeps its rows but gets no heading.
  return (
    <LongList rows={days} estimateHeight={({ historyList }) => 40 + 62 * historyList.length}>
      {({ historyDate, historyList }) => (
        <div key={historyDate}>
          {historyDate && <h2 className={styles.historyTitle}>{historyDate}</h2>}
          <ul>
            {historyList.map((history, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: transactions have no id, and their rows keep no state
              <TransactionItem key={place} history={history} isWide={isWide} />
            ))}
          </ul>
        </div>
      )}
    </LongList>
  );
});
