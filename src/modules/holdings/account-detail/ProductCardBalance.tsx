/*
 * Shows the balance of an account under a label that depends on the account, with the currency
 * code in front and a size class derived from the amount.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { formatAmount, getAmountSizeClass } from '../model/formatAmount';
import { getBalanceLabel } from '../model/groupTexts';
import type { AccountDetail } from '../model/ProductData';
import styles from './ProductCard.module.css';

export const ProductCardBalance = memo(function ProductCardBalance({
  product,
}: {
  product: Partial<AccountDetail>;
}) {
  const { t } = useTranslation();
  // Both may be absent, as the product is partial. Without a currency the code is dropped together
  // with the space after it.
  const { balanceAmt, balanceCurrencyId } = product;
  return (
    <>
      <p className={styles.balanceLabel}>{getBalanceLabel(t, product)}</p>
      <p className={joinClasses(styles.amountWrapper, styles[getAmountSizeClass(balanceAmt)])}>
        {balanceCurrencyId && <span className={styles.currencyCode}>{balanceCurrencyId} </span>}
        {formatAmount(balanceAmt)}
      </p>
    </>
  );
});
