/*
 * Draws four placeholder rows in place of the transactions while they load, each with an icon and
 * three bars; the number is fixed, as the real count is not known yet.
 */
import { Repeated } from '@/design-system/skeleton/Repeated';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import styles from './TransactionHistory.module.css';

export function TransactionHistorySkeleton() {
  return (
    <div data-testid="transaction-history-skeleton">
      <Repeated times={4}>
        <div className={styles.skeletonItem}>
          <Skeleton containerClassName={styles.skeletonIcon} width={36} height={36} borderRadius={10} />
          <Skeleton />
          <Skeleton containerClassName={styles.skeletonAmount} width="50%" />
          <Skeleton width="50%" />
        </div>
      </Repeated>
    </div>
  );
}
