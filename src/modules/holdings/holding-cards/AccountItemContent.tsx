import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { breakpoints } from '@/design-system/responsive/breakpoints';
import { useMediaQuery } from '@/design-system/responsive/useMediaQuery';
import { joinClasses } from '@/design-system/styles/joinClasses';
import type { Amount } from '../api';
import { formatAmount, getAmountSizeClass } from '../model/formatAmount';
import { getBalanceLabel } from '../model/groupTexts';
import type { AccountDetail } from '../model/ProductData';
import { ProductGroup } from '../model/ProductGroup';
import { useProductDataStore } from '../model/useProductDataStore';
import styles from './AccountItemContent.module.css';
import { describeAccount } from './describeAccount';

/** An account's name and reference, and its balance in its own and in the client's currency. */
export const AccountItemContent = memo(function AccountItemContent({ product }: { product: AccountDetail }) {
  const { t } = useTranslation();
  const isPrivacyMode = useProductDataStore((state) => state.isPrivacyMode);
  const isWide = useMediaQuery({ minWidth: breakpoints.desktop });
  const { title, reference } = describeAccount(product);
  const isCash = product.productCategory === ProductGroup.CASH;
  const referenceLabel = isCash
    ? `availableBalanceRefCurrency${isWide ? 'Web' : 'Mobile'}`
    : `refCurrency${isWide ? 'Web' : ''}`;
  return (
    <span className={styles.account}>
      <span className={styles.description}>
        {title} <span className={styles.reference}>{isPrivacyMode ? '****' : reference}</span>
      </span>{' '}
      <AmountLine
        label={isCash ? t('pages.detail.availableBalance') : getBalanceLabel(t, product)}
        currency={product.balanceCurrencyId}
        amount={product.balanceAmt}
      />{' '}
      <AmountLine
        label={t(`pages.detail.${referenceLabel}`)}
        currency={product.referCurrencyId}
        amount={product.referBalanceAmt}
      />
    </span>
  );
});

interface AmountLineProps {
  label: string;
  currency: string | undefined;
  amount: Amount | undefined;
}

function AmountLine({ label, currency, amount }: AmountLineProps) {
  const isPrivacyMode = useProductDataStore((state) => state.isPrivacyMode);
  return (
    <span className={styles.line}>
      <span className={styles.label}>{label}</span>{' '}
      <span className={joinClasses(styles.amount, styles[getAmountSizeClass(amount)])}>
        {isPrivacyMode ? '****' : `${currency ?? ''} ${formatAmount(amount)}`}
      </span>
    </span>
  );
}
