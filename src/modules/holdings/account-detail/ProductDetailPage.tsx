/*
 * Lays out the page of the selected account: its card on top, and below it the transactions of a
 * cash account or the terms of another account group. Any other category gets neither, but the
 * card area and the footer remain.
 */
import { LandingClientFooter } from '@/modules/shared/client-footer/LandingClientFooter';
import layout from '../common/detailLayout.module.css';
import { isAccountGroup, ProductGroup } from '../model/ProductGroup';
import { useProductDataStore } from '../model/useProductDataStore';
import { TransactionHistory } from '../transactions/TransactionHistory';
import { SelectedProductCard } from './ProductCard';
import { ProductDetail } from './ProductDetail';

/** One account: its card, over its transactions or its terms. */
export function ProductDetailPage() {
  const category = useProductDataStore((state) => state.selectProduct.productCategory);
  // Serves as the key of the transaction history, so that another account mounts a fresh one
  // instead of inheriting the state of the last.
  const id = useProductDataStore((state) => state.selectProduct.id);
  return (
    <div className={layout.layout}>
      <div className={layout.cardArea}>
        <SelectedProductCard />
      </div>
      <div className={layout.scrollArea}>
        {category === ProductGroup.CASH ? (
          <div className={layout.list}>
            <TransactionHistory key={id} />
          </div>
        ) : (
          isAccountGroup(category) && <ProductDetail />
        )}
        <LandingClientFooter />
      </div>
    </div>
  );
}
