import { Skeleton } from '@/design-system/skeleton/Skeleton';
import styles from './HoldingProductList.module.css';

/** Stands for accounts that are still on their way. */
export function AccountListSkeleton() {
  return (
    <div className={styles.skeleton} role="status" aria-label="Loading">
      <Skeleton width="55%" height={14} />
      <Skeleton count={2} height={14} />
    </div>
  );
}
