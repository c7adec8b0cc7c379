import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { countTo, Loading } from '../common/Loading';
import styles from './NavigationWrapper.module.css';

export function NavigationSkeleton() {
  return (
    <Loading className={styles.navigationWrapper}>
      <div className={styles.skeletonWrapper}>
        {countTo(6).map((tile) => (
          <div key={tile} className={styles.skeletonAction}>
            <Skeleton containerClassName={styles.skeletonItem} circle height="100%" />
            <Skeleton containerClassName={styles.skeletonText} width="70%" />
          </div>
        ))}
      </div>
      <div className={styles.quickActionContainer} />
    </Loading>
  );
}
