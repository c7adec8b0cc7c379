/*
 * Draws three grey blocks inside the same wrapper classes as the real row of tabs, so the
 * placeholder takes over that row's styling.
 */
import { Skeleton } from '../skeleton/Skeleton';
import styles from './Tab.module.css';

const PLACES = ['first', 'second', 'third'];

/** Stands for the tabs while nobody knows them yet. */
export function TabHeaderSkeleton() {
  return (
    <div className={styles.tabContainerWrapper}>
      <div className={styles.tabTitleWrapper}>
        {PLACES.map((place) => (
          <div key={place} className={styles.headerSkeletonItem}>
            <Skeleton height="100%" />
          </div>
        ))}
      </div>
    </div>
  );
}
