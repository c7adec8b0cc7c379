/*
 * Shows the terms of the selected account as a titled list of labels and values. It gathers what
 * getDetailTable needs from the store, the screen width and the translations, and leaves to that
 * function the choice of rows.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { useIsDesktopWidth } from '@/design-system/responsive/useIsDesktopWidth';
import { formatDateByPattern } from '@/services/formatting/formatDateByPattern';
import { getSelectedPortfolio } from '../model/getSelectedPortfolio';
import { useProductDataStore } from '../model/useProductDataStore';
import { getDetailTable } from './detailRows';
import styles from './ProductDetail.module.css';

/** The terms of a loan, a mortgage or a letter of credit. */
export const ProductDetail = memo(function ProductDetail() {
  const { t } = useTranslation();
  const account = useProductDataStore((state) => state.selectProduct);
  // The selector's result is compared by identity, so a getSelectedPortfolio that built a new
  // object at each call would cause needless renders.
  const portfolio = useProductDataStore((state) => getSelectedPortfolio(state.productData));
  const { title, rows } = getDetailTable(account, {
    isDesktopWidth: useIsDesktopWidth(),
    portfolioViewDate: portfolio?.portfolioViewDate,
    // Binding the translations here keeps getDetailTable free of hooks.
    formatDay: (date) => formatDateByPattern(date, t, 'DDMMYYYY'),
  });

  // Labels double as React keys and must differ within a table. Empty, null and undefined values
  // read as not available, while a zero arrives as the text "0.00" and is shown.
  return (
    <section className={styles.detailsSection}>
      <h2 className={styles.detailsTitle}>{t(`pages.detail.${title}`)}</h2>
      <dl className={styles.detailsTable}>
        {rows.map(({ label, currency, value }) => (
          <div key={label} className={styles.tableRow}>
            <dt className={styles.tableLabel}>{t(`pages.detail.${label}`)}</dt>
            <dd className={styles.tableValue}>
              {currency && <span className={styles.currencyCode}>{currency} </span>}
              {value || t('pages.common.notAvailable')}
            </dd>
          </div>
        ))}
      </dl>
    </section>
  );
});
