import { Repeated } from '@/design-system/skeleton/Repeated';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import styles from './SkeletonRows.module.css';

interface SkeletonRowsProps {
  count: number;
  height: number;
  borderRadius?: number;
}

/** Stands for a list that is on its way. */
export function SkeletonRows({ count, height, borderRadius = 6 }: SkeletonRowsProps) {
  return (
    <Skeleton count={count} height={height} borderRadius={borderRadius} containerClassName={styles.rows} />
  );
}

/** Stands for five cards, each an icon beside a title and a line of the given widths. */
export function SkeletonCards({ titleWidth, lineWidth }: { titleWidth: string; lineWidth: string }) {
  return (
    <div className={styles.cards}>
      <Repeated times={5}>
        <div className={styles.skeletonCard}>
          <Skeleton width={24} height={24} />
          <div className={styles.skeletonBody}>
            <Skeleton width={titleWidth} />
            <Skeleton width={lineWidth} />
          </div>
        </div>
      </Repeated>
    </div>
  );
}
