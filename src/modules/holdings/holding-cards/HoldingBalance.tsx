import { useTranslation } from 'react-i18next';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { HideAmount } from '../common/HideAmount';
import { hasNoDisplayBalance, isCardOverpaid, isDepositOverdrawn } from '../model/balanceRules';
import { formatAmount, getAmountSizeClass, isEmptyValue, isRegularAmount } from '../model/formatAmount';
import type { ProductGroupItem } from '../model/ProductData';
import { ProductGroup } from '../model/ProductGroup';
import { useInvestmentStore } from '../model/useInvestmentStore';
import { useProductDataStore } from '../model/useProductDataStore';
import { useProductMaintenance } from '../model/useProductMaintenance';
import styles from './HoldingBalance.module.css';

interface HoldingBalanceProps {
  productGroupItem: ProductGroupItem;
}

/** What a group is worth, or how many insurance policies it holds. */
export function HoldingBalance({ productGroupItem: item }: HoldingBalanceProps) {
  const { t } = useTranslation();
  const isPrivacyMode = useProductDataStore((state) => state.isPrivacyMode);
  const portfolioIndex = useInvestmentStore((state) => state.portfoliosSelectedIndex);
  const { isProductInMaintenance } = useProductMaintenance();
  const { productGroup, totalDisplayBalance, portfolios, productList = [] } = item;

  if (isProductInMaintenance(productGroup) || hasNoDisplayBalance(item)) return null;
  if (isPrivacyMode) return <HideAmount className={styles.hidden} />;
  if (productGroup === ProductGroup.INSURANCE) {
    if (productList.length === 0) return null;
    return (
      <span className={styles.balance}>
        {productList.length} {t(productList.length > 1 ? 'pages.product.policies' : 'pages.product.policy')}
      </span>
    );
  }

  const amount =
    productGroup === ProductGroup.INVEST && portfolios
      ? portfolios[portfolioIndex]?.totalPortfolioValueWithOutCash.amount
      : totalDisplayBalance.amount;
  if (isEmptyValue(amount)) return null;
  const isOverpaid = isCardOverpaid(item, totalDisplayBalance);
  const sign = isOverpaid ? '+' : isDepositOverdrawn(item, totalDisplayBalance) ? '-' : '';
  return (
    <span
      className={joinClasses(
        styles.balance,
        isOverpaid && styles.overpaid,
        !isRegularAmount(amount) && styles.large,
        styles[getAmountSizeClass(amount)],
      )}
    >
      <span className={styles.currency}>
        {sign}
        {totalDisplayBalance.currencyCode}
      </span>{' '}
      {formatAmount(amount, { hideSign: sign !== '' })}
    </span>
  );
}
