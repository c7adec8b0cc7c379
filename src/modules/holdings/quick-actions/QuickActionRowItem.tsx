/*
 * Draws one small button of a row and passes its taps to the shared handler together with its
 * analytics id. For an action with offer feedback it also watches the button on the screen, and
 * reports an impression to the feedback queue and to analytics. Being in view is not enough for
 * that: the holding card around it has to be open as well.
 */
import { joinClasses } from '@/design-system/styles/joinClasses';
import { OutcomeValue } from '@/modules/shared/offer-feedback/offerRecords';
import { useBuildAdobeAnalyticsData } from '@/modules/shared/offer-feedback/useBuildAdobeAnalyticsData';
import { useOffersFeedback } from '@/modules/shared/offer-feedback/useOffersFeedback';
import { useIntersectionObserver } from '@/services/tracking/useIntersectionObserver';
import { buildCommonAnalyticsId, useTracking } from '@/services/tracking/useTracking';
import { useHoldingCardExpanded } from '../common/HoldingCardExpandedContext';
import { NamedIcon } from '../common/NamedIcon';
import type { QuickActionHandler, QuickActionItem, QuickActionPlace } from '../model/QuickActionItem';
import { useHoldingsReportLog } from '../model/useHoldingsReportLog';
import styles from './QuickActionRow.module.css';

interface QuickActionRowItemProps {
  item: QuickActionItem;
  index: number;
  clickQuickAction: QuickActionHandler;
  size?: 'medium' | undefined;
  analyticsInfo?: QuickActionPlace | undefined;
}

/** One action of a row. One that comes from an offer also tells when it is seen. */
export function QuickActionRowItem({
  item,
  index,
  clickQuickAction,
  size,
  analyticsInfo,
}: QuickActionRowItemProps) {
  // Without a place there is nothing to build an id from, so both the attribute and the click
  // handler get an empty string.
  const analyticsId = analyticsInfo ? buildCommonAnalyticsId({ ...analyticsInfo, index }) : '';
  const isCardOpen = useHoldingCardExpanded();
  const { reportLog } = useHoldingsReportLog();
  const { trackDebounced } = useTracking();
  const { addFeedbackToQueue } = useOffersFeedback();
  const { buildOffersItemImpressionTrackData } = useBuildAdobeAnalyticsData();

  const observed = useIntersectionObserver<HTMLButtonElement>(
    ({ isIntersecting }) => {
      // A button can meet the viewport while its card is still closed, and that does not count as
      // seen. The callback reads isCardOpen, so it is listed as a dependency; otherwise a card
      // opened later could be judged by its old state.
      if (!isIntersecting || !isCardOpen) return;
      addFeedbackToQueue(OutcomeValue.IMPRESSION, item.feedback);
      trackDebounced(...buildOffersItemImpressionTrackData(item), reportLog);
    },
    [isCardOpen],
  );

  // Without feedback the ref is undefined, so the button is never observed and the callback has no
  // offer to miss. The first button goes without the background class that the others get.
  return (
    <button
      ref={item.feedback && observed}
      type="button"
      className={joinClasses(styles.action, index > 0 && styles.quickBg, size === 'medium' && styles.medium)}
      data-analytics-id={analyticsId}
      onClick={() => clickQuickAction(item, analyticsId)}
    >
      <NamedIcon name={item.icon} className={styles.icon} aria-hidden />
      {item.title}
    </button>
  );
}
