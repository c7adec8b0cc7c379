/*
 * Turns feed items into the data that the offers tracking expects. For each event a builder makes
 * the event name and its data, and the pair goes to sendInBatch for views or to sendNow for taps.
 * Whether an item has feedback decides the path: without it a view is not reported and a tap goes
 * out as a plain click. The functions share no state, so they can be called in any order.
 */
import { type OfferFeedback, OutcomeValue } from '@/modules/shared/offer-feedback/offerRecords';
import { useOffersFeedback } from '@/modules/shared/offer-feedback/useOffersFeedback';
import { buildCommonAnalyticsId } from '@/services/tracking/useTracking';
import {
  type ContentFeedItem,
  type FeedArticle,
  FeedArticleType,
  FeedCategory,
  type FeedCta,
  TrackMediaType,
} from '../core/contentFeedRecords';
import { useOffersTracking } from '../core/useOffersTracking';

/** What analytics hear of a card. */
export interface FeedTrackInfo {
  title: string;
  /**
   * "na" when getTrackInfo finds no destination.
   */
  link: string;
  feedback?: OfferFeedback;
  category?: FeedCategory;
  analyticsId?: string;
}

/** How analytics write a label: "Read more" is "read-more". */
export const toTrackedTitle = (text = '') => text.toLowerCase().replace(/\s+/g, '-');

/**
 * A card with several articles stands for its first one. Categories not named here, such as a
 * quiz, have no destination.
 */
function findDestination(item: ContentFeedItem): string | undefined {
  switch (item.category) {
    case FeedCategory.ARTICLE:
      if (item.articleType === FeedArticleType.SINGLE_CARD) return item.articleContent?.link;
      return item.articleType === FeedArticleType.MULTIPLE_CARD ? item.articleList?.[0]?.link : undefined;
    case FeedCategory.VIDEO:
      return item.videoContent?.videoUrl;
    case FeedCategory.SHORTS:
      return item.shortsContent?.videoUrl;
    case FeedCategory.PODCAST:
      return item.podcastContent?.podcastUrl;
    default:
      return undefined;
  }
}

/**
 * A missing or empty title gives way to the topic. The analytics id is left out altogether when
 * empty, so the key is absent and not undefined.
 */
function getTrackInfo(item: ContentFeedItem): FeedTrackInfo {
  const { title, topic, feedback, category, analyticsId } = item;
  return {
    title: title || topic || '',
    link: findDestination(item) || 'na',
    feedback,
    category,
    ...(analyticsId && { analyticsId }),
  };
}

/** A quiz is seen once for each of its questions. */
function getImpressionId({ category, topic = '', currentQuestion, quizGroup }: ContentFeedItem) {
  if (category !== FeedCategory.QUIZ) return undefined;
  // Topic "Markets" and question "A Bond?" give "markets-a bond?": lower case, but with the spaces
  // kept, unlike toTrackedTitle. A question on the item itself comes before the one in its quiz
  // group.
  return `${topic}-${currentQuestion ?? quizGroup?.currentQuestion ?? ''}`.toLowerCase();
}

/** Turns what the client sees and taps in the feed into analytics events and offer feedback. */
export function useContentFeedTrack() {
  const { addFeedbackToQueue } = useOffersFeedback();
  const tracking = useOffersTracking();

  const trackImpression = (item: ContentFeedItem) => {
    if (!item.feedback) return;
    // The impression id comes after the spread and replaces the item's own analytics id, with
    // undefined for anything but a quiz.
    const info = { ...getTrackInfo(item), analyticsId: getImpressionId(item) };
    tracking.sendInBatch(...tracking.buildOffersItemImpressionTrackData(info));
  };

  const trackCtaClick = ({ label = '', link }: FeedCta, item: ContentFeedItem) => {
    const { id, topic = '', feedback, category } = item;
    const analyticsId = buildCommonAnalyticsId({ position: label, index: id });
    // Topic "Markets" and label "Read more" give "markets-read-more".
    const title = toTrackedTitle(`${topic}-${label}`);
    // Unpacked here, not passed straight on, so that shorts can get their media details added to
    // the data below.
    const [event, data] = feedback
      ? tracking.buildOffersItemClickTrackData({ title, link, feedback, category }, analyticsId)
      : tracking.buildClickTrackData({ title, link }, analyticsId);
    const mediaInfo = {
      mediaName: item.title || item.topic,
      mediaType: TrackMediaType.short,
      mediaID: id || 'na',
    };
    tracking.sendNow(event, category === FeedCategory.SHORTS ? { ...data, mediaInfo } : data);
  };

  // Queues the feedback itself, which trackCtaClick does not. The analytics id joins the card's id
  // with the article's, so articles of one card stay distinct. Without feedback the article's own
  // fields are sent in place of the card's.
  const trackArticleClick = (article: FeedArticle, info: FeedTrackInfo, cardAnalyticsId: string) => {
    addFeedbackToQueue(OutcomeValue.CLICKED, info.feedback);
    const analyticsId = buildCommonAnalyticsId({ position: cardAnalyticsId, index: article.id });
    if (info.feedback) tracking.sendNow(...tracking.buildOffersItemClickTrackData(info, analyticsId));
    else tracking.sendNow(...tracking.buildClickTrackData(article, analyticsId));
  };

  return { getTrackInfo, trackImpression, trackCtaClick, trackArticleClick };
}
