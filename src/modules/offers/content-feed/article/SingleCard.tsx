/*
 * Draws one article as a tile that fills its card's article area, with tap handling from the
 * shared tile hook. A small tile whose article has no picture, or an empty address for it, stands
 * on a default one. Its analytics id adds the article to the card: "article_c1" with article 1
 * gives "article_c1_1".
 */
import articleDefaultImage from '@/assets/offers/articleDefaultImage.svg';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { buildCommonAnalyticsId } from '@/services/tracking/useTracking';
import { CardSize } from '../../core/contentFeedRecords';
import { toBackground } from '../../core/pictures';
import { ResponsiveHtml } from '../../core/ResponsiveHtml';
import styles from './Article.module.css';
import { type ArticleTileProps, useArticleTile } from './useArticleTile';

/** A small one stands on its article's picture, the others on the card's blurred one. */
export function SingleCard({ cardSize, ...tile }: ArticleTileProps & { cardSize: CardSize }) {
  const { content, analyticsId, innerBackground } = tile;
  // Small and medium have a class of their own; a card of another size keeps the plain tile style,
  // with the blurred layer that every size but small gets.
  const isSmall = cardSize === CardSize.SMALL;
  return (
    <div
      {...useArticleTile(tile)}
      className={joinClasses(
        styles.tile,
        isSmall && styles.singleCardSmall,
        cardSize === CardSize.MEDIUM && styles.singleCardMedium,
      )}
      style={isSmall ? toBackground(content.imageUrl || articleDefaultImage) : undefined}
      data-analytics-id={buildCommonAnalyticsId({ position: analyticsId, index: content.id })}
    >
      {!isSmall && <div className={styles.bgImgBlurEffect} style={toBackground(innerBackground)} />}
      <ResponsiveHtml className={styles.singleCardTitle} html={content.title} />
      <ResponsiveHtml className={styles.description} html={content.description} />
    </div>
  );
}
