/*
 * Lays out a card for a product with several benefits: an optional picture, then title, tags and a
 * row of labels with their values. The caller decides on the picture through `showImg`, which also
 * makes the values bolder.
 */
import { joinClasses } from '@/design-system/styles/joinClasses';
import { SafeImage } from '../../common/SafeImage';
import { withKeys } from '../../common/withKeys';
import type { DiscoverProduct } from '../../records/postLoginRecords';
import styles from './BenefitCard.module.css';
import card from './ProductCard.module.css';
import { ProductTags } from './ProductTags';

/**
 * Further benefits are left out without notice: of the values 1, 2, 3 and 4, the card shows 1, 2
 * and 3.
 */
const MOST_BENEFITS = 3;

/** Sets a product's first benefits side by side. */
export function BenefitCard({ data, showImg }: { data: DiscoverProduct; showImg: boolean }) {
  // The picture is hidden from screen readers, as the title beside it already names the product.
  return (
    <>
      {showImg && <SafeImage className={styles.image} src={data['product-image']} alt="card" aria-hidden />}
      <div className={card.content}>
        <div className={card.title}>{data.title}</div>
        <ProductTags tags={data.tags} />
        <div className={styles.benefitList}>
          {withKeys(data.benefits.slice(0, MOST_BENEFITS)).map(({ entry: { label, value }, key }) => (
            <div key={key} className={styles.benefit}>
              <div className={styles.benefitLabel}>{label}</div>
              <div className={joinClasses(styles.benefitValue, showImg && styles.bolder)}>{value}</div>
            </div>
          ))}
        </div>
      </div>
    </>
  );
}
