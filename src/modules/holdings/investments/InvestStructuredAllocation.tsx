/*
 * Shows the share of each structured product in per cent, in one section per currency. The
 * products come from a shared hook, are grouped by currency and are drawn by the item component,
 * which prints a share in place of an amount.
 */
import { useTranslation } from 'react-i18next';
import { formatAccountLabel } from './formatAccountLabel';
import { groupByCurrency } from './groupByCurrency';
import { InvestStructuredItem } from './InvestStructuredItem';
import styles from './InvestStructuredItem.module.css';
import { useCurrencyHeading } from './useCurrencyHeading';
import { useInvestGroupProducts } from './useInvestGroupProducts';

export function InvestStructuredAllocation() {
  const { t } = useTranslation();
  const getHeading = useCurrencyHeading();
  const { productList } = useInvestGroupProducts();
  // Each group is a currency with its products. The currency is the section's key and also goes to
  // the heading and to each item.
  return groupByCurrency(productList).map(([currency, products]) => (
    <section key={currency}>
      <h4 className={styles.heading}>{getHeading(currency)}</h4>
      {products.map((product) => (
        <InvestStructuredItem
          key={product.accountNumber}
          title={formatAccountLabel(product)}
          prefix={t('pages.detail.assetAllocation')}
          currency={currency}
          allocation={product.productPercentage?.value}
        />
      ))}
    </section>
  ));
}
