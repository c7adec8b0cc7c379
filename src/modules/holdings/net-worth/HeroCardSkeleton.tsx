import { Skeleton } from '@/design-system/skeleton/Skeleton';
import styles from './HeroCard.module.css';

/** As large as the card to come. */
export function HeroCardSkeleton() {
  return (
    <div className={styles.heroWrapper} aria-hidden data-testid="hero-card-skeleton">
      <div className={styles.skeletonItem}>
        <Skeleton width="100%" height="100%" borderRadius={0} containerClassName={styles.skeletonLine} />
      </div>
      <p className={styles.cardBottomText}>&nbsp;</p>
    </div>
  );
}
