/*
 * Lays out a card with title, tags and description, and beside them one benefit whose numbers
 * stand out from the text around them. The value is first cut into runs by `formatNumber`, then
 * each run is styled by what `NUMBER_REGEX` finds in it.
 */
import { joinClasses } from '@/design-system/styles/joinClasses';
import { withKeys } from '../../common/withKeys';
import type { DiscoverProduct } from '../../records/postLoginRecords';
import { formatNumber, NUMBER_REGEX } from './cardRules';
import styles from './DefaultCard.module.css';
import card from './ProductCard.module.css';
import { ProductTags } from './ProductTags';
import { SvgLabelLeftStar1, SvgLabelLeftStar2, SvgLabelRightStar } from './stars';

/** Sets a product's one benefit large beside its description. */
export function DefaultCard({ data: { title, tags, description, benefits } }: { data: DiscoverProduct }) {
  // Undefined when the list is empty; further benefits are ignored.
  const [benefit] = benefits;
  // Without a benefit, or with an empty label, the whole block with its stars is left out and the
  // text remains. For "₹1,000.50 or 7%." the runs "1,000.50" and "7" get the number style, while
  // "₹", " or " and "%." stay plain.
  return (
    <>
      <div className={card.content}>
        <div className={joinClasses(card.title, card.oneLine)}>{title}</div>
        <ProductTags tags={tags} />
        <div className={card.desc}>{description}</div>
      </div>
      {benefit?.label && (
        <div className={styles.benefit}>
          <div className={styles.benefitLabel}>
            <SvgLabelLeftStar1 className={styles.star1} aria-hidden />
            <SvgLabelLeftStar2 className={styles.star2} aria-hidden />
            {benefit.label}
            <SvgLabelRightStar className={styles.star3} width={6} height={6} aria-hidden />
          </div>
          <div className={styles.benefitValue}>
            {withKeys(formatNumber(benefit.value)).map(({ entry: run, key }) => (
              <span key={key} className={NUMBER_REGEX.test(run) ? styles.number : undefined}>
                {run}
              </span>
            ))}
          </div>
        </div>
      )}
    </>
  );
}
