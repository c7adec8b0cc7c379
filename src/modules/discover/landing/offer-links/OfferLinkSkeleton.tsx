/*
 * Holds the place of the offer links while they load, using the same LinkGroups layout as the real
 * list.
 */
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { LinkGroups } from '../../common/LinkGroups';
import styles from './OfferLinkSkeleton.module.css';

/**
 * Only the count of links matters: renderCard ignores its arguments, so three numbers give three
 * cards.
 */
const GROUPS = [{ title: <Skeleton width={167} height={20} />, links: [1, 2, 3] }];

const renderCard = () => (
  <div className={styles.offerLinkCard}>
    <Skeleton width={160} containerClassName={styles.title} />
    <Skeleton width={57} />
    <Skeleton width={20} />
  </div>
);

export function OfferLinkSkeleton() {
  return (
    <div aria-hidden>
      <LinkGroups groups={GROUPS} renderLink={renderCard} />
    </div>
  );
}
