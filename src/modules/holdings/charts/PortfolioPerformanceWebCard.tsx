/*
 * Shows the performance card for wide screens. Collapsed, it is a header with the current period
 * and its figure; expanded, it shows columns with charts, all three periods and a note. At desktop
 * width the allocation has its own column beside the chart tabs; below that it moves into the tabs
 * and the middle column goes. The expanded state is held by the parent, and both buttons call the
 * same onToggle.
 */
import { useId, useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { breakpoints } from '@/design-system/responsive/breakpoints';
import { useMediaQuery } from '@/design-system/responsive/useMediaQuery';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { CaretDown } from '@/icons/CaretDown';
import { CaretUp } from '@/icons/CaretUp';
import { HeroStockmarket } from '@/icons/HeroStockmarket';
import { Expandable } from '../common/Expandable';
import { AssetAllocationCard } from './AssetAllocationCard';
import { buildAllocationColors } from './buildAllocationColors';
import type { PerformanceCardContent } from './PerformanceCardContent';
import { PerformanceChartTabs } from './PerformanceChartTabs';
import { PerformanceFigure } from './PerformanceFigure';
import { PerformanceNote } from './PerformanceNote';
import styles from './PortfolioPerformanceWebCard.module.css';
import {
  getPeriodName,
  getPeriodPerformance,
  PerformancePeriod,
  type PeriodMonths,
} from './periodPerformance';

/**
 * The order of the rows in the list of metrics, independent of the period the collapsed header is
 * showing.
 */
const METRICS = [PerformancePeriod.LastMonth, PerformancePeriod.ThreeMonths, PerformancePeriod.YearToDate];

interface PortfolioPerformanceWebCardProps extends PerformanceCardContent {
  /**
   * Needed besides the subtitle, which names the current period only, because the list names all
   * three.
   */
  months: PeriodMonths;
  isLoading: boolean;
}

export function PortfolioPerformanceWebCard({
  data,
  currentList,
  isPrivacyMode,
  isExpanded,
  onToggle,
  isUnavailable,
  period,
  subtitle,
  months,
  isLoading,
}: PortfolioPerformanceWebCardProps) {
  const { t } = useTranslation();
  // Ties both toggle buttons to the content they open and close, and stays unique if several cards
  // are on a page.
  const contentId = useId();
  const isDesktopWidth = useMediaQuery({ minWidth: breakpoints.desktop });
  // Used for the separate allocation column only; the tabs work out the colours for their own
  // allocation tab from the same list.
  const { productColor } = useMemo(() => buildAllocationColors(currentList), [currentList]);
  const caret = { width: 14, height: 14, color: '#fff', strokeWidth: 2, 'aria-hidden': true };
  // Rendered in one of two places: the middle column at desktop width, the left one below it.
  // Crossing the breakpoint changes its parent, so React mounts it anew and the chosen tab starts
  // from its default. isDesktop must follow the same condition as the columns, or the allocation
  // would appear twice or not at all.
  const charts = (
    <PerformanceChartTabs
      mask={isPrivacyMode}
      rawData={data}
      currentList={currentList}
      isUnavailable={isUnavailable}
      isDesktop={isDesktopWidth}
      isLoading={isLoading}
    />
  );

  // Each button belongs to one state, so its aria-expanded is fixed: the header with the expand
  // button exists only while collapsed, and the collapse button sits inside the expandable
  // content. An unavailable performance empties the collapsed header of period and figure and is
  // passed on to the tabs; the metric rows don't depend on it. While loading, the rows keep their
  // labels and only the figures become skeletons.
  return (
    <section className={styles.webPortfolioCard} aria-label={t('pages.product.portfolioPerformance')}>
      {!isExpanded && (
        <div className={styles.webCardHeader}>
          <HeroStockmarket className={styles.webPortfolioIcon} width={32} height={32} aria-hidden />
          <div className={styles.webPortfolioTitleGroup}>
            <h2 className={styles.webPortfolioTitle}>{t('pages.product.portfolioPerformance')}</h2>
            {!isUnavailable && <p className={styles.webPortfolioSubtitle}>{subtitle}</p>}
          </div>
          {!isUnavailable && (
            <PerformanceFigure
              value={getPeriodPerformance(data.performance, period)}
              isPrivacyMode={isPrivacyMode}
            />
          )}
          <button
            type="button"
            className={styles.webCollapseBtn}
            aria-label={t('pages.common.expand')}
            aria-expanded={false}
            aria-controls={contentId}
            onClick={onToggle}
          >
            <CaretDown {...caret} />
          </button>
        </div>
      )}
      <Expandable id={contentId} isExpanded={isExpanded}>
        <div className={joinClasses(styles.webCardInner, !isDesktopWidth && styles.webCardInnerTablet)}>
          <div className={styles.webLeftColumn}>
            {isDesktopWidth ? (
              <AssetAllocationCard productColor={productColor} webLayout isLoading={isLoading} />
            ) : (
              charts
            )}
          </div>
          {isDesktopWidth && <div className={styles.webMiddleColumn}>{charts}</div>}
          <div className={styles.webRightColumn}>
            <button
              type="button"
              className={styles.webCollapseBtn}
              aria-label={t('pages.common.collapse')}
              aria-expanded
              aria-controls={contentId}
              onClick={onToggle}
            >
              <CaretUp {...caret} />
            </button>
            <dl className={styles.webMetricsWrapper}>
              {METRICS.map((metric) => (
                <div key={metric} className={styles.webMetricRow}>
                  <dt className={styles.webMetricLabel}>{getPeriodName(t, metric, months)}</dt>
                  <dd>
                    {isLoading ? (
                      <Skeleton width={56} />
                    ) : (
                      <PerformanceFigure
                        value={getPeriodPerformance(data.performance, metric)}
                        isPrivacyMode={isPrivacyMode}
                      />
                    )}
                  </dd>
                </div>
              ))}
            </dl>
            <PerformanceNote noteText={t('pages.product.portfolioPerformanceNote')} />
          </div>
        </div>
      </Expandable>
    </section>
  );
}
