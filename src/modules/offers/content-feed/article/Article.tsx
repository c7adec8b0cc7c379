/*
 * Chooses how the article part of a card is drawn, from its article type and from the content that
 * came with it. The analytics id and tracking data are made once for the card and handed down to
 * its tiles.
 */
import { buildCommonAnalyticsId } from '@/services/tracking/useTracking';
import { CardSize, type ContentFeedItem, FeedArticleType } from '../../core/contentFeedRecords';
import { type FeedTrackInfo, useContentFeedTrack } from '../useContentFeedTrack';
import styles from './Article.module.css';
import { MultipleCard } from './MultipleCard';
import { SingleCard } from './SingleCard';

function renderArticleContent(item: ContentFeedItem, analyticsId: string, analyticsData: FeedTrackInfo) {
  const {
    articleType,
    articleList,
    articleContent,
    cardSize = CardSize.MEDIUM,
    theme,
    innerBackground,
  } = item;
  const card = { analyticsId, analyticsData, theme, innerBackground };
  // Type and content must agree: a multiple card without a list falls through to null. An empty
  // list still passes and gives a carousel without slides.
  if (articleType === FeedArticleType.MULTIPLE_CARD && articleList) {
    return <MultipleCard {...card} content={articleList} />;
  }
  if (articleType === FeedArticleType.SINGLE_CARD && articleContent) {
    return <SingleCard {...card} content={articleContent} cardSize={cardSize} />;
  }
  return null;
}

/** One large tile or a carousel of smaller ones, each of which opens its article. */
export function Article({ data }: { data?: ContentFeedItem }) {
  const { getTrackInfo } = useContentFeedTrack();
  if (!data) return null;
  // For the card "c1" this gives "article_c1", to which a tap adds the article's own id.
  const analyticsId = buildCommonAnalyticsId({ position: 'article', index: data.id });
  return (
    <div className={data.cardSize === CardSize.MEDIUM ? styles.singleCardSpacing : styles.fullWidth}>
      {renderArticleContent(data, analyticsId, getTrackInfo(data))}
    </div>
  );
}
