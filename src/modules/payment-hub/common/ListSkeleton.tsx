/*
 * Draws six placeholder rows inside `Loading`, which gives them their status role and label. They
 * use the `cardContainer` class of the real history rows, so a change to that class affects both.
 */
import { Repeated } from '@/design-system/skeleton/Repeated';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import styles from './ListSkeleton.module.css';
import { Loading } from './Loading';
import rowStyles from './Row.module.css';

/**
 * The blocks mirror a row: an icon at the left, two texts on the upper line and a short one below.
 */
export function ListSkeleton() {
  return (
    <Loading className={styles.skeletonWrapper}>
      <Repeated times={6}>
        <div className={rowStyles.cardContainer}>
          <Skeleton containerClassName={styles.left} height="100%" borderRadius={9} />
          <div className={styles.right}>
            <div className={styles.top}>
              <Skeleton containerClassName={styles.first} width="100%" />
              <Skeleton containerClassName={styles.second} width="50%" />
            </div>
            <Skeleton width="25%" />
          </div>
        </div>
      </Repeated>
    </Loading>
  );
}
