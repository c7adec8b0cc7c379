/*
 * Draws placeholder rows, a block beside three bars, for the time in which a further page loads;
 * aria-hidden keeps them from screen readers.
 */
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import styles from './LoadMoreSkeleton.module.css';

/**
 * The numbers serve as React keys, and their count is the number of rows.
 */
const ROWS = [1, 2, 3, 4, 5, 6];

export function LoadMoreSkeleton() {
  return (
    <div aria-hidden data-testid="load-more-skeleton">
      {ROWS.map((row) => (
        <div key={row} className={styles.row}>
          <Skeleton containerClassName={styles.square} height="100%" borderRadius={10} />
          <div className={styles.bars}>
            <Skeleton containerClassName={styles.full} />
            <Skeleton containerClassName={styles.half} />
            <Skeleton containerClassName={styles.quarter} />
          </div>
        </div>
      ))}
    </div>
  );
}
