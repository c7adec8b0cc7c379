/*
 * Draws a tile for each need below a title row with a button to the whole library. Tiles and
 * button lead to the same route, but a tile adds its type as a query parameter. Each tile follows
 * its link by itself, so the list passes down no click handler.
 */
import { useTranslation } from 'react-i18next';
import { BorderedCard } from '@/design-system/cards/BorderedCard';
import type { GradientCardProps } from '@/design-system/cards/GradientCard';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { useFollowLink } from '@/services/navigation/useFollowLink';
import { useArticle } from '../articles/useArticle';
import { INVEST_ROUTES } from '../routes';
import type { SectionStatus } from '../stores/InvestSectionItem';
import { SectionTitle } from './SectionTitle';
import { SkeletonWrapper } from './skeletons';
import styles from './WealthNeedsEntryList.module.css';

/**
 * `name` is also the React key of the tile, so it has to be unique within the list.
 */
export interface WealthNeedsEntry {
  image?: string;
  name: string;
  /** The need that the library opens with. */
  type?: string | number;
  /** "Long" takes a row by itself. */
  'tile-type'?: string;
}

/** A tile for each need, leading into the wealth library. */
export function WealthNeedsEntryList({
  isLoading,
  isError,
  wealthNeeds = [],
}: SectionStatus & { wealthNeeds?: readonly WealthNeedsEntry[] }) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.landing' });
  const { isArticlesEnabled } = useArticle();
  const follow = useFollowLink();
  if (!isArticlesEnabled || isError) return null;
  if (isLoading) return <SkeletonWrapper nums={4} />;
  // The default value turns missing needs into an empty list, so both cases end here and no title
  // stands above an empty grid.
  if (wealthNeeds.length === 0) return null;

  const viewMore = (
    <button
      type="button"
      className={styles.viewMore}
      data-analytics-id="investViewMore"
      data-analytics-check="yes"
      onClick={() => follow(INVEST_ROUTES.wealthNeeds)}
    >
      {t('viewMore')}
    </button>
  );
  return (
    <section>
      <SectionTitle action={viewMore}>{t('learnAboutWealthNeeds')}</SectionTitle>
      <div className={styles.tiles}>
        {wealthNeeds.map(({ image, name, type, 'tile-type': tileType }, place) => (
          <WealthNeedsCard
            key={name}
            {...{ image, name, type, 'tile-type': tileType }}
            data-analytics-id={`wealthNeedsCard_${place}`}
            data-analytics-check="yes"
          />
        ))}
      </div>
    </section>
  );
}

/**
 * `tile-type` is taken out of the props because it only picks a class. What remains, such as the
 * analytics attributes, goes on to the card.
 */
function WealthNeedsCard({
  image,
  name,
  type,
  'tile-type': tileType,
  ...others
}: WealthNeedsEntry & GradientCardProps) {
  const follow = useFollowLink();
  // Type 3 gives "?filterType=3". With `??` a type of 0 is kept too, while a missing type leaves
  // the parameter empty.
  return (
    <BorderedCard {...others} className={joinClasses(styles.tile, tileType === 'Long' && styles.long)}>
      <button type="button" onClick={() => follow(`${INVEST_ROUTES.wealthNeeds}?filterType=${type ?? ''}`)}>
        {image && <img src={image} alt="" />}
        {name}
      </button>
    </BorderedCard>
  );
}
