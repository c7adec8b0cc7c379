import { Skeleton } from '@/design-system/skeleton/Skeleton';
import styles from './HoldingsListSkeleton.module.css';

/** Stands in place of the list of holdings until they are loaded. */
export function HoldingsListSkeleton() {
  return (
    <div className={styles.skeletonWrapper} aria-hidden data-testid="holdings-list-skeleton">
      {[0, 1, 2, 3].map((row) => (
        <div key={row} className={styles.skeletonItem}>
          <div className={styles.left}>
            <Skeleton width="40%" />
            <Skeleton width="80%" />
          </div>
          <div className={styles.right}>
            <Skeleton width="50%" />
          </div>
        </div>
      ))}
    </div>
  );
}
