import { Repeated } from '@/design-system/skeleton/Repeated';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { TileSkeleton } from '../common/CategoryTiles';
import styles from './IframeSkeleton.module.css';

/** Lies over the frame until its page has come. */
export function IframeSkeleton() {
  return (
    <div className={styles.skeletonWrapper} aria-hidden>
      <TileSkeleton count={4} />
      <Skeleton width="35%" containerClassName={styles.landingTitle} />
      <Repeated times={5}>
        <div className={styles.skeletonCard}>
          <Skeleton containerClassName={styles.skeletonIcon} />
          <div className={styles.skeletonBody}>
            <Skeleton width="30%" />
            <Skeleton />
          </div>
        </div>
      </Repeated>
    </div>
  );
}
