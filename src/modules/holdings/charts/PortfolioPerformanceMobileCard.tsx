import { useId } from 'react';
import { useTranslation } from 'react-i18next';
import { CaretDown } from '@/icons/CaretDown';
import { HeroStockmarket } from '@/icons/HeroStockmarket';
import type { PerformanceCardContent } from './PerformanceCardContent';
import { PerformanceChartTabs } from './PerformanceChartTabs';
import { PerformanceFigure } from './PerformanceFigure';
import styles from './PortfolioPerformanceMobileCard.module.css';
import { getPeriodPerformance } from './periodPerformance';

export function PortfolioPerformanceMobileCard({
  data,
  currentList,
  isPrivacyMode,
  isExpanded,
  onToggle,
  isUnavailable,
  period,
  subtitle,
}: PerformanceCardContent) {
  const { t } = useTranslation();
  const contentId = useId();
  return (
    <section className={styles.portfolioCard}>
      <h3>
        <button
          type="button"
          className={styles.header}
          data-analytics-id="product_group_portfolioPerformance"
          aria-expanded={isExpanded}
          aria-controls={contentId}
          onClick={onToggle}
        >
          <span className={styles.portfolioIcon}>
            <HeroStockmarket width={24} height={24} aria-hidden />
          </span>
          <span className={styles.portfolioContainer}>
            <span className={styles.portfolioTitle}>{t('pages.product.portfolioPerformance')}</span>
            {!isUnavailable && (
              <span key={period} className={styles.portfolioSubTitle}>
                {subtitle}
              </span>
            )}
          </span>
          {!isUnavailable && (
            <span key={period} className={styles.figure}>
              <PerformanceFigure
                value={getPeriodPerformance(data.performance, period)}
                isPrivacyMode={isPrivacyMode}
              />
            </span>
          )}
          <CaretDown className={styles.arrow} width={20} height={20} strokeWidth={1.5} aria-hidden />
        </button>
      </h3>
      <div id={contentId} className={styles.expandableContent} inert={!isExpanded}>
        <div className={styles.content}>
          <PerformanceChartTabs
            mask={isPrivacyMode}
            rawData={data}
            currentList={currentList}
            isUnavailable={isUnavailable}
          />
        </div>
      </div>
    </section>
  );
}
