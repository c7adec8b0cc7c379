/*
 * Turns a list of articles into a carousel of tiles. Each tile reports once that it was seen, and
 * takes its tap handling and theme from the shared tile hook.
 */
import { joinClasses } from '@/design-system/styles/joinClasses';
import type { FeedArticle } from '../../core/contentFeedRecords';
import { toBackground } from '../../core/pictures';
import { ResponsiveHtml } from '../../core/ResponsiveHtml';
import { useInView } from '../../core/useInView';
import { useOffersTracking } from '../../core/useOffersTracking';
import { SideCarousel } from '../SideCarousel';
import styles from './Article.module.css';
import { type ArticleTileProps, useArticleTile } from './useArticleTile';

function MultiCardItem(tile: ArticleTileProps) {
  const { content, analyticsId, analyticsData, innerBackground } = tile;
  const { sendOnce, buildCarouselItemImpressionTrackData } = useOffersTracking();
  const observed = useInView(() => {
    // The card's title goes before the article's, in lower case: the topic "Fixed Income" is
    // reported as "horizontal-fixed income" for both "Grids" and "Longevity". The title on the
    // screen stays as it is.
    const title = (analyticsData.title || content.title)?.toLowerCase();
    // A tile may come into view again as the client slides back and forth, and that must not count
    // twice.
    sendOnce(...buildCarouselItemImpressionTrackData({ ...content, title }, analyticsId));
  });

  return (
    <div
      {...useArticleTile(tile)}
      ref={observed}
      className={joinClasses(styles.tile, styles.multiCardItem)}
      data-analytics-id={analyticsId}
    >
      <div className={styles.bgImgBlurEffect} style={toBackground(innerBackground)} />
      <ResponsiveHtml className={styles.multiCardTitle} html={content.title} />
      <ResponsiveHtml className={styles.description} html={content.description} />
      <div className={styles.multiCardBottom}>
        <ResponsiveHtml html={content.bottomText} />
        {content.bottomTextImage && (
          <img className={styles.multiCardBottomIcon} src={content.bottomTextImage} alt="" />
        )}
      </div>
    </div>
  );
}

export function MultipleCard({
  content,
  ...card
}: Omit<ArticleTileProps, 'content'> & { content: readonly FeedArticle[] }) {
  // The carousel hands its component one object per slide, so the card's id, tracking data, theme
  // and background are copied into each beside its article.
  const tiles = content.map((article) => ({ ...card, content: article }));
  return <SideCarousel carouselData={tiles} carouselComponent={MultiCardItem} slideGap={15} />;
}
