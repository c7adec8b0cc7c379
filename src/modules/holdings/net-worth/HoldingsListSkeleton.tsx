import { Repeated } from '@/design-system/skeleton/Repeated';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import styles from './HoldingsListSkeleton.module.css';

/** Stands in place of the list of holdings until they are loaded. */
export function HoldingsListSkeleton() {
  return (
    <div className={styles.skeletonWrapper} aria-hidden data-testid="holdings-list-skeleton">
      <Repeated times={4}>
        <div className={styles.skeletonItem}>
          <div className={styles.left}>
            <Skeleton width="40%" />
            <Skeleton width="80%" />
          </div>
          <div className={styles.right}>
            <Skeleton width="50%" />
          </div>
        </div>
      </Repeated>
    </div>
  );
}
