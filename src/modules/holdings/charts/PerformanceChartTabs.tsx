/*
 * Lays out the performance charts as tabs and, where the allocation has no place elsewhere, adds
 * it as the first tab. The raw monthly data is turned once into two series, one for each
 * performance chart, and the product list into the allocation colours. Unavailable, loading and
 * privacy states are settled here, around the charts, so the charts themselves only draw.
 */
import { type ReactNode, useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { Tab, type TabItem } from '@/design-system/tabs/Tab';
import type { InvestmentProduct } from '../model/ProductData';
import { AssetAllocationCard } from './AssetAllocationCard';
import { buildAllocationColors } from './buildAllocationColors';
import { buildPerformanceChartData, type PortfolioPerformanceData } from './buildPerformanceChartData';
import { MonthlyPerformanceChart } from './MonthlyPerformanceChart';
import { NetPositionChart } from './NetPositionChart';
import styles from './PerformanceChartTabs.module.css';
import { PerformanceNote } from './PerformanceNote';
import { PortfolioPerformanceUnavailable } from './PortfolioPerformanceUnavailable';

interface PerformanceChartTabsProps {
  /** Privacy mode. */
  mask?: boolean;
  rawData: PortfolioPerformanceData;
  currentList: readonly InvestmentProduct[] | undefined;
  isUnavailable?: boolean;
  /** The allocation has a place of its own. */
  isDesktop?: boolean;
  isLoading?: boolean;
}

/** How the selected portfolio did, month by month, and what it consists of. */
export function PerformanceChartTabs({
  mask = false,
  rawData,
  currentList,
  isUnavailable = false,
  isDesktop = false,
  isLoading = false,
}: PerformanceChartTabsProps) {
  const { t } = useTranslation();
  // Read on mount only: a later change of isDesktop doesn't alter the chosen key.
  const [chosenKey, setChosenKey] = useState(isDesktop ? 'percentage' : 'allocation');
  // On desktop there is no allocation tab, so a choice of 'allocation' made before isDesktop
  // turned true falls back to 'percentage'. The choice itself is kept and applies again if
  // isDesktop turns false.
  const activeKey = isDesktop && chosenKey === 'allocation' ? 'percentage' : chosenKey;
  const series = useMemo(() => buildPerformanceChartData(rawData, t), [rawData, t]);
  const { productColor } = useMemo(() => buildAllocationColors(currentList), [currentList]);

  // Decides what a performance tab shows. Unavailable goes before loading, so a restricted
  // portfolio gets its message at once. A chart passed in is only an element; it isn't mounted
  // unless the last line returns it.
  const frame = (chart: ReactNode) => {
    if (isUnavailable) return <PortfolioPerformanceUnavailable />;
    if (isLoading) return <Skeleton height="100%" containerClassName={styles.chart ?? ''} />;
    return <ChartFrame isVeiled={mask}>{chart}</ChartFrame>;
  };
  const tabItems: TabItem[] = [
    {
      key: 'percentage',
      label: t('pages.product.byPercentage'),
      children: frame(<MonthlyPerformanceChart series={series.performance} isPrivacyMode={mask} />),
    },
    {
      key: 'netPosition',
      label: t('pages.product.byNetPosition'),
      children: frame(
        <NetPositionChart series={series.netPosition} isPrivacyMode={mask} currency={rawData.baseCurrency} />,
      ),
    },
  ];
  // The allocation doesn't go through frame: it stays visible when performance is unavailable, and
  // shows its own skeleton while loading.
  if (!isDesktop) {
    tabItems.unshift({
      key: 'allocation',
      label: t('pages.product.byAllocation'),
      children: (
        <ChartFrame isVeiled={mask} isLegible>
          <AssetAllocationCard productColor={productColor} isLoading={isLoading} />
        </ChartFrame>
      ),
    });
  }

  return (
    <div className={styles.tabs}>
      <Tab
        tabItems={tabItems}
        activeKey={activeKey}
        aria-label={t('pages.product.portfolioPerformance')}
        onChange={({ key }) => setChosenKey(key)}
      />
      {!isDesktop && (
        <div className={styles.investmentNote} hidden={activeKey === 'allocation'}>
          <PerformanceNote noteText={t('pages.product.portfolioPerformanceNote')} />
        </div>
      )}
    </div>
  );
}

interface ChartFrameProps {
  isVeiled: boolean;
  /** The names below the veil can still be read. */
  isLegible?: boolean;
  children: ReactNode;
}

/**
 * Lays the veil over the chart as a sibling, so switching privacy mode leaves the chart mounted.
 */
function ChartFrame({ isVeiled, isLegible = false, children }: ChartFrameProps) {
  return (
    <div className={styles.chartFrame}>
      <div className={styles.chartContainer}>{children}</div>
      {isVeiled && (
        <div
          className={joinClasses(styles.gradientMaskOverlay, isLegible && styles.legible)}
          data-testid="gradient-mask-overlay"
        />
      )}
    </div>
  );
}
