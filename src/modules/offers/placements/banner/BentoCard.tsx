/*
 * Draws one slide of the banner from its list of tiles. The type of the slide picks the way: a
 * single tile is merged from the list, while the horizontal and vertical layouts differ only in
 * the class of their wrapper and share the rest. Both ways end in `BentoDetail`, which also gets
 * the position for analytics.
 */
import { memo } from 'react';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { BentoCardType } from '../../api';
import styles from './BentoCard.module.css';
import { BentoDetail } from './BentoDetail';
import type { BentoSlide, BentoTile } from './slides';

/** One slide: a single tile, or three of them. A layout that we don't know draws nothing. */
export const BentoCard = memo(function BentoCard(slide: BentoSlide & { index: number }) {
  const { type, bentoCards, index, introAnimation } = slide;
  // Tiles are told apart by their place in the list alone. A missing one becomes an empty object,
  // so a list of two still gives three tiles.
  const [salesBento = {}, engageBento = {}, contentBento = {}] = bentoCards;
  if (type === BentoCardType.SINGLE) {
    // With one tile the other two add nothing. With more, the later wins: a title in the second
    // replaces that of the first.
    return <SingleBento bentoDetail={{ ...salesBento, ...engageBento, ...contentBento }} />;
  }
  if (type !== BentoCardType.HORIZONTAL && type !== BentoCardType.VERTICAL) return null;
  return (
    <MultipleBento
      tiles={{ salesBento, engageBento, contentBento }}
      wrapperClassName={type === BentoCardType.HORIZONTAL ? styles.horizontal : styles.vertical}
      slidesIn={index === 0 && introAnimation}
    />
  );
});

function SingleBento({ bentoDetail }: { bentoDetail: BentoTile }) {
  return (
    <div className={joinClasses(styles.slide, styles.single)}>
      <BentoDetail
        bentoDetail={bentoDetail}
        bentoStyle={styles.salesBento}
        analyticsInfo={{ position: 'bento', id: styles.single, index: 'salesBento' }}
      />
    </div>
  );
}

/**
 * Each name serves as React key, style class and analytics index, and their order is the order on
 * the page.
 */
const TILES = ['salesBento', 'engageBento', 'contentBento'] as const;
type TileName = (typeof TILES)[number];

interface MultipleBentoProps {
  tiles: Record<TileName, BentoTile>;
  wrapperClassName: string | undefined;
  slidesIn: boolean | undefined;
}

function MultipleBento({ tiles, wrapperClassName, slidesIn }: MultipleBentoProps) {
  return (
    <div className={joinClasses(styles.slide, wrapperClassName)}>
      {TILES.map((name) => (
        <BentoDetail
          key={name}
          bentoDetail={tiles[name]}
          bentoStyle={joinClasses(styles[name], slidesIn && styles.slideIn)}
          analyticsInfo={{ position: 'bento', id: wrapperClassName, index: name }}
        />
      ))}
    </div>
  );
}
