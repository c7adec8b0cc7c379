import type { ComponentProps } from 'react';
import { Repeated } from '@/design-system/skeleton/Repeated';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import styles from './CategoryTiles.module.css';

/** The room of the category tiles on a landing. */
export function CategoryTiles(props: ComponentProps<'div'>) {
  return <div {...props} className={styles.categoryTiles} />;
}

export function TileSkeleton({ count }: { count: number }) {
  return (
    <div className={styles.skeletonWrapper} aria-hidden>
      <Repeated times={count}>
        <div className={styles.skeletonAction}>
          <Skeleton circle containerClassName={styles.skeletonItem} height="100%" />
          <Skeleton containerClassName={styles.skeletonText} />
        </div>
      </Repeated>
    </div>
  );
}
