/*
 * Holds the place of the feed with two equal cards while it loads. It shares its style module with
 * the feed, so a change of the content class there moves both. Tests wait for its test id to
 * disappear.
 */
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import styles from './FeedList.module.css';

function PlaceholderCard() {
  return (
    <div className={styles.placeholder}>
      <div className={styles.placeholderHeader}>
        <Skeleton circle className={styles.placeholderAvatar} />
        <div>
          <Skeleton width="50%" />
          <Skeleton width="70%" />
        </div>
      </div>
      <Skeleton width="70%" />
      <Skeleton width="90%" />
      <Skeleton className={styles.placeholderBody} borderRadius={20} />
    </div>
  );
}

export function SkeletonWrapper() {
  return (
    <div className={styles.skeleton} data-testid="content-feed-skeleton" aria-busy>
      <div className={styles.content}>
        <PlaceholderCard />
        <PlaceholderCard />
      </div>
    </div>
  );
}
