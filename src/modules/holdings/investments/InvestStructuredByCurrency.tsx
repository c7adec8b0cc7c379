/*
 * Shows one total for each currency, taken ready-made from the shared hook.
 */
import { useTranslation } from 'react-i18next';
import { InvestStructuredItem } from './InvestStructuredItem';
import { useCurrencyHeading } from './useCurrencyHeading';
import { useInvestGroupProducts } from './useInvestGroupProducts';

export function InvestStructuredByCurrency() {
  const { t } = useTranslation();
  const getHeading = useCurrencyHeading();
  const { totalDisplayBalanceByCurrency } = useInvestGroupProducts();
  // An entry without a currency code draws nothing, because the code is the key, the source of the
  // heading and the text before the amount.
  return totalDisplayBalanceByCurrency.map(
    ({ currencyCode, amount }) =>
      currencyCode && (
        <InvestStructuredItem
          key={currencyCode}
          title={getHeading(currencyCode)}
          prefix={t('pages.product.principalAmount')}
          currency={currencyCode}
          amount={amount}
        />
      ),
  );
}
