/*
 * Stands in for a product card with Skeleton bars inside the real card's own classes, and is
 * hidden from assistive technology.
 */
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import card from './ProductCard.module.css';

export function SkeletonCard() {
  return (
    <div className={card.card} aria-hidden>
      <div className={card.content}>
        <Skeleton width="100px" height="30px" />
        <div>
          <Skeleton width="200px" count={2} style={{ maxWidth: '95%' }} />
          <Skeleton width="80px" />
        </div>
      </div>
      <Skeleton width="120px" height="80px" />
    </div>
  );
}
