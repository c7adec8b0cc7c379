/*
 * Draws the whole investment group as one button with its total balance. A click clears the
 * selected product and makes this group the current one in the shared product store.
 */
import { useTranslation } from 'react-i18next';
import { HeroFunds } from '@/icons/HeroFunds';
import type { ProductGroupItem } from '../model/ProductData';
import { useProductDataStore } from '../model/useProductDataStore';
import styles from './InvestRow.module.css';
import { MaskedAmount } from './MaskedAmount';

/** All investments in one row. */
export function InvestLegacyItem({ productGroupItem }: { productGroupItem: ProductGroupItem }) {
  const { t } = useTranslation();
  // Reads the store at the moment of the click, so the row needs no subscription for its setters.
  const select = () => {
    const { setSelectProduct, setProductGroup } = useProductDataStore.getState();
    setSelectProduct({});
    setProductGroup(productGroupItem);
  };
  return (
    <button type="button" className={styles.row} onClick={select}>
      <HeroFunds className={styles.icon} width={24} height={24} aria-hidden />
      <span className={styles.name}>{t('pages.product.mutualFunds')}</span>
      <MaskedAmount value={productGroupItem.totalDisplayBalance} />
    </button>
  );
}
