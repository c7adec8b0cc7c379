/*
 * Shows the performance card for narrow screens: a header with the title, the current period and
 * its figure, and the chart tabs as its content. State and toggling belong to the parent; this
 * component only places them.
 */
import { useTranslation } from 'react-i18next';
import { HeroStockmarket } from '@/icons/HeroStockmarket';
import { ExpandableCard } from '../common/ExpandableCard';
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
  // When performance is unavailable the header loses its period and figure, but the tabs stay,
  // since the allocation can still be shown. Keying the two spans by period makes React replace
  // them at each change, so a CSS animation on them would start afresh.
  return (
    <ExpandableCard
      icon={<HeroStockmarket width={24} height={24} aria-hidden />}
      header={
        <>
          <span className={styles.portfolioContainer}>
            {t('pages.product.portfolioPerformance')}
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
        </>
      }
      analyticsId="product_group_portfolioPerformance"
      isExpanded={isExpanded}
      onToggle={onToggle}
    >
      <div className={styles.content}>
        <PerformanceChartTabs
          mask={isPrivacyMode}
          rawData={data}
          currentList={currentList}
          isUnavailable={isUnavailable}
        />
      </div>
    </ExpandableCard>
  );
}
