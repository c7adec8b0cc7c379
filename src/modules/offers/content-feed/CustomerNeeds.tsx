/*
 * Draws a row of buttons, each of which reports its tap and then follows its link, under a heading
 * that appears when there is a text for it. The data comes from the content feed's answer, and the
 * texts from the "content-feed" group.
 */
import { CaretRight } from '@/icons/CaretRight';
import { useFollowLink } from '@/services/navigation/useFollowLink';
import { buildCommonAnalyticsId } from '@/services/tracking/useTracking';
import type { ContentFeedData, CustomerNeed } from '../core/contentFeedRecords';
import { useOffersTracking } from '../core/useOffersTracking';
import { withEmptyCheck } from '../core/withEmptyCheck';
import { withPrefixProvider } from '../core/withPrefixProvider';
import { useOffersTexts } from '../locales/useOffersTexts';
import styles from './CustomerNeeds.module.css';

function NeedButton({ id, name, icon, link }: CustomerNeed) {
  const goto = useFollowLink();
  const { sendNow, buildOffersItemClickTrackData } = useOffersTracking();
  // Joins name and id without the spaces: "Grow wealth" with id 7 becomes "Growwealth_7", which
  // analytics receive as "at Growwealth_7".
  const analyticsId = buildCommonAnalyticsId({ position: name, index: id });
  const follow = () => {
    // The tap is reported before the page changes. A need whose name is missing or empty is
    // reported under its id as text.
    sendNow(...buildOffersItemClickTrackData({ title: name || String(id) }, analyticsId));
    goto(link);
  };
  return (
    <button
      type="button"
      className={styles.customNeedsButtonContainer}
      data-analytics-id={analyticsId}
      onClick={follow}
    >
      <span className={styles.customNeedsButtonIcon}>
        {icon && <img src={icon} alt="icon" aria-hidden={Boolean(name)} loading="lazy" />}
      </span>
      <span className={styles.customNeedsButtonDescription}>{name}</span>
    </button>
  );
}

function Needs({ data }: { data?: ContentFeedData['customerNeeds'] }) {
  const { customerNeedsTitle } = useOffersTexts('content-feed');
  // Must stay below the hook, since React needs the same hooks in the same order at every render.
  // Data without a list passes, and leaves the row of buttons empty.
  if (!data) return null;
  return (
    <div className={styles.customNeedsContainer}>
      {customerNeedsTitle && (
        <div className={styles.customNeedsHeader}>
          <h3 className={styles.customNeedsTitle}>{customerNeedsTitle}</h3>
          <CaretRight className={styles.caretIcon} width={16} height={16} aria-hidden />
        </div>
      )}
      <div className={styles.customNeedsButtons}>
        {data.list?.map((need, index) => (
          <NeedButton key={need.id ?? index} {...need} />
        ))}
      </div>
    </div>
  );
}

/** The row of subjects that ends the feed. */
export const CustomerNeeds = withEmptyCheck(withPrefixProvider(Needs));
