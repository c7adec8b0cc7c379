/*
 * Lists the given accounts in the order they arrive, keyed by id, so ids must be unique within a
 * list. The group goes along to each row because opening an account also records its group.
 */
import type { AccountDetail, ProductGroupItem } from '../model/ProductData';
import { HoldingProductItem } from './HoldingProductItem';
import styles from './HoldingProductList.module.css';

interface HoldingProductListProps {
  productGroupItem: ProductGroupItem;
  productList: readonly AccountDetail[];
}

export function HoldingProductList({ productGroupItem, productList }: HoldingProductListProps) {
  return (
    <ul className={styles.list}>
      {productList.map((product) => (
        <li key={product.id} className={styles.item}>
          <HoldingProductItem productGroupItem={productGroupItem} product={product} />
        </li>
      ))}
    </ul>
  );
}
