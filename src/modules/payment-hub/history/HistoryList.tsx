/*
 * Draws groups of payments as titled sections inside a ListStatus, which receives the state of the
 * request that loaded them. The transaction history and the scheduled history both draw through it
 * and differ in the groups, the key for the empty text and the wrapper class they pass. A group
 * with an empty title gets no heading.
 */
import { useTranslation } from 'react-i18next';
import { ListStatus } from '../common/ListStatus';
import rowStyles from '../common/Row.module.css';
import type { PaymentHistoryGroup } from '../records/historyRecords';
import type { RequestState } from '../stores/requestState';
import { HistoryItem } from './HistoryItem';
import styles from './PaymentHistory.module.css';

interface HistoryListProps extends RequestState {
  groups: readonly PaymentHistoryGroup[];
  /**
   * A translation key, not text. It is translated here, and only while there are no groups.
   */
  emptyKey: string;
  className?: string;
}

/** Payments under their days. */
export function HistoryList({ groups, emptyKey, className, ...request }: HistoryListProps) {
  const { t } = useTranslation();
  return (
    <ListStatus {...request} errorSource="PaymentHistory" emptyMsg={groups.length ? undefined : t(emptyKey)}>
      <div className={className}>
        {groups.map(({ title, historyList }) => (
          <section key={title} className={`${rowStyles.rows} ${styles.paymentHistoryContainer}`}>
            {title && <h2 className={rowStyles.groupTitle}>{title}</h2>}
            {historyList.map((transaction, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: no field is sure to tell payments apart, and rows keep no state
              <HistoryItem key={index} transaction={transaction} />
            ))}
          </section>
        ))}
        <div className={styles.paymentHistoryFooter} />
      </div>
    </ListStatus>
  );
}
