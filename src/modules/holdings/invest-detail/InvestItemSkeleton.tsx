/*
 * Holds the place of the list while it loads, with four grey rows that borrow the row style of
 * `InvestItem`, so that they resemble the real ones.
 */
import { Repeated } from '@/design-system/skeleton/Repeated';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { joinClasses } from '@/design-system/styles/joinClasses';
import styles from './InvestItem.module.css';

export function InvestItemSkeleton() {
  return (
    <div data-testid="invest-item-skeleton">
      <Repeated times={4}>
        <div className={joinClasses(styles.investItem, styles.skeleton)}>
          <Skeleton width="60%" height={20} />
          <Skeleton height={64} />
        </div>
      </Repeated>
    </div>
  );
}
