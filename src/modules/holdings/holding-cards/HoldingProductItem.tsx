import { memo } from 'react';
import { CaretRight } from '@/icons/CaretRight';
import type { AccountDetail, ProductGroupItem } from '../model/ProductData';
import { L2Page, useProductDataStore } from '../model/useProductDataStore';
import { AccountItemContent } from './AccountItemContent';
import styles from './HoldingProductList.module.css';

interface HoldingProductItemProps {
  productGroupItem: ProductGroupItem;
  product: AccountDetail;
}

/** One account; opens its page. */
export const HoldingProductItem = memo(function HoldingProductItem({
  productGroupItem,
  product,
}: HoldingProductItemProps) {
  const open = () => {
    const { setProductGroup, setSelectProduct, setL2Page } = useProductDataStore.getState();
    setProductGroup(productGroupItem);
    setSelectProduct(product);
    setL2Page(L2Page.DETAIL);
  };
  return (
    <button type="button" className={styles.row} onClick={open}>
      <AccountItemContent product={product} />
      <CaretRight className={styles.arrow} width={16} height={16} aria-hidden />
    </button>
  );
});
