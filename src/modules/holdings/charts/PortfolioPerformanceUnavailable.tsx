/*
 * Fills the place of a performance chart with a picture and a translated message. The picture is
 * hidden from screen readers, so the message alone has to carry the meaning.
 */
import { useTranslation } from 'react-i18next';
import { UnavailableBarChartImage } from '@/assets/holdings/UnavailableBarChartImage';
import styles from './PortfolioPerformanceUnavailable.module.css';

/** Where the bank may not show how a portfolio did. */
export function PortfolioPerformanceUnavailable() {
  const { t } = useTranslation();
  return (
    <div className={styles['portfolio-performance-unavailable-container']}>
      <div className={styles['portfolio-bar-chart']} data-testid="portfolio-bar-chart">
        <UnavailableBarChartImage className={styles['portfolio-performance-svg'] ?? ''} aria-hidden />
      </div>
      <p className={styles['portfolio-card-message']} data-testid="portfolio-card-message">
        {t('pages.product.portfolioUnavailable')}
      </p>
    </div>
  );
}
