/*
 * Renders the labels that formatTags leaves as a row of tags, each with a decorative star.
 */
import type { DiscoverProduct } from '../../records/postLoginRecords';
import { formatTags } from './cardRules';
import styles from './ProductTags.module.css';
import { SvgTagStar } from './stars';

/** As many of a product's tags as fit into one row. */
export function ProductTags({ tags }: Pick<DiscoverProduct, 'tags'>) {
  // Labels come back unique and non-empty, which lets them serve as keys: "New", "New", "" give
  // one tag.
  const labels = formatTags(tags);
  if (labels.length === 0) return null;
  return (
    <div className={styles.tagContainer}>
      {labels.map((label) => (
        <div key={label} className={styles.tag}>
          <div className={styles.tagContent}>{label}</div>
          <SvgTagStar className={styles.tagStar} aria-hidden />
        </div>
      ))}
    </div>
  );
}
