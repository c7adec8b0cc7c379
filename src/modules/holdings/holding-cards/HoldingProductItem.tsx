/*
 * Draws one account as a clickable row with two figures, the balance in the account's currency and
 * in the reference currency. Labels depend on whether the account is cash and on the screen width,
 * and privacy mode masks the texts. A click leaves the group, the account and the wanted page in
 * the store; nothing is passed to a parent.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { breakpoints } from '@/design-system/responsive/breakpoints';
import { useMediaQuery } from '@/design-system/responsive/useMediaQuery';
import type { Amount } from '../api';
import { HoldingFigure, HoldingRow } from '../common/HoldingRow';
import { formatAmount } from '../model/formatAmount';
import { getBalanceLabel } from '../model/groupTexts';
import type { AccountDetail, ProductGroupItem } from '../model/ProductData';
import { ProductGroup } from '../model/ProductGroup';
import { L2Page, useProductDataStore } from '../model/useProductDataStore';
import { describeAccount } from './describeAccount';
import styles from './HoldingProductList.module.css';

interface HoldingProductItemProps {
  productGroupItem: ProductGroupItem;
  product: AccountDetail;
}

/** One account with its balance in its own and in the client's currency; opens its page. */
export const HoldingProductItem = memo(function HoldingProductItem({
  productGroupItem,
  product,
}: HoldingProductItemProps) {
  const { t } = useTranslation();
  const isPrivacyMode = useProductDataStore((state) => state.isPrivacyMode);
  const isWide = useMediaQuery({ minWidth: breakpoints.desktop });
  const { balanceAmt, balanceCurrencyId, referBalanceAmt, referCurrencyId } = product;
  const { title, reference } = describeAccount(product);
  const isCash = product.productCategory === ProductGroup.CASH;
  // Builds the last part of a translation key. Cash gives availableBalanceRefCurrencyWeb on a wide
  // screen and availableBalanceRefCurrencyMobile on a narrow one; another account gives
  // refCurrencyWeb or plain refCurrency. A renamed key in the translations has to be followed
  // here.
  const referenceLabel = isCash
    ? `availableBalanceRefCurrency${isWide ? 'Web' : 'Mobile'}`
    : `refCurrency${isWide ? 'Web' : ''}`;
  // The mask replaces currency and amount together, so the text does not even tell the currency.
  const show = (amount: Amount | undefined, currency = '') =>
    isPrivacyMode ? '****' : `${currency} ${formatAmount(amount)}`;

  const open = () => {
    // The setters are fetched at the click, without a subscription. Group and account are set
    // before the page, so whatever reacts to the page finds both in place.
    const { setProductGroup, setSelectProduct, setL2Page } = useProductDataStore.getState();
    setProductGroup(productGroupItem);
    setSelectProduct(product);
    setL2Page(L2Page.DETAIL);
  };

  return (
    <HoldingRow
      product={product}
      name={
        <>
          {title} <span className={styles.reference}>{isPrivacyMode ? '****' : reference}</span>
        </>
      }
      onClick={open}
    >
      <HoldingFigure
        label={isCash ? t('pages.detail.availableBalance') : getBalanceLabel(t, product)}
        amount={balanceAmt}
      >
        {show(balanceAmt, balanceCurrencyId)}
      </HoldingFigure>{' '}
      <HoldingFigure label={t(`pages.detail.${referenceLabel}`)} amount={referBalanceAmt}>
        {show(referBalanceAmt, referCurrencyId)}
      </HoldingFigure>
    </HoldingRow>
  );
});
