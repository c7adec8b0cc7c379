/*
 * Draws a single bento tile, with title and message as markup and a picture behind them. The props
 * that useOfferCard returns are spread on the outer element, so the tile as a whole is the target.
 * An imageURL that ends in ".json" goes to the animation player, another non-empty one to an img,
 * and an empty or absent one draws no picture.
 */
import { AnimationPlayer } from '@/design-system/animation/AnimationPlayer';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { buildCommonAnalyticsId } from '@/services/tracking/useTracking';
import { ResponsiveHtml } from '../../core/ResponsiveHtml';
import { useOfferCard } from '../useOfferCard';
import styles from './BentoCard.module.css';
import type { BentoTile } from './slides';

/** What a screen reader calls a tile that shows no more than a picture. */
const NAMES = { salesBento: 'Products', engageBento: 'Services', contentBento: 'Insights' };

interface BentoDetailProps {
  bentoDetail: BentoTile;
  bentoStyle?: string;
  analyticsInfo: { position: string; id: string | undefined; index: keyof typeof NAMES };
}

/** One tile: its texts over a picture or an animation. */
export function BentoDetail({ bentoDetail, bentoStyle, analyticsInfo }: BentoDetailProps) {
  const { title, message, imageURL } = bentoDetail;
  // The label comes after the spread, so it replaces one from the hook. It is set just where both
  // texts are empty: a tile with no fields at index engageBento is called "Services".
  const card = {
    ...useOfferCard(bentoDetail, buildCommonAnalyticsId(analyticsInfo)),
    'aria-label': title || message ? undefined : NAMES[analyticsInfo.index],
  };
  return (
    <div {...card} className={joinClasses(styles.tile, bentoStyle)}>
      <div className={styles.texts}>
        <ResponsiveHtml className={styles.title} html={title} />
        <ResponsiveHtml
          className={joinClasses(styles.message, !title && styles.messageOnly)}
          html={message}
        />
      </div>
      {imageURL?.endsWith('.json') ? (
        <AnimationPlayer className={styles.picture} path={imageURL} fit="cover" aria-hidden />
      ) : (
        imageURL && <img className={styles.picture} src={imageURL} alt="" />
      )}
    </div>
  );
}
