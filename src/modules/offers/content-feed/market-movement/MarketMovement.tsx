/*
 * Takes the list of panels out of the item and hands it to the carousel together with Panel, which
 * sets a small table under each product's name.
 */
import type { ContentFeedItem, MarketPanel } from '../../core/contentFeedRecords';
import { withEmptyCheck } from '../../core/withEmptyCheck';
import { withPrefixProvider } from '../../core/withPrefixProvider';
import { SideCarousel } from '../SideCarousel';
import styles from './MarketMovement.module.css';
import { ProductItemsTable } from './ProductItemsTable';

function Panel({ productGroup }: MarketPanel) {
  // The position serves as key only for a product without an id. A panel without a product group
  // is drawn empty.
  return (
    <div className={styles.panel}>
      {productGroup?.map(({ productId, productName, productItems }, place) => (
        <div key={productId ?? place}>
          <h4 className={styles.productName}>{productName}</h4>
          <ProductItemsTable content={productItems} />
        </div>
      ))}
    </div>
  );
}

function Panels({ data }: { data: ContentFeedItem }) {
  const panels = data.marketMovementContent?.marketMovementList;
  return <SideCarousel carouselData={panels} carouselComponent={Panel} slideGap={10} />;
}

/** The latest moves of indices and instruments, in panels of small tables. */
export const MarketMovement = withEmptyCheck(withPrefixProvider(Panels));
