import { type OfferItem, OutcomeValue } from '@/modules/shared/offer-feedback/offerRecords';
import { useOffersFeedback } from '@/modules/shared/offer-feedback/useOffersFeedback';
import { useFollowLink } from '@/services/navigation/useFollowLink';
import { buildCommonAnalyticsId } from '@/services/tracking/useTracking';
import { createAccessibleClickProps } from '../core/createAccessibleClickProps';
import { useInView } from '../core/useInView';
import { useOffersTracking } from '../core/useOffersTracking';

/**
 * The properties of a card that reports being seen and tapped, and leads to its offer. Analytics know it by the decision
 * behind the offer, unless it has an id of its own.
 */
export function useOfferCard(item: OfferItem, ownAnalyticsId?: string) {
  const { link, feedback } = item;
  const goto = useFollowLink();
  const tracking = useOffersTracking();
  const { addFeedbackToQueue } = useOffersFeedback();
  const analyticsId =
    ownAnalyticsId ??
    buildCommonAnalyticsId({ position: feedback?.placement, index: feedback?.interactionId });

  const observed = useInView(() => {
    addFeedbackToQueue(OutcomeValue.IMPRESSION, feedback);
    tracking.sendInBatch(...tracking.buildOffersItemImpressionTrackData(item));
  });

  const follow = () => {
    addFeedbackToQueue(OutcomeValue.CLICKED, feedback);
    if (feedback) tracking.sendOnce(...tracking.buildOffersItemClickTrackData(item, analyticsId));
    else tracking.sendNow(...tracking.buildClickTrackData(item, analyticsId));
    goto(link);
  };

  return {
    ...createAccessibleClickProps(follow),
    ref: feedback ? observed : undefined,
    'data-analytics-id': feedback ? analyticsId : ownAnalyticsId,
  };
}
