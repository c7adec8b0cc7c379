/*
 * Draws the card of the selected account: a background image, a line with label, identity and
 * group name, then title, account number and balance. The account comes from the store through the
 * exported wrapper, and getCardLines works out the texts from it and from the selected portfolio.
 * Without those lines there is no card.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { useIsTablet } from '@/design-system/responsive/useIsTablet';
import { Stack } from '@/icons/Stack';
import { getProductGroupName } from '../model/groupTexts';
import type { AccountDetail } from '../model/ProductData';
import { useProductDataStore } from '../model/useProductDataStore';
import productCardBackgroundImage from './card-phone.svg';
import productCardTabletImage from './card-tablet.svg';
import { getCardLines } from './cardLines';
import styles from './ProductCard.module.css';
import { ProductCardBalance } from './ProductCardBalance';

const ProductCard = memo(function ProductCard({ product }: { product: Partial<AccountDetail> }) {
  const { t } = useTranslation();
  const productData = useProductDataStore((state) => state.productData);
  const isTablet = useIsTablet();
  // The whole product data is needed, since outside the cash group the CIF code and portfolio
  // number come from the selected portfolio and not from the account.
  const lines = getCardLines(product, productData);
  // This return has to stay below the hooks, which must run in the same order at each render.
  if (!lines) return null;

  return (
    <div className={styles.productCardItem}>
      <img
        className={styles.productCardBg}
        src={isTablet ? productCardTabletImage : productCardBackgroundImage}
        alt="Product blue bg card"
        aria-hidden
      />
      <p className={styles.firstPart}>
        <Stack width={18} height={18} color="currentColor" aria-hidden />
        {product.accountLabel} {lines.identity} {getProductGroupName(t, product.productCategory)}
      </p>
      <div className={styles.secondPart}>
        <h1 className={styles.accountType}>{lines.title}</h1>
        <p className={styles.accountNumber}>{lines.accountNumber}</p>
      </div>
      <div className={styles.thirdPart}>
        <ProductCardBalance product={product} />
      </div>
    </div>
  );
});

/**
 * Takes no props, so a render of the parent does not redraw it; a new selectProduct in the store
 * does.
 */
export const SelectedProductCard = memo(function SelectedProductCard() {
  return <ProductCard product={useProductDataStore((state) => state.selectProduct)} />;
});
