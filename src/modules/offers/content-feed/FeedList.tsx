/*
 * Draws the loaded feed: an animated arrow, a divider, an optional heading, one card for each
 * record and, at the end, the row of customer needs. Each card has its own error boundary, and the
 * wrapper around them all is watched, so that the phone app hears when the client reaches the
 * feed.
 */
import { arrowDoubleDown } from '@/assets/animations/arrowDoubleDown';
import feedDivider from '@/assets/offers/feedDivider.svg';
import { AnimationPlayer } from '@/design-system/animation/AnimationPlayer';
import { ErrorBoundary } from '@/modules/shared/internet/ErrorBoundary';
import { ModuleName } from '@/services/configuration/moduleName';
import { AppEvent, NativeDataKey } from '@/services/events/AppEvent';
import { useEmitEvent } from '@/services/events/useEmitEvent';
import { useReportLog } from '@/services/reporting/useReportLog';
import type { ContentFeedData } from '../core/contentFeedRecords';
import { useInView } from '../core/useInView';
import { withEmptyCheck } from '../core/withEmptyCheck';
import { withPrefixProvider } from '../core/withPrefixProvider';
import { CustomerNeeds } from './CustomerNeeds';
import { FeedCard } from './card/FeedCard';
import styles from './FeedList.module.css';
import { useScrollDepth } from './useScrollDepth';

/** Takes a flag of the phone app back whenever any part of the element comes into view. */
function useContentFeedObserver(eventType: typeof AppEvent.SendDataToNative, key: NativeDataKey) {
  const emitEvent = useEmitEvent();
  // The threshold of 0 makes the first visible edge enough; the app then receives
  // {"hasNewContentFeed":false} for that key.
  return useInView(() => emitEvent(eventType, JSON.stringify({ [key]: false })), 0);
}

/**
 * The default covers a list that is undefined, not one that is null.
 */
function Feed({ data: { feedList = [], customerNeeds }, header }: { data: ContentFeedData; header: string }) {
  const { reportLog } = useReportLog(ModuleName.OFFERS);
  // The ref sits on the wrapper of heading, cards and needs, so the arrow and divider above it do
  // not count as reaching the feed.
  const observed = useContentFeedObserver(AppEvent.SendDataToNative, NativeDataKey.hasNewContentFeed);
  useScrollDepth();
  // An empty list hides the whole section, customer needs included. The check follows the hooks,
  // whose order must not change between renders.
  if (feedList.length === 0) return null;

  return (
    <section>
      <AnimationPlayer className={styles.arrow} animationData={arrowDoubleDown} aria-hidden />
      <img className={styles.divider} src={feedDivider} alt="feed divider" aria-hidden />
      <div ref={observed} className={styles.content}>
        {header && <h2 className={styles.header}>{header}</h2>}
        {feedList.map((item, index) => (
          // A card whose record cannot be drawn must not take the screen that shows the feed with it.
          <ErrorBoundary key={item?.id ?? index} reportLog={reportLog}>
            <FeedCard data={item} />
          </ErrorBoundary>
        ))}
        <CustomerNeeds data={customerNeeds} />
      </div>
    </section>
  );
}

export const FeedList = withEmptyCheck(withPrefixProvider(Feed));
