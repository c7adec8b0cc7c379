/*
 * Holds the place of the landing's groups while they load: a title bar, a block of quick actions
 * and a set of cards.
 */
import { Repeated } from '@/design-system/skeleton/Repeated';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { SkeletonCards } from '../common/SkeletonRows';
import styles from './LandingSkeleton.module.css';

export function LandingSkeleton() {
  return (
    <div className={styles.skeleton}>
      <Skeleton width="40%" />
      <QuickActionSkeleton />
      <SkeletonCards titleWidth="30%" lineWidth="100%" />
    </div>
  );
}

/**
 * Four equal cards, each with a short bar above one of Skeleton's default width.
 */
function QuickActionSkeleton() {
  return (
    <div className={styles.quickActionContainer}>
      <Repeated times={4}>
        <div className={styles.quickActionCard}>
          <Skeleton width="30%" />
          <Skeleton />
        </div>
      </Repeated>
    </div>
  );
}
