/*
 * Lists the structured products one by one with their balances, in the order the shared hook gives
 * them.
 */
import { useTranslation } from 'react-i18next';
import { formatAccountLabel } from './formatAccountLabel';
import { InvestStructuredItem } from './InvestStructuredItem';
import { useInvestGroupProducts } from './useInvestGroupProducts';

export function InvestStructuredOverview() {
  const { t } = useTranslation();
  const { productList } = useInvestGroupProducts();
  // A product without a balance is skipped, since both the currency and the amount are read from
  // it.
  return productList.map(
    (product) =>
      product.displayBalance && (
        <InvestStructuredItem
          key={product.accountNumber}
          title={formatAccountLabel(product)}
          prefix={t('pages.product.principalAmount')}
          currency={product.displayBalance.currencyCode}
          amount={product.displayBalance.amount}
        />
      ),
  );
}
