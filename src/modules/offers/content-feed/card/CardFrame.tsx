/*
 * Wraps a card in a frame that notices when the client sees it. Being seen marks the card as
 * viewed for this client, queues feedback and informs analytics; the store of viewed cards then
 * decides the frame's colour.
 */
import type { ReactNode } from 'react';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { OutcomeValue } from '@/modules/shared/offer-feedback/offerRecords';
import { useOffersFeedback } from '@/modules/shared/offer-feedback/useOffersFeedback';
import { getTaggingValues } from '@/services/tracking/taggingValues';
import type { ContentFeedItem } from '../../core/contentFeedRecords';
import { useInView } from '../../core/useInView';
import { useContentFeedTrack } from '../useContentFeedTrack';
import styles from './FeedCard.module.css';
import { useViewedCards } from './useViewedCards';

/** Coloured until the client has seen the whole card, which it reports. */
export function CardFrame({ item, children }: { item: ContentFeedItem; children: ReactNode }) {
  const { id, feedback } = item;
  const { userID } = getTaggingValues();
  const { checkIfViewed, markAsViewed } = useViewedCards();
  const { addFeedbackToQueue } = useOffersFeedback();
  const { trackImpression } = useContentFeedTrack();

  // The ref is attached only where the card has feedback; one without it is not observed and
  // reports no impression.
  const observed = useInView(() => {
    // Views are kept per client and card, so the check prevents a second entry for the same pair.
    if (userID && id && !checkIfViewed(userID, id)) markAsViewed({ icmid: userID, articleId: id });
    addFeedbackToQueue(OutcomeValue.IMPRESSION, feedback);
    trackImpression(item);
  });

  const isViewed = userID && id && checkIfViewed(userID, id);
  return (
    <article ref={feedback && observed} className={joinClasses(styles.frame, !isViewed && styles.unviewed)}>
      {children}
    </article>
  );
}
