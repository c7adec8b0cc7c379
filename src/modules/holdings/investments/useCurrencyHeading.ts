import { useTranslation } from 'react-i18next';

/** Heads the structured products of one currency. */
export function useCurrencyHeading() {
  const { t } = useTranslation();
  return (currency: string) => {
    // A currency without a name of its own goes by its code.
    const name = t(`pages.detail.currencyCode.${currency}`, { defaultValue: currency });
    return `${t('pages.detail.structuredDeposit')}(${name})`;
  };
}
