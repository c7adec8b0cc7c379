/*
 * Holds the place of the navigation cards while they load, with six round icons and their
 * captions; it borrows the outer and quick action classes of `NavigationWrapper`, so both share
 * the same layout rules.
 */
import { Repeated } from '@/design-system/skeleton/Repeated';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { Loading } from '../common/Loading';
import styles from './NavigationWrapper.module.css';

export function NavigationSkeleton() {
  return (
    <Loading className={styles.navigationWrapper}>
      <div className={styles.skeletonWrapper}>
        <Repeated times={6}>
          <div className={styles.skeletonAction}>
            <Skeleton containerClassName={styles.skeletonItem} circle height="100%" />
            <Skeleton containerClassName={styles.skeletonText} width="70%" />
          </div>
        </Repeated>
      </div>
      <div className={styles.quickActionContainer} />
    </Loading>
  );
}
